using System;
using zorva.vessa.type;

namespace savedata;

/// <summary>What a hill of a new camp may be like. All lengths are even numbers of cells.</summary>
/// <param name="minWidth">How small it may be, and how large.</param>
/// <param name="x">Its first column and row.</param>
/// <param name="levels">Its terraces.</param>
/// <param name="side">On which side of the clearing it has to stay, where the campsite begins.</param>
internal sealed class Hill(int minWidth, int minHeight, int maxWidth, int maxHeight, int x, int y, int levels, Hill.Sides side)
{
	// The part of the map that may change. The rest are the road and the woods around it.
	public const int LAND_WIDTH = 40;
	public const int LAND_HEIGHT = 36;

	private const int CLEARING_LEFT = 22;
	private const int CLEARING_TOP = 20;

	private bool grown_;

	public enum Sides
	{
		Any,
		Above,
		Left,
	}

	public int Levels { get; private set; } = levels;

	/// <summary>Takes some of the room of a hill that there isn't.</summary>
	public void Grow()
	{
		if (grown_)
			return;
		grown_ = true;
		maxWidth += 2;
		maxHeight += 2;
	}

	public void Vary(Func<int, int> draw)
	{
		maxWidth += 2 * draw(4);
		maxHeight += 2 * draw(4);
		x += 2 * draw(3);
		y += 2 * draw(2);
		Levels += 2 * draw(4);
	}

	/// <summary>Draws the cells that it covers.</summary>
	public Rect DrawArea(Func<int, int> draw)
	{
		int width = minWidth + draw(maxWidth - minWidth) / 2 * 2;
		int height = minHeight + draw(maxHeight - minHeight) / 2 * 2;
		int left = Math.Min(x, LAND_WIDTH - width);
		int top = Math.Min(y, LAND_HEIGHT - height);
		if (side == Sides.Above)
			height = Math.Min(height, CLEARING_TOP - top);
		if (side == Sides.Left)
			width = Math.Min(width, CLEARING_LEFT - left);
		return new Rect(left, top, width, height);
	}
}
