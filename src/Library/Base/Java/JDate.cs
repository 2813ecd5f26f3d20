/*
 * Keeps one instant as a UTC DateTime and converts it to and from epoch milliseconds. The
 * constructors go through SetTime, while equality and hashing go through GetTime.
 */
using System;
using java.lang;

namespace java.util;

/// <summary>One instant.</summary>
public class JDate
{
	/// <summary>The origin of all milliseconds.</summary>
	public static readonly DateTime UNIX_TIME = DateTime.UnixEpoch;

	private DateTime date_;

	public JDate()
		: this(JSystem.CurrentTimeMillis())
	{
	}

	public JDate(long date) => SetTime(date);

	public JDate(DateTime date) => SetTime(date);

	/// <summary>Milliseconds since 1970-01-01 UTC.</summary>
	public long GetTime() => (date_ - UNIX_TIME).Ticks / TimeSpan.TicksPerMillisecond;

	public void SetTime(long time) => date_ = UNIX_TIME + TimeSpan.FromMilliseconds(time);

	/// <summary>
	/// ToUniversalTime takes a DateTime of unspecified kind as local time and shifts it.
	/// </summary>
	public void SetTime(DateTime date) => date_ = date.ToUniversalTime();

	/// <summary>The instant in UTC.</summary>
	public DateTime GetDateTime() => date_;

	public JDate Clone() => new(date_);

	/// <summary>
	/// Compares whole milliseconds, so finer ticks don't count.
	/// </summary>
	public override bool Equals(object obj) => obj is JDate other && other.GetTime() == GetTime();

	/// <summary>
	/// Changes with SetTime, so don't set a date that serves as a key.
	/// </summary>
	public override int GetHashCode() => GetTime().GetHashCode();
}
