using System;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R.Library;

/// <summary>The library's own pictures by their numbers, and small things that every screen draws with them.</summary>
public static class Zorvalib
{
	public const int BUTTON_LANGUAGE = 0;
	public const int CONNECTING_BG = 1;
	public const int CONNECTING_ANIM = 2;
	public const int BALLOON = 3;
	public const int BUTTON_CANCEL = 4;
	public const int RANKING = 5;
	public const int LINKED = 6;
	public const int UNLINKED = 7;
	public const int SAFEAREA_BG = 8;
	public const int IPHONEX = 9;
	public const int SCREEN_CURSOR = 10;
	public const int BUTTON_MIGRATION = 11;
	public const int DATA_TRANSFER = 12;
	public const int BUTTONS_SWITCH = 13;
	public const int WINDOW = 14;
	public const int PRIVACY_POLICY = 15;
	public const int AUTO_SAVE = 17;
	public const int ZORVAKUN = 18;
	public const int BUTTONS_PS4 = 19;
	public const int EMOJI = 20;
	public const int NEW = 21;
	public const int STEAM_BG = 22;
	public const int BUTTON_GAMEPAD = 23;
	public const int SPLASH = 24;

	// Frames of the controller's help.
	public const int SCREEN_CURSOR_WINDOW = 0;
	public const int SCREEN_CURSOR_FINGER = 1;
	public const int SCREEN_CURSOR_ZORVAKUN = 2;
	public const int SCREEN_CURSOR_ZORVAKUN_PS4 = 3;

	public const int IMG_SAFEAREA_BG = 8;

	/// <summary>Names of languages in letters that fonts may lack.</summary>
	public const int IMG_LANGUAGES = 16;
	public const int IMG_TOUCH_EFFECT = 25;

	/// <summary>Frames of a turn of the spinners, and of "new".</summary>
	private const int SPINNER_FRAMES = 12;
	private const int NEW_FRAMES = 16;

	private static long lastConnectingTime_;
	private static int connectingFrame_;
	private static int autosaveFrame_;
	private static int autosaveX_;
	private static int autosaveY_;

	public static ResourceManager resource { get; set; }

	public static Seb[] seb => resource.seb;
	public static Image[] img => resource.img;

	public static Seb ButtonLanguage => seb[BUTTON_LANGUAGE];
	public static Seb ConnectingBg => seb[CONNECTING_BG];
	public static Seb ConnectingAnim => seb[CONNECTING_ANIM];
	public static Seb Balloon => seb[BALLOON];
	public static Seb ButtonCancel => seb[BUTTON_CANCEL];
	public static Seb Ranking => seb[RANKING];
	public static Seb Linked => seb[LINKED];
	public static Seb Unlinked => seb[UNLINKED];
	public static Seb SafeareaBg => seb[SAFEAREA_BG];
	public static Seb IPhoneX => seb[IPHONEX];
	public static Seb ScreenCursor => seb[SCREEN_CURSOR];
	public static Seb ButtonMigration => seb[BUTTON_MIGRATION];
	public static Seb DataTransfer => seb[DATA_TRANSFER];
	public static Seb ButtonsSwitch => seb[BUTTONS_SWITCH];
	public static Seb Window => seb[WINDOW];
	public static Seb PrivacyPolicy => seb[PRIVACY_POLICY];
	public static Seb AutoSave => seb[AUTO_SAVE];
	public static Seb Zorvakun => seb[ZORVAKUN];
	public static Seb ButtonsPs4 => seb[BUTTONS_PS4];
	public static Seb Emoji => seb[EMOJI];
	public static Seb NewText => seb[NEW];
	public static Seb SteamBg => seb[STEAM_BG];
	public static Seb ButtonGamePad => seb[BUTTON_GAMEPAD];
	public static Seb Splash => seb[SPLASH];

	/// <summary>The spinner of a connection, in the middle of the surface.</summary>
	public static void DrawConnectingAnim(Graphics g, bool bg)
	{
		SurfaceBase surface = SurfaceManagerBase.CurrentSurface;
		DrawConnectingAnim(g, surface.GetGameWidth() / 2, surface.GetGameHeight() / 2, bg);
	}

	/// <summary>The spinner of a connection. It takes a step every tenth of a second, and starts anew after a pause.</summary>
	public static void DrawConnectingAnim(Graphics g, int x, int y, bool bg)
	{
		const int STEP = 100;
		const int PAUSE = 10_000;
		long elapsed = JSystem.CurrentTimeMillis() - lastConnectingTime_;
		if (elapsed is >= 0 and <= PAUSE)
		{
			connectingFrame_ = (connectingFrame_ + (int)elapsed / STEP) % SPINNER_FRAMES;
			lastConnectingTime_ += elapsed / STEP * STEP;
		}
		else
		{
			connectingFrame_ = 0;
			lastConnectingTime_ += elapsed;
		}
		if (bg)
			ConnectingBg.Draw(g, x, y);
		g.PushMatrix(Matrix.RotateTemporary(connectingFrame_ * 360 / SPINNER_FRAMES, 0, 0));
		ConnectingAnim.Draw(g, x, y, 0, -1);
		g.PopMatrix();
	}

