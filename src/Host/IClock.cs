using System;

namespace Host;

public interface IClock
{
	/// <summary>Milliseconds since 1970-01-01 UTC, as the system has it: it may jump.</summary>
	long UtcMillis { get; }

	/// <summary>Milliseconds since some moment before the start. It only ever grows.</summary>
	double Monotonic { get; }

	void Sleep(TimeSpan time);
}
