using System;
using System.Diagnostics;
using System.IO;
using Host;
using Host.Driving;
using Host.Raylib;
using zorva.vessa.ui;

namespace Bench;

/// <summary>Measures the frames of a game in a window of 1280 x 720, from the update until the last pixel is drawn.</summary>
internal static class ScreenFrames
{
	/// <summary>Milliseconds that a frame may take.</summary>
	private const double FRAME_TIME = 50;

	/// <param name="name">What is measured.</param>
	/// <param name="script">How long the game runs.</param>
	/// <param name="start">Makes the game, once there is a machine.</param>
	/// <param name="begin">Asked before each update: may measuring begin?</param>
	/// <param name="warmUp">Frames from then on until all code is compiled and all pools have grown.</param>
	/// <returns>The fastest frame, as a part of the time that it may take.</returns>
	public static double Measure(string name, string script, Func<IProgram> start, Func<bool> begin, int warmUp)
	{
		string data = Directory.CreateTempSubdirectory().FullName;
		try
		{
			using DrivenMachine machine = new(
				new DesktopMachine(new DesktopOptions
				{
					ApplicationName = "CampgroundBench", Title = "Bench", Width = 1280, Height = 720, DataFolder = data,
				}),
				name, script)
			{
				TopScreen = static () => IApplication.GetCurrentApp()?.GetFormManager()?.GetTopForm()?.GetType().Name,
			};
			Machine.Current = machine;
			Clock clock = new(start(), machine, begin, warmUp);
			machine.Run(clock);
			// Now and then something needs memory, such as a guest for a new way. What each frame takes is a fault.
			return clock.Memory == 0
				? clock.Least / FRAME_TIME
				: throw new InvalidOperationException($"{name}: each frame takes {clock.Memory} bytes of memory");
		}
		finally
		{
			Directory.Delete(data, true);
		}
	}

	private sealed class Clock(IProgram game, IMachine machine, Func<bool> begin, int warmUp) : IProgram
	{
		private readonly Stopwatch watch_ = new();
		private int frame_;
		private long before_;

		/// <summary>Milliseconds of the fastest frame.</summary>
		public double Least { get; private set; } = double.MaxValue;

		/// <summary>Bytes that the most modest frame took.</summary>
		public long Memory { get; private set; } = long.MaxValue;

		public void Update()
		{
			if (frame_ > 0 || begin())
				frame_++;
			before_ = GC.GetAllocatedBytesForCurrentThread();
			watch_.Restart();
			game.Update();
		}

		public void Repaint()
		{
			game.Repaint();
			long memory = GC.GetAllocatedBytesForCurrentThread() - before_;
			// What was drawn is there only when it can be read.
			machine.Drawing.Read(new PixelRect(0, 0, 1, 1));
			if (frame_ > warmUp)
				(Least, Memory) = (Math.Min(Least, watch_.Elapsed.TotalMilliseconds), Math.Min(Memory, memory));
		}

		public void Start() => game.Start();
		public void FocusChanged(bool focused) => game.FocusChanged(focused);
		public void CloseRequested() => game.CloseRequested();
		public void Waiting() => game.Waiting();
		public void Ended() => game.Ended();
	}
}
