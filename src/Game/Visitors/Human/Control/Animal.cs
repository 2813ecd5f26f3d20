using data;
using map;
using ui;
using zorva.vessa.type;

namespace game;

// The day of an animal. Wild ones have a den.
public partial class Human
{
	/// <summary>Frames that an animal does the same.</summary>
	private const int ANIMAL_TIME = 100;

	/// <summary>How many cells a bird walks; it flies further ways.</summary>
	private const int BIRD_WALK_RANGE = 4;

	/// <summary>The places of a den that are meant for animals.</summary>
	private const int DEN_ANIMALS = 1;

	private void ControlAnimal()
	{
		Building den = home_?.Building;
		if (den == null && !GetCharacter().Check(Character.FLAG_IE_HUYOU))
			ReturnExit(true, false);
		else if (state_ == STATE_SLEEP)
			Awake();
		else if (CheckSleepTime())
			GoToSleep(den);
		else
			Roam(den);
	}

	/// <summary>The day of an animal begins.</summary>
	public void UopdateDoubutsuTime()
	{
		foreach (Human human in Members)
			human.timeCheckIn_ = S.Gametime;
	}

	private void Awake()
	{
		if (CheckSleepTime())
			return;
		UopdateDoubutsuTime();
		ChangeState(STATE_NORMAL);
	}

	private void GoToSleep(Building den)
	{
		ClearQueue();
		ClearVisit();
		ClearTask();
		LeavePartner();
		if (den?.GetUsageNodeNum(DEN_ANIMALS) is > 0 and var places)
			GoToDen(den, home_.GetHumanList(false).IndexOf(this) % places, STATE_SLEEP);
		else
			TaskAddRoute(FindWanderCell().GetCenter(), STATE_SLEEP, NONE);
	}

	private void GoToDen(Building den, int place, int state)
	{
		den.GetUsagePosition(DEN_ANIMALS, place, out Point pos, out _);
		int dir = AppData.Random(Dir.END);
		Visit = den;
		VisitAnime = null;
		VisitGroupIndex = DEN_ANIMALS;
		TaskAddRoute(pos, state, dir);
	}

	private void Roam(Building den)
	{
		int plan = AppData.Random(5);
		if (plan == 0 || Cell?.Model?.id_ == ChipModel.ID_DEIRIGUCHI)
		{
			Wander();
			Tasks.AddIdle(ANIMAL_TIME);
			return;
		}
		if (plan == 1 && den != null)
		{
			GoToDen(den, home_.GetHumanList(false).IndexOf(this), STATE_NORMAL);
			plan = AppData.Random(3) + 2;
		}
		switch (plan)
		{
			case 3:
				Tasks.AddAnimalSleep(ANIMAL_TIME);
				break;
			case 4:
				Tasks.AddAnimalSyokuzi(ANIMAL_TIME);
				break;
			default:
				Tasks.AddIdle(ANIMAL_TIME);
				break;
		}
	}

	private void Wander()
	{
		MapChip goal = FindWanderCell();
		Point center = goal.GetCenter();
		Location from = GetLocation();
		bool isFar = int.Max(int.Abs(goal.Xi - from.Xi), int.Abs(goal.Yi - from.Yi)) > BIRD_WALK_RANGE;
		if (isFar && GetCharacter().Check(Character.FLAG_TORI))
			Tasks.AddTobu(Position.X, Position.Y, center.X, center.Y);
		else
			Tasks.AddRoute(center, true);
	}

	private MapChip FindWanderCell() => FindFreeCell() ?? Cell;

	/// <summary>Somewhere to pass the time, near the stay if possible; null for nowhere.</summary>
	private MapChip FindFreeCell() =>
		map_.GetRandomMapChip(this, GameMap.RANGE_HOME) ?? map_.GetRandomMapChip(this, 2 * GetWalkRange())
		?? map_.GetRandomMapChip(this, 3 * GetWalkRange());
}
