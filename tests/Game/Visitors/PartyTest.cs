using System;
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;

namespace Game.Tests.Visitors;

/// <summary>Those who came together stay together.</summary>
public sealed class PartyTest
{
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
}
