using Host;

namespace zorva.vessa.native;

/// <summary>What the system tells of itself.</summary>
public static class JavaPlugin
{
	public static long FreeMemory() => 0;

	public static long TotalMemory() => 0;

	public static string GetDefaultTimeZone() => Machine.Current.Surroundings.Zone.Id;

	public static int GetUtcOffset(string timezone)
	{
		if (!System.TimeZoneInfo.TryFindSystemTimeZoneById(timezone, out System.TimeZoneInfo zone))
			return 0;
		return (int)zone.BaseUtcOffset.TotalMilliseconds;
	}

	public static string[] GetDefaultLocale() =>
		[Machine.Current.Surroundings.Language, Machine.Current.Surroundings.Country];
}
