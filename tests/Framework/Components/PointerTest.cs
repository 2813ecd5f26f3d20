using System;
using System.Linq;
using System.Numerics;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using Fingers = R.Framework.Component;
using Arrows = R.Framework.System;

namespace Framework.Tests;

public sealed class PointerTest : ViewTest
{
	/// <summary>Frame n of a pointer is a square, whose side is so much and 2 n more.</summary>
	private const int SIDE = 102;

	private const int AT = 60;

	[Theory]
	[InlineData(Dir.UP, 0, -1)]
	[InlineData(Dir.RIGHT, 1, 0)]
	[InlineData(Dir.DOWN, 0, 1)]
	[InlineData(Dir.LEFT, -1, 0)]
	public void AFingerJabsTheWayItPoints(int dir, int dx, int dy) =>
		AssertMoves(g => Fingers.DrawFinger(g, AT, AT, dir), dir, AT, new Vector2(dx, dy), "000222");

	[Theory]
	[InlineData(Dir.LEFT, true, 0, -1, 0)]
	[InlineData(Dir.RIGHT, true, 2, 1, 0)]
	[InlineData(Dir.UP, true, 4, 0, -1)]
	[InlineData(Dir.DOWN, true, 5, 0, 1)]
	[InlineData(Dir.DOWN, false, 5, 0, 0)]
	[InlineData(Dir.END, true, 0, 0, 0)]
	public void AnArrowCreepsOutwardsFromItsMiddle(int dir, bool animation, int frame, int dx, int dy) => AssertMoves(
		g => Arrows.DrawArrow(g, AT, AT, dir, animation), frame, AT - SIDE / 2 - frame, new Vector2(dx, dy), "00000111112222233333");

	/// <param name="corner">Where its left and upper edge are at rest.</param>
	/// <param name="steps">How far it has come along its way, a digit for each frame.</param>
	private void AssertMoves(Action<Graphics> draw, int frame, int corner, Vector2 way, string steps)
	{
		Show(draw);
		Fingers.seb[Fingers.FINGER] = Arrows.seb[Arrows.ARROW] =
			TestPictures.Make([.. Enumerable.Range(0, 6).Select(n => (SIDE + 2 * n, SIDE + 2 * n))], Arrows.resource);
		int side = SIDE + 2 * frame;
		for (int i = 0; i < steps.Length; i++)
		{
			machine_.Step();
			Assert.Equal(new Vector2(corner) + way * (steps[IApplication.TotalFrames % steps.Length] - '0'), FindRectangle(side, side));
		}
	}
}
