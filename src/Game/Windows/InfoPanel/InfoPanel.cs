using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;
using static form.MyFormBase;

namespace form;

/// <summary>
/// What windows show of one kind of facility or of goods: a picture with a table beside it, a line above them, and a box below them.
/// </summary>
/// <param name="form">The window's form, whose cursor is in the list of attractions.</param>
internal sealed partial class InfoPanel(SubForm form)
{
	private const int MARGIN = 3;
	private const int PICTURE_WIDTH = 91;
	private const int PICTURE_HEIGHT = 61;

	private string stock_;

	private static Balloon Wanted => field ??= new Balloon("需要UP", Paper.WORD);

	/// <summary>The facility, or what the goods are sold on.</summary>
	public ChipModel Model { get; private set; }

	/// <summary>The one that is meant; null for a kind of facility.</summary>
	public Building Building { get; private set; }

	/// <summary>Null for a facility that sells nothing.</summary>
	public UrimonoData Goods { get; private set; }

	/// <summary>Is the player told of goods that he can sell from now on?</summary>
	public bool IsNews { private get; init; }

	private bool HasLevel => Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02;

	private bool HasTable => HasLevel || Goods != null;

	private static bool IsBlinkOn(SubForm form) => form.draw_ / 10 % 2 == 0;

	/// <summary>Sets what is shown.</summary>
	public void Show(ChipModel model, Building building = null, UrimonoData goods = null)
	{
		if ((Model, Building, Goods) == (model, building, goods))
			return;
		(Model, Building, Goods) = (model, building, goods);
		form.chipModel_ = model;
		form.UpdateActivityCmbList();
		stock_ = goods == null ? null
			: building == null ? LT("在庫 <0>ｺ", $"{goods.zaiko_}")
			: LT("在庫 <0>/<1>ｺ", $"{building.zaikoNum}\t{building.GetZaikoMax()}");
	}

