/*
 * Tests the developer's tool for drawing rectangles with the mouse while Shift is held. The
 * constructor switches the tool on, connects the surfaces to the application's update and drawing,
 * and leaves Shift pressed. Drag then plays a mouse gesture through whole application steps, and
 * Find reads the result back from the red corners in the last drawing.
 */
using System.Collections.Generic;
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;

/// <summary>On a surface of 200 x 200 at (0, 0), whose pixels are twice as large as the screen's.</summary>
public sealed class PaintToolTest : TouchTest
{
	private static readonly int RED = Graphics.GetColorOfRGB(255, 0, 0);

	public PaintToolTest()
	{
		Config.VESSA_EDITOR = true;
		machine_.Preferences.Set("DEVCMD_PAINTMODE", "on");
		lower_.SetScaleRatio(200);
		app_.Updating = surfaces_.DoEvents;
		app_.Drawing = () =>
		{
			Canvas canvas = Canvas.GetInstance();
			surfaces_.Draw(canvas.BeginPaint());
			canvas.EndPaint();
		};
		Start();
		machine_.Input.Press(Key.LeftShift);
		machine_.Step();
	}

	[Fact]
	public void ADeveloperDrawsMovesAndDeletesRectangles()
	{
		Drag(20, 20, 60, 100);
		Assert.Equal(new Rect(10, 10, 20, 40), Find());
		// By its lower left corner, and beyond the surface.
		Drag(20, 104, -40, 140);
		// The corner follows the mouse to -20, 70 on the surface; the left is cut to 0, while top
		// 10 and right 30 stay.
		Assert.Equal(new Rect(0, 10, 30, 60), Find());
		Drag(100, 20, 120, 40);
		// Find spans all red frames, so this is the first rectangle joined with the new one at 50,
		// 10.
		Assert.Equal(new Rect(0, 10, 60, 60), Find());
		machine_.Input.Press(PointerButton.Right);
		machine_.Step();
		Assert.Equal(new Rect(0, 10, 30, 60), Find());
	}

	[Fact]
	public void WithoutShiftNothingIsDrawn()
	{
		machine_.Input.Release(Key.LeftShift);
		machine_.Step();
		Drag(20, 20, 60, 100);
		Assert.Empty(machine_.Drawing.Draws);
	}

	private void Drag(int x, int y, int toX, int toY)
	{
		machine_.Input.Move(x, y);
		machine_.Input.Press(PointerButton.Left);
		// One step per change, so that press, move and release are seen apart.
		machine_.Step();
		machine_.Input.Move(toX, toY);
		machine_.Step();
		machine_.Input.Release(PointerButton.Left);
		machine_.Step();
	}

	/// <summary>What the red frames surround, which lie one pixel outside, in pixels of the surface.</summary>
	private Rect Find()
	{
		float[] x = [.. Red().Select(corner => corner.Position.X / 2)];
		float[] y = [.. Red().Select(corner => corner.Position.Y / 2)];
		// A frame from 9 to 31 gives left 10 and width 31 - 9 - 2 = 20.
		return new Rect((int)x.Min() + 1, (int)y.Min() + 1, (int)(x.Max() - x.Min()) - 2, (int)(y.Max() - y.Min()) - 2);

		IEnumerable<Vertex> Red() =>
			machine_.Drawing.Draws.SelectMany(draw => draw.Corners).Where(corner => corner.Colour == RED);
	}
}
