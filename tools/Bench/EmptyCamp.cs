using data;
using Host.Headless;
using map;
using Tests.Camp;
using ui;
using zorva.framework.form;

namespace Bench;

/// <summary>
/// An update of a new camp, with all of the game's rules but without visitors. Players see 20 a second; it must be 2,000 times
/// faster than that, so that there is time for visitors and for the picture.
/// </summary>
internal sealed class EmptyCamp : IMeasurement
{
	private const double FRAME = 50;
	private const int FASTER = 2000;
	private const int UPDATES = 1000;

	public string Name => "empty-camp";
	public double Limit => 1;

	public double Measure()
	{
		HeadlessMachine machine = GameInMemory.Start();
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["Bench", 1L]);
		foreach (GameMap map in (GameMap[])[game.map_, game.mapShop_])
			foreach (Building entrance in map.GetBuildingList(ChipModel.ID_DEIRIGUCHI))
				map.Destruct((MapChip)entrance.Mapchip);
		// The clock runs.
		EventData.data[EventData.ID_CAMPJYOU_OPEN].executed_ = true;
		CampStage stage = new();
		game.frmGame_ = stage;
		FormManager.GetInstance().ChangeCurrentForm(stage, false);
		machine.Step(2);
		return Timing.Least(clock =>
		{
			do
			{
				// A part of the story ends the updates before all are made. Its window has to open before it can close.
				stage.Steps = 0;
				machine.Step();
				stage.CloseWindows();
				machine.Step();
				clock.Reset();
				stage.Steps = UPDATES;
				clock.Start();
				stage.Update();
				clock.Stop();
			}
			while (stage.Steps > 0);
		}) * FASTER / UPDATES / FRAME;
	}
}
