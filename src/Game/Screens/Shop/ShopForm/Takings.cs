using data;
using map;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace form;

// What the shop has taken lies over its shelves and registers. A finger collects all that it slides over; with keys, one press collects
// what is near the cursor, and then all the rest, from near to far.
public partial class ShopForm
{
	/// <summary>How near one has to come to it, at a zoom of 100.</summary>
	private const int TIP_RADIUS = 60;

	// Are keys collecting it, around which point, and how far in the world have they come?
	public bool autoPick_;
	public Point autoPickPosition_;
	public int autoPickRadius_;

	/// <summary>Collects what lies so near to a point of the world.</summary>
	/// <param name="radius">In pixels of the screen.</param>
	/// <returns>Was there anything?</returns>
	public bool PickTip(int x, int y, int radius)
	{
		bool hasPicked = Pick(new Point(x, y, 0), radius * 100 / world_.Camera.Zoom, out bool isRestLeft);
		if (!isRestLeft)
			HidePickButton();
		return hasPicked;
	}

	private protected override Press Decide(TouchEvent e) =>
		state_ == STATE_MAIN && !IsBesideTips(e) && PickTip(e.x, e.y, TIP_RADIUS) ? CreatePress(Press.Aims.Takings) : base.Decide(e);

	protected override void Drag(TouchEvent e)
	{
		base.Drag(e);
		if (press_.Aim == Press.Aims.Takings)
			PickTip(e.x, e.y, TIP_RADIUS);
	}

	/// <summary>Does the mouse mean a facility that has taken nothing? Fingers aren't as exact.</summary>
	private bool IsBesideTips(TouchEvent e) =>
		canvas_.IsMouse
		&& map_.FindForemost(e.x, e.y, out _) is { Building: Building { tipAmount_: < 1 } } chip && chip.Check(ChipModel.FLAG_SELECT)
		&& !map_.buildings_.Exists(facility => IsTipAt(facility, e.x, e.y));

	/// <summary>Are a facility's coins drawn at a point of the world?</summary>
	private static bool IsTipAt(Building facility, int x, int y)
	{
		if (facility.tipAmount_ < 1)
			return false;
		PointF place = facility.GetFukidashiPosition();
		return R.Game.TipMoney.GetBRect(facility.tipAmount_ - 1).Contains((int)(x - place.X), (int)(y - place.Y + place.H));
	}

	/// <summary>Nothing is left for the button of the pad.</summary>
	private static void HidePickButton() => S.AllpickShow = S.AllpickCount = 0;

	/// <summary>Goes on a bit farther.</summary>
	private void SweepTips()
	{
		autoPickRadius_ += TIP_RADIUS;
		Pick(autoPickPosition_, autoPickRadius_, out autoPick_);
		if (!autoPick_)
			HidePickButton();
	}

	/// <summary>Collects what lies within so many pixels of the world from a point.</summary>
	private bool Pick(Point from, int radius, out bool isRestLeft)
	{
		(bool hasPicked, isRestLeft) = (false, false);
		Rect coins = R.Game.TipMoney.GetBRect();
		foreach (Building facility in map_.buildings_)
		{
			if (facility.tipAmount_ < 1)
				continue;
			PointF place = facility.GetFukidashiPosition();
			(float dx, float dy) = (place.X - from.X, place.Y - place.H + coins.Center.Y - from.Y);
			if (dx * dx + dy * dy < (float)radius * radius)
				hasPicked |= facility.PickTip();
			else
				isRestLeft = true;
		}
		return hasPicked;
	}
}
