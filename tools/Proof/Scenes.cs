/*
 * Holds the ordered list of scenes and the place in it. SceneForm opens and draws Current, while
 * Photographer calls Next once a scene has had its frames; both rely on the same static index.
 * Plain scenes paint everything in their Draw action, which runs again at each repaint, whereas
 * the menu and the question add widgets once, when their form starts. Scenes wrapped by WithSize
 * also get the packs and the size of the view.
 */
using System;
using System.Linq;
using R.Framework;
using R.Library;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Screens with all that the packs are for.</summary>
internal static class Scenes
{
	/// <summary>
	/// Paper has its own copy of this value, so change both to keep the backgrounds alike. The cast
	/// needs unchecked because the number is larger than an int can hold.
	/// </summary>
	private const int GRASS = unchecked((int)0xFF83BD54);
	private const int DARK_GRASS = unchecked((int)0xFF2F6A55);

	/// <summary>
	/// The order here is the order of the pictures. Names must differ, since each becomes a file
	/// name, as in camp-0.png, and a second one would overwrite the first. Twelve single scenes,
	/// four seasons and eight pages make 24.
	/// </summary>
	private static readonly Scene[] all_ =
	[
		new("list", DrawList),
		new("controls", DrawControls),
		new("menu", g => Fill(g, GRASS), OpenMenu),
		new("question", g => Fill(g, GRASS), OpenQuestion),
		new("signs", DrawSigns),
		new("pad", DrawPad),
		new("loading", WithSize(FrontScenes.Boot)),
		new("start", WithSize(FrontScenes.Title)),
		new("bars", WithSize(GameScenes.Bars)),
		new("building", WithSize(GameScenes.Building)),
		new("report", WithSize(GameScenes.Report)),
		new("shop", WithSize(CampScenes.DrawShop)),
		.. Enumerable.Range(0, 4).Select(season => new Scene(
			$"camp-{season}", WithSize((g, packs, width, _) => CampScenes.DrawCamp(g, packs, width, season)))),
		.. Enumerable.Range(0, 8).Select(page => new Scene(
			$"people-{page}", WithSize((g, packs, width, height) => CampScenes.DrawPeople(g, packs, width, height, page)))),
	];

	private static int current_;

	/// <summary>
	/// Static fields are set in the order of the text, so this is still null while all_ is built.
	/// That does no harm because WithSize reads it only when a scene is drawn.
	/// </summary>
	public static Packs Packs { get; } = new();

	public static Scene Current => all_[current_];

	/// <returns>Was there another one?</returns>
	public static bool Next()
	{
		// On the last scene, index 23, the index stays where it is, so Current remains valid while
		// Photographer goes on to the gallery.
		if (current_ == all_.Length - 1)
			return false;
		current_++;
		return true;
	}

	/// <summary>For what lies all over the view.</summary>
	private static Action<Graphics> WithSize(Action<Graphics, Packs, int, int> draw) => g =>
	{
		ZvGameView view = ZvGameView.GetInstance();
		// Has to come first, as it covers the whole view.
		Fill(g, GRASS);
		draw(g, Packs, view.GetGameWidth(), view.GetGameHeight());
	};

