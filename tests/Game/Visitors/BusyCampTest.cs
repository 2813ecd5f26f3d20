/*
 * Steps a BusyCamp through days of the game and checks what its guests did and what they left
 * behind. The tests of pastimes and facilities go through Spend, which lets a Diary drive the
 * camp, closes it, waits for the last guest and then looks for leftovers. The others step the camp
 * themselves, to disturb or reload it midway. The class listens to the log, and a single logged
 * line fails a test.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using Tests.Visitors;
using Xunit;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace Game.Tests.Visitors;

/// <summary>Weeks of a camp that has everything, without a screen.</summary>
public sealed class BusyCampTest : LogListener
{
	private readonly List<string> errors_ = [];

	public static TheoryData<int> Phases => [1, 7, 13, 19];

	/// <summary>
	/// xUnit makes a new instance for each case, so each registers itself and starts with an empty
	/// errors_.
	/// </summary>
	public BusyCampTest() => Log.SetListener(this);

	void LogListener.OnRecvLog(string log) => errors_.Add(log);

	[Theory]
	[MemberData(nameof(Phases))]
	public void GuestsDoWhatTheCampOffers(int phase)
	{
		BusyCamp camp = new(phase: phase);
		Diary diary = Spend(camp, 5);
		AssertDone(
			diary,
			HumanTask.ID_TENT_BUILD, HumanTask.ID_TENT_REMOVE, HumanTask.ID_TAKIBI_BUILD, HumanTask.ID_TAKIBI_RANDOM, HumanTask.ID_NARABU,
			HumanTask.ID_STAY, HumanTask.ID_SYOKUZI_KAU, HumanTask.ID_TORIDASU, HumanTask.ID_SYOKUZI_TSUKURU, HumanTask.ID_SYOKUZI_TABERU,
			HumanTask.ID_SYUUKAKU_ITEM, HumanTask.ID_NORIMONO_NORU, HumanTask.ID_NORIMONO_ORIRU);
		// Facilities is a set of model ids, so this counts different models and not visits.
		Assert.InRange(diary.Facilities.Count, 30, int.MaxValue);
	}

	[Theory]
	[MemberData(nameof(Phases))]
	public void OnAMeadowTheyPassTheTimeByThemselves(int phase)
	{
		BusyCamp camp = new(isMeadow: true, phase: phase);
		Diary diary = Spend(camp, 2);
		AssertDone(
			diary,
			HumanTask.ID_SUWARU, HumanTask.ID_UTSUBUSE, HumanTask.ID_SUWATTE_NOMU, HumanTask.ID_SUWATTE_TABERU_KATATE, HumanTask.ID_SYOKUZI_TABERU);
		Assert.InRange(diary.Pastimes.Count, 7, int.MaxValue);
	}

	[Fact]
	public void GuestsOfAThingThatMovesChooseAnew()
	{
		BusyCamp camp = new();
		for (int i = 0; i < 4 * BusyCamp.HOUR; i++)
			camp.Step();
		// Guests in their own tent are left out, as only facilities are to be replaced.
		Human[] users = [.. camp.Visitors.Where(static human => IsGuest(human) && !human.IsExit() && human.Visit != null && human.Visit != human.MyHome?.Building)];
		Assert.InRange(users.Length, 10, 100);
		// ToArray gathers the buildings before the first Replace, which clears Visit; a lazy query
		// would read the cleared values and yield null.
		foreach (Building used in users.Select(static human => human.Visit).Distinct().ToArray())
			camp.Map.Replace(used.xi_, used.yi_, used.xi_, used.yi_, -1);
		Assert.All(users, static human => Assert.Equal((null, false), (human.Visit, human.IsExit())));
		for (int i = 0; i < 2 * BusyCamp.HOUR; i++)
			camp.Step();
		Assert.Empty(errors_);
	}

	[Fact]
	public void ALoadedCampGoesOnAsItWouldHave()
	{
		// With this interval the remainder never gets to interval - 1, so this run reloads only at
		// i = 1. The other also reloads at the end of each three and a half hours, four times in
		// fourteen.
		string expected = Play(int.MaxValue);
		Assert.Equal(expected, Play(7 * BusyCamp.HOUR / 2));
		Assert.Empty(errors_);

		// Everybody's place and work in the evening.
		static string Play(int interval)
		{
			BusyCamp camp = new();
			for (int i = 0; i < 14 * BusyCamp.HOUR; i++)
			{
				if (i == 1 || i % interval == interval - 1)
					camp.Reload();
				camp.Step();
			}
			return string.Join('\n', camp.Visitors.Select(human => $"{human.Id} {human.Position} {human.Tasks.First} {human.Visit?.ModelId}"));
		}
	}

	/// <summary>Lets the camp run for some months, and then until all have left.</summary>
	private Diary Spend(BusyCamp camp, int months)
	{
		Diary diary = new(camp);
		for (int i = 0; i < months * BusyCamp.MONTH; i++)
			diary.Step();
		camp.IsOpen = false;
		// The limit keeps a guest who never leaves from hanging the test; the check for remaining
		// guests then fails.
		for (int i = 0; i < 2 * BusyCamp.MONTH && camp.Visitors.Any(IsGuest); i++)
			diary.Step();

		Assert.Empty(errors_);
		Assert.Empty(diary.Idlers);
		Assert.Empty(diary.Waiters);
		Assert.Empty(diary.Jumpers);
		Assert.DoesNotContain(camp.Visitors, IsGuest);
		Assert.All(camp.Map.HumanGroupList, group => Assert.Contains(group.Owner, camp.Visitors));
		Assert.All(camp.Map.HomeList, home => Assert.Contains(home.Owner, camp.Visitors));
		Assert.All(camp.Map.KukakuList, site => Assert.Null(site.ReserveGroup));
		Assert.DoesNotContain(camp.Map.buildings_, building => building.Model.type_ == ChipModel.TYPE_TENT);
		Assert.Empty(camp.Map.ItemList);
		return diary;
	}

	private static void AssertDone(Diary diary, params TaskId[] tasks) => Assert.Empty(tasks.Except(diary.Tasks));

	private static bool IsGuest(Human human) => human.type_ == Human.TYPE_CUSTOMER;
}
