using System;

namespace zorva.framework.component;

// A strip that was let go coasts, and springs back where it went beyond an end.
public partial class SwipeComponent
{
	/// <summary>By how much it loses speed in a frame.</summary>
	private const float FRICTION = 1.75f;

	/// <summary>How many times slower it gets where it crosses an end.</summary>
	private const int BRAKE = 5;

	private int scrollValue_;

	/// <summary>The value at which the last item is at the end.</summary>
	private int scrollMaximum_;

	/// <summary>Pixels a frame, against the direction of scrolling.</summary>
	private float scrollSpeed_;
	private bool isFlick_;

	/// <summary>Has it crossed an end since it was let go?</summary>
	private bool brake_;

	private void Coast()
	{
		float next = scrollValue_ - scrollSpeed_;
		if (isFlick_ && !brake_ && (next < 0 || next > scrollMaximum_))
		{
			brake_ = true;
			int way = next < 0 ? scrollValue_ : scrollMaximum_ - scrollValue_;
			float inside = Math.Max(way / Math.Abs(scrollSpeed_), 0);
			scrollValue_ -= (int)(inside * scrollSpeed_) + (int)((1 - inside) * scrollSpeed_ / BRAKE);
			scrollSpeed_ /= BRAKE;
			return;
		}
		scrollValue_ -= (int)scrollSpeed_;
		scrollSpeed_ /= FRICTION;
		if (!isFlick_ || brake_)
			SpringBack(brake_ ? 3 : 2);
	}

	/// <param name="parts">It goes back by one of so many parts of the way in a frame.</param>
	private void SpringBack(int parts)
	{
		if (scrollValue_ < 0)
			scrollValue_ += Math.Max(-scrollValue_ / parts, 1);
		else if (scrollValue_ > scrollMaximum_)
			scrollValue_ -= Math.Max((scrollValue_ - scrollMaximum_) / parts, 1);
	}

	/// <summary>Brings an item into the middle, as far as the ends let it.</summary>
	/// <param name="view">The length of the strip.</param>
	private void Center(int index, int view)
	{
		bool horizontal = Direction == Directions.Horizontal;
		int step = ItemMargin + (horizontal ? ItemSize.Width : ItemSize.Height);
		Item item = index < Count ? Items[index] : null;
		int middle = (horizontal ? item?.Width : item?.Height) / 2 ?? 0;
		scrollValue_ = Math.Clamp(ItemMargin + index * step + middle - view / 2, 0, scrollMaximum_);
	}
}
