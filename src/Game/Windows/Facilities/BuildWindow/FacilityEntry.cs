/*
 * Puts one kind of facility into a cell of the build window, with name, price and state read from
 * its ChipModel. Draw lays the model's picture first, then the stock and the goods, and last the
 * icons along the bottom, where DrawGains tells DrawSeasons how many places it has taken. Choose
 * and MakeDetails hand the model on to SubForm.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A facility. Small icons tell what it earns, and the seasons in which it is liked best.</summary>
internal sealed class FacilityEntry(ChipModel model) : BuildEntry
{
	private const int ICON_STEP = 13;
	private const int RIGHT_BOTTOM = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM;

	/// <summary>The points for research that its guests bring.</summary>
	private readonly List<int[]> gains_ = model.GetKenkyuuPt();

	public override string Name => model.name_;

	public override int Price => model.GetSmallestBuildPrice();

	public override List<int[]> Points { get; } = model.GetBuildKenkyuuPt();

	public override bool IsNew => model.new_;

	private ChipModel Model => model;

	/// <summary>
	/// The window's pages keep the order of alike, since the build window uses the page's number to
	/// find the entry again. The cast holds because alike has entries of this class only.
	/// </summary>
	public override SubForm MakeDetails(BuildEntry[] alike) =>
		SubForm.MakeFacilityConfirm(alike.Select(static entry => ((FacilityEntry)entry).Model), Array.IndexOf(alike, this));

	public override void Choose(SubForm form)
	{
		if (form.CheckBuild(model))
			form.Build(model);
	}

	public override void Draw(Graphics g, Rect cell)
	{
		SubForm.DrawChipModel(g, cell, model, build: true);
		if (model.IsStock())
			DrawStock(g, cell, model.GetStockNum());
		if (model.category_ == ChipModel.CATEGORY_03)
			DrawGoods(g, cell);
		DrawSeasons(g, cell, DrawGains(g, cell));
	}

	/// <summary>How many kinds of goods are on sale on such shelves, of those that the player knows.</summary>
	private void DrawGoods(Graphics g, Rect cell)
	{
		float left = GUtil.DrawSlushNum(
			g, Num.NumYellow, cell.Right - 3, cell.Bottom - 4, UrimonoData.GetSettiSyuruiNum(model), UrimonoData.GetSyuruiNum(model),
			RIGHT_BOTTOM);
		bool english = Language.English();
		g.PushFont(english ? 8 : 10);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold("商品種類", left - 2, cell.Bottom - (english ? 6 : 4), GUtil.COLOR_WHITE, RIGHT_BOTTOM);
		g.PopFont();
	}

	/// <returns>How many icons there are.</returns>
	private int DrawGains(Graphics g, Rect cell)
	{
		if (model.category_ is not (ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02))
			return 0;
		g.PushMatrix(Matrix.ScaleTemporary(0.75f, 0.75f, 0, 0));
		// A facility that takes a fee shows that one icon alone, and its points are left out.
		bool isPaid = model.GetRyoukin() > 0;
		if (isPaid)
			Com.IconParaKenchiku.DrawAnchor(g, cell.X + 4, cell.Bottom - 5, ChipModel.ICON_RYOUKIN, Graphics.ANCHOR_BOTTOM);
		for (int i = 0; !isPaid && i < gains_.Count; i++)
			Com.IconWork.DrawAnchor(g, cell.X + 4 + ICON_STEP * i, cell.Bottom - 5, gains_[i][0], Graphics.ANCHOR_BOTTOM);
		g.PopMatrix();
		return isPaid ? 1 : gains_.Count;
	}

	/// <param name="place">Of the first icon.</param>
	private void DrawSeasons(Graphics g, Rect cell, int place)
	{
		for (int season = 0; season < 4; season++)
		{
			// Only seasons whose bit is set take a place. With flags 5 and one icon before them,
			// seasons 0 and 2 are drawn at 17 and 30 from the cell's left.
			if ((model.seasonFlag_ >> season & 1) != 0)
				AppDraw.DrawIconSeason(g, cell.X + 4 + ICON_STEP * place++, cell.Bottom - 5, season, 1, Graphics.ANCHOR_BOTTOM);
		}
	}
}
