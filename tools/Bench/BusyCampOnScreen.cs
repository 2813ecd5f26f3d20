using System.Diagnostics;
using form;
using main;
using Tests.Visitors;
using ui;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Bench;

/// <summary>
/// A frame of a camp that has everything and 30 groups of guests, seen from as far away as possible, against the 50 ms that it may
/// take; or the memory that the game has then, against what it may take.
/// </summary>
internal sealed class BusyCampOnScreen(bool memory) : IMeasurement
{
	private const double MEGABYTES = 300;

	public string Name => memory ? "memory-of-a-busy-camp" : "busy-camp-on-screen";
	public double Limit => memory ? 1 : 0.5;

	public double Measure()
	{
		double time = ScreenFrames.Measure(Name, "until GameForm 10000\nwait 1000", Start, Open, warmUp: 300);
		return memory ? Process.GetCurrentProcess().PeakWorkingSet64 / 1e6 / MEGABYTES : time;
	}

	private static ApplicationLoop Start()
	{
		Game.Registration.Run();
		return new ApplicationLoop(new ZvMain { Settings = new MyConfig() });
	}

	/// <summary>Opens the camp as soon as the title is there.</summary>
	private static bool Open()
	{
		const int GUESTS_COME = 4 * BusyCamp.HOUR;
		if (FormManager.GetInstance()?.GetTopForm() is not TitleForm)
			return false;
		AppData hub = AppData.GetInstance();
		hub.NewGame(0, ["Bench\b"]);
		WorldComponent shop = hub.worldShop_;
		BusyCamp camp = new();
		hub.worldShop_ = shop;
		for (int i = 0; i < GUESTS_COME; i++)
			camp.Step();
		hub.world_.Camera.Zoom = hub.world_.Camera.GetScaleMin();
		FormManager.GetInstance().ChangeCurrentForm(hub.frmGame_, false);
		return true;
	}
}
