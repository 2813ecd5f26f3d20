using System.Collections.Generic;
using data;
using map;
using R;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All facilities of one kind. The answer is 1 if the player wants to see one on the map.</summary>
internal sealed class FacilityListWindow : ListWindow
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	private const int RIGHT_MIDDLE = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE;

	// Of the columns, from a row's right edge.
	private const int POPULARITY = 90;
	private const int ENVIRONMENT = 64;

	private List<Building> facilities_;
	private List<int[]> points_;
	private string count_;

	protected override int Count => facilities_.Count;

	private ChipModel Model => Form.chipModel_;

	public override void Init()
	{
		facilities_ = apdat_.map_.GetBuildingList(Model);
		points_ = Model.GetKenkyuuPt();
		count_ = LT(COUNT, Count);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("施設の一覧"), 27);
		Rect row = GetFirstRow(window);
		int y = window.Header.Y;
		DrawHead(g, window, "名前", row.X);
		if (Model.category_ != ChipModel.CATEGORY_00)
		{
			Com.IconParaKenchiku.DrawAnchor(g, row.Right - POPULARITY, y, ChipModel.ICON_PARAM0, Graphics.ANCHOR_CENTER);
			DrawHead(g, window, points_.Count > 0 ? "ポイント" : ChipModel.NAME_RYOUKIN, row.Right - 2, Graphics.ANCHOR_RIGHT);
		}
		Com.IconParaKenchiku.DrawAnchor(g, row.Right - ENVIRONMENT, y, ChipModel.ICON_PARAM1, Graphics.ANCHOR_CENTER);
		DrawRows(g, window);
		DrawTotals(g, window, count_, -(long)Model.GetIzihi() * Count);
	}

	protected override void Choose(int index)
	{
		apdat_.frmGame_.StartCatchChip((MapChip)facilities_[index].Mapchip);
		Form.Pop(1);
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		Building facility = facilities_[index];
		int y = row.Center.Y;
		Com.IconKenchiku.Draw(g, row.X + 2, row.Y + 1, Model.category_, -1);
		DrawName(g, row, facility.GetModelName());
		DrawValue(g, Num.Num06A, facility.GetParam(ChipModel.PARAM1, false, true), row.Right - ENVIRONMENT, y, CENTERED);
		if (Model.category_ == ChipModel.CATEGORY_00)
			return;
		DrawValue(g, Num.Num06A, facility.GetParam(ChipModel.PARAM0, false, true), row.Right - POPULARITY, y, CENTERED);
		int fee = facility.GetParam(ChipModel.PARAM2, false, true);
		if (fee > 0 || points_.Count == 0)
		{
			DrawValue(g, Num.NumBlue, fee, row.Right - 2, y, RIGHT_MIDDLE);
			return;
		}
		int x = row.Right - 27 - 8 * (points_.Count - 1);
		foreach (int[] pair in points_)
		{
			Com.IconWork.DrawAnchor(g, x, y, pair[0], CENTERED);
			x += 16;
		}
	}
}
