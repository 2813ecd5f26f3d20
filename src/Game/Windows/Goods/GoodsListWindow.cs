using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>
/// All goods that the player knows, or those that a shelf may sell. For a shelf, the answer is the id of the goods that it shall sell.
/// The second page tells in which seasons they are wanted.
/// </summary>
internal sealed class GoodsListWindow : ListWindow
{
	/// <summary>Of the column with the levels, from a row's right edge.</summary>
	private const int LEVEL = 70;

	private UrimonoData[] goods_;

	/// <summary>How many shelves sell each.</summary>
	private int[] numbers_;
	private string[] numberTexts_;

	protected override int Count => goods_.Length;

	protected override int PagesNum => 2;

	/// <summary>The shelf's model; null when all goods are listed.</summary>
	private ChipModel Shelf => Form.chipModel_;

	/// <summary>What the shelf sells now.</summary>
	private UrimonoData Sold => (Form.mapchip_?.Building as Building)?.urimono_;

	public override void Init()
	{
		List<UrimonoData> found = [.. UrimonoData.data.Where(static row => row?.state_ == UrimonoData.STATE_FINDED && row.targetModel_ != -1)];
		goods_ = Shelf == null
			? [.. found.OrderBy(static row => row.sort_)]
			:
			[
				.. found.Where(IsOffered).OrderBy(row => row != Sold).ThenBy(row => !GetModel(row).Check(ChipModel.FLAG_TANA))
					.ThenBy(static row => CountShelves(row) > 0).ThenBy(static row => row.sort_),
			];
		numbers_ = Array.ConvertAll(goods_, CountShelves);
		for (int i = 0; i < Count && Shelf != null; i++)
			goods_[i].new_ &= numbers_[i] == 0;
		numberTexts_ = Array.ConvertAll(numbers_, static number => number > 0 ? LT("店内設置数:<0>", number) : LT("店内未設置"));
	}

	/// <summary>The player has seen what is new.</summary>
	public override void Finish() => SubForm.UpdateUrimonoList();

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, Shelf != null ? LT("どの商品を販売しますか？") : LT("商品一覧"), 27, PagesNum);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		if (Form.page_ == 0)
		{
			AppDraw.DrawLv(g, row.Right - LEVEL, window.Header.Y + 1, Graphics.ANCHOR_CENTER);
			DrawHead(g, window, "販売料金", row.Right - 2, Graphics.ANCHOR_RIGHT);
		}
		else
			DrawHead(g, window, "需要", row.Right - 26, Graphics.ANCHOR_CENTER);
		if (Count == 0)
			DrawEmpty(g, window, "商品がありません。");
		DrawRows(g, window, TouchOption.FLAG_MARKER);
		if (Form.select_ >= Count)
			return;
		g.SetColor(numbers_[Form.select_] > 0 ? Paper.WORD : Paper.WARNING);
		g.DrawString(numberTexts_[Form.select_], window.Box.Right, window.Footer.Y, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>Both pages have the same rows.</summary>
	protected override void ShowPage()
	{
	}

	protected override void Choose(int index)
	{
		if (Shelf == null)
		{
			Form.Pop();
			apdat_.Push(SubForm.MakeGoodsInfo(goods_, index));
			return;
		}
		ChipModel model = GetModel(goods_[index]);
		if (!IsAsLarge(model))
			Form.Push(LT("商品棚と大きさが違うので選択できません。"));
		else if (!Fits(model))
			Form.Push(LT("棚の種類が違うので選択できません。"));
		else
			Ask(goods_[index]);
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		UrimonoData goods = goods_[index];
		ChipModel model = GetModel(goods);
		int y = row.Center.Y;
		bool isUnfit = Shelf != null && (!IsAsLarge(model) || !Fits(model));
		if (isUnfit)
			g.PushRenderMode(Graphics.OP_ADD, 128, 127);
		goods.DrawIcon(g, row.X + 1, y, LEFT_MIDDLE);
		DrawName(g, row, goods.name_, isUnfit ? GUtil.COLOR_DARK_GRAY : GUtil.COLOR_BLACK, 97);
		if (Form.page_ == 0)
		{
			GraphicsUtil.DrawNumImage(g, Num.Num06B, goods.Level, row.Right - LEVEL, y, 0, CENTERED);
			GUtil.DrawMoneyImage(g, goods.GetMoney(), row.Right - 2, y, RIGHT_MIDDLE);
			if (goods.IsLevelMax() && IsBlinkOn)
				AppDraw.DrawMax(g, row.Right - LEVEL, y, CENTERED);
		}
		else
			AppDraw.DrawSeasonFlag(g, row.Right - 54, y - 6, model.seasonFlag_);
		if (model.IsInSeason())
			Com.Yazirushi3.DrawAnchor(g, row.Right - 84, y - Form.draw_ / 10 % 2, 0, CENTERED);
		if (isUnfit)
			g.PopRenderMode();
		if (Shelf != null && goods == Sold)
			DrawNow(g, row);
		else if (goods.new_ || numbers_[index] == 0)
			DrawNew(g, row);
	}

	private static ChipModel GetModel(UrimonoData goods) => ChipModel.data[goods.targetModel_];

	private static int CountShelves(UrimonoData goods) => apdat_.mapShop_.buildings_.Count(shelf => shelf.urimono_ == goods);

	private bool IsAsLarge(ChipModel model) =>
		(model.GetWidthNum(), model.GetHeightNum()) == (Shelf.GetWidthNum(), Shelf.GetHeightNum());

	private bool Fits(ChipModel model) => model.Check(ChipModel.FLAG_TANA) || model == Shelf;

	/// <summary>A common shelf takes all goods of its kind, a special one only its own.</summary>
	private bool IsOffered(UrimonoData goods) => IsAsLarge(GetModel(goods))
		&& (Shelf.Check(ChipModel.FLAG_TANA) ? goods.tanaModel_ == (Sold?.tanaModel_ ?? Shelf.id_) : goods.targetModel_ == Shelf.id_);

	/// <summary>Asks about goods, and lets the player look through all others that fit.</summary>
	private void Ask(UrimonoData goods)
	{
		UrimonoData[] fitting = Array.FindAll(goods_, row => IsAsLarge(GetModel(row)) && Fits(GetModel(row)));
		Form.Push(
			SubForm.MakeGoodsConfirm(Form.mapchip_, fitting, Array.IndexOf(fitting, goods)),
			answer =>
			{
				if (answer.result_ != -1)
					Form.Pop(answer.result_);
			});
	}
}
