using data;
using map;
using zorva.vessa.type;

namespace game;

// Guests go to an animal and talk to it. It waits for them.
public partial class Human
{
	/// <summary>The nearest animal to talk to, or null.</summary>
	/// <param name="charaId">-1 for any.</param>
	public Human GetRandomDoubutsu(int charaId)
	{
		Rect area = GetOutingArea();
		Human nearest = null;
		float best = float.MaxValue;
		foreach (Human animal in World.GetObjects<Human>())
		{
			if (!animal.HasTimeToTalk(charaId) || !GameMap.IsInside(area, animal.Cell.Xi, animal.Cell.Yi))
				continue;
			float distance = (animal.Position - Position).Length2;
			if (distance < best)
				(nearest, best) = (animal, distance);
		}
		return nearest;
	}

	/// <summary>Is it an animal that lives on the camp and has time now?</summary>
	private bool HasTimeToTalk(int charaId) =>
		type_ == TYPE_ANIMAL && target_ == null && this != map_.syoutaiHuman_ && Visible() && !GetCharacter().Check(Character.FLAG_PET)
		&& (charaId == NONE || characterIndex_ == charaId)
		&& (task_.FirstId == HumanTask.ID_IDLE || task_.FirstId == HumanTask.ID_ANIMAL_SLEEP || task_.FirstId == HumanTask.ID_ANIMAL_SYOKUZI);

	private bool TalkToAnimal()
	{
		if (GetRandomDoubutsu(NONE) is not { } animal)
			return false;
		(target_, animal.target_) = (animal, this);
		animal.VisitFinish = false;
		MapChip chip = animal.Cell;
		TaskRideVeheicle(chip);
		TaskAddRoute(chip.GetCellPos(MapChip.POS_BOTTOM_CENTER), HumanTask.ID_DOUBUTSU_TALK, null, true, NONE, 40, Dir.RIGHT);

		Point place = chip.GetCellPos(MapChip.POS_MIDDLE_CENTER);
		animal.ClearTask();
		animal.Tasks.AddMove(place.X, place.Y, HUMAN_SPEED);
		animal.Tasks.AddDir(Dir.DOWN);
		animal.Tasks.AddDoubutsuTalk(NONE, 105);
		return true;
	}

	/// <summary>Where it spends its time: around its stay if it has one.</summary>
	private Rect GetOutingArea()
	{
		if (home_ is { IsTentHave: true })
			return home_.GetWalkRangeRect();
		Location here = GetLocation();
		return apdat_.GetAroundRect(map_, here.Xi, here.Yi, GameMap.RANGE_HOME, null, NONE);
	}
}
