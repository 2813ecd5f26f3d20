namespace zorva.vessa.util;

/// <summary>A duration in its parts, from days to milliseconds. What a part can't hold carries into the larger ones.</summary>
public struct TimeElements
{
	private long time_;

	public TimeElements(long milis) => time_ = milis;

	public int Days
	{
		readonly get => (int)(time_ / 86_400_000);
		set => Set(value, Hour, Minute, Second, Milisecond);
	}

	public int Hour
	{
		readonly get => (int)(time_ / 3_600_000 % 24);
		set => Set(Days, value, Minute, Second, Milisecond);
	}

	public int Minute
	{
		readonly get => (int)(time_ / 60_000 % 60);
		set => Set(Days, Hour, value, Second, Milisecond);
	}

	public int Second
	{
		readonly get => (int)(time_ / 1000 % 60);
		set => Set(Days, Hour, Minute, value, Milisecond);
	}

	public int Milisecond
	{
		readonly get => (int)(time_ % 1000);
		set => Set(Days, Hour, Minute, Second, value);
	}

	/// <summary>The whole in milliseconds.</summary>
	public readonly long GetTime() => time_;

	public void Set(long milis) => time_ = milis;

	public void Set(int days, int hour, int minute, int second, int milisecond) =>
		time_ = (days * 86_400L + hour * 3600L + minute * 60L + second) * 1000 + milisecond;
}
