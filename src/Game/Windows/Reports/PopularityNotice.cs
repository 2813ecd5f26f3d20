/*
 * Shows the notice for a new grade of popularity, with a fanfare, a folding badge, cheering
 * assistants and the reward. Init picks the grade and reads from the script of its event what
 * there is to show; nothing is paid out here. Update then handles the sound in two parts, and Draw
 * builds the picture from top to bottom. The inherited frame_ drives both, so badge, cheers and
 * music share one clock. Close may start one more event before the notice goes.
 */
using data;
using R;
using ui;
using ui.formula;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>The camp has reached a new grade of popularity. The badge of the old one folds up, and opens as the new one.</summary>
internal sealed class PopularityNotice() : LineNotice(STEP, 40)
{
	/// <summary>How long the old badge is seen, how long it folds, and how long the new one opens.</summary>
	private const int STEP = 10;

	/// <summary>From this grade on, the secretary thanks the player, once in all his games.</summary>
	private const int THANKS = 10;

	private const int BADGE_HEIGHT = 20;
	private const int TYPING_SPEED = 250;

	private int grade_;

	// What the grade brings. Its event gives it.
	private int money_;
	private ChipModel facility_;

	private static SoundBase Fanfare => Sound.CampJingleFanfareMae;

	public override void Init()
	{
		// A grade handed over in value2_ comes first. With 0 there, the best grade reached is
		// shown, but at least 1, as the event index and the old badge both count back from it.
		grade_ = Form.value2_ != 0 ? Form.value2_ : System.Math.Max(S.NinkiKakudukeSaikou, 1);
		SetLine(LT("ランクアップしました!!"), 214, TYPING_SPEED, GUtil.COLOR_BLACK);
		// Grade 1 has the event at ID_NINNKI_FF itself, grade 4 the one three further on. Without
		// an event or a script the loop is empty, money_ stays 0 and facility_ null. If a script
		// gives money twice, the last amount is shown.
		foreach (int[] call in EventData.data[EventData.ID_NINNKI_FF + grade_ - 1]?.execsScript_?.GetProperties(-1) ?? [])
		{
			if (call is [CustomFormula.MONEY, var money, ..])
				money_ = money;
			else if (call is [CustomFormula.MAPCHIP, var model, ..])
				facility_ = ChipModel.Find(model);
		}
	}

	public override WindowUpdate Update()
	{
		// The first frame starts the opening part without a loop, since its end is what lets the
		// looping second part begin.
		if (frame_ == 0)
		{
			Fanfare.SetLoop(SoundPlayer.LOOP_NONE);
			apdat_.PlayJingle(Sound.CAMP_JINGLE_FANFARE_MAE);
		}
		else if (Fanfare.state_ != SoundBase.PLAYING)
			apdat_.PlayBgm(Sound.CAMP_JINGLE_FANFARE_USHIRO, true);
		return base.Update();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = Window.Draw(
			g, new Point(0, Form.GetWidndowOffsetY(), 0), SubForm.WINDOW_WIDTH, SubForm.WINDOW_HEIGHT, LT("報告"), 8, 24, 27,
			Window.Flags.HideBox);
		g.SetColor(Paper.WORD);
		g.DrawString(S.strName, window.Center, window.Header.Y, Graphics.ANCHOR_CENTER);
		Rect size = Event.Bg.GetBRect(0);
		Rect picture = new(window.Center - size.Width / 2, window.Top + 46, size.Width, size.Height);
		Event.Bg.DrawAnchor(g, window.Center, picture.Y, 0, Graphics.ANCHOR_CENTER);
		g.DrawRect2(picture.X, picture.Y, picture.Width, picture.Height, Paper.FRAME);
		DrawBadge(g, picture);
		DrawPopularity(g, new Rect(picture.X + 1, picture.Bottom - 16, picture.Width - 2, 15));
		DrawCheers(g, picture);
		// The reward is drawn first, because its lower edge is where the speech bubble begins.
		DrawLine(g, window, DrawReward(g, new Rect(window.Center - 111, picture.Bottom + 2, 222, 40)));
		base.Draw(g);
	}

	protected override void Close()
	{
		// The best grade in the save decides, not the grade shown. The flag is set before the
		// event runs, so a second notice finds it set.
		if (S.NinkiKakudukeSaikou >= THANKS && S.System.ReviewOnegai == 0)
		{
			S.System.ReviewOnegai = 1;
			EventData.data[EventData.ID_REVIEW_ONEGAI].Execute(null, null);
		}
		base.Close();
	}