	/// <summary>Draws the line above the box: what it is, its level, and what it costs each month.</summary>
	public void DrawHead(Graphics g, in WindowInfo window)
	{
		WindowInfo.BoxInfo box = window.Box;
		int y = window.Header.Y;
		if (HasLevel)
			DrawLevel(g, box.Left, y);
		else
			DrawKind(g, box.Left, y);
		if (Goods != null)
		{
			DrawGoodsLevel(g, box.Right, y);
			return;
		}
		int upkeep = Building?.GetIzihi() ?? Model.GetIzihi();
		if (upkeep < 1)
			return;
		g.SetColor(Paper.WORD);
		g.DrawString("維持費", box.Left + box.Width / 2 + 10, y);
		GUtil.DrawMoneyImage(g, -upkeep, box.Right, y + 1, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>Draws the picture, and the table beside it if there is one.</summary>
	/// <param name="shown">What is seen on the picture.</param>
	/// <param name="rises">What is being added to the numbers; null for nothing.</param>
	/// <returns>The picture.</returns>
	public Rect DrawPicture(Graphics g, in WindowInfo window, ChipModel shown, Rise[] rises = null)
	{
		WindowInfo.BoxInfo box = window.Box;
		int left = HasTable ? MARGIN : (box.Width - PICTURE_WIDTH) / 2;
		Rect picture = SubForm.DrawChipModelPanel(
			g, new Rect(box.Left + left, box.Top + MARGIN, PICTURE_WIDTH, PICTURE_HEIGHT), shown,
			shown.type_ == ChipModel.TYPE_MIZU ? -1 : shown.frame_, Goods);
		if (Model.category_ == ChipModel.CATEGORY_00)
			DrawEnvironment(g, picture);
		if (HasLevel)
			DrawFacilityTable(g, GetTable(picture), rises ?? []);
		else if (Goods != null)
			DrawGoodsTable(g, GetTable(picture), picture);
		if (Goods != null && Model.IsInSeason())
			Wanted.Draw(g, picture.Center.X, picture.Y + form.draw_ / 10 % 2 + 14);
		return picture;
	}

	/// <summary>With goods, what one gets with them is seen if there is no shelf of theirs to show.</summary>
	public ChipModel GetContents() =>
		Goods?.GetChipModel(0) is { } contents && !Model.Check(ChipModel.FLAG_TANA) ? contents : Model;

	/// <summary>Draws the box below the picture.</summary>
	/// <param name="bottom">How much room to leave below it.</param>
	/// <returns>Its inside.</returns>
	public static Rect DrawLowerBox(Graphics g, in WindowInfo window, Rect picture, int bottom = 4) =>
		GUtil.DrawBox2(g, window.Box.Left + MARGIN, picture.Bottom + 1, window.Box.Right - MARGIN, window.Box.Bottom - bottom, 0);

	/// <summary>Draws a text in the middle of a box.</summary>
	public static void DrawText(Graphics g, Rect box, string text, int margin, int space = 4)
	{
		box = GUtil.ContractRect(box, margin);
		TextLayout.Draw(g, text, box.X, box.Y, box.Width, box.Height, GUtil.COLOR_BLACK, space, CENTERED);
	}

	private void DrawLevel(Graphics g, int x, int y)
	{
		int label = Com.StrLv00.GetBRect().Width;
		AppDraw.DrawLv(g, x, y + 2, Graphics.ANCHOR_LEFT);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, Model.Level, x + label + 1, y + 1, 0, Graphics.ANCHOR_LEFT);
		if (Model.Level >= Model.GetLevelMax() && IsBlinkOn(form))
			AppDraw.DrawMax(g, x + (label + Num.Num06B.GetBRect().Width + 1) / 2, y + 3, Graphics.ANCHOR_CENTER);
		TextLayout.Draw(
			g, Model.name_, x + label + 20, y, 84, 12, GUtil.COLOR_BLACK, 0, LEFT_MIDDLE);
	}

	private void DrawKind(Graphics g, int x, int y)
	{
		if (Goods != null)
			Goods.DrawIcon(g, x, y - 2, Graphics.ANCHOR_LEFT);
		else if (Model.type_ == ChipModel.TYPE_JAMAMONO)
			Com.Lock.Draw(g, x, y - 2, 0, -1);
		else
			Com.IconKenchiku.Draw(g, x, y - 2, Model.category_, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(Goods?.name_ ?? Model.name_, x + 18, y);
	}

	private void DrawGoodsLevel(Graphics g, int right, int y)
	{
		int gauge = Com.Gauge00.GetBRect(1).Width;
		bool isMax = Goods.IsLevelMax();
		AppDraw.DrawGauge00(g, right - 2 - gauge / 2, y + 4, isMax ? 1 : Goods.Exp, isMax ? 1 : Goods.GetNextExp(), 1);
		int end = right - gauge - 6;
		GraphicsUtil.DrawNumImage(g, Num.Num06B, Goods.Level, end, y + 1, 0, Graphics.ANCHOR_RIGHT);
		int label = end - Num.Num06B.GetBRect().Width - 1;
		AppDraw.DrawLv(g, label, y + 2, Graphics.ANCHOR_RIGHT);
		if (isMax && IsBlinkOn(form))
			AppDraw.DrawMax(g, label, y + 3, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Plants and the like make the place around them more pleasant.</summary>
	private void DrawEnvironment(Graphics g, Rect picture)
	{
		int value = GetParam(ChipModel.PARAM1);
		if (value < 1)
			return;
		Com.IconParaKenchiku.Draw(g, picture.X + 8, picture.Y + 3, ChipModel.ICON_PARAM1, -1);
		g.SetColor(Paper.WORD);
		g.DrawStringBold(ChipModel.PARAM_NAME[ChipModel.PARAM1], picture.X + 25, picture.Y + 5, GUtil.COLOR_WHITE);
		GraphicsUtil.DrawNumImage(g, Num.Num06A, value, picture.Right - 20, picture.Y + 6, 0, Graphics.ANCHOR_CENTER);
	}

	/// <summary>What a parameter comes to at the place that is meant.</summary>
	/// <param name="own">What it is by itself.</param>
	public int Raise(int parameter, int own) => Building?.Raise(parameter, own) ?? own;

	private int GetParam(int parameter) => Building?.GetParam(parameter, false, true) ?? Model.GetParam(parameter);
}
