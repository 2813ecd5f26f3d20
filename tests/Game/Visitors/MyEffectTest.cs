/*
 * Checks the effects that show gains above the camp and credit them. The Add methods put MyEffect
 * objects into the world, and the gain is booked while these run, not when they are added. Run
 * therefore updates nothing but effects, and End goes on until none is left. Most results land in
 * static state or in character rows, so tests set them first or compare with earlier values.
 */
using System.Linq;
using data;
using game;
using map;
using map.effect;
using ui;
using Xunit;
using zorva.framework.effect;

namespace Game.Tests.Visitors;

public sealed class MyEffectTest
{
	/// <summary>
	/// Up to 10 points are shown in full. Beyond that the number shown grows ever more slowly: 100
	/// points show as 33, and 1000 as only 65.
	/// </summary>
	[Theory]
	[InlineData(10, 10)]
	[InlineData(11, 10)]
	[InlineData(100, 33)]
	[InlineData(1000, 65)]
	public void LargeGainsShowLessOfThemselves(int points, int shown) => Assert.Equal(shown, MyEffect.GetHosei(points, 10, 10));

	/// <summary>
	/// From 25,000 on, fewer coins stand for the money: 24,999 makes 23 coins, 25,000 only 12.
	/// Excitement follows the coins, so it drops from 184 to 96 there.
	/// </summary>
	[Theory]
	[InlineData(0, 1)]
	[InlineData(1_000, 1)]
	[InlineData(5_000, 6)]
	[InlineData(24_999, 23)]
	[InlineData(25_000, 12)]
	[InlineData(100_000, 21)]
	public void MoneyThatBurnsExcitesTheCamp(int money, int coins)
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		camp.Map.Build(ChipModel.ID_CAMPFIRE, 30, 30, 0, true);
		// The last in the list is the fire just built, even if the map already had one.
		Building fire = camp.Map.GetBuildingList(ChipModel.ID_CAMPFIRE)[^1];
		(S.FeverValue, long before) = (0, S.Money);
		// Each coin adds 4 to the result: 6 coins give 5 + 24 + 37 = 66.
		Assert.Equal(5 + 4 * coins + 37, MyEffect.AddCampFire(guest, fire, money, 5));
		End();
		Assert.Equal((8 * coins, before), (S.FeverValue, S.Money));
	}

	/// <param name="missing">How much the guest needs to be a greater fan.</param>
	[Theory]
	[InlineData(10, 50, 0, 32)]
	[InlineData(10, 4, 1, 48)]
	[InlineData(200, 4, 4, 48)]
	public void AllThatPleasesIsCountedWhoeverBecomesAFanByIt(int comfort, int missing, int levels, int end)
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		Character character = guest.GetCharacter();
		(character.manzokuNum_, character.manzoku_) = (0, 50 - missing);
		Assert.Equal(end, MyEffect.AddManzokuGet2(0, guest, comfort, 0));
		End();
		// In the second case 46 + 10 = 56 points pass the first threshold, and what is left over
		// counts towards the next level. A large gain can pass several thresholds at once.
		int had = 50 - missing + comfort;
		for (int level = 0; level < levels; level++)
			had -= character.GetManzokuMax(level);
		Assert.Equal((levels, had), (character.manzokuNum_, character.manzoku_));
	}

	[Fact]
	public void TheInvitedGuestEnjoysWhatHisCompanionsDo()
	{
		Camp camp = new();
		HumanGroup group = camp.Send(2);
		camp.Map.syoutai_ = SyoutaiData.data.First(static row => row != null);
		camp.Map.syoutaiHuman_ = group.Humans[0];
		int goal = camp.Map.syoutai_.GetClearPoint();
		// Only 5 points are missing and the companion brings 20, so the total must stop at the
		// goal.
		camp.Map.syoutaiManzoku_ = goal - 5;
		MyEffect.AddManzokuGet2(0, group.Humans[1], 20, 0);
		Run(16);
		Assert.Equal(goal, camp.Map.syoutaiManzoku_);
		Assert.Single(Effects, static effect => effect.Type == MyEffect.Types.ComAnime);
	}

	[Fact]
	public void IdeasAreCountedWhenTheyHaveBeenSeen()
	{
		Camp camp = new();
		Human guest = camp.Send(1).Owner;
		int before = S.KenkyuuPt0;
		Assert.Equal(45, MyEffect.AddGetKenkyuuPt(guest, 0, 3, 10));
		// The points arrive with the 45th update, the number that was returned, and not one
		// earlier.
		Run(44);
		Assert.Equal(before, S.KenkyuuPt0);
		Run(1);
		Assert.Equal(before + 3, S.KenkyuuPt0);
		Assert.Empty(Effects);
	}

	[Fact]
	public void OnlyWhoeverIsStillThereGetsExcited()
	{
		Camp camp = new();
		HumanGroup group = camp.Send(2);
		int[] before = [.. group.Humans.Select(static human => human.GetCharacter().tensyon_)];
		foreach (Human human in group.Humans)
			MyEffect.AddSyokuziTsukuru3(human, 0, 0, 7, 0);
		Character stays = group.Humans[0].GetCharacter();
		Character leaves = group.Humans[1].GetCharacter();
		// He leaves while his effect is still running, so his gain must be lost.
		AppData.GetInstance().world_.Remove(group.Humans[1]);
		End();
		Assert.Equal((before[0] + 7, before[1]), (stays.tensyon_, leaves.tensyon_));
	}

	private static MyEffect[] Effects => AppData.GetInstance().world_.GetObjects<MyEffect>();

	/// <summary>Lets only effects go on.</summary>
	private static void Run(int updates)
	{
		// Effects is read anew in each round as an array, so updates may add or remove effects.
		// One that was disposed of earlier in the same round is skipped.
		for (; updates > 0; updates--)
			foreach (Effect effect in Effects)
				if (!effect.IsDisposed)
					effect.Update();
	}

	private static void End()
	{
		const int LONGEST = 1000;
		// The limit turns an effect that never ends into a failure instead of an endless loop.
		for (int rest = LONGEST; Effects.Any(static effect => !effect.IsDisposed); rest--)
		{
			Assert.True(rest > 0);
			Run(1);
		}
	}
}
