using System.Linq;
using data;
using Host.Headless;
using map;
using Tests.Camp;
using ui;
using zorva.framework.form;
using zorva.vessa.type;

namespace Bench;

/// <summary>
/// A facility is placed in a camp of 200, with all that follows: combinations, light, ways, what visitors pay and where they can go.
/// That has to fit into a frame beside everything else.
/// </summary>
internal sealed class PlacingAFacility : IMeasurement
{
	private const double MILLISECONDS = 5;
	private const int FACILITIES = 200;
	private const int ROUNDS = 500;

	/// <summary>The model that is placed, of 2 x 2 cells.</summary>
	private const int CAFE = 55;

	/// <summary>From one place to the next, in cells.</summary>
	private const int SPACE = 2;

	public string Name => "placing-a-facility";
	public double Limit => 1;

	public double Measure()
	{
		HeadlessMachine machine = GameInMemory.Start();
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["Bench", 1L]);
		CampStage stage = new();
		game.frmGame_ = stage;
		FormManager.GetInstance().ChangeCurrentForm(stage, false);
		machine.Step(2);
		stage.CloseWindows();
		Fill(game.map_, [.. ChipModel.data.Where(IsFacility).Select(model => model.id_)]);
		ChipModel cafe = ChipModel.data[CAFE];
		stage.BuildMode(cafe, -1);
		return Timing.Least(clock =>
		{
			game.map_.Destruct(game.map_.Mapchips[30][30]);
			clock.Start();
			stage.BuildRun(new Location(30, 30, 0));
			game.map_.OnUpdate();
			clock.Stop();
		}, ROUNDS) / MILLISECONDS;
	}

	private static bool IsFacility(ChipModel? model) =>
		model is { category_: <= ChipModel.CATEGORY_02, sizeWidth_: <= SPACE, sizeHeight_: <= SPACE } && model.IsCount() && model.Check(ChipModel.FLAG_BUILDING);

	/// <summary>Buys all land, clears it, and builds as many facilities as there shall be, all around the free place.</summary>
	private static void Fill(GameMap camp, int[] models)
	{
		camp.PurchaseLotCount = camp.LOT_INFO.Length - 1;
		camp.BeginUpdate();
		foreach (Building b in camp.buildings_.ToArray())
			if (b.Model.id_ is ChipModel.ID_SYOUGAIBUTSU || b.yi_ < 36)
				camp.Destruct(camp.Mapchips[b.yi_][b.xi_]);
		int built = 0;
		for (int yi = 34; built < FACILITIES; yi -= SPACE)
			for (int xi = 38; xi > 10 && built < FACILITIES; xi -= SPACE)
				if ((xi, yi) != (30, 30))
					camp.Build(models[built++ % models.Length], xi, yi, true);
		camp.EndUpdate();
		foreach (Building b in camp.buildings_)
			b.UpdateCombinations(false, true);
		camp.ClearCacheValue();
	}
}
