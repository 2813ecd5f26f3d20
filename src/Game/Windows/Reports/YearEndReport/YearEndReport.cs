/*
 * Shows the yearly ranking in three stages: the places appear, they fade, and the reward takes
 * their room. Init builds four rankings, which work out their places at once, so the reward is
 * fixed from then on. Update moves stage_ forward by key or by time, and Begin sets frame_ back to
 * 0 with each change, so every duration is counted from the start of its stage. Draw only reads
 * these two. Money and records are not touched until Finish.
 */
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>How the camp stands among all others at the end of a year, and then what the player gets for it.</summary>
internal sealed class YearEndReport : GameWindow
{
	private const int WIDTH = 240;
	private const int HEIGHT = 186;

	/// <summary>Of the wood round the picture, and what the pictures of windows have above it.</summary>
	private const int WOOD = 5;
	private const int RISE = 8;

	/// <summary>Frames in which something comes or goes.</summary>
	private const int FADE = 16;

	/// <summary>When all places are seen.</summary>
	private const int PLACES_END = 120;
	private const int CLAPPING = 100;

	private Ranking[] rankings_;
	private string title_;
	private Stages stage_;

	/// <summary>Since the stage began.</summary>
	private int frame_;

	private enum Stages
	{
		Places,
		PlacesGo,
		Reward,
	}

	/// <summary>
	/// Added up as long, so that four large int rewards cannot overflow.
	/// </summary>
	private long Reward => rankings_.Sum(static ranking => (long)ranking.Reward);

	public override void Init()
	{
		apdat_.map_.UpdateHighestFee();
		// The number chooses the data row, colours, icon and number format in Ranking: 2 is drawn
		// as a count of people, 3 as money. Values must keep this order.
		rankings_ =
		[
			new Ranking(0, apdat_.map_.GetParam(ChipModel.PARAM0)), new Ranking(1, apdat_.map_.GetParam(ChipModel.PARAM1)),
			new Ranking(2, MachiData.GetFunTotal()), new Ranking(3, S.NennkanUriageShopPre),
		];
		// The year that has ended: when S.Year is 2, the title names year 1.
		title_ = LT("<0>年目の評価", S.Year - 1);
		Sound.TitleIntro.SetLoop(SoundPlayer.LOOP_NONE);
		apdat_.PlayBgm(Sound.TITLE_INTRO, false);
		EventData.data[EventData.ID_MAIKAI_HAZIME].Execute(null, null);
	}

	public override WindowUpdate Update()
	{
		frame_++;
		if (Sound.TitleIntro.state_ != SoundBase.PLAYING)
			apdat_.PlayBgm(Sound.TITLE_LOOP, true);
		// Fading ends by itself after 16 frames; a key pressed during it changes nothing.
		if (stage_ == Stages.PlacesGo && frame_ >= FADE)
			Begin(Stages.Reward);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// The first press only jumps to the end of the appearance, the next one starts the fading.
		// At frame 50 it therefore takes two presses, at frame 130 one.
		if (stage_ == Stages.Places && frame_ < PLACES_END)
			frame_ = PLACES_END;
		else if (stage_ == Stages.Places)
			Begin(Stages.PlacesGo);
		else if (stage_ == Stages.Reward)
			Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>The player gets his reward, however the window leaves.</summary>
	public override void Finish()
	{
		// Each call pays again, so this must run once for a window.
		apdat_.AddMoney(Reward);
		// Kept only now, because the record mark compares a place with the stored best. Stored
		// earlier, the mark would vanish while the window is still open.
		foreach (Ranking ranking in rankings_)
			ranking.Keep();
		EventData.data[EventData.ID_MAIKAI_OWARI].Execute(null, null);
	}

	public override void Draw(Graphics g)
	{
		int drop = stage_ == Stages.Places ? Graph.Easing(-300, 0, FADE, frame_, 8) : 0;
		Rect panel = new((view_.GetGameWidth() - WIDTH) / 2, drop + (view_.GetGameHeight() - HEIGHT) / 2, WIDTH, HEIGHT);
		// The wood makes the window 250 by 204, and it starts 13 above the panel: 5 of wood and 8
		// for the rise.
		Window.DrawWindow(g, panel.X - WOOD, panel.Y - WOOD - RISE, WIDTH + 2 * WOOD, HEIGHT + 2 * WOOD + RISE, null);
		GUtil.FillRect(g, panel, Paper.SKY_LIGHT);
		Event.Nenmatsu.DrawAnchor(g, panel.X, panel.Y + 1, 0, Graphics.ANCHOR_LEFT);
		Event.Nenmatsu.DrawAnchor(g, panel.X, panel.Bottom - 1, 1, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
		AppDraw.DrawTitleBar01(g, panel.Center.X, panel.Y - 10, title_);
		if (stage_ != Stages.Reward)
			DrawPlaces(g, panel, drop);
		// While the places fade, both are drawn, the reward over them.
		if (stage_ != Stages.Places)
			DrawReward(g, new Rect(panel.Center.X - 63, panel.Y + 64, 126, 18));
		DrawAssistants(g, panel);
		AddTouchAnywhere();
	}

	private void Begin(Stages stage) => (stage_, frame_) = (stage, 0);

	private void DrawPlaces(Graphics g, Rect panel, int drop)
	{
		int alpha = stage_ == Stages.Places ? Graph.Easing(0, 255, FADE, frame_, 0) : Graph.Easing(255, 0, FADE, frame_, 0);
		// The two weights add up to 255, so the background gains what the places lose.
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		for (int i = 0; i < rankings_.Length; i++)
		{
			// Two by two: columns begin at -95 and 1 from the centre, rows at 22 and 84, with gaps
			// of 2. While fading, PLACES_END is passed, since frame_ is back at 0 and the places
			// would rise anew.
			rankings_[i].Draw(
				g, new Rect(panel.Center.X - 95 + 96 * (i % 2), panel.Y + drop + 22 + 62 * (i / 2), 94, 60),
				stage_ == Stages.Places ? frame_ : PLACES_END);
		}
		g.PopRenderMode();
	}

	private void DrawReward(Graphics g, Rect row)
	{
		Paper.DrawCell(g, row, Paper.CLOTH);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawString("報酬", row.Center.X, row.Center.Y, CENTERED);
		// The lower cell moves down by 17 of 18 pixels to share the border, and grows to 24.
		row.Y += row.Height - 1;
		row.Height += 6;
		Paper.DrawCell(g, row);
		GUtil.DrawMoneyImage(g, Reward, row.Center.X, row.Center.Y, CENTERED);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold("さらに頑張りましょう", row.Center.X, row.Bottom + 12, GUtil.COLOR_WHITE, Graphics.ANCHOR_CENTER);
	}

	private void DrawAssistants(Graphics g, Rect panel)
	{
		const int SIDE = 32;
		// The stage must be asked too, as frame_ restarts with each one. Skipping to frame 120
		// makes them clap at once.
		bool isClapping = stage_ != Stages.Places || frame_ > CLAPPING;
		Seb left = isClapping ? Com.Assistant00HakusyuR : Com.Assistant00R;
		Seb right = isClapping ? Com.Assistant01HakusyuL : Com.Assistant01L;
		int frame = Form.draw_ % left.GetMaxFrame();
		left.Draw(g, panel.X + SIDE, panel.Bottom - 13, frame, -1);
		right.Draw(g, panel.Right - SIDE, panel.Bottom - 13, frame, -1);
	}
}
