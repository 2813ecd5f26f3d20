/*
 * Announces that a town's level has gone up. Init gets the town from Form.value1_ and gathers its
 * people who are found already. Draw then lets frame_ drive it all: until CHEER they wait, then
 * they clap, the effect plays and the new level appears. The level was raised before the window
 * opens, so the old one is worked out from it.
 */
using System.Collections.Generic;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A town likes the shop better. Those who live there come to say so.</summary>
internal sealed class TownRankUpNotice : NoticeWindow
{
	/// <summary>When they clap, and the new level is seen.</summary>
	private const int CHEER = 20;

	private const int PEOPLE_IN_ROW = 5;

	private MachiData town_;
	private List<Character> people_;
	private string text_;

	protected override int End => 40;

	public override void Init()
	{
		Form.jingle_ = Sound.CAMP_JINGLE_POWERUP;
		// Form.value1_ is the town's index in MachiData.data and must be set before Init.
		town_ = MachiData.data[Form.value1_];
		people_ = town_.GetFindCustomerList2();
		text_ = LT("<co=003CFF>『<0>』</co>\nの親密度がアップしました!!", town_.name_);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("報告"), 11, 87, 5);
		Rect stage = DrawStage(g, window, Event.Bg11);
		DrawPeople(g, stage);
		// Lies over the people but under the level, so the order of these calls matters.
		GUtil.DrawPaleStrip(g, new Rect(stage.X, stage.Center.Y - 31, stage.Width, 28));
		DrawLevel(g, stage.Center);
		DrawText(g, window, text_, CHEER);
	}

	private void DrawPeople(Graphics g, Rect stage)
	{
		g.PushClip(stage.X + 1, stage.Y + 1, stage.Width - 2, stage.Height - 2);
		for (int i = people_.Count - 1; i >= 0; i--)
		{
			(int row, int place) = System.Math.DivRem(i, PEOPLE_IN_ROW);
			// Up to four people stand from left to right: two on a stage 150 wide are at 50 and
			// 66. From five on they go from right to left: the first is at 80, the fifth at 16,
			// and the sixth begins the next row at 72, 5 pixels higher.
			int x = stage.X + (people_.Count < PEOPLE_IN_ROW
				? 16 * place + stage.Width / (people_.Count + 1) + 7 * (row % 2)
				: 80 - 16 * place - 8 * row);
			people_[i].Draw(g, x, stage.Y + 79 - 5 * row, frame_ < CHEER ? Body.WAIT_R : Body.HAKUSYU_R, frame_, -1, -1);
		}
		g.PopClip();
		DrawWitnesses(g, stage, stage.Bottom - 2, frame_ >= CHEER, Form.draw_);
	}

	private void DrawLevel(Graphics g, Point center)
	{
		g.PushFont(24);
		g.SetColor(Paper.WORD);
		g.DrawStringBold("親密度", center.X, center.Y - 4, GUtil.COLOR_WHITE, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		g.PopFont();
		g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
		// Level is the new one already. For level 3 it shows 2 up to frame 23 and 3 from frame 24,
		// when the effect has been running for four frames.
		GraphicsUtil.DrawNumImage(
			g, Num.Num06B, frame_ < CHEER + 4 ? town_.Level - 1 : town_.Level, center.X, center.Y + 4, 0, Graphics.ANCHOR_CENTER);
		g.PopMatrix();
		int effect = frame_ - CHEER;
		if (effect >= 0 && effect < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, center.X, center.Y + 14, effect, -1);
	}
}
