using System;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

/// <summary>The maker's online services, which this game runs offline.</summary>
public class ZorvaBase
{
	private static readonly ZorvaBase instance_ = new();

	public static ZorvaBase GetInstance() => instance_;

	/// <summary>A connection of the calling thread, to be disposed after its requests.</summary>
	public static ConnectObject ReadyConnection() => new();

	/// <summary>Sets the trusted clock.</summary>
	public void ConnectTime() => ClockTime.SetTime(JSystem.CurrentTimeMillis(), 10);

	public class ConnectObject : IDisposable
	{
		public void Dispose()
		{
		}
	}
}
