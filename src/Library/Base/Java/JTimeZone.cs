using System;
using java.native;

namespace java.util;

/// <summary>A time zone that keeps one offset from UTC all year.</summary>
public class JTimeZone
{
	private readonly TimeZoneInfo timezone_;

	/// <param name="id">Such as "Asia/Tokyo"; an unknown zone is at UTC.</param>
	public JTimeZone(string id) => timezone_ =
		TimeZoneInfo.CreateCustomTimeZone(id, TimeSpan.FromMilliseconds(JavaPlugin.GetUtcOffset(id)), id, id);

	/// <summary>Milliseconds, positive east of Greenwich.</summary>
	public long UtcOffset => timezone_.BaseUtcOffset.Ticks / TimeSpan.TicksPerMillisecond;

	/// <summary>The zone of the device.</summary>
	public static JTimeZone GetDefault() => new(JavaPlugin.GetDefaultTimeZone());

	/// <summary>Null when there is no id.</summary>
	public static JTimeZone GetTimeZone(string ID) => string.IsNullOrEmpty(ID) ? null : new JTimeZone(ID);

	public JTimeZone Clone() => new(timezone_.Id);

	public string GetID() => timezone_.Id;

	public TimeZoneInfo GetTimeZoneInfo() => timezone_;

	public override string ToString() => timezone_.Id;
}
