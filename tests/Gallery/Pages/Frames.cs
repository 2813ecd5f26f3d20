/*
 * Paints window frames, speech boxes, balloons and fingers straight onto the page in every Draw.
 * There are no widgets and nothing is kept between frames, so all places are fixed numbers.
 */
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;

namespace Gallery;

/// <summary>Frames in several sizes, and what people say.</summary>
internal static class Frames
{
	public static ZvFormBase Make() => new Page(null, static g =>
	{
		Window.DrawWindow(g, 10, 12, 130, 44, "ショップ");
		Window.DrawWindow(g, 146, 12, 40, 44, null);
		Window.DrawBox(g, 190, 12, 40, 44);
		Point speaker = new(120, 92, 0);
		// The boxes of 60 x 24 lie to the left, right, below and above the speaker at (120, 92),
		// one for each side.
		foreach (var (x, y) in new[] { (10, 62), (170, 62), (90, 112), (90, 62) })
		{
			Window.DrawTalk(g, x, y, 60, 24, speaker);
			g.SetColor(Graphics.BLACK);
			g.DrawText("満足", x, y + 6, 60, Graphics.ANCHOR_CENTER);
		}
		Art.Chara1.Draw(g, speaker.X, speaker.Y + 14, 0, -1);
		ZvFukidashi.ShowSideFukidashi(g, 4, 146, 110, "そこには設置できません");
		// Steps of 56 put the four figures at 30, 86, 142 and 198, within a width of 240.
		int left = 30;
		foreach (Balloon.Colors color in new[] { Balloon.Colors.Blue, Balloon.Colors.Red, Balloon.Colors.Black, Balloon.Colors.Shadow })
		{
			Art.Chara1.Draw(g, left, 200, 0, -1);
			ZvFukidashi.Show(g, left, 200, 22, "満足", color, BalloonObject.Styles.Normal, 20, null);
			left += 56;
		}
		// The place comes from the direction's number and not from the order in this list.
		foreach (int direction in new[] { Dir.UP, Dir.RIGHT, Dir.DOWN, Dir.LEFT })
			Art.DrawFinger(g, 140 + 24 * direction, 150, direction);
	});
}
