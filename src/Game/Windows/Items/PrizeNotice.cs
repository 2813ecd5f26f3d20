/*
 * Draws the stage that notices of a prize share, while subclasses supply the title, the text and
 * the prize itself. Draw calls DrawPrize with the middle of the picture, and the frame counter
 * moves the animations around it.
 */
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The player gets something. It is shown on a small stage.</summary>
internal abstract class PrizeNotice : NoticeWindow
{
	private const int WIDTH = 196;
	private const int HEIGHT = 126;

	protected override int End => 40;

	protected abstract string Title { get; }

	protected abstract string Text { get; }

	public override void Draw(Graphics g)
	{
		const int ASSISTANTS_START = 20;
		const int SIDE = 24;
		// The extra 13 puts the panel a little above the middle of the screen; its title bar
		// stands out over the top.
		Rect panel = GUtil.FillRect4(
			g, (view_.GetGameWidth() - WIDTH) / 2, (view_.GetGameHeight() - HEIGHT - 13) / 2, WIDTH, HEIGHT, Paper.FRAME, Paper.FRAME,
			Paper.LABEL, Paper.EDGE);
		Rect stage = new(panel.X + 7, panel.Y + 14, 180, 62);
		Event.Bg02.DrawRepeat(g, stage.X, stage.Y, stage.Width, -1, 0);
		AppDraw.DrawTitleBar01(g, panel.Center.X, panel.Y - 14, Title);
		Rect picture = GUtil.FillRect3(g, stage.X + 40, stage.Y + 2, 98, 48, Paper.FRAME, Paper.PLAIN, Paper.SKY);
		Rect sky = GUtil.ContractRect(picture, 3);
		GUtil.DrawGradation(g, sky.X, sky.Y, sky.Width, sky.Height, Paper.PLAIN, Paper.SKY_LIGHT, -80);
		// The prize has to come after the sky, which would cover it, and before the animation that
		// plays over it.
		DrawPrize(g, picture.Center);
		AppDraw.DrawGet3(g, picture.Center.X, picture.Y - 5, frame_ % Com.Get3.GetMaxFrame());

		// The assistants keep their first picture for 20 frames: frame 15 gives 0, and frame 25
		// gives step 5, wrapped to the animation's length.
		int frame = System.Math.Max(frame_ - ASSISTANTS_START, 0) % Com.Assistant00Happy.GetMaxFrame();
		Com.Assistant00Happy.Draw(g, panel.X + SIDE, stage.Bottom - 8, frame, -1);
		Com.Assistant01Happy.Draw(g, panel.Right - SIDE, stage.Bottom - 8, frame, -1);
		DrawText(g, GUtil.DrawBox2(g, stage.X, stage.Bottom + 2, stage.Right, panel.Bottom - 7, 0), Text, 0);
		AddTouchAnywhere();
	}

	protected abstract void DrawPrize(Graphics g, Point center);
}
