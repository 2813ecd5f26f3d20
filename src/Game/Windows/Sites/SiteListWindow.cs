/*
 * Lists the placed sites that match the kind in the form's value1_, with their parameters, fees
 * and total upkeep. Init takes the matching sites, their count and the sum once; Count, DrawRow
 * and Choose all rely on that list, so it must run before them. Choosing a row hands the site's
 * map chip to frmGame_ and closes the list with 1.
 */
using System.Collections.Generic;
using data;
using game;
using R;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All sites of one kind. The answer is 1 if the player wants to see one on the map.</summary>
internal sealed class SiteListWindow : ListWindow
{
	/// <summary>
	/// As value1_, this lets every site through the filter in Init.
	/// </summary>
	private const int ALL = -1;

	// Of the columns, from a row's right edge.
	private const int POPULARITY = 94;
	private const int ENVIRONMENT = 68;

	private List<Kukaku> sites_;
	private string count_;

	/// <summary>What all of them cost each month.</summary>
	private int upkeep_;

	protected override int Count => sites_.Count;

	public override void Init()
	{
		int kind = Form.value1_;
		// A site also matches through refId_: for kind 5, one with id_ 8 and refId_ 5 is listed
		// too.
		sites_ = apdat_.map_.KukakuList.FindAll(site => kind == ALL || site.data_.id_ == kind || site.data_.refId_ == kind);
		count_ = LT("設置数:<0>", sites_.Count);
		foreach (Kukaku site in sites_)
			upkeep_ += site.data_.izihi_;
	}

	public override void Draw(Graphics g)
	{
		// An empty list has no first site to take a name from, so the heading stays blank.
		WindowInfo window = DrawWindow(g, sites_.Count == 0 ? "" : sites_[0].data_.name_, 27);
		Rect row = GetFirstRow(window);
		int y = window.Header.Y;
		DrawHead(g, window, "名前", row.X);
		// Heading and values subtract the same offset from the row's right edge, which keeps them
		// in one column.
		Com.IconParaKenchiku.DrawAnchor(g, row.Right - POPULARITY, y, ChipModel.ICON_PARAM0, Graphics.ANCHOR_CENTER);
		Com.IconParaKenchiku.DrawAnchor(g, row.Right - ENVIRONMENT, y, ChipModel.ICON_PARAM1, Graphics.ANCHOR_CENTER);
		DrawLastHead(g, window, "宿泊料金", row.Right - 2, 50);
		DrawRows(g, window);
		DrawTotals(g, window, count_, upkeep_);
	}

	/// <summary>Shows it on the map.</summary>
	protected override void Choose(int index)
	{
		Kukaku site = sites_[index];
		// Mapchips is indexed by row first, then by column.
		apdat_.frmGame_.StartCatchChip(apdat_.map_.Mapchips[site.Yi][site.Xi]);
		Form.Pop(1);
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		Kukaku site = sites_[index];
		Com.IconSyukuhakuRyoukin.Draw(g, row.X + 2, row.Y - 1, 2, -1);
		DrawName(g, row, site.data_.name_);
		DrawValue(g, Num.Num06A, site.GetParam(ChipModel.PARAM0), row.Right - POPULARITY, row.Center.Y, CENTERED);
		DrawValue(g, Num.Num06A, site.GetParam(ChipModel.PARAM1), row.Right - ENVIRONMENT, row.Center.Y, CENTERED);
		DrawValue(
			g, Num.NumBlue, site.GetSyukuhakuRyoukin(), row.Right - 2, row.Center.Y, RIGHT_MIDDLE);
	}
}
