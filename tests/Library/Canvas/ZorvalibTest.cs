/*
 * Checks pictures that Zorvalib draws straight onto the canvas, outside any form. Paint records
 * one pass of drawing, and GetAngle works out from a recorded picture how far it was turned.
 */
using System;
using System.Linq;
using System.Numerics;
using Host.Headless;
using R.Library;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class ZorvalibTest : ApplicationTest
{
	[Fact]
	public void TheSpinnerTurnsWithTheClockAndStartsAnewAfterAPause()
	{
		// The picture of 10 x 10 lies 50 to the right and 5 up, so its middle is level with the
		// point and an unturned spinner gives 0 degrees.
		LibraryPictures.Show(10, 10, 50, -5);
		machine_.Clock.Advance(20_000);
		Assert.Equal(0, Turn());
		machine_.Clock.Advance(250);
		// It turns by 30 degrees every full 100 ms: 250 ms make two steps, 300 ms three. Without a
		// new start, the 10,301 ms at the end would give 210 degrees, not 0.
		Assert.Equal(60, Turn());
		machine_.Clock.Advance(50);
		Assert.Equal(90, Turn());
		machine_.Clock.Advance(10_001);
		Assert.Equal(0, Turn());

		int Turn() => GetAngle(g => Zorvalib.DrawConnectingAnim(g, 300, 200, false), 300, 200);
	}

	[Theory]
	[InlineData(0, false, false, 1)]
	[InlineData(2, false, false, 0)]
	[InlineData(0, true, false, 0)]
	[InlineData(0, true, true, 1)]
	public void ControllerButtonsHaveTheChosenPictures(int changes, bool storefront, bool force, int drawn)
	{
		LibraryPictures.Show(10, 10);
		Config.APPLI_TYPE = storefront ? Config.APPLITYPE_STEAM : Config.APPLITYPE_ANDROID;
		// Two changes of the button type lead to one without pictures.
		for (; changes > 0; changes--)
			Canvas.GetInstance().ChangeJoystickButtonType();
		Assert.Equal(drawn, Paint(g => Zorvalib.DrawButtons(g, 0, 0, 0, -1, true, force)).Length);
	}

	/// <summary>By how many degrees a picture that lies to the right of a point was turned about it.</summary>
	private int GetAngle(Action<Graphics> draw, int x, int y)
	{
		RecordedDraw picture = Assert.Single(Paint(draw));
		Vector3[] corners = [.. Enumerable.Range(0, picture.Corners.Count).Select(picture.Place)];
		float dx = (corners.Min(corner => corner.X) + corners.Max(corner => corner.X)) / 2 - x;
		float dy = (corners.Min(corner => corner.Y) + corners.Max(corner => corner.Y)) / 2 - y;
		return (int)MathF.Round(MathF.Atan2(dy, dx) * 180 / MathF.PI);
	}

	private RecordedDraw[] Paint(Action<Graphics> draw)
	{
		Canvas canvas = Canvas.GetInstance();
		// Earlier draws are dropped first, and the result is copied so that the next call can't
		// empty it.
		machine_.Drawing.Forget();
		draw(canvas.BeginPaint());
		canvas.EndPaint();
		return [.. machine_.Drawing.Draws];
	}
}
