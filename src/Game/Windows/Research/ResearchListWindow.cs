using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All that the player can have developed, with what it costs. Until there is a shop, there is one tab.</summary>
internal sealed class ResearchListWindow : ListWindow
{
	/// <summary>Comes after all others, unless it is sold out but still going on.</summary>
	private const int OFFER_SORT = 1000;

	private static readonly string[] names_ = ["ALL", "ｷｬﾝﾌﾟ場", "ｼｮｯﾌﾟ"];

	/// <summary>All offers, those for the camp, and those for the shop.</summary>
	private KenkyuuData[][] lists_;
	private string hint_;

	/// <summary>How many were going on when the hint was written.</summary>
	private int running_ = -1;

	public override bool ShowsResearchPoints => true;

	protected override int Count => lists_[Form.page_].Length;

	protected override int PagesNum => AppData.GetInstance().IsOpenShop ? lists_.Length : 1;

	public override void Init()
	{
		KenkyuuData[] offers = Array.FindAll(
			KenkyuuData.data, static row => row != null && row.state_ != 0 && (Research.IsRunning(row) || !row.IsUrikire(false)));
		lists_ =
		[
			Sort(offers),
			Sort(offers.Where(static row => row.type_ == 0)),
			Sort(offers.Where(static row => row.type_ == 1)),
		];
		CountRunning();
		EventData.data[EventData.ID_HAZIMETE_KENKYUU_GAMEN_HIRAITA].CheckAndExecute(null, null);
	}

	public override WindowUpdate Update()
	{
		// He has seen what is new. When an offer closes the window, it may just have brought others.
		if (IsBackPressed())
			SubForm.UpdateKenkyuuNew();
		CountRunning();
		return base.Update();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("研究"), 27);
		Rect row = GetFirstRow(window);
		// The tabs need the place of all else.
		if (PagesNum == 1)
			DrawHead(g, window, "必要ﾎﾟｲﾝﾄ", row.Right - 2, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window);
		DrawTabs(g, window);
		Character.data[Character.ID_HISYOKO].DrawBustUp(g, window.Box.Left + 15, window.Footer.Y + 19, -1, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		ZvFukidashi.ShowSideFukidashi(g, window.Box.Left + 26, window.Footer.Y + 4, window.Box.Width - 36, hint_);
	}

	protected override void Choose(int index) => Form.Push(SubForm.MakeResearchConfirm(lists_[Form.page_], index));

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		KenkyuuData offer = lists_[Form.page_][index];
		DrawIcon(g, row.X + 2, row.Y + 1, offer);
		bool isShort = !Research.IsRunning(offer) && !offer.IsUrikire(false) && !Research.CanPay(offer);
		DrawName(g, row, Research.GetName(offer), isShort ? Paper.WARNING : GUtil.COLOR_BLACK);
		DrawPrice(g, row, offer);
		if (offer.new_)
			DrawNew(g, row);
	}

	/// <summary>Says how many more can begin. That changes behind the window in which one is begun.</summary>
	private void CountRunning()
	{
		int running = lists_[0].Count(Research.IsRunning);
		if (running == running_)
			return;
		running_ = running;
		int more = Research.MOST_AT_ONCE - running;
		hint_ = more > 0 ? LT("あと<co=0,0,255><0>件</co>の研究が可能です", more) : LT("研究が終わるまでお待ちください");
	}

	private static KenkyuuData[] Sort(IEnumerable<KenkyuuData> offers) =>
		[.. offers.OrderBy(static row => row.IsUrikire(false) ? row.sort_ : row.sort_ + OFFER_SORT)];

	private static void DrawIcon(Graphics g, int x, int y, KenkyuuData offer)
	{
		if (offer.Item is { } item)
			item.Draw(g, x, y, 100);
		else if (offer.Urimono is { } goods)
			goods.DrawIcon(g, x, y, Graphics.ANCHOR_LEFT);
		else if ((offer.Chara ?? offer.Animal) is { } guest)
			guest.DrawBustUp(g, x + 10, y + SubForm.DEFAULT_LIST_HEIGHT - 1, -1, -1);
		else if (offer.Model is { } model)
			Com.IconKenchiku.Draw(g, x, y, model.category_, -1);
		else if (offer.Vehicle != null)
			Com.IconKenchiku.Draw(g, x, y, ChipModel.CATEGORY_04, -1);
		else if (offer.Kukaku != null)
			Com.IconKenchiku.Draw(g, x, y, ChipModel.CATEGORY_02, -1);
		else
			Com.IconZisseki.Draw(g, x, y, 1, -1);
	}

	private static void DrawPrice(Graphics g, Rect row, KenkyuuData offer)
	{
		float right = row.Right - 2;
		int middle = row.Center.Y;
		if (Research.IsRunning(offer))
			AppDraw.DrawResearchGauge(g, row.Right - 19, row.Y + 6, offer);
		else if (offer.IsUrikire(false))
		{
			g.SetColor(Paper.WARNING);
			g.DrawString("売り切れ", right, middle, RIGHT_MIDDLE);
		}
		else if (offer.costMoney_ > 0)
			GUtil.DrawMoneyImage2(g, offer.costMoney_, right, middle, RIGHT_MIDDLE);
		else
		{
			List<int[]> points = offer.GetCostKenkyuuPoint();
			for (int i = points.Count - 1; i >= 0; i--)
				right = GUtil.DrawKenkyuuPtImage2(g, points[i][0], points[i][1], right, middle, RIGHT_MIDDLE) - 5;
		}
	}

	private void DrawTabs(Graphics g, in WindowInfo window)
	{
		int width = window.Box.Width / lists_.Length;
		int top = window.Box.Top - SubForm.TabHeight;
		for (int page = 0; page < PagesNum; page++)
		{
			Rect tab = new(window.Box.Left + page * width, top, width - 1, SubForm.TabHeight);
			Form.DrawTab(g, tab, PagesNum == 1 ? names_[1] : names_[page], page);
			if (Array.Exists(lists_[page], static row => row.new_))
				Form.DrawNewOnTab(g, tab);
			DrawCount(g, tab, lists_[page].Count(Research.IsRunning));
		}
		if (PagesNum > 1)
			Form.DrawTabArrows(g, window.Box.Left, window.Box.Right, top + 7);
	}

	/// <summary>Draws at a tab's end how many are going on.</summary>
	private static void DrawCount(Graphics g, Rect tab, int count)
	{
		if (count == 0)
			return;
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		Uif.WakuNum.DrawAnchor(g, tab.Right - 8, tab.Center.Y, 0, CENTERED);
		GraphicsUtil.DrawNumImage(g, Num.NumBlue2, count, tab.Right - 8, tab.Center.Y, 0, CENTERED);
		g.PopMatrix();
	}
}
