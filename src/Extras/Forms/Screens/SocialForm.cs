/*
 * Runs a menu of leaderboard and achievement commands as a small state machine. Update reads keys
 * and soft labels for the present state_, and Draw paints that same state. States change through
 * SetState, which also renews the texts and the soft label. Loading a score is the one command
 * that changes the state: Execute starts it and moves to STATE_LEADERBOARD_RECV, where Update
 * polls until there is a result, returns to the menu and lays a dialog over it. The inherited
 * select_ is the lit row, while selectLDB_ and selectACV_ hold the chosen table entries.
 */
using System;
using R.Library;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.system.social;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>Tries all that a phone offers for rankings and achievements.</summary>
public class SocialForm() : LibraryFormBase(FORMID_SOCIAL)
{
	public const int STATE_MAINSELECT = 0;

	// Lists that have nothing in them.
	public const int STATE_LEADERBOARD = 1;
	public const int STATE_ACHIEVEMENT = 2;
	public const int STATE_LEADERBOARD_RECV = 3;

	/// <summary>
	/// These number the rows and index menus_ and labels_. MoveEntry takes rows up to
	/// MENU_SEND_SCORE for leaderboards and the later ones for achievements, so a new command has
	/// to go on the right side of that border.
	/// </summary>
	public const int MENU_SHOW_SCORES = 0;
	public const int MENU_LOAD_SCORE = 1;
	public const int MENU_SEND_SCORE = 2;
	public const int MENU_SHOW_ACHIEVEMENTS = 3;
	public const int MENU_LOAD_ACHIEVEMENTS = 4;
	public const int MENU_UNLOCK_ACHIEVEMENT = 5;
	public const int MENU_RESET_ACHIEVEMENT = 6;
	public const int MENU_MAX = 7;

	private const string SOFTLABEL_CANCEL = "ｷｬﾝｾﾙ";
	private const string TITLE_SOCIAL_MENU = "Game Center";
	private const int ROW_HEIGHT = 28;
	private const int TITLE_HEIGHT = 24;

	/// <summary>
	/// In the order of MENU_*, with MENU_MAX entries, since UpdateTexts reads one for each row.
	/// </summary>
	private static readonly string[] menus_ =
	[
		"Show Scores", "Load Scores", "Send Score", "Show Achievements", "Load Achievements", "Unlock Achievement", "Reset Achievement",
	];

	private readonly Leaderboard.LeaderboardData[] leaderboards_ = Leaderboard.GetData();
	private readonly Achievement.AchievementData[] achievements_ = Achievement.GetData();
	/// <summary>
	/// Matches no case in Update or Draw until Init sets the menu.
	/// </summary>
	private int state_ = -1;

	/// <summary>The chosen entries of the two tables.</summary>
	private int selectLDB_;
	private int selectACV_;

	// What is written on the menu at present.
	private readonly string[] labels_ = new string[MENU_MAX];
	private string title_;

	public static bool IsLogin() => ZorvaPlugin.IsAuthenticateNativeUser();

	public override bool Init()
	{
		SetState(STATE_MAINSELECT);
		return base.Init();
	}

	/// <param name="state">One of <c>STATE_*</c>.</param>
	public void SetState(int state)
	{
		state_ = state;
		UpdateTexts();
		// Update asks for these same label texts, so both places must change together.
		SetSoftLabel("", state == STATE_LEADERBOARD_RECV ? SOFTLABEL_CANCEL : "戻る", null, null);
	}

	public override bool Update()
	{
		base.Update();
		switch (state_)
		{
			case STATE_MAINSELECT:
				UpdateMenu();
				break;
			case STATE_LEADERBOARD or STATE_ACHIEVEMENT when IsPushSoftLabel("戻る", 0):
			case STATE_LEADERBOARD_RECV when IsPushSoftLabel(SOFTLABEL_CANCEL, 0):
				SetState(STATE_MAINSELECT);
				break;
			// Cancelling is tested first, so a player who cancels just as the result arrives gets
			// no dialog. The state changes before the dialog opens, so the menu is what it leaves
			// behind.
			case STATE_LEADERBOARD_RECV when Leaderboard.IsEndRankingLoad() is not Leaderboard.RESULT_CONNECTING and int result:
				SetState(STATE_MAINSELECT);
				Push(MakeDialog(GetRanking(result)));
				break;
		}
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		g.PushOrigin(0, 0, false);
		(int width, int height) = GetRenderSize(g);
		switch (state_)
		{
			case STATE_MAINSELECT:
				DrawMenu(g, width, height);
				break;
			case STATE_LEADERBOARD or STATE_ACHIEVEMENT:
				DrawEmptyList(g, width, height);
				break;
			case STATE_LEADERBOARD_RECV:
				DrawShade(g, width, height, 64);
				Zorvalib.DrawConnectingAnim(g, width / 2, height / 2 + 12, false);
				break;
		}
		g.PopOrigin();
	}

