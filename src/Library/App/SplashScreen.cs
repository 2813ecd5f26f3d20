using Host;
using java.lang;
using R.Library;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>The picture that the storefront build starts with. It fades in and out, in place of the application.</summary>
public class SplashScreen
{
	// Milliseconds since the first draw.
	private const int FADE = 500;
	private const int FADE_IN = 300;
	private const int FADE_OUT = 2000;
	private const int END = 3000;
	private const int FRAME_RATE = 60;

	private readonly int bkTargetFrameRate_ = Machine.Current.Window.FrameRate;
	private long beginTime_;

	private SplashScreen() => Machine.Current.Window.FrameRate = FRAME_RATE;

	/// <summary>Has it ended?</summary>
	public bool IsDisposed { get; private set; }

	public static SplashScreen Start() => new();

	public void Draw()
	{
		long now = JSystem.CurrentTimeMillis();
		// The clock may have been set back.
		if (beginTime_ == 0 || beginTime_ > now)
			beginTime_ = now;
		int time = (int)(now - beginTime_);

		Canvas canvas = Canvas.GetInstance();
		Graphics g = canvas.BeginPaint();
		int width = canvas.GetWidth();
		int height = canvas.GetHeight();
		g.SetColor(41, 49, 57);
		g.FillRect(0, 0, width, height);
		Sprite sprite = Zorvalib.Splash[0, 0];
		int opacity = time < FADE_OUT
			? Graph.Easing(0, 255, FADE, time - FADE_IN, 0)
			: Graph.Easing(255, 0, FADE, time - FADE_OUT, 0);
		int shown = sprite.H * (width / 2) / sprite.W;
		g.PushRenderMode(Graphics.OP_ADD, opacity, 255 - opacity);
		g.DrawScaledImage(
			Zorvalib.img[sprite.TexId], width / 2 - width / 4, height / 2 - shown / 2, width / 2, shown, 0, 0, sprite.W, sprite.H);
		g.PopRenderMode();
		canvas.EndPaint();

		if (time < END)
			return;
		IsDisposed = true;
		Machine.Current.Window.FrameRate = bkTargetFrameRate_;
	}
}
