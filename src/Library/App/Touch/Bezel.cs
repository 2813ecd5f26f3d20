/*
 * Overlays the pieces of a phone's frame and lets a click swap the camera's side. Both methods ask
 * ZorvaPlugin for the current housing, and a swap is written to its sensorHousingAlignment_, so no
 * state is kept here. With the housing at the top, Draw still shows the lower parts, but Update
 * changes nothing.
 */
using System;
using Host;
using R.Library;
using zorva.vessa.native;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

/// <summary>Shows a developer what a phone hides of the screen: round corners, the camera, and the bar below.</summary>
internal static class Bezel
{
	// Frames of the sprite.
	private const int TOP_LEFT = 0;
	private const int BOTTOM_LEFT = 1;
	private const int TOP_RIGHT = 2;
	private const int BOTTOM_RIGHT = 3;
	private const int CAMERA_LEFT = 4;
	private const int CAMERA_RIGHT = 5;
	private const int BAR = 6;

	// Where the camera can be clicked, in pixels.
	private const int CAMERA_WIDTH = 70;
	private const int CAMERA_HEIGHT = 620;

	/// <summary>A click on the camera moves it to the other side.</summary>
	public static void Update()
	{
		IInput input = Machine.Current.Input;
		// The band is centred on half the height: at a height of 1000, Y from 190 to 810 counts.
		if (!input.IsPressed(PointerButton.Left) || Math.Abs(input.Pointer.Y - ZorvaPlugin.GetHeight() / 2) > CAMERA_HEIGHT / 2)
			return;
		Alignment housing = ZorvaPlugin.GetSensorHousing();
		if (housing == Alignment.Left && input.Pointer.X < CAMERA_WIDTH)
			ZorvaPlugin.sensorHousingAlignment_ = Alignment.Right;
		else if (housing == Alignment.Right && input.Pointer.X >= ZorvaPlugin.GetWidth() - CAMERA_WIDTH)
			ZorvaPlugin.sensorHousingAlignment_ = Alignment.Left;
	}

	public static void Draw(Graphics g)
	{
		Alignment housing = ZorvaPlugin.GetSensorHousing();
		// Leaves before any matrix is pushed, so the pushes and pops below stay paired.
		if (housing == Alignment.None)
			return;
		Seb phone = Zorvalib.IPhoneX;
		(int width, int height) = (ZorvaPlugin.GetWidth(), ZorvaPlugin.GetHeight());
		bool upright = housing == Alignment.Top;
		g.ResetRender();
		g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
		// Upright, only the bottom corners and the bar are drawn, since neither camera branch
		// matches Top either.
		if (!upright)
		{
			phone.DrawAnchor(g, 0, 0, TOP_LEFT, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
			phone.DrawAnchor(g, width, 0, TOP_RIGHT, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP);
		}
		phone.DrawAnchor(g, 0, height, BOTTOM_LEFT, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
		phone.DrawAnchor(g, width, height, BOTTOM_RIGHT, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
		if (housing == Alignment.Left)
			phone.DrawAnchor(g, 0, height / 2 + 0.5f, CAMERA_LEFT, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
		else if (housing == Alignment.Right)
			phone.DrawAnchor(g, width, height / 2 + 0.5f, CAMERA_RIGHT, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE);
		// Nested in the doubling above, this narrows the bar to 70 percent when upright, hence two
		// pops at the end.
		g.PushMatrix(Matrix.ScaleTemporary(upright ? 0.7f : 1, 1, 0, 0));
		phone.DrawAnchor(g, width / 2, height - 41, BAR, Graphics.ANCHOR_CENTER);
		g.PopMatrix();
		g.PopMatrix();
	}
}
