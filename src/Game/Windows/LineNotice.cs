using zorva.vessa.ui;

namespace form;

/// <summary>News that a line tells letter by letter. The first press shows all at once, the next one closes the window.</summary>
/// <param name="lineStart">After how many frames the line begins.</param>
/// <param name="end">From when on the window can be closed.</param>
internal abstract class LineNotice(int lineStart, int end) : GameWindow
{
	/// <summary>It has to be drawn where there is room for it.</summary>
	protected readonly TextLayout line_ = new();

	/// <summary>Counts the updates.</summary>
	protected int frame_;

	protected bool IsEnd => frame_ >= end && line_.IsEnd();

	public override WindowUpdate Update()
	{
		frame_++;
		if (frame_ > lineStart)
			line_.Frame();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (IsEnd)
			Close();
		else
		{
			frame_ = end;
			line_.Flush();
		}
		return WindowUpdate.Done;
	}

	/// <summary>The player has read it all.</summary>
	protected virtual void Close() => Form.Pop();

	/// <summary>The window can be touched anywhere.</summary>
	public override void Draw(Graphics g) => AddTouchAnywhere();

	/// <param name="speed">In thousandths of a letter for each frame.</param>
	protected void SetLine(string text, int width = 222, int speed = 1000, int color = Paper.WORD)
	{
		line_.SetSize(width, 14);
		line_.SetSpeed(speed);
		line_.SetColor(color);
		line_.SetAnchor(CENTERED);
		line_.SetText(text);
	}
}
