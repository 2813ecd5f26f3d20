using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>
/// Good news: a picture, and a text that appears below it. The first press shows all at once, the next one closes the window.
/// </summary>
internal abstract class NoticeWindow : GameWindow
{
	/// <summary>When the text begins to appear, and applause.</summary>
	protected const int APPLAUSE = 30;

	private const int BANNER = APPLAUSE + 8;
	private const int TEXT_TIME = 40;

	/// <summary>Counts the updates.</summary>
	protected int frame_;

	/// <summary>When all has been shown.</summary>
	protected virtual int End => 80;

	public override void Init() => Form.jingle_ = Sound.CAMP_JINGLE_HAPPY;

	public override WindowUpdate Update()
	{
		frame_++;
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (frame_ < End)
			frame_ = End;
		else
			Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>The window can be touched anywhere.</summary>
	protected override WindowInfo DrawWindow(Graphics g, string title, int side, int header, int footer)
	{
		AddTouchAnywhere();
		return base.DrawWindow(g, title, side, header, footer);
	}

	/// <summary>Draws what glitters over a picture, and a banner at its upper edge.</summary>
	/// <param name="isMore">Is it more of what the player has, instead of something new?</param>
	protected void DrawPraise(Graphics g, Rect picture, bool isMore)
	{
		int glitter = Com.Kirakira00.GetMaxFrame();
		Com.Kirakira00.Draw(g, picture.X + 22, picture.Y + 19, frame_ % glitter, -1);
		Com.Kirakira00.Draw(g, picture.X + 31, picture.Bottom - 15, (frame_ + 3) % glitter, -1);
		Com.Kirakira00.Draw(g, picture.Right - 22, picture.Y + 29, (frame_ + 6) % glitter, -1);
		if (frame_ >= APPLAUSE && frame_ < APPLAUSE + Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, picture.Center.X, picture.Center.Y, frame_ - APPLAUSE, -1);
		if (frame_ < BANNER)
			return;
		if (isMore)
			AppDraw.DrawGet3(g, picture.Center.X, picture.Y - 12, (frame_ - BANNER) % Com.Get3.GetMaxFrame());
		else
			AppDraw.DrawNew3(g, picture.Center.X, picture.Y - 12, (frame_ - BANNER) % Com.New3.GetMaxFrame());
	}

	/// <summary>Draws the two assistants at both ends of a stage. They are happy with the player.</summary>
	/// <param name="floor">What they stand on.</param>
	protected void DrawAssistants(Graphics g, Rect stage, int floor)
	{
		const int SIDE = 24;
		int frame = frame_ < APPLAUSE ? 0 : (frame_ - APPLAUSE) % Com.Assistant00Happy.GetMaxFrame();
		Com.Assistant00Happy.Draw(g, stage.X + SIDE, floor, frame, -1);
		Com.Assistant01Happy.Draw(g, stage.Right - SIDE, floor, frame, -1);
	}

	/// <summary>Draws the two assistants side by side at the right. They look at whoever is on the stage.</summary>
	/// <param name="frame">Since they began to do what they do.</param>
	protected static void DrawWitnesses(Graphics g, Rect stage, int floor, bool isClapping, int frame)
	{
		Seb first = isClapping ? Com.Assistant00HakusyuL : Com.Assistant00L;
		Seb second = isClapping ? Com.Assistant01HakusyuL : Com.Assistant01L;
		first.Draw(g, stage.Right - 80, floor, frame % first.GetMaxFrame(), -1);
		second.Draw(g, stage.Right - 64, floor, frame % second.GetMaxFrame(), -1);
	}

	/// <summary>Draws the text in the window's box.</summary>
	/// <inheritdoc cref="DrawText(Graphics, Rect, string, int)"/>
	protected void DrawText(Graphics g, in WindowInfo window, string text, int start = APPLAUSE)
	{
		const int MARGIN = 4;
		WindowInfo.BoxInfo box = window.Box;
		DrawText(g, new Rect(box.Left + MARGIN, box.Top + MARGIN, box.Width - 2 * MARGIN, box.Height - 2 * MARGIN), text, start);
	}

	/// <summary>Draws the text, which opens from above, and at the end a sign that the player may go on.</summary>
	/// <param name="start">When it begins to open.</param>
	protected void DrawText(Graphics g, Rect box, string text, int start = APPLAUSE)
	{
		const int MARGIN = 4;
		int open = Graph.Easing(0, box.Height, TEXT_TIME, frame_ - start, 0);
		g.PushClip(box.X, box.Y, box.Width, open);
		TextLayout.Draw(
			g, text, box.X + MARGIN, box.Y + MARGIN, box.Width - 2 * MARGIN, box.Height - 2 * MARGIN, GUtil.COLOR_BLACK, 8,
			CENTERED);
		g.PopClip();
		if (frame_ >= End)
			Com.Push.Draw(g, box.Right - 8, box.Bottom - 5, 0, -1);
	}
}
