using System;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.ad;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.view;

// The window is laid out anew in every update and every paint, so it can be resized at any time. In a tall window the game lies
// above the pad's bar; in a wide one it has all the room, and the soft keys lie over it.
public partial class SurfaceManager
{
	/// <summary>The width that the game has at least, in its own pixels.</summary>
	private const int VIEW_WIDTH = 240;

	// Between these widths, in percent of the height, the bar becomes lower.
	private const int SLIM = 55;
	private const int STOUT = 65;

	/// <summary>Does the developer see no more of the game than it is laid out for?</summary>
	private bool layoutMode_;

	/// <summary>The pixels below the pad that are left to a phone.</summary>
	private int safeBottom_;

	/// <inheritdoc cref="layoutMode_"/>
	public bool IsLayoutMode() => layoutMode_;

	/// <inheritdoc cref="layoutMode_"/>
	public void SetLayoutMode(bool on) => layoutMode_ = on;

	protected override void AdjustSurfaceLayout()
	{
		if (FormManager.GetInstance().Count == 0)
			return;
		IApplication app = IApplication.GetCurrentApp();
		Canvas canvas = Canvas.GetInstance();
		ZvGameView view = ZvGameView.GetInstance();
		ZvGamePad pad = ZvGamePad.GetInstance();
		float ratio = app.GetScaleRatio(false);
		view.SetScaleRatio(ratio);
		pad.SetScaleRatio(ratio);

		int advert = GetAdvertHeight(app);
		int top = Config.AD_LOCATION == 0 ? advert : 0;
		safeBottom_ = advert > 0 ? 0 : GetSafeAreaBottom();
		(int width, int height) = (canvas.GetWidth2(), canvas.GetHeight2() - advert - safeBottom_);
		int room = app.GetHeight() - advert - safeBottom_ - ToPixels(app.GetViewport()[1], ratio);
		pad.fullPadCapacity_ = room >= ToPixels(ZvGamePad.SIZE_FULL, ratio);
		ChangeStyle(pad, ChooseStyle(app, pad, room, ratio));
		int bar = GetBarHeight(pad, width, height, ratio);
		pad.padHeight_ = (int)(bar * 100 / ratio);

		if (Config.LANDSCAPE_GAME || pad.Style is ZvGamePad.Styles.Overlap or ZvGamePad.Styles.Tiny)
			Place(view, 0, top, width, height);
		else
		{
			int viewWidth = ToPixels(VIEW_WIDTH, ratio);
			int viewHeight = height - bar;
			if (layoutMode_)
				viewHeight = Math.Min(viewHeight, ToPixels(app.GetViewport()[1], ratio));
			Place(view, (width - viewWidth) / 2, top + height - bar - viewHeight, viewWidth, viewHeight);
		}
		Place(pad, 0, top, width, height);
		PlaceBanner(app, height);
	}

	/// <summary>From the game's own pixels to those of the screen.</summary>
	private static int ToPixels(int size, float ratio) => (int)(ratio * size / 100 + 0.01f);

	/// <summary>How much of the window an advert takes, in pixels.</summary>
	private static int GetAdvertHeight(IApplication app) =>
		Config.ADMOB_ENABLE && (app.GetHeight() > app.GetWidth() || Config.AD_SIZE == AdSize.SMART_BANNER) ? AdMobView.GetAdHeight() : 0;

	/// <param name="room">The height that the game can spare, in pixels.</param>
	private static ZvGamePad.Styles ChooseStyle(IApplication app, ZvGamePad pad, int room, float ratio)
	{
		ZvGamePad.Styles style = ZvGamePad.FullPad && pad.PullFullPad && pad.fullPadCapacity_
			? ZvGamePad.Styles.Full
			: ZvGamePad.DefaultStyle;
		bool wide = app.GetWidth() >= app.GetHeight()
			|| style == ZvGamePad.Styles.Plain && room < ToPixels(ZvGamePad.SIZE_PLAIN_MIN, ratio)
			|| Config.LANDSCAPE_GAME && style != ZvGamePad.Styles.Tiny;
		return pad.OnUpdateStyle(wide ? ZvGamePad.Styles.Overlap : style);
	}

	/// <summary>Forms may have other words for the soft keys of another style.</summary>
	private static void ChangeStyle(ZvGamePad pad, ZvGamePad.Styles style)
	{
		if (pad.Style == style)
			return;
		pad.Style = style;
		if (FormManager.GetInstance().GetTopForm() is ZvFormBase form)
		{
			form.UpdateSoftLabel();
			Canvas.GetInstance().UpdateSoftLabel();
		}
		if (Config.DEBUG && pad.IsOverlapStyle())
			pad.ShowDebugPanel();
	}

	/// <summary>The height that the pad takes from the game, in pixels.</summary>
	private static int GetBarHeight(ZvGamePad pad, int width, int height, float ratio)
	{
		if (pad.Style == ZvGamePad.Styles.Full)
			return ToPixels(ZvGamePad.SIZE_FULL, ratio);
		if (pad.Style != ZvGamePad.Styles.Plain)
			return 0;
		int plain = ToPixels(ZvGamePad.SIZE_PLAIN, ratio);
		int smart = ToPixels(ZvGamePad.SIZE_PLAIN_SMART, ratio);
		int bar = ToPixels(ZvGamePad.SIZE_PLAIN_MIN, ratio);
		bool developer = Config.DEBUG && pad.ShowDebug && !FormManager.GetInstance().IsCapturing();
		if (developer && height - ToPixels(VIEW_WIDTH, ratio) >= plain)
			bar = plain;
		else if (ZvGamePad.FullPad && pad.fullPadCapacity_)
			bar = Graph.Easing(plain, smart, STOUT - SLIM, width * 100 / height - SLIM, 0);
		pad.plainSize_ = bar < smart ? ZvGamePad.PlainSize.Mini : bar < plain ? ZvGamePad.PlainSize.Smart : ZvGamePad.PlainSize.Full;
		return bar;
	}

	/// <summary>Answers to touches would lie beside what was touched once the size has changed.</summary>
	private static void Place(SurfaceBase surface, int x, int y, int width, int height)
	{
		if (surface.GetWidth() != width || surface.GetHeight() != height)
			TouchEffectManager.GetInstance().RemoveSurface(surface);
		surface.SetLocation(x, y);
		surface.SetSize(width, height);
	}

	/// <summary>The maker's own adverts take the place of others. Without any, they lie below the window.</summary>
	/// <param name="height">What adverts leave of the window, in pixels.</param>
	private static void PlaceBanner(IApplication app, int height)
	{
		ZvGameBanner banner = ZvGameBanner.GetInstance();
		if (Config.ADMOB_ENABLE)
			Place(banner, 0, Config.AD_LOCATION == 0 ? 0 : height, app.GetWidth(), AdMobView.GetAdHeight());
		else
			banner.SetLocation(0, app.GetHeight());
	}
}
