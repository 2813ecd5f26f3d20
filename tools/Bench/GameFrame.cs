using System;
using System.Diagnostics;
using System.IO;
using Framework;
using Gallery;
using Host;
using Host.Driving;
using Host.Raylib;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Bench;

/// <summary>
/// A frame of a game in a window of 1280 x 720, from its update until the last pixel is drawn, against the 50 ms that it may
/// take. It must take no memory.
/// </summary>
/// <param name="draw">Draws the only screen.</param>
internal sealed class GameFrame(string name, double limit, Action<Graphics> draw) : IMeasurement
{
	private const double FRAME_TIME = 50;
	private const int FRAMES = 500;

	/// <summary>Frames until all code is compiled and all pools have grown.</summary>
	private const int WARM_UP = 100;

	public string Name => name;
	public double Limit => limit;

	public double Measure()
	{
		string data = Directory.CreateTempSubdirectory().FullName;
		try
		{
			using DrivenMachine machine = new(
				new DesktopMachine(new DesktopOptions
				{
					ApplicationName = "CampgroundBench", Title = "Bench", Width = 1280, Height = 720, DataFolder = data,
				}),
				name, $"wait {FRAMES}");
			Machine.Current = machine;
			BenchGame.Draw = draw;
			Registration.Add<NoSaves>();
			Registration.Add<BenchGame>();
			Clock clock = new(new ApplicationLoop(new ZvMain { Settings = new PlayerSettings() }), machine);
			machine.Run(clock);
			return clock.Memory == 0
				? clock.Least / FRAME_TIME
				: throw new InvalidOperationException($"{name}: a frame takes {clock.Memory} bytes of memory");
		}
		finally
		{
			Directory.Delete(data, true);
		}
	}

	/// <summary>A game with one screen.</summary>
	private sealed class BenchGame : ZvAppData
	{
		public BenchGame() => ZorvaEngine.GetInstance().Start(new Screen());

		public static Action<Graphics> Draw { get; set; } = static _ => { };

		private sealed class Screen() : ZvFormBase(FormStyles.Game)
		{
			public override void Draw(Graphics g) => BenchGame.Draw(g);
		}
	}

	private sealed class Clock(IProgram game, IMachine machine) : IProgram
	{
		private readonly Stopwatch watch_ = new();
		private int frame_;
		private long before_;

		/// <summary>Milliseconds of the fastest frame.</summary>
		public double Least { get; private set; } = double.MaxValue;

		/// <summary>Bytes that the most modest frame took: now and then the system takes some for itself.</summary>
		public long Memory { get; private set; } = long.MaxValue;

		public void Update()
		{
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
			if (++frame_ > WARM_UP)
				(Least, Memory) = (Math.Min(Least, watch_.Elapsed.TotalMilliseconds), Math.Min(Memory, memory));
		}

		public void Start() => game.Start();
		public void FocusChanged(bool focused) => game.FocusChanged(focused);
		public void CloseRequested() => game.CloseRequested();
		public void Waiting() => game.Waiting();
		public void Ended() => game.Ended();
	}
}
