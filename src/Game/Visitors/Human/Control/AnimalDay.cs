/*
 * Decides what an animal does next: leave, wake, go to sleep or roam, tested in that order.
 * Human.Decide calls ControlAnimal for whoever isn't a guest, and in a group only for its leader.
 * Apart from leaving and waking, the choice ends in tasks for the animal; DoAnimalSleep and
 * DoAnimalSyokuzi hold the poses for resting and eating.
 */
using data;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>The day of an animal. Wild ones have a den.</summary>
internal static class AnimalDay
{
	/// <summary>Frames that an animal does the same.</summary>
	public const int ANIMAL_TIME = 100;

	/// <summary>How many cells a bird walks; it flies further ways.</summary>
	private const int BIRD_WALK_RANGE = 4;

	/// <summary>The places of a den that are meant for animals.</summary>
	private const int DEN_ANIMALS = 1;

	public static void ControlAnimal(Human animal)
	{
		Building den = animal.home_?.Building;
		// Without a den only a character with FLAG_IE_HUYOU may stay. As this is tested first, an
		// animal whose den disappears leaves even if it sleeps.
		if (den == null && !animal.GetCharacter().Check(Character.FLAG_IE_HUYOU))
			animal.ReturnExit(true, false);
		else if (animal.state_ == STATE_SLEEP)
			Awake(animal);
		else if (animal.CheckSleepTime())
			GoToSleep(animal, den);
		else
			Roam(animal, den);
	}

	private static void Awake(Human animal)
	{
		if (animal.CheckSleepTime())
			return;
		// Sets the check-in time of the whole group to now, so that its new day counts from
		// waking.
		animal.UopdateDoubutsuTime();
		animal.ChangeState(STATE_NORMAL);
	}

	private static void GoToSleep(Human animal, Building den)
	{
		// Earlier plans have to go before the way to bed is queued.
		animal.Stop();
		// More animals than places share them: with 3 places, the animal at index 4 gets place 1,
		// like the one at index 1. Without a den, or with no places for animals in it, the animal
		// sleeps on a free cell.
		if (den?.GetUsageNodeNum(DEN_ANIMALS) is > 0 and var places)
			GoToDen(animal, den, animal.home_.GetHumanList(false).IndexOf(animal) % places, STATE_SLEEP);
		else
			Ways.TaskAddRoute(animal, FindWanderCell(animal).GetCenter(), STATE_SLEEP, NONE);
	}

	private static void GoToDen(Human animal, Building den, int place, int state)
	{
		den.GetUsagePosition(DEN_ANIMALS, place, out Point pos, out _);
		int dir = AppData.Random(Dir.END);
		animal.Visit = den;
		animal.VisitAnime = null;
		animal.VisitGroupIndex = DEN_ANIMALS;
		Ways.TaskAddRoute(animal, pos, state, dir);
	}

	private static void Roam(Human animal, Building den)
	{
		int plan = AppData.Random(5);
		// An animal that stands on the entrance moves on whatever was drawn, so it doesn't rest
		// there.
		if (plan == 0 || animal.Cell?.Model?.id_ == ChipModel.ID_DEIRIGUCHI)
		{
			Wander(animal);
			animal.Tasks.AddIdle(ANIMAL_TIME);
			return;
		}
		if (plan == 1 && den != null)
		{
			GoToDen(animal, den, animal.home_.GetHumanList(false).IndexOf(animal), STATE_NORMAL);
			// Gives 2, 3 or 4, so at its den the animal idles, sleeps or eats. Without a den, a
			// draw of 1 ends in the default case and it idles where it is.
			plan = AppData.Random(3) + 2;
		}
		switch (plan)
		{
			case 3:
				animal.Tasks.AddAnimalSleep(ANIMAL_TIME);
				break;
			case 4:
				animal.Tasks.AddAnimalSyokuzi(ANIMAL_TIME);
				break;
			default:
				animal.Tasks.AddIdle(ANIMAL_TIME);
				break;
		}
	}

	private static void Wander(Human animal)
	{
		MapChip goal = FindWanderCell(animal);
		Point center = goal.GetCenter();
		Location from = animal.GetLocation();
		// The longer of the two axes counts: from (10, 10) to (14, 13) makes 4, which is walked;
		// to (15, 13) makes 5, which a bird flies.
		bool isFar = int.Max(int.Abs(goal.Xi - from.Xi), int.Abs(goal.Yi - from.Yi)) > BIRD_WALK_RANGE;
		if (isFar && animal.GetCharacter().Check(Character.FLAG_TORI))
			animal.Tasks.AddTobu(animal.Position.X, animal.Position.Y, center.X, center.Y);
		else
			animal.Tasks.AddRoute(center, true);
	}

	/// <summary>
	/// With no free cell the goal is the cell it stands on, so callers can ask for its centre.
	/// </summary>
	private static MapChip FindWanderCell(Human animal) => Ways.FindFreeCell(animal) ?? animal.Cell;

	public static bool DoAnimalSleep(Human animal, Task task) => Rest(animal, task, BodyAnimal.KYUUKEI_U);

	public static bool DoAnimalSyokuzi(Human animal, Task task) => Rest(animal, task, BodyAnimal.SYOKUZI_U);

	private static bool Rest(Human animal, Task task, int seb)
	{
		animal.PoseAnimal(task, seb);
		// True ends the rest: with a Time of 100, once Frame has reached 100. The pose is set
		// before that, so the last frame shows it too.
		return task.Frame >= new TimedTask(task).Time;
	}
}