	private static void DrawList(Graphics g)
	{
		Fill(g, DARK_GRASS);
		// The rows and the scroll bar are placed from the inner Box that this returns, the
		// commands from the outer edges, so all of them follow when the window is moved.
		WindowInfo window = Window.Draw(g, new Point(0, -2, 0), 238, 178, "施設一覧", 8, 24, 27, Window.Flags.Default, 0, 3);
		string[] rows = ["小さなテント", "ドームテント", "丸太小屋", "たき火", "炊事場", "ランタン"];
		for (int row = 0; row < rows.Length; row++)
		{
			g.SetColor(Graphics.BLACK);
			// Rows lie 18 apart, from 8 to 98 below the top of the box; the third one is shown as
			// chosen.
			window.DrawSelectBox(
				rows[row], window.Box.Left + 5, window.Box.Top + 8 + 18 * row, window.Box.Width - 25, row == 2, row == 2, row);
		}
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, window.Box.Right - 8, window.Box.Top + 5, 6, 108, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([20, rows.Length, 0]));
		string[] commands = ["建てる", "やめる"];
		for (int command = 0; command < commands.Length; command++)
		{
			g.SetColor(Graphics.BLACK);
			// The boxes start 65 apart, at 60 and 125 from the left edge.
			window.DrawCommandBox(
				commands[command], window.Left + 60 + 65 * command, window.Bottom - 24, 60, command == 0, command == 0, command);
		}
	}

	private static void DrawControls(Graphics g)
	{
		Fill(g, GRASS);
		Window.DrawTalk(g, 10, 20, 100, 40, new Point(60, 100, 0));
		Window.DrawTalk(g, 130, 20, 90, 40, new Point(160, 0, 0));
		Window.DrawTalk(g, 10, 75, 80, 30, new Point(140, 90, 0));
		Window.DrawTalk(g, 140, 75, 80, 30, new Point(100, 90, 0));
		g.SetColor(Graphics.BLACK);
		g.DrawString("こんにちは！", 18, 28);
		Component.Push.Draw(g, 98, 50, 0, -1);
		ZvFukidashi.ShowSideFukidashi(g, 10, 115, 90, "横のことば");
		Component.TouchGuide.Draw(g, 130, 125, 16, -1);
		ZvGameView.DrawMarker(g, 160, 114, 60, 18);
		ZvGameView.DrawMinusButton(g, 10, 145, 0, Graphics.ANCHOR_LEFT);
		ZvGameView.DrawTrackBar(g, 40, 149, 100, 0, 9, Graphics.ANCHOR_LEFT);
		ZvGameView.DrawPlusButton(g, 150, 145, 0, Graphics.ANCHOR_LEFT);
		for (int direction = 0; direction < 4; direction++)
			Component.DrawFinger(g, 120 + 20 * direction, 190, direction);
	}

	/// <summary>Both menus, with notices, confetti and a short message.</summary>
	private static void OpenMenu(ZvFormBase form)
	{
		ZvGameView view = ZvGameView.GetInstance();
		int width = view.GetGameWidth();
		int height = view.GetGameHeight();
		Add(form, new ProofMenu(ZvMenuComponent.Styles.Classic), 5, 25, width - 5, height - 74);
		Add(form, new ProofMenu(ZvMenuComponent.Styles.Icon), 5, 5, width - 10, height - 90);
		ZvPopupMessageComponent notices = new("notices", ZvPopupMessageComponent.PopupStyles.BottomUp);
		Add(form, notices, 0, 0, width, height - 40);
		int kind = ZvPopupMessageComponent.Regist(0);
		notices.Add(kind, "丸太小屋がレベルアップ！", null, null, null, null);
		notices.Add(kind, "たき火がレベルアップ！", null, null, null, null);
		ConfettiComponent confetti = new("confetti");
		Add(form, confetti, 0, 0, width, height);
		// The remainders scatter the pieces without chance, so each run gives the same start. In a
		// view 240 wide, piece 7 lands at 259 % 240 = 19 and 371 % 150 = 71.
		for (int piece = 0; piece < 25; piece++)
			confetti.AddConfetti(piece * 37 % width, piece * 53 % 150);
		ToastComponent.Add(form, "保存しました", Graphics.WHITE);
	}

	private static void OpenQuestion(ZvFormBase form)
	{
		MessageDialogComponent question = new("question") { Title = "確認" };
		question.SetText("ゲームを終了します", ["はい", "いいえ"], 0);
		form.AddComponent(question);
	}

	private static void Add(ZvFormBase form, UIComponent widget, int x, int y, int width, int height)
	{
		form.AddComponent(widget);
		widget.Position = new PointF(x, y, 0);
		widget.Size = new SizeF(width, height);
	}

	private static void DrawSigns(Graphics g)
	{
		Fill(g, GRASS);
		Zorvalib.DrawConnectingAnim(g, 50, 50, true);
		Zorvalib.SetAutoSavePosition(130, 20);
		Zorvalib.DrawAutoSaveAnim(g, true, false);
		DrawScaled(g, Zorvalib.ButtonLanguage, 200, 40, 0, .5f);
		Zorvalib.DrawNewText(g, 199.5f, 56, 8, .75f);
		for (int button = 0; button <= 30; button++)
		{
			// Sixteen to a row: button 15 ends the first row at x 210, and button 16 starts the
			// next at x 15, 13 lower.
			DrawScaled(g, Zorvalib.ButtonsSwitch, 15 + 13 * (button % 16), 100 + 13 * (button / 16), button, .25f);
			DrawScaled(g, Zorvalib.ButtonsPs4, 15 + 13 * (button % 16), 130 + 13 * (button / 16), button, .25f);
		}
		Balloon balloon = new("いい景色！", Balloon.Colors.Blue) { Seb = Zorvalib.Balloon };
		balloon.Draw(g, 50, 185);
	}

	/// <summary>What little screen there is shows the large pad in a tall window.</summary>
	private static void DrawPad(Graphics g)
	{
		Fill(g, GRASS);
		ZvGamePad.GetInstance().PullFullPad = true;
	}

	private static void DrawScaled(Graphics g, Seb seb, float x, float y, int frame, float scale)
	{
		// The push and the pop must stay paired, or the scale would reach whatever is drawn next.
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		seb.Draw(g, x, y, frame, 0);
		g.PopMatrix();
	}

	private static void Fill(Graphics g, int color)
	{
		ZvGameView view = ZvGameView.GetInstance();
		g.FillRect(0, 0, view.GetGameWidth(), view.GetGameHeight(), color);
	}
}
