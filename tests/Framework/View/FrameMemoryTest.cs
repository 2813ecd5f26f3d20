/*
 * Measures whether drawing a frame and registering its touch areas still allocates managed memory
 * after warming up. The form draws one of several kinds of controls, the pad is set up by the
 * test's parameters, and a finger stays down so that touch handling has work, too. The loop then
 * drives canvas and surfaces by hand instead of stepping the machine, which keeps everything else
 * out of the measurement.
 */
using System;
using Xunit;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class FrameMemoryTest : ViewTest
{
	[Theory]
	[InlineData(480, 800, false, false)]
	[InlineData(480, 800, true, false)]
	[InlineData(1280, 720, false, false)]
	[InlineData(480, 800, true, true)]
	[InlineData(1280, 720, false, true)]
	public void SurfacesTakeNoMemoryOnceWarm(int width, int height, bool full, bool debug)
	{
		int x = 20;
		Show(
			g =>
			{
				TouchAreaTest.DrawList(g, 30, 5);
				ZvGameView.DrawArrow(g, x, 200, Dir.LEFT, 1, true, 0);
				ZvGameView.DrawPageArrow(g, x, 230, Dir.LEFT, 1, true, 0, null);
				ZvGameView.DrawPlusButton(g, x + 40, 200, 1, 0);
				ZvGameView.DrawTrackBar(g, x + 80, 200, 100, ZvGameView.VALUE_BGM_VOLUME, 5, 0);
				ZvGameView.AddTouch(
					g, ZvGameView.ID_DLGSEL, x, 230, 60, 20, 1,
					TouchOption.Create(TouchOption.FLAG_MARKER | TouchOption.FLAG_TOUCH_F_RECT | TouchOption.FLAG_TOUCH_RECT));
				ZvGameView.AddDelayPaintBuffer(g, ZvGameView.MARKER_INSIDE, x, 20, 60, 20);
			},
			width,
			height,
			debug);
		Pad.PullFullPad = full;
		Hold(30, 60, 60);
		// A recording that grows with each drawing would count as memory taken by the surfaces.
		machine_.Drawing.Recording = false;
		Canvas canvas = Canvas.GetInstance();
		SurfaceManagerBase surfaces = canvas.GetSurfaceManager();
		int taken = 0;
		for (int i = 0; i < 60; i++)
		{
			long before = GC.GetAllocatedBytesForCurrentThread();
			surfaces.DoAdjustSurfaceLayout();
			surfaces.DoEvents();
			surfaces.ClearTouchComponent();
			Graphics g = canvas.BeginPaint();
			surfaces.BeginTouchRegist(g);
			surfaces.Draw(g);
			surfaces.EndTouchRegist(g);
			// Frames 0 to 19 only warm up, so 40 are judged. The check comes before EndPaint,
			// whose allocations aren't counted.
			if (i >= 20 && GC.GetAllocatedBytesForCurrentThread() > before)
				taken++;
			canvas.EndPaint();
		}
		// One frame may have had to enlarge a pool.
		Assert.InRange(taken, 0, 1);
	}
}
