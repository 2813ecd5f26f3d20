using System;
using System.Numerics;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>
/// The windows that the game opens over its screens. The type says which one it is, and each has a class of its own
/// (<see cref="GameWindow"/>); here is what they have in common. Only the top one is seen, and the menu.
/// </summary>
public partial class SubForm : MyFormBase
{
	internal const int ARROW_KEYS = Canvas.KEY_UP | Canvas.KEY_RIGHT | Canvas.KEY_DOWN | Canvas.KEY_LEFT;

	/// <summary>Lies over all that is behind a window.</summary>
	private static readonly int SHADE = Graphics.GetColorOfRGB(42, 33, 56, 128);

	/// <summary>Nobody reads a question or a price in so few updates, not even one that has only lain under another window.</summary>
	private const int READING = 10;

	/// <summary>The same for another page, and for rows that the wheel moves: he knows where to look.</summary>
	private const int GLANCE = 6;

	/// <summary>A jingle to be played with the next update, by its number; -1 for none.</summary>
	public int jingle_ = -1;

	/// <summary>Counts the updates, for what moves.</summary>
	public int loopCounter_;

	private readonly GameWindow window_;

	/// <summary>The page that the player has seen last.</summary>
	private int shownPage_;

	/// <summary>Was the soft key just pressed that goes back?</summary>
	internal bool IsBackPressed { get; private set; }

	/// <param name="type">One of the types of this class.</param>
	public SubForm(Id type)
		: base(FormStyles.Dialog)
	{
		type_ = type;
		window_ = makers_[type](this);
	}

	public bool IsMenu() => type_ == TYPE_MAIN_MENU;

	public override bool Init()
	{
		base.Init();
		Log.Info($"##### init {type_}");
		apdat_.world_?.Refresh();
		apdat_.worldShop_?.Refresh();
		SetFormStyle(FormStyles.Popup);
		window_.Init();
		(shownPage_, restEnd_) = (page_, READING);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (jingle_ != -1)
			apdat_.PlayJingle(jingle_);
		jingle_ = -1;
		ReadArrows();
		loopCounter_ = (loopCounter_ + 1) % int.MaxValue;
		AppData.UpdateNewFrame();
		if (CanSkip)
			Skip();
		if (page_ != shownPage_ || KInput.GetMouseWheel() != 0)
			(shownPage_, restEnd_) = (page_, Math.Max(restEnd_, update_ + GLANCE));
		// Whoever presses them so soon only went on clicking, or pressing keys.
		if (update_ < restEnd_)
			canvas_.GetFocusKeypad().Forget(window_.CostlyKeys);
		UpdateComponents();
		// Only the first who asks hears of a key.
		IsBackPressed = ZvSoftLabel.MODORU.IsPush();
		if (window_.Update() == WindowUpdate.GoOn && IsBackPressed)
			Pop();
		return true;
	}

	public override bool Finish()
	{
		window_.Finish();
		return base.Finish();
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (CanSkip)
			DrawSkipButton(g);
		if (!IsTop())
			restEnd_ = update_ + READING;
		if (!IsTop() && !IsMenu())
			return;
		bool overGame = IsTop() && window_.IsVisible && !apdat_.ExistForm(apdat_.frmTitle_);
		try
		{
			if (IsTop() && window_.HasShade)
				DrawShade(g);
			DrawComponents(g, -1);
			if (overGame)
				AppDraw.DrawTopBar(g);
			if (overGame && window_.ShowsResearchPoints)
				AppDraw.DrawKenkyuuPt(g, view_.GetGameWidth() < view_.GetGameHeight());
			BeginWindow(g);
			window_.Draw(g);
			EndWindow();
			DrawComponents(g, 0, 9);
		}
		finally
		{
			Window.WindowOffset = default;
		}
	}

	public override int GetTouchValue(int type, int index) => type switch
	{
		ZvGameView.VALUE_SELECT => select_,
		ZvGameView.VALUE_SCROLL => scrollValue_,
		ZvGameView.VALUE_SELECT2 => select2_,
		ZvGameView.VALUE_SELECT3 => select3_,
		ZvGameView.VALUE_PAGE => page_,
		_ => base.GetTouchValue(type, index),
	};

	public override void SetTouchValue(int type, int value)
	{
		switch (type)
		{
			case ZvGameView.VALUE_SELECT:
				select_ = value;
				break;
			case ZvGameView.VALUE_SCROLL:
				scrollValue_ = value;
				break;
			case ZvGameView.VALUE_SELECT2:
				select2_ = value;
				break;
			case ZvGameView.VALUE_SELECT3:
				select3_ = value;
				break;
			case ZvGameView.VALUE_PAGE:
				window_.TurnTo(value);
				break;
			default:
				base.SetTouchValue(type, value);
				break;
		}
	}

	public override bool ProcessBackKey()
	{
		if (TypeSetting.SoftR != ZvSoftLabel.NONE.Id)
			return base.ProcessBackKey();
		window_.PressBack();
		return true;
	}

	/// <summary>Darkens all that was drawn so far.</summary>
	internal static void DrawShade(Graphics g)
	{
		GameView view = GameView.GetInstance();
		g.FillRect(0, 0, view.GetGameWidth() + 1, view.GetGameHeight() + 1, SHADE);
	}

	/// <summary>Nothing below the window is touched.</summary>
	protected override bool OnTouchEvent(TouchEvent e) => true;

	protected override void OnUpdateSoftLabel(ref int softL, ref int softR) => window_.UpdateSoftLabel(ref softL, ref softR);

	/// <summary>Nobody knows what several directions at once mean. But who is quick presses the next one before he lets go of the last.</summary>
	private static void ReadArrows()
	{
		int held = canvas_.GetKeyState() & ARROW_KEYS;
		if (BitOperations.PopCount((uint)held) < 2)
			return;
		int next = Array.Find([Canvas.KEY_UP, Canvas.KEY_RIGHT, Canvas.KEY_DOWN, Canvas.KEY_LEFT], canvas_.GetKeyPulse);
		canvas_.ClearKeyBuffer();
		canvas_.KeyClick(next);
	}
}