	public override string ToString() => $"{nameof(SocialForm)}:{state_}";

	/// <summary>Draws a picture about a point, larger and lighter while it is lit.</summary>
	public static void DrawButtonImage(Graphics g, Image img, int x, int y, int w, int h, bool focus)
	{
		// Half the scaled size is taken off, so the centre stays put: a lit picture of 40 by 20 at
		// (100, 50) is drawn 44 by 22 from (78, 39).
		float scale = focus ? 1.1f : 1;
		if (focus)
			g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128);
		g.DrawScaledImage(img, x - w * scale / 2, y - h * scale / 2, w * scale, h * scale, 0, 0, w, h);
		if (focus)
			g.PopBlendMode();
	}

	private static DialogForm MakeDialog(string message) => new(Dialog.DIALOG_INFO, "メッセージ", message, null, false);

	private static DialogForm MakeInductionDialog() =>
		MakeDialog(LT("この機能を利用するにはGame Centerへのログインが必要です。<br><br>設定アプリ > Game Center"));

	/// <summary>
	/// A positive result means that there is a ranking text to fetch. Failures without a message of
	/// their own show their number, so that they can be told apart.
	/// </summary>
	private static string GetRanking(int result) => result switch
	{
		> 0 => Leaderboard.GetResultRankingLoad(),
		Leaderboard.RESULT_ERROR_CLOSE => LT("このランキングは現在開催していません。"),
		Leaderboard.RESULT_ERROR_NODATA => LT("このランキングにはまだ登録していません。"),
		Leaderboard.RESULT_ERROR_OS => LT("この機能をご利用になるには[iOS 14～]が必要です。"),
		_ => $"{LT("順位を取得できませんでした。")}\n\n({result})",
	};

	private bool IsEnabledMenu(int menuIndex) => menuIndex switch
	{
		MENU_LOAD_SCORE or MENU_SEND_SCORE => leaderboards_ != null,
		MENU_UNLOCK_ACHIEVEMENT => achievements_ != null,
		_ => true,
	};

	/// <summary>The phone's name for what a command works on; empty for none.</summary>
	private string GetMenuStringID(int menuIndex) => menuIndex switch
	{
		MENU_LOAD_SCORE or MENU_SEND_SCORE => Leaderboard.GetKey(selectLDB_),
		MENU_UNLOCK_ACHIEVEMENT => Achievement.GetKey(selectACV_),
		_ => "",
	};

	private void UpdateTexts()
	{
		// The login state is read only here, so the title shows it as it was at the last change of
		// state or entry.
		title_ = $"{LT(TITLE_SOCIAL_MENU)}({LT(IsLogin() ? "ログイン済み" : "未ログイン")})";
		for (int i = 0; i < MENU_MAX; i++)
			labels_[i] = GetMenuStringID(i) is { Length: > 0 } id ? $"{LT(menus_[i])}\n({id})" : menus_[i];
	}

	private void UpdateMenu()
	{
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
			select_ = (select_ + MENU_MAX - 1) % MENU_MAX;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			select_ = (select_ + 1) % MENU_MAX;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
			MoveEntry(-1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			MoveEntry(1);
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
		{
			// Login is checked before the row, so a player without it gets the hint even on a
			// greyed row. With it, a greyed row does nothing.
			if (!IsLogin())
				Push(MakeInductionDialog());
			else if (IsEnabledMenu(select_))
				Execute();
		}
		else if (IsPushSoftLabel("戻る", 0))
			Pop();
	}

	private void MoveEntry(int step)
	{
		if (select_ <= MENU_SEND_SCORE)
			Move(ref selectLDB_, leaderboards_);
		else
			Move(ref selectACV_, achievements_);
		UpdateTexts();

		void Move(ref int index, Array table)
		{
			// At least 1, so a missing or empty table leaves the index at 0 instead of dividing by
			// zero. Adding count keeps a step back from going negative: with 3 entries, 0 goes to
			// (0 + 3 - 1) % 3 = 2.
			int count = Math.Max(table?.Length ?? 0, 1);
			index = (index + count + step) % count;
		}
	}

	private void Execute()
	{
		switch (select_)
		{
			case MENU_SHOW_SCORES:
				Leaderboard.Show();
				break;
			case MENU_LOAD_SCORE:
				Leaderboard.StartRankingLoad();
				SetState(STATE_LEADERBOARD_RECV);
				break;
			case MENU_SEND_SCORE:
				// A trial score from 0 to 99.
				int score = Random.Shared.Next(100);
				Leaderboard.Send(selectLDB_, score);
				Log.Info($"{Leaderboard.GetKey(selectLDB_)}へ\n{score}点 を送信しました。");
				break;
			case MENU_SHOW_ACHIEVEMENTS:
				Achievement.Show();
				break;
			case MENU_LOAD_ACHIEVEMENTS:
				Achievement.LoadAll();
				break;
			case MENU_UNLOCK_ACHIEVEMENT:
				Achievement.Unlock(selectACV_, 100, true);
				break;
			case MENU_RESET_ACHIEVEMENT:
				Achievement.ResetAll();
				break;
		}
	}

	private void DrawMenu(Graphics g, int width, int height)
	{
		const int MENU_WIDTH = 152;
		const int MENU_HEIGHT = ROW_HEIGHT * MENU_MAX + TITLE_HEIGHT;
		(int x, int y) = ((width - MENU_WIDTH) / 2, (height - MENU_HEIGHT) / 2);
		DrawWindow(g, x, y, MENU_WIDTH, MENU_HEIGHT, title_);
		for (int i = 0; i < MENU_MAX; i++)
			DrawRow(g, i, x, y + TITLE_HEIGHT + i * ROW_HEIGHT);
	}

	private void DrawRow(Graphics g, int index, int x, int y)
	{
		const int BUTTON_WIDTH = 118;
		const int ROW_WIDTH = 150;
		bool lit = index == select_;
		// Only the plate is greyed, as the blend ends before the label is drawn. Both conditions
		// must stay alike, or pushes and pops no longer match.
		if (!IsEnabledMenu(index))
			g.PushBlendMode(Graphics.BLEND_COLOR, 128, 128, 128, 255);
		DrawPlate(g, x + 16, y + 6, BUTTON_WIDTH, lit);
		if (!IsEnabledMenu(index))
			g.PopBlendMode();
		AddTouch(ID_DLGCMD, x, y, ROW_WIDTH, ROW_HEIGHT, Tv(VALUE_SELECT, index));
		DrawLabel(g, labels_[index], x + 16, y + 6, BUTTON_WIDTH);
		// UpdateTexts leaves the plain name where there is no key, so equal texts mean that there
		// is no entry to switch and no arrows are needed.
		if (labels_[index] == menus_[index])
			return;
		DrawArrow(g, index, x, y, Canvas.JOYSTICK_INDEX_Left, Canvas.KEYID_LEFT);
		DrawArrow(g, index, x + ROW_WIDTH, y, Canvas.JOYSTICK_INDEX_Right, Canvas.KEYID_RIGHT);
	}

	/// <summary>Draws an arrow that lights its row and presses a key.</summary>
	/// <param name="button">Its picture among those of a controller's buttons.</param>
	private static void DrawArrow(Graphics g, int index, int x, int y, int button, int keyId)
	{
		g.PushMatrix(Matrix.ScaleTemporary(0.3f, 0.3f, 0, 0));
		Zorvalib.DrawButtons(g, x, y + ROW_HEIGHT / 2, button, 0, true);
		g.PopMatrix();
		// A square of 28 around the arrow's middle, so half of it reaches beyond the row's edge.
		AddTouch(
			ID_ARROW, x - ROW_HEIGHT / 2, y, ROW_HEIGHT, ROW_HEIGHT, Tv(VALUE_SELECT, index),
			TouchOption.Create().ExtendValues(Tv(VALUE_KEY, keyId)));
	}

	private void DrawEmptyList(Graphics g, int width, int height)
	{
		const int LIST_WIDTH = 224;
		const int LINE_HEIGHT = 32;
		const int FRAME = 8;
		int listHeight = Math.Min(height, 320) - 2 * FRAME;
		(int x, int y) = ((width - LIST_WIDTH) / 2, (height - listHeight) / 2);
		DrawWindow(g, x, y, LIST_WIDTH, listHeight, menus_[state_]);
		g.SetColor(Graphics.GetColorOfRGB(30, 30, 30));
		// Only whole lines are drawn: a screen 480 high gives a list of 304, in which 8 lines fit
		// below the title.
		for (int line = y + TITLE_HEIGHT; line + LINE_HEIGHT <= y + listHeight; line += LINE_HEIGHT)
			g.DrawRect(x, line, LIST_WIDTH - 1, LINE_HEIGHT - 1);
	}
}
