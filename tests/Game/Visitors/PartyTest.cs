using data;
using game;
using main;
using ui;
using Xunit;

namespace Game.Tests.Visitors;

/// <summary>Those who came together stay together.</summary>
public sealed class PartyTest
{
	private const int FENCE = 157;

	[Fact]
	public void WhoeverIsHomeComesToLunchAsWell()
	{
		using Camp camp = new();
		camp.Map.BuildKukaku(33, 31, KukakuData.data[KukakuData.ID_5], 0, false);
		HumanGroup family = camp.Send(3);
		Human owner = family.Owner;
		camp.Until(() => owner.home_.IsTentBuildEnd && !owner.home_.Building.IsTentBuild());
		family.Separate(1);
		Human other = family.child_[0].Owner;
		other.ReturnHome(Human.STATE_HOME, false);
		camp.Until(() => other.state_ == Human.STATE_HOME);
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		camp.Until(() => owner.FlagCheckOwner(Human.FLAG_MESHI_TABERU));
		Assert.False(family.IsSeparate());
		Assert.InRange(S.Gametime, 0, AppData.GetGameTime(1, 4, 15, 0, 0, 0));
	}

	/// <summary>A fence may lie between them, or between the places to which they go.</summary>
	[Theory]
	[InlineData(25, 27, 24)]
	[InlineData(27, 25, 24)]
	public void NobodyWalksAroundTheCampAlone(int leader, int other, int goal)
	{
		using Camp camp = new();
		for (int xi = 25; xi <= 36; xi++)
			camp.Map.Build(FENCE, xi, 26, true);
		camp.Map.UpdateWay();
		HumanGroup couple = camp.Send(2);
		(couple.Humans[0].Position, couple.Humans[1].Position) = (camp.Map.Mapchips[leader][30].GetCenter(), camp.Map.Mapchips[other][30].GetCenter());
		couple.Owner.TaskAddRoute(camp.Map.Mapchips[goal][30].GetCenter(), HumanTask.ID_SUWARU, null, true, -1, -1, -1);
		long start = S.Gametime;
		camp.Until(() => couple.Humans.TrueForAll(static human => human.Tasks.FirstId == HumanTask.ID_SUWARU));
		Assert.InRange(S.Gametime - start, 0, GameCalender.TIME_HOUR);
	}
}
