using System;
using System.Diagnostics;
using System.IO;
using form;
using Host;
using Host.Driving;
using Host.Raylib;
using main;
using Tests.Visitors;
using ui;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Bench;

/// <summary>
/// A frame of a camp that has everything and 30 groups of guests, seen in a window of 1280 x 720 from as far away as possible, from its
/// update until the last pixel is drawn, against the 50 ms that it may take.
/// </summary>
internal sealed class BusyCampOnScreen : IMeasurement
{
	private const double FRAME_TIME = 50;
	private const int FRAMES = 1000;

	/// <summary>Frames until all code is compiled and all pools have grown.</summary>
	private const int WARM_UP = 300;

	/// <summary>Bytes that a frame may take. Now and then a guest needs some for a new way, so the most modest frame counts.</summary>
	private const int MEMORY = 1000;

	public string Name => "busy-camp-on-screen";
	public double Limit => 0.5;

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
				Name, $"until GameForm 10000\nwait {FRAMES}")
			{
				TopScreen = static () => FormManager.GetInstance()?.GetTopForm()?.GetType().Name,
			};
			Machine.Current = machine;
			Game.Registration.Run();
			Visitor visitor = new(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }), machine);
			machine.Run(visitor);
			return visitor.Memory < MEMORY
				? visitor.Least / FRAME_TIME
				: throw new InvalidOperationException($"{Name}: a frame takes {visitor.Memory} bytes of memory");
		}
		finally
		{
			Directory.Delete(data, true);
		}
	}

	/// <summary>Opens the camp as soon as the title is there, and measures.</summary>
	private sealed class Visitor(IProgram game, IMachine machine) : IProgram
	{
		private readonly Stopwatch watch_ = new();
		private int frame_;
		private long before_;

		/// <summary>Milliseconds of the fastest frame.</summary>
		public double Least { get; private set; } = double.MaxValue;
		public long Memory { get; private set; } = long.MaxValue;

		public void Update()
		{
			if (frame_ == 0 && FormManager.GetInstance()?.GetTopForm() is TitleForm)
				Open();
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
			if (frame_ > 0 && ++frame_ > WARM_UP)
				(Least, Memory) = (Math.Min(Least, watch_.Elapsed.TotalMilliseconds), Math.Min(Memory, memory));
		}

		public void Start() => game.Start();
		public void FocusChanged(bool focused) => game.FocusChanged(focused);
		public void CloseRequested() => game.CloseRequested();
		public void Waiting() => game.Waiting();
		public void Ended() => game.Ended();

		private void Open()
		{
			const int GUESTS_COME = 4 * BusyCamp.HOUR;
			AppData hub = AppData.GetInstance();
			hub.NewGame(0, ["Bench\b"]);
			WorldComponent shop = hub.worldShop_;
			BusyCamp camp = new();
			hub.worldShop_ = shop;
			for (int i = 0; i < GUESTS_COME; i++)
				camp.Step();
			hub.world_.Camera.Zoom = hub.world_.Camera.GetScaleMin();
			FormManager.GetInstance().ChangeCurrentForm(hub.frmGame_, false);
			frame_ = 1;
		}
	}
}
