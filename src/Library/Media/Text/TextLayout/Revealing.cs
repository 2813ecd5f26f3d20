using System;
using java.lang;

namespace zorva.vessa.ui;

// The text appears like typing, at the speed of the clock, however many frames there are. A picture counts as a letter.
public partial class TextLayout
{
	/// <summary>Letters are counted in parts of this.</summary>
	private const int LETTER = 1000;

	/// <summary>Milliseconds for which the speed is given.</summary>
	private const int PERIOD = 50;

	private int speed_ = LETTER;
	private int pos_;

	/// <summary>When the first letter began to appear; 0 before.</summary>
	private long beginTime_;

	/// <summary>Milliseconds that the text is ahead of the clock.</summary>
	private int timeOffset_;
	private int lastAppFrame_ = NONE;

	/// <param name="speed">Thousandths of a letter in 50 milliseconds. Other languages than Japanese have more letters.</param>
	public void SetSpeed(int speed) => speed_ = Language.Japanese() ? speed : speed * 3 / 2;

	public int GetSpeed() => speed_;

	/// <summary>Goes on with the clock. Called again in the same frame of the application, it goes a frame further.</summary>
	public void Frame()
	{
		int frame = IApplication.GetCurrentApp()?.GetTotalFrames() ?? 0;
		if (beginTime_ == 0)
			beginTime_ = JSystem.CurrentTimeMillis() - PERIOD;
		if (frame == lastAppFrame_)
			timeOffset_ += PERIOD;
		lastAppFrame_ = frame;
		pos_ = GetPosition(timeOffset_);
		foreach (TextBlock block in textBlocks_)
			block.Frame();
	}

	/// <summary>Shows the whole text at once.</summary>
	public void Flush()
	{
		pos_ = GetEnd();
		// Rounded up, as the last letter would vanish again otherwise.
		int speed = Math.Max(1, speed_);
		beginTime_ = JSystem.CurrentTimeMillis() - ((long)pos_ * PERIOD + speed - 1) / speed;
	}

	/// <summary>Begins anew with the same text.</summary>
	public void Reset()
	{
		lastAppFrame_ = NONE;
		pos_ = timeOffset_ = 0;
		beginTime_ = 0;
	}

	/// <summary>Is the whole text shown?</summary>
	public bool IsEnd() => pos_ >= GetEnd();

	/// <summary>The lower end of what is shown by now, even if no frame came for it yet. A window scrolls there.</summary>
	public int GetNextHeight()
	{
		int left = (beginTime_ == 0 ? Math.Min(speed_, GetEnd()) : GetPosition(0)) / LETTER;
		float bottom = 0;
		foreach (TextBlock block in textBlocks_)
		{
			if (left <= 0)
				break;
			left -= block.Length;
			if (!block.Text.IsEmpty)
				bottom = Math.Max(bottom, block.Bottom);
		}
		return (int)bottom;
	}

	/// <summary>The width of what is shown, from the first letter to the last.</summary>
	public float StringWidth()
	{
		int left = pos_ / LETTER;
		float end = textBlocks_.Length == 0 ? 0 : textBlocks_[0].X;
		float start = end;
		foreach (TextBlock block in textBlocks_)
		{
			if (left <= 0)
				break;
			end = block.X + block.GetWidth(left);
			left -= block.Length;
		}
		return end - start;
	}

	private int GetPosition(int offset) =>
		(int)Math.Clamp((JSystem.CurrentTimeMillis() + offset - beginTime_) * speed_ / PERIOD, 0, GetEnd());

	/// <summary>The position behind the last letter.</summary>
	private int GetEnd()
	{
		int length = 0;
		foreach (TextBlock block in textBlocks_)
			length += block.Length;
		return length * LETTER;
	}
}
