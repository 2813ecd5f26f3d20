using System;
using Host;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

/// <summary>
/// One click is enough everywhere, but some players click twice, or go on clicking. Quick clicks in one place all mean what the first one was
/// on: whatever else that has led to takes none of them. What costs nothing waits only until nobody takes them for a double click.
/// </summary>
internal sealed class QuickClicks
{
	/// <summary>Milliseconds after a click until the next one means whatever is there by then.</summary>
	private const int PAUSE = 500;

	/// <summary>The same for what costs nothing.</summary>
	private const int SHORT_PAUSE = 300;

	/// <summary>A longer frame counts for no more milliseconds: nobody knows when in it the next click came.</summary>
	private const int LONGEST_FRAME = 100;

	/// <summary>How far from the last click the next one may be, in pixels of the game. Hands waver, but the next row of a list is 18 away.</summary>
	private const int REACH = 11;

	/// <summary>What the first click was on; null without one.</summary>
	private object meaning_;

	/// <summary>Where the last one was, when it came, and in which frame.</summary>
	private Point place_;
	private (double Time, int Frame) last_;
	private bool isLost_;

	/// <summary>Did the present click, or the last one, follow another in the same place at once?</summary>
	public bool IsRepeated { get; private set; }

	/// <summary>Hears of each motion before the surfaces do.</summary>
	/// <param name="place">In pixels of the game.</param>
	/// <param name="meaning">What a press would do there; null for nothing, as between two windows.</param>
	/// <returns>Do the surfaces hear of it, too?</returns>
	public bool Accept(int action, Point place, object meaning)
	{
		if (action == MotionEvent.ACTION_DOWN)
			isLost_ = meaning != null && !Press(place, meaning);
		// A drag is no click.
		else if (!IsNear(place, SurfaceBase.CLICK_DISTANCE))
			meaning_ = null;
		bool isAccepted = !isLost_;
		isLost_ &= action is not (MotionEvent.ACTION_UP or MotionEvent.ACTION_CANCEL);
		return isAccepted;
	}

	private bool IsNear(Point place, int distance) => (place - place_).Length2 < distance * distance;

	private bool Press(Point place, object meaning)
	{
		(double Time, int Frame) now = (Machine.Current.Clock.Monotonic, IApplication.TotalFrames);
		double pause = Math.Min(now.Time - last_.Time, (now.Frame - last_.Frame) * LONGEST_FRAME);
		IsRepeated = meaning_ != null && IsNear(place, REACH) && pause < (meaning is Passage ? SHORT_PAUSE : PAUSE);
		place_ = place;
		if (!IsRepeated)
			meaning_ = meaning;
		bool isMeant = meaning.Equals(meaning_);
		// Who only goes on needn't rest.
		if (isMeant || meaning is not Passage)
			last_ = now;
		return isMeant;
	}
}