	public static void SetAutoSavePosition(int x, int y) => (autosaveX_, autosaveY_) = (x, y);

	/// <summary>The mark of a running save, which takes a step with every draw.</summary>
	/// <param name="scaling">Shall it be as large as the rest of the game?</param>
	public static void DrawAutoSaveAnim(Graphics g, bool bg, bool scaling)
	{
		float scale = scaling ? IApplication.GetCurrentApp().GetScaleRatio(false) / 100 : 1;
		float x = scale * autosaveX_;
		float y = scale * autosaveY_;
		autosaveFrame_ = (autosaveFrame_ + 1) % SPINNER_FRAMES;
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		if (bg)
		{
			g.SetColor(0, 0, 0, 128);
			g.FillRect(x - scale * 30, y, 61, 61);
		}
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		g.PushMatrix(Matrix.RotateTemporary(autosaveFrame_ * 360 / SPINNER_FRAMES, 0, 0));
		ConnectingAnim.Draw(g, x, y + scale * 37, 0, -1);
		g.PopMatrix();
		g.PopMatrix();
		AutoSave.Draw(g, x, y, 0, -1);
		g.PopMatrix();
	}

	/// <summary>The button that opens the page about the player's data.</summary>
	/// <param name="anchor">Which point of the button lies at x and y.</param>
	public static void DrawPrivacyPolicy(Graphics g, int x, int y, int anchor) => DrawPrivacyPolicy(g, x, y, 3, anchor);

	/// <inheritdoc cref="DrawPrivacyPolicy(Graphics, int, int, int)"/>
	/// <param name="touchId">Id of the rectangle that can be touched.</param>
	public static void DrawPrivacyPolicy(Graphics g, int x, int y, int touchId, int anchor)
	{
		const int TOUCH_VALUE = 310;
		const int MARGIN = 10;
		SurfaceBase surface = SurfaceManagerBase.CurrentSurface;
		Rect size = PrivacyPolicy.GetBRect();
		int[] place = Graphics.GetAnchorPosition(x, y, size.Width, size.Height, anchor);
		PrivacyPolicy.Draw(g, place[0], place[1], surface.CheckTouch(touchId, TOUCH_VALUE) ? 1 : 0, -1);
		surface.AddTouchComponent(
			touchId,
			place[0] + g.GetOriginX() - MARGIN,
			place[1] + g.GetOriginY() - MARGIN,
			size.Width + 2 * MARGIN,
			size.Height + 2 * MARGIN,
			TOUCH_VALUE,
			TouchOption.Create(TouchOption.FLAG_SAME_ID).OnTouchEvent(OnTouchPrivacyPolicy));
	}

	/// <summary>The picture of a controller's button.</summary>
	/// <param name="buttonFrame">One of <see cref="Canvas"/>'s <c>JOYSTICK_INDEX_*</c>.</param>
	/// <param name="autoKeyReverse">Do A and B stand for the buttons that confirm and cancel?</param>
	/// <param name="force">Draw it even on a build that only shows buttons of the controller it has.</param>
	public static void DrawButtons(
		Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse, bool force = false)
	{
		if (Config.APPLI_TYPE == Config.APPLITYPE_STEAM && !force)
			return;
		Canvas canvas = Canvas.GetInstance();
		if (autoKeyReverse)
		{
			buttonFrame = buttonFrame switch
			{
				Canvas.JOYSTICK_INDEX_A => canvas.GetJoystickKeyOK(),
				Canvas.JOYSTICK_INDEX_B => canvas.GetJoystickKeyCancel(),
				_ => buttonFrame,
			};
		}
		Seb buttons = canvas.GetJoystickButtonType() switch
		{
			Canvas.JOYSTICK_BUTTON_SWITCH => ButtonsSwitch,
			Canvas.JOYSTICK_BUTTON_PS4 => ButtonsPs4,
			_ => null,
		};
		buttons?.Draw(g, x, y, buttonFrame, layer);
	}

	public static void DrawNewText(Graphics g, float x, float y, int frame, float scale)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		NewText.Draw(g, x, y, frame % NEW_FRAMES, -1);
		g.PopMatrix();
	}

	/// <summary>A ripple that grows and fades.</summary>
	/// <param name="maxFrame">Number of its frames.</param>
	public static void DrawTouchEffect(Graphics g, float x, float y, int frame, int maxFrame)
	{
		const int SIZE = 80;
		maxFrame = Math.Max(maxFrame, 1);
		int alpha = Graph.Easing(255, 0, maxFrame, frame, 0);
		if (alpha < 1)
			return;
		float size = SIZE * IApplication.GetCurrentApp().GetScaleRatio(false) / 100 * Graph.Easing(1, 1.5f, maxFrame, frame, 0);
		g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		g.DrawScaledImage(img[IMG_TOUCH_EFFECT], x - size / 2, y - size / 2, size, size, 0, 0, SIZE, SIZE);
		g.SetRenderMode();
	}

	private static void OnTouchPrivacyPolicy(TouchEvent evt)
	{
		if (evt.endsPress)
			Canvas.OpenBrowser($"{Config.URL_PRIVACY}?pid={Config.PID}");
	}
}