	/// <summary>Draws the badge at twice its size.</summary>
	private void DrawBadge(Graphics g, Rect picture)
	{
		int folding = AppDraw.GetAnimationFrame(frame_, STEP, 1);
		int opening = AppDraw.GetAnimationFrame(frame_, STEP, 2);
		// Half the visible height, from 20 to 0 and back to 20. Opening is asked first, so it wins
		// while folding is above zero too.
		int height = opening > 0 ? Graph.Easing(0, BADGE_HEIGHT, STEP, opening, 0)
			: folding > 0 ? Graph.Easing(BADGE_HEIGHT, 0, STEP, folding, 0)
			: BADGE_HEIGHT;
		if (height > 0)
		{
			// The clip stays centred on picture.Y + 25: a height of 20 shows rows 5 to 45, a
			// height of 5 only rows 20 to 30. The badge itself is not squeezed.
			g.PushClip(picture.X, picture.Y + 25 - height, picture.Width, 2 * height);
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			Com.Grade2.DrawAnchor(g, picture.Center.X, picture.Y + 15, opening > 0 ? grade_ : grade_ - 1, Graphics.ANCHOR_CENTER);
			g.PopMatrix();
			g.PopClip();
		}
		// Comes after PopClip, so the closing clip does not cut the effect.
		if (folding > 0 && folding < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, picture.Center.X, picture.Y + 25, folding, -1);
	}

	private static void DrawPopularity(Graphics g, Rect strip)
	{
		GUtil.DrawPaleStrip(g, strip);
		Com.IconParaKenchiku.DrawAnchor(g, strip.X + 14, strip.Center.Y, ChipModel.ICON_NINNKI, LEFT_MIDDLE);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("人気", strip.X + 30, strip.Center.Y, LEFT_MIDDLE);
		GUtil.DrawNumConnmaImage(
			g, Num.Num06A, apdat_.map_.GetParam(ChipModel.PARAM0), strip.Right - 14, strip.Center.Y + 1, 0,
			RIGHT_MIDDLE);
	}

	private void DrawCheers(Graphics g, Rect picture)
	{
		const int SIDE = 46;
		int cheering = AppDraw.GetAnimationFrame(frame_, STEP, 3);
		// The first assistant's length sets the frame for both, which keeps them in step.
		int frame = cheering % Com.Assistant00Happy.GetMaxFrame();
		g.PushClip(picture.X + 1, picture.Y + 1, picture.Width - 2, picture.Height - 2);
		Com.Assistant00Happy.Draw(g, picture.X + SIDE, picture.Bottom - 17, frame, -1);
		Com.Assistant01Happy.Draw(g, picture.Right - SIDE, picture.Bottom - 17, frame, -1);
		g.PopClip();
		if (cheering == 0)
			return;
		int glitter = Com.Kirakira00.GetMaxFrame();
		(int left, int right, int top, int bottom) = (picture.Center.X - 30, picture.Center.X + 30, picture.Y + 10, picture.Y + 40);
		// The offsets 0, 3, 6 and 9 keep the four sparkles from twinkling together.
		Com.Kirakira00.Draw(g, left - 4, top, frame_ % glitter, -1);
		Com.Kirakira00.Draw(g, left, bottom + 4, (frame_ + 3) % glitter, -1);
		Com.Kirakira00.Draw(g, right, top - 4, (frame_ + 6) % glitter, -1);
		Com.Kirakira00.Draw(g, right, bottom, (frame_ + 9) % glitter, -1);
	}

	/// <returns>Where it ends.</returns>
	private int DrawReward(Graphics g, Rect area)
	{
		const int HEAD = 60;
		Rect head = new(area.X, area.Y, HEAD, area.Height);
		Paper.DrawCell(g, head, Paper.CLOTH);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawString("報酬", head.Center.X, head.Center.Y, CENTERED);
		// Begins one pixel inside the head so that they share a border: 59 + 163 gives the full
		// 222.
		Rect cell = new(head.Right - 1, area.Y, area.Width - HEAD + 1, area.Height);
		Paper.DrawCell(g, cell);
		// With both, each has a line of its own.
		int shift = money_ > 0 && facility_ != null ? 10 : 0;
		if (money_ > 0)
			GUtil.DrawMoneyImage(g, money_, cell.Center.X, cell.Center.Y - shift, CENTERED);
		g.SetColor(Paper.WORD);
		if (facility_ != null)
			g.DrawString(facility_.name_, cell.Center.X, cell.Center.Y + shift, CENTERED);
		return area.Bottom;
	}

	private void DrawLine(Graphics g, in WindowInfo window, int top)
	{
		int left = window.Center - 111;
		Event.Fukidashi.Draw(g, left, top + 3, 3, -1);
		// The middle piece fills 206 pixels from 8 on, and so ends at 214, where the right end is
		// drawn.
		Event.Fukidashi.DrawRepeat(g, left + 8, top + 3, 206, -1, 1);
		Event.Fukidashi.Draw(g, left + 214, top + 3, 2, -1);
		line_.Draw(g, left + 4, top + 5);
	}
}
