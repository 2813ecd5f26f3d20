using System.Collections.Generic;
using data;
using game;
using map;
using ui;

namespace form;

// What comes of a new facility, and of one that moves.
public partial class GameForm
{
	// How many guests go to a new facility rather than elsewhere.
	private const int FEWEST_CURIOUS = 2;
	private const int MORE_CURIOUS = 3;

	protected override void OnBuilt(Building facility)
	{
		if (facility.Model.category_ is not (ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02))
			return;
		facility.recentlyBuild_ = FEWEST_CURIOUS + AppData.Random(MORE_CURIOUS);
		if (facility.Model.category_ == ChipModel.CATEGORY_02)
			EventData.data[EventData.ID_HAZIMETE_ACTIVITY_SETTI].CheckAndExecute(null, null);
	}

	/// <summary>Animals come along.</summary>
	protected override void OnMoving(Building facility, MapChip to)
	{
		if (facility.GetHome() is not { } home)
			return;
		List<Human> animals = home.GetHumanList(true);
		home.Mapchip = to;
		foreach (Human animal in animals)
		{
			animal.Stop();
			animal.Position = to.GetCenter();
		}
	}
}
