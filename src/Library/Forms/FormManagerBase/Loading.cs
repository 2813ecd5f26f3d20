using Host;
using R.Library;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// What is shown while a thread changes the forms.
public partial class FormManagerBase
{
	/// <summary>When the loading screen was first drawn, in milliseconds of the clock that never jumps; null before that.</summary>
	private double? asyncBeginTime_;
	private AsyncMethod asyncMethod_;

	/// <summary>Draws a loading screen.</summary>
	/// <param name="time">Milliseconds for which it has been shown.</param>
	public delegate void AsyncMethod(Graphics g, long time);

	/// <summary>Has another loading screen drawn.</summary>
	/// <param name="method">Null for the usual one.</param>
	public void SetAsyncMethod(AsyncMethod method) => asyncMethod_ = method;

	/// <param name="screenAlpha">How much the colour covers what stands there, of 255.</param>
	public void DrawLoading(Graphics g, int screenAlpha, int screenColor, string text)
	{
		long time = GetLoadingTime();
		if (asyncMethod_ != null)
		{
			asyncMethod_(g, time);
			return;
		}
		SurfaceBase surface = SurfaceManagerBase.CurrentSurface;
		int width = surface.GetGameWidth();
		int height = surface.GetGameHeight();
		g.PushOrigin(0, 0, false);
		if (screenAlpha > 0)
		{
			g.PushRenderMode(Graphics.OP_ADD, screenAlpha, 255 - screenAlpha);
			g.SetColor(screenColor);
			// The last pixel may be cut.
			g.FillRect(0, 0, width + 1, height + 1);
			g.PopRenderMode();
		}
		DrawSpinner(g, text, width, height, time);
		g.PopOrigin();
	}

	private void DrawLoading(Graphics g) => DrawLoading(g, 255, Graphics.BLACK, "Loading");

	private long GetLoadingTime()
	{
		double now = Machine.Current.Clock.Monotonic;
		asyncBeginTime_ ??= now;
		return (long)(now - asyncBeginTime_.Value);
	}

	/// <summary>A text in the lower right corner, with a spinner over it that takes a step every tenth of a second.</summary>
	private static void DrawSpinner(Graphics g, string text, int width, int height, long time)
	{
		const int FONT_SIZE = 8;
		const int MARGIN = 4;
		const int STEP = 100;
		const int ANGLE = 30;
		const float SCALE = 0.13f;
		g.PushFont(FONT_SIZE);
		int textWidth = g.StringWidth(text);
		g.PushMatrix(Matrix.ScaleTemporary(SCALE, SCALE, 0, 0));
		g.PushMatrix(Matrix.RotateTemporary((int)time / STEP * ANGLE, 0, 0));
		Zorvalib.ConnectingAnim.Draw(g, width - textWidth / 2 - MARGIN, height - 20);
		g.PopMatrix();
		g.PopMatrix();
		g.SetColor(255, 255, 255);
		g.DrawString(text, width - textWidth - MARGIN, height - MARGIN, Graphics.ANCHOR_BOTTOM);
		g.PopFont();
	}
}
