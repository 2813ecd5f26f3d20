using System;
using Host;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.system;

namespace zorva.vessa.util;

/// <summary>
/// Real time that can be trusted: once the server has told it, it goes on by itself and doesn't follow the device's
/// clock. Until then it is the device's.
/// </summary>
public static class ClockTime
{
	/// <summary>Pauses between two attempts to ask the server, in seconds. The last one repeats.</summary>
	private static readonly int[] RETRY_SECONDS = [5, 15, 30, 60];

	private static volatile ClockTimeCounter counter_;
	private static volatile JThread thServer_;

	/// <summary>Milliseconds since 1970-01-01 UTC.</summary>
	public static long GetTime() => counter_?.Now ?? ZorvaPlugin.GetClockTime();

	/// <param name="time">Milliseconds since 1970-01-01 UTC.</param>
	/// <param name="precision">Milliseconds between two steps of a clock that a phone's plug-in keeps.</param>
	public static void SetTime(long time, int precision)
	{
		if (!ZorvaPlugin.SetClockTime(time, precision))
			counter_ = new ClockTimeCounter(time);
	}

	/// <summary>Asks the server for the time again, in the background, until it answers.</summary>
	public static void UpdateServerTime() => UpdateServerTime(ConnectTime);

	/// <summary>Goes back to the device's clock and stops asking the server.</summary>
	public static void Destroy()
	{
		counter_ = null;
		thServer_ = null;
	}

	internal static void UpdateServerTime(Action connect)
	{
		if (thServer_ is not null || counter_ == null)
			return;
		thServer_ = new JThread(() => AskServer(connect));
		thServer_.Start();
	}

	private static void AskServer(Action connect)
	{
		for (int attempt = 0; JThread.IsCurrentThread(thServer_); attempt++)
		{
			if (HasAnswered(connect))
				thServer_ = null;
			else
				Machine.Current.Clock.Sleep(TimeSpan.FromSeconds(RETRY_SECONDS[Math.Min(attempt, RETRY_SECONDS.Length - 1)]));
		}
	}

	/// <summary>Has the server told the time, or that it has none to tell? Any other failure may pass.</summary>
	private static bool HasAnswered(Action connect)
	{
		try
		{
			connect();
			return true;
		}
		catch (Exception e)
		{
			bool missing = e.Message.Contains("404");
			if (missing)
				Log.Print("time.php : " + e.Message);
			return missing;
		}
	}

	private static void ConnectTime()
	{
		ZorvaBase service = ZorvaBase.GetInstance();
		using (service.ReadyConnection())
			service.ConnectTime();
	}

	/// <summary>Counts on from the time that it was made with.</summary>
	private sealed class ClockTimeCounter(long time)
	{
		private readonly double start_ = Machine.Current.Clock.Monotonic;

		public long Now => time + (long)(Machine.Current.Clock.Monotonic - start_);
	}
}
