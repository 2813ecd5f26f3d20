using data;
using map;
using zorva.framework.map.objects;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace form;

// Fingers and the mouse on the map. A click means what is drawn there. While the player places something, it brings that to where it
// was, and a click on it puts it down.
public partial class MapFormBase
{
	/// <summary>How many updates a double click takes.</summary>
	private const int CLICK_REST = 6;

	/// <summary>The present press, or the last one.</summary>
	private protected Press press_ = new(Press.Aims.Nothing, Point.Null, 0, 0);

	/// <summary>Has the player still to choose what to move or to remove?</summary>
	protected bool IsPicking => IsEditing && Placed.IsEmpty;

	/// <summary>Where the finger is on the screen.</summary>
	private Point TouchedPoint => new(view_.lastTouchX, view_.lastTouchY, 0);

	/// <summary>Hears of fingers on the map, in units of the world.</summary>
	public void OnTouchCamera(int type, int v, TouchEvent e)
	{
		switch (type)
		{
			// A finger that slid off a button goes on with the view.
			case TouchEvent.TYPE_DOWN when !press_.IsLookingAround:
				isGliding_ = false;
				cursorHideWait_ = 0;
				press_ = TouchedPoint.Y >= BarTop ? CreatePress(Press.Aims.Bar) : Decide(e);
				onTouchHuman_ = press_.Visitor;
				world_.Camera.SwipeEnable = press_.CanLookAround;
				break;
			case TouchEvent.TYPE_GRID_DRAG:
				press_.IsDrag = true;
				onTouchHuman_ = null;
				break;
			case TouchEvent.TYPE_ON:
				constructBlinkWait_ = 0;
				// The first one comes before the press itself.
				if (press_.IsDown)
					Drag(e);
				break;
			// Two fingers only zoom.
			case TouchEvent.TYPE_PINCH when press_.IsDown:
				press_ = CreatePress(Press.Aims.Nothing);
				world_.Camera.SwipeEnable = true;
				break;
			case TouchEvent.TYPE_CLICK when !press_.IsDrag:
				Click(e);
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL:
				world_.Camera.SwipeEnable = true;
				break;
		}
	}

	/// <summary>What a finger is on that has gone down.</summary>
	private protected virtual Press Decide(TouchEvent e)
	{
		if (IsWatching)
			return CreatePress(Press.Aims.Map);
		MapChip chip = IsEditing && !IsPicking ? null : map_.FindForemost(e.x, e.y, out _);
		// Whoever only goes on clicking doesn't mean the cells behind what he has just built.
		bool isSeen = !buildEffectWait_ || update_ < restEnd_;
		bool isOnPlacement = IsEditing && (IsPicking ? IsMarked(chip) : Placed.IsAt(e.x, e.y, isSeen));
		return CreatePress(
			isOnPlacement ? Press.Aims.Placement : Press.Aims.Map, chip, grip: world_.Cursor - new Point(e.x, e.y, 0));
	}

	private protected Press CreatePress(Press.Aims aim, MapChip chip = null, MapObject visitor = null, Point grip = default) =>
		new(aim, TouchedPoint, update_, view_.GetTouch()) { Chip = chip, Visitor = visitor, Grip = grip };

	/// <summary>A finger is still there.</summary>
	protected virtual void Drag(TouchEvent e)
	{
		if (press_.IsLookingAround)
			cursorHideWait_ = CURSOR_HIDE_WAIT;
		if (!IsEditing || press_ is not { Aim: Press.Aims.Placement, IsDrag: true })
			return;
		if (IsPicking)
			Mark(map_.FindForemost(e.x, e.y, out _));
		else
			world_.Cursor = press_.Grip + new Point(e.x, e.y, 0);
	}

	private void Click(TouchEvent e)
	{
		if (IsEditing && press_.Aim == Press.Aims.Placement)
			Confirm();
		else if (IsEditing && press_.Aim == Press.Aims.Map)
		{
			Location cell = press_.Chip is { } chip ? new Location(chip.Xi, chip.Yi, 0) : map_.GetSeenCell(e.x, e.y);
			if (!map_.CheckLot(cell.Xi, cell.Yi))
				return;
			Placed.MoveTo(cell);
			BringIntoView(new PointF(e.x, e.y, 0));
			// What he has in his hand he wants there, and his path to end there. What he removes, or covers with water, he has to see first.
			bool isCareful = state_ == STATE_DESTRUCT || !Placed.Corner.IsEmpty && Placed.Model.type_ != ChipModel.TYPE_MICHI;
			restEnd_ = isCareful ? update_ + CLICK_REST : 0;
		}
		else if (press_.Visitor is { } visitor)
			Choose(visitor);
		else if (press_.Chip is { } chip)
			Choose(chip);
	}

	/// <summary>Is something already chosen that is to be moved or removed, so that another click takes it?</summary>
	private bool IsMarked(MapChip chip) =>
		chip != null && GetCursorChip() is { } marked && GetThing(chip).Equals(GetThing(marked));

	private void Mark(MapChip chip)
	{
		if (chip != null)
			Placed.MoveTo(new Location(chip.Xi, chip.Yi, 0));
	}
}
