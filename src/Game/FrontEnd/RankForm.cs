/*
 * Shows two records on two pages, each with the name of the camp that holds it. Init prepares the
 * texts and picks the animal once, so they stay the same while the form is open. Update turns the
 * pages and counts frames for the animation. Draw shades the screen and moves the origin, and
 * DrawPage and DrawPicture then work relative to a square of 240 pixels around the middle. page_
 * selects heading, name and value alike.
 */
using System;
using System.Linq;
using data;
using game;
using R;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using Event = R.Event;

namespace form;

/// <summary>The best end of a game and the most money, with the camps that hold the records.</summary>
public class RankForm() : MyFormBase(FormStyles.Dialog)
{
	/// <summary>
	/// Turning the pages and choosing between score and money both rely on there being two.
	/// </summary>
	private const int PAGES = 2;

	/// <summary>The page with the scores; the other has the money.</summary>
	private const int SCORE = 0;

	/// <summary>Stands in the picture until the player has met an animal.</summary>
	private const int FIRST_ANIMAL = 211;

	public static readonly Id STATE_TOP = State<RankForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	private int page_;
	private int frame_;

	/// <summary>The animal in the picture.</summary>
	private int chara_;

	/// <summary>By pages.</summary>
	private string[] headings_;
	private string score_;

	public override bool Init()
	{
		base.Init();
		Character[] met = [.. Character.data.Where(row => row is { type_: Character.TYPE_ANIMAL, state_: Character.STATE_FINDED })];
		// Without the check an empty list would be indexed.
		chara_ = met.Length == 0 ? FIRST_ANIMAL : met[ZvUtil.Random(met.Length)].id_;
		ChangeState(STATE_TOP);
		headings_ = [LT("最高クリアポイント"), LT("<0>年までの最高資金", AppData.ENDING_YEAR)];
		score_ = UNI("P", apdat_.GetHighScore());
		return true;
	}

	public override bool Update()
	{
		base.Update();
		// Goes back to 0 before the number can overflow and turn negative.
		frame_ = (frame_ + 1) % int.MaxValue;
		// With two pages both keys do the same: 2 - 1 - 0 = 1, and 2 - 1 - 1 = 0.
		if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) || canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			page_ = PAGES - 1 - page_;
		else if (ZvSoftLabel.MODORU.IsPush())
			Pop();
		return true;
	}

	public override void Draw(Graphics g)
	{
		const int SIDE = 240;
		base.Draw(g);
		g.PushOrigin(0, 0, false);
		SubForm.DrawShade(g);
		g.PopOrigin();
		// In a view 400 wide and 300 high the origin is at 80, 30 + 13 = 43.
		g.PushOrigin((view_.GetGameWidth() - SIDE) / 2, (view_.GetGameHeight() - SIDE) / 2 + 13, false);
		try
		{
			DrawPage(g);
		}
		finally
		{
			// The origin is taken back even if drawing throws, so that what is drawn next isn't
			// shifted.
			g.PopOrigin();
		}
	}

	private void DrawPage(Graphics g)
	{
		const int MIDDLE = 120;
		const int RIGHT = 186;
		WindowInfo window = Window.Draw2(g, -14, -24, LT("ハイスコア"), 0, 4, 21, Window.Flags.HideBox, page_, PAGES);
		g.SetColor(Paper.WORD);
		g.DrawString(headings_[page_], MIDDLE, window.Header.Y - 3, Graphics.ANCHOR_CENTER);
		DrawPicture(g, window);

		int y = window.Footer.Y;
		g.SetColor(GUtil.COLOR_BLACK);
		// The names lie one after another in the order of the pages.
		g.DrawString(S.System.strs[SystemData.SYSSAVES_HIGHSCORE_NAME + page_], MIDDLE, y, Graphics.ANCHOR_CENTER);
		y += 20;
		if (Jp())
		{
			g.SetColor(Paper.WORD);
			g.DrawString(LT("ﾊｲｽｺｱ"), 58, y);
		}
		if (page_ == SCORE)
		{
			g.SetColor(Paper.FRAME);
			g.DrawString(score_, RIGHT, y, Graphics.ANCHOR_RIGHT);
			// The grade ends one pixel left of the score: with a text 40 wide at 186 - 1 - 40 =
			// 145. A score of 0 has none.
			if (apdat_.GetHighScore() is > 0 and var score)
				Com.Grade.DrawAnchor(g, RIGHT - 1 - g.StringWidth(score_), y, SuuchiTableData.GetClearPoint(score), Graphics.ANCHOR_RIGHT);
		}
		else
			GUtil.DrawMoneyImage(g, apdat_.GetMoneyHighScore(), RIGHT, y, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>Draws as much of the picture as the window has room for, and the animal in it.</summary>
	private void DrawPicture(Graphics g, in WindowInfo window)
	{
		Rect size = Event.Bg.GetBRect(0);
		int width = Math.Min(size.Width, window.Box.Width);
		int x = window.Box.Left + (window.Box.Width - width) / 2;
		int y = window.Box.Top;
		g.ClipRect(x, y, width, size.Height, true);
		// A picture wider than the box loses the same on both sides: 240 in a box of 200 begins 20
		// pixels further left, and the clip cuts the rest.
		Event.Bg.Draw(g, x + (width - size.Width) / 2, y, 0, -1);
		g.PopClip();
		g.SetColor(Paper.FRAME);
		g.DrawRect2(x, y, width, size.Height);
		int frame = BodyAnimalSet.GetFrame(BodyAnimal.WAIT_D, frame_, true);
		// The id is used as an index, so an animal's id has to match its place in Character.data.
		AppDraw.DrawCharacter(g, Character.data[chara_], x + width / 2, y + size.Height - 16, BodyAnimal.WAIT_D, frame);
	}
}
