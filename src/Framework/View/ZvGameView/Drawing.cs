/*
 * Draws the forms inside the view's rectangle at its scale, then puts the scale and font back and
 * adds the overlays. These are drawn at a scale of 100, so they work out their own positions and
 * sizes from the view's corner and ratio. A pause leaves them out.
 */
using zorva.common.cfg;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace zorva.framework.view;

// The forms, and what developers see above them.
public partial class ZvGameView
{
	private readonly Font font_ = new();
	private readonly Font fontBuf_ = new();

	/// <summary>The zoom that is shown, and its text.</summary>
	private (int Zoom, string Text) zoomText_;

	protected override void Draw(Graphics g)
	{
		FormManager forms = FormManager.GetInstance();
		g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
		g.Scale(GetScaleRatio());
		g.GetFont(fontBuf_);
		try
		{
			g.SetFont(font_);
			forms.Draw(g);
			// Must follow the drawing of the forms: a hint whose LastDrawFrame isn't the current
			// frame may be taken as seen and hidden for good.
			UpdateOnceButtons();
		}
		finally
		{
			g.SetFont(fontBuf_);
			g.Scale(100);
			g.ClearRenderRect();
		}
		if (forms.IsPause())
			return;
		if (ZvGamePad.GetInstance().visibleTouchRange_)
			DrawLastTouch(g);
		if (Config.SHOW_FPS)
			DrawFps(g, forms);
	}

	private void DrawLastTouch(Graphics g)
	{
		// The scale is in percent: at 150, a touch at x 200 is marked 300 pixels from the view's
		// left edge.
		float ratio = GetScaleRatio() / 100;
		g.FillRect(GetX(), GetY() + lastTouchY * ratio, GetWidth(), 1, Graphics.RED);
		g.FillRect(GetX() + lastTouchX * ratio, GetY(), 1, GetHeight(), Graphics.RED);
	}

	/// <summary>Frames a second, and the zoom of the world.</summary>
	private void DrawFps(Graphics g, FormManager forms)
	{
		const int FONT = 12;
		const int BACK = 128 << 24;
		// The font has 12 pixels at a scale of 180 and 6 at 90.
		float ratio = GetScaleRatio() / 180;
		g.PushFont((int)(FONT * ratio));
		g.FillRect(GetX(), GetY(), 15 * ratio, 14 * ratio, BACK);
		g.SetColor(Graphics.WHITE);
		g.DrawString(forms.GetFps(), GetX() + ratio, GetY() + ratio);
		if (!Config.PTW && ZvGamePad.GetInstance().ShowDebug && FindWorld(forms.GetDownForm()) is { } world)
		{
			// The text is built anew only when the zoom changes, not in each frame.
			if (zoomText_.Text == null || zoomText_.Zoom != world.Camera.Zoom)
				zoomText_ = (world.Camera.Zoom, $"[{world.Camera.Zoom}%]");
			g.FillRect(GetX() + 18 * ratio, GetY() + ratio, 38 * ratio, 14 * ratio, BACK);
			g.DrawString(zoomText_.Text, GetX() + 19 * ratio, GetY() + ratio);
		}
		g.PopFont();
	}

	private static WorldComponent FindWorld(FormBase form) => form?.GetComponent<WorldComponent>();
}
