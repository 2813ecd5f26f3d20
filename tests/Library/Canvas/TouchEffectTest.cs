/*
 * Checks the ripple that the canvas draws where the player clicked, by painting nothing else and
 * looking at one quad per frame.
 */
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class TouchEffectTest : CanvasTest
{
	/// <summary>
	/// An x stands for a frame with the ripple, a dot for one without; a rate of 0 turns it off.
	/// </summary>
	[Theory]
	[InlineData(8, "xxx.")]
	[InlineData(0, "....")]
	public void ATouchLeavesARippleThatGrowsAndFades(int fps, string shown)
	{
		Config.TOUCH_EFFECT_FPS = fps;
		LibraryPictures.Show(80, 80);
		app_.Drawing = () =>
		{
			Graphics g = canvas_.BeginPaint();
			canvas_.DrawTouchEffect(g);
			canvas_.EndPaint();
		};
		machine_.Input.Click(300, 200);
		float size = 0;
		int opacity = 255;
		foreach (char frame in shown)
		{
			machine_.Step();
			Assert.Equal(frame == 'x' ? 1 : 0, machine_.Drawing.Draws.Count);
			if (frame == '.')
				continue;
			Vertex corner = machine_.Drawing.Draws[0].Corners[0];
			// The left corner must move further from 300, the clicked place, in every frame shown.
			Assert.True(300 - corner.Position.X > size);
			Assert.True(corner.Colour >>> 24 < opacity);
			(size, opacity) = (300 - corner.Position.X, corner.Colour >>> 24);
		}
	}
}
