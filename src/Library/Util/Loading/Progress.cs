namespace zorva.vessa.util;

/// <summary>How far a worker has come, in percent, for a screen to show.</summary>
public class Progress
{
	private volatile int value_;

	public int Value
	{
		get => value_;
		set => value_ = value;
	}
}
