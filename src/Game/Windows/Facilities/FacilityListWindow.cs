/*
 * Lists the buildings of the kind in Form.chipModel_, with a head, one row per building and the
 * totals below. Init fetches the buildings and the points once, and Choose and DrawRow get an
 * index into facilities_. Facilities of CATEGORY_00 have a single column of values; others also
 * show popularity, and either a fee or icons of points. Choosing a row goes to that building on
 * the map and closes with 1.
 */
using System.Collections.Generic;
using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All facilities of one kind. The answer is 1 if the player wants to see one on the map.</summary>
internal sealed class FacilityListWindow : ListWindow
{
	// Of the columns, from a row's right edge.
	private const int POPULARITY = 90;
	private const int ENVIRONMENT = 64;
	private const int ONLY_ENVIRONMENT = 10;

	private List<Building> facilities_;
	private List<int[]> points_;
	private string count_;

	protected override int Count => facilities_.Count;

	private ChipModel Model => Form.chipModel_;

	/// <summary>Plants and the like only make the place around them more pleasant.</summary>
	private bool HasLevel => Model.category_ != ChipModel.CATEGORY_00;

	public override void Init()
	{
		facilities_ = apdat_.map_.GetBuildingList(Model);
		points_ = Model.GetKenkyuuPt();
		// Count reads facilities_, so this comes after it is filled.
		count_ = LT(COUNT, Count);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("施設の一覧"), 27);
		Rect row = GetFirstRow(window);
		int y = window.Header.Y;
		if (HasLevel)
		{
			Rect label = Com.StrLv00.GetBRect();
			AppDraw.DrawLv(g, window.Box.Left, y + 2, Graphics.ANCHOR_LEFT);
			// The level stands in the head, not in the rows, since all of them share the model.
			DrawLevel(g, Model, window.Box.Left + label.Width + 6, y + 6);
			Com.IconParaKenchiku.DrawAnchor(g, row.Right - POPULARITY, y, ChipModel.ICON_PARAM0, Graphics.ANCHOR_CENTER);
			DrawHead(g, window, Model.GetRyoukin() < 1 && points_.Count > 0 ? "ポイント" : ChipModel.NAME_RYOUKIN, row.Right - 2, Graphics.ANCHOR_RIGHT);
		}
		Com.IconParaKenchiku.DrawAnchor(
			g, row.Right - (HasLevel ? ENVIRONMENT : ONLY_ENVIRONMENT), y, ChipModel.ICON_PARAM1, Graphics.ANCHOR_CENTER);
		DrawRows(g, window);
		// The cast makes the product a long before it can overflow an int.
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
		int environment = facility.GetParam(ChipModel.PARAM1, false, true);
		if (!HasLevel)
		{
			// Nothing is shown for 0 or less.
			if (environment > 0)
				GraphicsUtil.DrawNumImage(g, Num.Num06A, environment, row.Right - ONLY_ENVIRONMENT, y, 0, CENTERED);
			return;
		}
		DrawValue(g, Num.Num06A, environment, row.Right - ENVIRONMENT, y, CENTERED);
		DrawValue(g, Num.Num06A, facility.GetParam(ChipModel.PARAM0, false, true), row.Right - POPULARITY, y, CENTERED);
		int fee = facility.GetParam(ChipModel.PARAM2, false, true);
		// A fee goes before points. Without points the fee is drawn in any case, even 0.
		if (fee > 0 || points_.Count == 0)
		{
			DrawValue(g, Num.NumBlue, fee, row.Right - 2, y, RIGHT_MIDDLE);
			return;
		}
		// Centers the icons at 27 from the right, 16 apart: three of them stand at 43, 27 and 11.
		int x = row.Right - 27 - 8 * (points_.Count - 1);
		foreach (int[] pair in points_)
		{
			Com.IconWork.DrawAnchor(g, x, y, pair[0], CENTERED);
			x += 16;
		}
	}
}
