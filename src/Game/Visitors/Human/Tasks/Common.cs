using System.Collections.Generic;
using data;
using map;
using map.effect;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// What the steps of several tasks do.
public partial class Human
{
	/// <summary>How near a facility has to be that adds to the comfort of tents.</summary>
	private const int TENT_BONUS_RANGE = 2;

	/// <summary>Frames that it thinks before it plans anew.</summary>
	internal const int THINK_TIME = 10;

	/// <summary>Does something as animals do.</summary>
	internal Task.PaintInfo PoseAnimal(Task task, int seb)
	{
		Task.PaintInfo paint = Paint(task);
		seb = BodyAnimalSet.GetSeb(seb, dir_);
		paint.SetSeb(seb, BodyAnimalSet.GetFrame(seb, task.Frame, true));
		return paint;
	}

	/// <summary>Animals only wait while people do something.</summary>
	internal Task.PaintInfo PoseOrWait(Task task, int seb) =>
		type_ == TYPE_CUSTOMER ? Pose(task, seb) : PoseAnimal(task, BodyAnimal.WAIT_U);

	/// <summary>Animals don't do what people do.</summary>
	internal void WaitIfAnimal(Task task)
	{
		if (type_ != TYPE_CUSTOMER)
			PoseAnimal(task, BodyAnimal.WAIT_U);
	}

	/// <summary>After that time, the group still waits for its animals.</summary>
	protected internal override bool EndAfter(Task task, int time) => base.EndAfter(task, time) && (group_?.IsFinishTask() ?? true);

	/// <summary>All are happier during a fever, but for invited guests.</summary>
	internal int AddFever(int manzoku) => apdat_.IsFever() && !IsInvited ? manzoku * 2 : manzoku;

	/// <summary>Pays for a facility, and may get points for research there.</summary>
	/// <returns>The frame in which the picture of the points ends.</returns>
	public int PayVisit(Building building)
	{
		// What they show stands above each other.
		const int POINTS_HEIGHT = 34;
		building.GetRandomKenkyuuPt(this, out int type, out int value);
		PayMoney(building.GetRyoukin(this, 0), building.GetRyoukinBonus(this), 1, type == NONE ? 0 : POINTS_HEIGHT);
		return type == NONE ? 0 : MyEffect.AddGetKenkyuuPt(this, type, value, 0);
	}

	/// <summary>How scenery or a facility pleases.</summary>
	/// <param name="wait">Frames until that shows.</param>
	internal void EnjoyVisit(Building building, int wait)
	{
		int comfort = building.Model.category_ == ChipModel.CATEGORY_00 ? GetComfort(building) : 0;
		int manzoku = comfort > 0 ? comfort : building.GetBonusManzokuPt(this);
		if (manzoku > 0)
			MyEffect.AddManzokuGet2(Visit?.ModelId == ChipModel.ID_DORAMUKAN_HURO ? 25 : 0, this, AddFever(manzoku), wait);
	}

	/// <summary>A guest enjoys that there is something near his tent.</summary>
	internal void EnjoyTent()
	{
		Location here = GetLocation();
		List<Building> buildings = apdat_.GetAroundBuilding(map_, here.Xi, here.Yi, TENT_BONUS_RANGE, null, NONE);
		if (FindAnywhere(buildings, static building => building.Model.Check(ChipModel.FLAG_TENT_NI_BOUNUS) && GetComfort(building) != 0)
			is { } found)
			EnjoyNearby(found, AddFever(GetComfort(found)));
	}

	internal static int GetComfort(Building building) => building.GetParam(ChipModel.PARAM1, false, true);

	/// <summary>The pleasure comes from a building to somebody near by.</summary>
	/// <returns>The frame in which the picture of that ends.</returns>
	internal int EnjoyNearby(Building building, int manzoku)
	{
		Point center = building.GetCenter();
		int y = center.Y - building.Mapchip.GetFloorHeight() - GameMap.STEP_Y;
		return MyEffect.AddManzokuGet2(0, this, manzoku, MyEffect.AddManzokuGetPre(this, center.X, y, manzoku, 0));
	}

	/// <summary>The group stops what it does, and its leader soon plans anew.</summary>
	internal void ReleaseGroup()
	{
		ClearTask();
		Tasks.AddWait(THINK_TIME);
	}
}
