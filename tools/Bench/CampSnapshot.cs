using savedata;
using Tests.Visitors;
using ui;
using zorva.framework.component;

namespace Bench;

/// <summary>The whole record of a camp with everything and 30 groups of guests, as the main thread makes it each month of the game.</summary>
internal sealed class CampSnapshot : IMeasurement
{
	private const double FRAME = 50;

	public string Name => "camp-snapshot";
	public double Limit => 0.25;

	public double Measure()
	{
		GameInMemory.Start();
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["Bench", 1L]);
		WorldComponent shop = game.worldShop_;
		BusyCamp camp = new();
		game.worldShop_ = shop;
		for (int i = 0; i < 4 * BusyCamp.HOUR; i++)
			camp.Step();
		SaveManager saves = SaveManager.GetInstance();
		return Timing.Least(clock =>
		{
			saves.AutoSave();
			clock.Start();
			saves.SaveReserved();
			clock.Stop();
			saves.FinishAutoSave();
		}) / FRAME;
	}
}
