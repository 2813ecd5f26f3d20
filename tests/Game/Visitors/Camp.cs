using System;
using System.Linq;
using data;
using game;
using java.io;
using map;
using savedata;
using Tests.Visitors;
using ui;
using Xunit;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.savedata;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Game.Tests.Visitors;

/// <summary>The land of a new game, on a morning in April. Only those come whom a test sends.</summary>
internal sealed class Camp : IDisposable
{
	/// <summary>Updates in a day of the game.</summary>
	public const int DAY = 24 * AppData.HOUR_SECOND * 20;

	private readonly (WorldComponent Camp, WorldComponent Shop, ZvSaveData? Save) before_;

	public Camp(int seed = 0)
	{
		_ = RunningGame.Instance;
		before_ = (Hub.world_, Hub.worldShop_, ZvSaveData.Current);
		ZvSaveData.Current = new SaveData();
		DataManager.NewGame();
		S.NewsavedataVersion = S.SavedataVersion = SaveData.SAVEDATA_VERSION;
		S.RandomSeed = seed;
		AppDraw.manshitsu_ = false;
		S.Gametime = AppData.GetGameTime(1, 4, 9, 0, 0, 0);
		Hub.world_ = new WorldComponent("camp");
		Hub.worldShop_ = new WorldComponent("shop");
		Hub.world_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map00.mab");
	}

	public GameMap Map => Hub.map_;

	/// <summary>On the path to the reception, far from the exits.</summary>
	public PointF Path => Map.Mapchips[28][30].GetCenter();
	public Human[] Visitors => Hub.world_.GetObjects<Human>();

	private static AppData Hub => AppData.GetInstance();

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
		{
			Hub.world_.Update(true);
			S.Gametime += AppData.FRAME_TIME;
			AppData.Frame++;
		}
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

	/// <summary>Saves the camp and loads it. All that a test holds of it is outdated then.</summary>
	public void Reload()
	{
		using ByteArrayOutputStream stream = new();
		Hub.world_.Serialize(stream);
		Hub.world_ = new WorldComponent("camp");
		Hub.world_.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		StreamUtil.ExecuteFinalDeserialize();
	}

	public void Dispose()
	{
		BusyCamp.CloseWindows();
		(Hub.world_, Hub.worldShop_, ZvSaveData.Current) = before_;
		DataManager.NewGame();
	}

	private static bool IsGuest(Character chara) => chara is { type_: Character.TYPE_CHARACTER } && chara.IsCustomer() && chara.GetTentList().Count > 0;

	private Human Enter(Character chara) => Hub.world_.Add(new Human(Map, Human.TYPE_CUSTOMER, chara.id_, false)
	{
		Position = Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI)[^1].GetCenter(),
	});
}
