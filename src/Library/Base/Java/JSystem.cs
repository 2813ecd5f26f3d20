using Host;

namespace java.lang;

/// <summary>Process services.</summary>
public static class JSystem
{
	public static long CurrentTimeMillis() => Machine.Current.Clock.UtcMillis;
}
