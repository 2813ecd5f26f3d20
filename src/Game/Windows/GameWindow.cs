using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>
/// What one of the game's windows shows and does. Its form has the cursor, what the opener has set, and what windows share. All
/// else is kept in the window's own fields.
/// </summary>
internal abstract class GameWindow
{
	// Most of what stands in a window is lined up by its middle.
	public const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	public const int LEFT_MIDDLE = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE;
	public const int RIGHT_MIDDLE = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE;

	public SubForm Form { protected get; init; }

	/// <summary>Is there anything to see of it? Then it has the camp's bar above it.</summary>
	public virtual bool IsVisible => true;

	/// <summary>Does its form veil what lies behind it? An engine draws before that, and has to do so itself.</summary>
	public virtual bool HasShade => IsVisible;

	/// <summary>Does the player need to see his research points with it?</summary>
	public virtual bool ShowsResearchPoints => false;

	/// <summary>The keys that cost the player something there. They count only when he had time to see what.</summary>
	public virtual int CostlyKeys => 0;

	/// <summary>Is what blinks to be seen now?</summary>
	protected bool IsBlinkOn => Form.draw_ / 10 % 2 == 0;

	protected static AppData apdat_ => AppData.GetInstance();

	protected static Canvas canvas_ => Canvas.GetInstance();

	protected static GameView view_ => GameView.GetInstance();

	protected static GamePad pad_ => GamePad.GetInstance();

	/// <summary>Comes once, when the window opens. The form has all that the opener has set.</summary>
	public virtual void Init()
	{
	}

	/// <summary>Comes with every frame while the window is on top.</summary>
	public virtual WindowUpdate Update() => WindowUpdate.GoOn;

	/// <summary>Draws the window above the form's widgets, and says what can be touched.</summary>
	public virtual void Draw(Graphics g)
	{
	}

	/// <summary>Comes once, when the window leaves, whoever closes it.</summary>
	public virtual void Finish()
	{
	}

	/// <summary>Changes the words on the soft keys, by their numbers.</summary>
	public virtual void UpdateSoftLabel(ref int left, ref int right)
	{
	}

	/// <summary>The back key was pressed while no soft key goes back: what can only be read goes on.</summary>
	public virtual void PressBack() => canvas_.KeyClick(Canvas.KEY_SELECT);

	/// <summary>Another page was touched.</summary>
	public virtual void TurnTo(int page) => Form.page_ = page;

	/// <summary>Draws a window in its usual size and place, with room for a line above its box.</summary>
	/// <param name="footer">The room below the box.</param>
	/// <param name="pagesNum">The page is told only if there are others.</param>
	protected WindowInfo DrawWindow(Graphics g, string title, int footer, int pagesNum = 0) => Window.Draw(
		g, new Point(0, Form.GetWidndowOffsetY(), 0), SubForm.WINDOW_WIDTH, SubForm.WINDOW_HEIGHT, title, 8, 24, footer, Form.page_,
		pagesNum > 1 ? pagesNum : 0);

	/// <summary>Draws a window in its usual size and place.</summary>
	/// <param name="side">The room beside the box.</param>
	/// <param name="header">The room above the box.</param>
	/// <param name="footer">The room below the box.</param>
	protected virtual WindowInfo DrawWindow(Graphics g, string title, int side, int header, int footer) => Window.Draw(
		g, new Point(0, Form.GetWidndowOffsetY(), 0), SubForm.WINDOW_WIDTH, SubForm.WINDOW_HEIGHT, title, side, header, footer);

	/// <summary>Whatever is touched goes on, unless it does something else.</summary>
	protected static void AddTouchAnywhere() =>
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));

	/// <summary>Draws a picture above the window's box.</summary>
	/// <returns>Where it is.</returns>
	protected static Rect DrawStage(Graphics g, in WindowInfo window, Seb picture, int frame = 0)
	{
		Rect size = picture.GetBRect(frame);
		int bottom = window.Box.Top - 2;
		picture.DrawAnchor(g, window.Center, bottom, frame, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		return new Rect(window.Center - size.Width / 2, bottom - size.Height, size.Width, size.Height);
	}

	/// <summary>Was the soft key just pressed that goes back?</summary>
	protected bool IsBackPressed() => Form.IsBackPressed;
}
