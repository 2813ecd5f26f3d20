using System;
using System.Collections.Generic;
using Host;
using java.lang;
using zorva.vessa.util;

namespace java.native;

/// <summary>What the system tells of itself.</summary>
public static class JavaPlugin
{
	public static long FreeMemory() => VessaUtil.GetHostHeapSize() - VessaUtil.GetHostUsedSize();

	public static long TotalMemory() => VessaUtil.GetHostHeapSize();

	public static string GetDefaultTimeZone() => Machine.Current.Surroundings.Zone.Id;

	/// <summary>
	/// Milliseconds that a zone is ahead of UTC: the device's own zone as its clocks stand today, any other by its
	/// standard time, and 0 for an unknown one.
	/// </summary>
	public static int GetUtcOffset(string timezone)
	{
		TimeZoneInfo own = Machine.Current.Surroundings.Zone;
		if (timezone != own.Id)
			return ZoneTable.Offsets.GetValueOrDefault(timezone);
		DateTimeOffset now = DateTimeOffset.FromUnixTimeMilliseconds(JSystem.CurrentTimeMillis());
		return (int)own.GetUtcOffset(now).TotalMilliseconds;
	}

	/// <summary>Language and country.</summary>
	public static string[] GetDefaultLocale() =>
		[Machine.Current.Surroundings.Language, Machine.Current.Surroundings.Country];
}
