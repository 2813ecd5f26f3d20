using System;
using System.Linq;
using data;
using game;
using map;
using Tests.Visitors;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Visitors;

/// <summary>The land of a new game, on a morning in April. Only those come whom a test sends.</summary>
internal sealed class Camp : NewGame
{
	/// <summary>Updates in a day of the game.</summary>
	public const int DAY = 24 * AppData.HOUR_SECOND * 20;

	public Camp(int seed = 0)
		: base(year: 1, hour: 9)
	{
		S.RandomSeed = seed;
		Hub.world_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map00.mab");
	}

	public GameMap Map => Hub.map_;

	/// <summary>On the path to the reception, far from the exits.</summary>
	public PointF Path => Map.Mapchips[28][30].GetCenter();
	public Human[] Visitors => Hub.world_.GetObjects<Human>();

	/// <summary>Lets a group of people in.</summary>
	public HumanGroup Send(int people, bool day = false)
	{
		Human[] humans = [.. Character.data.Where(IsGuest).Take(people).Select(Enter)];
		HumanGroup group = Map.CreateHumanGroup(humans[0], HumanGroup.TYPE_SYUUDAN);
		Home home = Map.CreateHome(humans[0]);
		foreach (Human human in humans)
		{
			group.AddHuman(human);
			human.home_ = home;
			human.flag_ = day ? Human.FLAG_HIGAERI : 0;
		}
		return group;
	}

	public void Step(int updates = 1)
	{
		for (; updates > 0; updates--)
			Step(Hub.world_);
	}

	/// <summary>Lets time pass until something has happened, but not more than two days.</summary>
	public void Until(Func<bool> happened)
	{
		for (int rest = 2 * DAY; !happened(); rest--)
		{
			Assert.True(rest > 0, string.Join('\n', Visitors.Select(human => $"{human.Id} {human.GetLocation()} {human.Tasks.First}")));
			Step();
		}
	}

	/// <inheritdoc cref="NewGame.Reload"/>
	public void Reload() => Reload(ref Hub.world_);

	private static bool IsGuest(Character chara) => chara is { type_: Character.TYPE_CHARACTER } && chara.IsCustomer() && chara.GetTentList().Count > 0;

	private Human Enter(Character chara) => Hub.world_.Add(new Human(Map, Human.TYPE_CUSTOMER, chara.id_, false)
	{
		Position = Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI)[^1].GetCenter(),
	});
}
