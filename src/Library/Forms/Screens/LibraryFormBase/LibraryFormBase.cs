using R.Library;
using zorva.vessa.surface;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// The library's own screens. Keys drive them: a touch on a button lights it, and lifting the finger presses "select". Touch
/// values have their kind in the upper half and a signed number in the lower one.
/// </summary>
public abstract partial class LibraryFormBase(int id) : FormBase(id)
{
	/// <summary>A button, a row or the whole screen.</summary>
	public const int ID_DLGCMD = 2;
	public const int ID_ARROW = 18;

	/// <summary>Presses the key of a number.</summary>
	public const int VALUE_KEY = 1 << 16;

	/// <summary>Lights the item of a number.</summary>
	public const int VALUE_SELECT = 2 << 16;

	protected const int ANCHOR_CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	protected static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(44, 21, 10);
	protected static readonly int TITLE_COLOR = Graphics.GetColorOfRGB(250, 250, 225);

	/// <summary>Pixels between the lines of texts.</summary>
	protected const int LINE_SPACE = 6;

	/// <summary>Counters begin anew here.</summary>
	private const int COUNT_END = int.MaxValue;

	/// <summary>Updates and draws so far.</summary>
	protected int update_;
	protected int draw_;

	/// <summary>The item that is lit.</summary>
	protected int select_;

	/// <summary>The surface that forms are drawn on; null before there is one.</summary>
	protected SurfaceBase view_;

	protected static IApplication app_ => IApplication.GetCurrentApp();

	protected static Canvas canvas_ => Canvas.GetInstance();

	public override bool Init()
	{
		update_ = draw_ = 0;
		canvas_.DecideKeyState();
		view_ = canvas_.GetSurfaceManager()?.GetSurfaceList().Find(static surface => surface.IsGameSurface());
		view_?.RegistTouchEventHook(this, OnTouchEvent);
		return true;
	}

	public override bool Update()
	{
		update_ = (update_ + 1) % COUNT_END;
		return true;
	}

	public override void Draw(Graphics g) => draw_ = (draw_ + 1) % COUNT_END;

	public override bool Finish()
	{
		view_?.UnregistTouchEventHook(this);
		return true;
	}

	public static string LT(string text) => Language.LT(text);

	/// <inheritdoc cref="Language.LT(string, string)"/>
	public static string LT(string text, string arg) => Language.LT(text, arg);

	public static string LT(string text, long n) => Language.LT(text, n);

	/// <summary>Fills the slots of a text that is translated already.</summary>
	public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);

	/// <summary>Was a soft key pressed while it shows a label?</summary>
	/// <param name="key">A key that does the same as the left one; 0 for none.</param>
	protected static bool IsPushSoftLabel(string label, int key) =>
		canvas_.GetSoftLabelL() == label && canvas_.CheckKeyPulse(Canvas.KEY_SOFT1)
		|| key != 0 && canvas_.CheckKeyPulse(key)
		|| canvas_.GetSoftLabelR() == label && canvas_.CheckKeyPulse(Canvas.KEY_SOFT2);

	/// <summary>The whole screen, in the pixels that screens are drawn in.</summary>
	protected static (int Width, int Height) GetScreenSize()
	{
		float scale = app_.GetScaleRatio(false);
		return ((int)(app_.GetWidth() * 100 / scale), (int)(app_.GetHeight() * 100 / scale));
	}

	/// <summary>What can be drawn on of the screen.</summary>
	protected static (int Width, int Height) GetRenderSize(Graphics g)
	{
		float[] rect = g.GetRenderRect();
		return ((int)(rect[2] * 100 / g.GetScale()), (int)(rect[3] * 100 / g.GetScale()));
	}

	/// <summary>Darkens what lies below.</summary>
	protected static void DrawShade(Graphics g, int width, int height, int alpha)
	{
		g.SetColor(0, 0, 0, alpha);
		// The last pixel may be cut, and counts for nothing then.
		g.FillRect(0, 0, width + 1, height + 1);
	}

	/// <summary>Draws a window with a title bar.</summary>
	/// <param name="x">The corner of its inside, which the title bar begins. The frame lies around it.</param>
	protected static void DrawWindow(Graphics g, int x, int y, int width, int height, string title)
	{
		const int FRAME = 8;
		const int TITLE_HEAD = 9;
		Zorvalib.Window.DrawRectLayer(g, x - FRAME, y - FRAME, width + 2 * FRAME, height + 2 * FRAME, 0, 0);
		Zorvalib.Window.DrawHorizontalLayer(g, x, y, width, 0, TITLE_HEAD);
		g.SetColor(TITLE_COLOR);
		g.DrawText(title, x, y + 5, width, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws a button with its label.</summary>
	protected static void DrawButton(Graphics g, string label, int x, int y, int width, bool lit)
	{
		DrawPlate(g, x, y, width, lit);
		DrawLabel(g, label, x, y, width);
	}

	/// <summary>Draws a button without its label.</summary>
	protected static void DrawPlate(Graphics g, int x, int y, int width, bool lit) =>
		Zorvalib.Window.DrawHorizontalLayer(g, x, y, width, lit ? 2 : 1, 0);

	protected static void DrawLabel(Graphics g, string label, int x, int y, int width)
	{
		const int HEIGHT = 16;
		const int MARGIN = 4;
		TextLayout.Draw(
			g, label, x + MARGIN, y, width - 2 * MARGIN, HEIGHT, TEXT_COLOR, LINE_SPACE, ANCHOR_CENTERED);
	}
}
