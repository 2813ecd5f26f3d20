using System;
using Host;

namespace java.lang;

/// <summary>Process services.</summary>
public static class JSystem
{
	/// <summary>Milliseconds since 1970-01-01 UTC by the system's clock, which may jump.</summary>
	public static long CurrentTimeMillis() => Machine.Current.Clock.UtcMillis;

	/// <summary>Copies elements; the ranges may overlap.</summary>
	public static void Arraycopy(Array src, int src_position, Array dst, int dst_position, int length) =>
		Array.Copy(src, src_position, dst, dst_position, length);

	public static void Exit(int status) => JRuntime.GetRuntime().Exit(status);

	public static void Gc() => JRuntime.GetRuntime().Gc();

	/// <summary>The device's model for "microedition.platform" and "Platform"; null for all else.</summary>
	public static string GetProperty(string key) =>
		key is "microedition.platform" or "Platform" ? Machine.Current.Surroundings.DeviceModel : null;
}
