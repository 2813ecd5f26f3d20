using System;
using System.IO;
using System.Runtime.InteropServices;

namespace Host.Raylib;

/// <summary>The battery of a portable computer. Asking the system takes a while, so it is asked only now and then.</summary>
/// <param name="folder">Where Linux tells of what feeds the computer.</param>
internal sealed class Battery(string folder = "/sys/class/power_supply")
{
	private const long INTERVAL = 30_000;

	private const byte CHARGING = 8;
	private const byte NO_BATTERY = 128;
	private const byte UNKNOWN = 255;

	private long next_;
	private (int Percent, bool Charging) state_ = (100, false);

	public (int Percent, bool Charging) State
	{
		get
		{
			if (Environment.TickCount64 < next_)
				return state_;
			next_ = Environment.TickCount64 + INTERVAL;
			return state_ = (OperatingSystem.IsWindows() ? AskWindows() : ReadFolder()) ?? (100, false);
		}
	}

	private static (int Percent, bool Charging)? AskWindows() =>
		GetSystemPowerStatus(out PowerStatus status) && (status.Flag & NO_BATTERY) == 0 && status.Percent != UNKNOWN
			? (status.Percent, (status.Flag & CHARGING) != 0)
			: null;

	private (int Percent, bool Charging)? ReadFolder()
	{
		try
		{
			// Mice have batteries, too, but tell their charge only in words.
			foreach (string supply in Directory.Exists(folder) ? Directory.GetDirectories(folder) : [])
				if (Read(supply, "type") == "Battery" && int.TryParse(Read(supply, "capacity"), out int percent))
					return (Math.Clamp(percent, 0, 100), Read(supply, "status") == "Charging");
		}
		catch (Exception error) when (error is IOException or UnauthorizedAccessException)
		{
			// It was taken out.
		}
		return null;
	}

	private static string? Read(string supply, string name)
	{
		string path = Path.Combine(supply, name);
		return File.Exists(path) ? File.ReadAllText(path).Trim() : null;
	}

	[DllImport("kernel32", ExactSpelling = true)]
	private static extern bool GetSystemPowerStatus(out PowerStatus status);

	[StructLayout(LayoutKind.Sequential)]
	private readonly struct PowerStatus
	{
		public readonly byte Line;
		public readonly byte Flag;
		public readonly byte Percent;
		public readonly byte Saver;
		public readonly uint LifeTime;
		public readonly uint FullLifeTime;
	}
}
