using System;
using Host;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

/// <summary>
/// One click is enough everywhere, but some players click twice. Quick clicks in one place all mean what the first one was on: whatever else
/// that has led to takes none of them.
/// </summary>
internal sealed class QuickClicks
{
	/// <summary>Milliseconds after a click until the next one means whatever is there by then.</summary>
	private const int PAUSE = 400;

	/// <summary>The same for soft keys, whose meaning is their word: they cost nothing, and whoever builds goes "back" and opens the "menu" there.</summary>
	private const int SOFT_KEY_PAUSE = 300;

	/// <summary>Who only reads goes on as quickly as he likes, but no double click shows him two things at once.</summary>
	private const int DOUBLE_CLICK = 180;

	/// <summary>A longer frame counts for no more milliseconds: nobody knows when in it the next click came.</summary>
	private const int LONGEST_FRAME = 100;

	/// <summary>How far from the last click the next one may be, in pixels of the game. Hands waver, but the next row of a list is 18 away.</summary>
	private const int REACH = 11;

	/// <summary>What the first click was on; null without one.</summary>
	private object meaning_;

	/// <summary>Where the last one was, when it came, and in which frame.</summary>
	private Point place_;
	private (double Time, int Frame) last_;

	/// <summary>The present press if it came too soon to mean anything; else null.</summary>
	private MotionEvent? lost_;

	/// <summary>Hears of each motion before the surfaces do.</summary>
	/// <param name="place">In pixels of the game.</param>
	/// <param name="meaning">What a press would do there; null for nothing, as between two windows.</param>
	/// <returns>What they hear of; null for nothing. A press that came too soon is told of when it has become a drag.</returns>
	public MotionEvent? Filter(MotionEvent motion, Point place, object meaning)
	{
		int action = motion.GetAction();
		if (action == MotionEvent.ACTION_DOWN)
		{
			bool isMeant = meaning == null || Press(place, meaning);
			// The arrays of a motion are filled anew for the next one.
			lost_ = isMeant ? null
				: new MotionEvent(action, [motion.GetPointerId(0)], [motion.GetX(), motion.GetY()], null, motion.IsMousePointer());
			return isMeant ? motion : null;
		}
		// A drag is no click.
		bool isDrag = !IsNear(place, SurfaceBase.CLICK_DISTANCE);
		if (isDrag)
			meaning_ = null;
		MotionEvent? heard = lost_ == null ? motion : isDrag && action == MotionEvent.ACTION_MOVE ? lost_ : null;
		if (heard != null || action is MotionEvent.ACTION_UP or MotionEvent.ACTION_CANCEL)
			lost_ = null;
		return heard;
	}

	private bool IsNear(Point place, int distance) => (place - place_).Length2 < distance * distance;

	private bool Press(Point place, object meaning)
	{
		(double Time, int Frame) now = (Machine.Current.Clock.Monotonic, IApplication.TotalFrames);
		double pause = Math.Min(now.Time - last_.Time, (now.Frame - last_.Frame) * LONGEST_FRAME);
		bool isRepeated = meaning_ != null && IsNear(place, REACH) && pause < (meaning is string ? SOFT_KEY_PAUSE : PAUSE);
		place_ = place;
		if (!isRepeated)
			meaning_ = meaning;
		bool isMeant = meaning.Equals(meaning_) && !(isRepeated && SurfaceBase.Reading.Equals(meaning) && pause < DOUBLE_CLICK);
		// Who goes on clicking needn't rest.
		if (isMeant)
			last_ = now;
		return isMeant;
	}
}
