using System;
using System.Linq;
using data;
using game;
using java.io;
using map;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.savedata;
using zorva.framework.util;
using zorva.vessa.util;

namespace Tests.Visitors;

/// <summary>The shop of a new game with full shelves and something to try, on a morning in April. People come by day until it is full.</summary>
internal sealed class BusyShop : IDisposable
{
	private const int ARRIVAL_INTERVAL = 40;
	private const int FIRST_HOUR = 6;
	private const int LAST_HOUR = 16;

	private readonly (WorldComponent Camp, WorldComponent Shop, ZvSaveData? Save) before_;
	private readonly Character[] people_;
	private int frame_;

	public BusyShop(int seed = 0)
	{
		before_ = (Hub.world_, Hub.worldShop_, ZvSaveData.Current);
		ZvSaveData.Current = new SaveData();
		DataManager.NewGame();
		S.NewsavedataVersion = S.SavedataVersion = SaveData.SAVEDATA_VERSION;
		S.Gametime = AppData.GetGameTime(1, 4, 9, 0, 0, 0);
		// Nobody is there who could read what the story tells.
		foreach (EventData story in EventData.data)
			story?.executed_ = true;
		ZvUtil.SetRandomSeed(seed);
		Hub.world_ = new WorldComponent("camp");
		Hub.world_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map00.mab");
		Hub.worldShop_ = new WorldComponent("shop");
		Hub.worldShop_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map01.mab");
		Map.Build(ChipModel.ID_OTAMESHI, 20, 18, true);
		foreach (Building shelf in Shelves)
		{
			shelf.urimono_ = UrimonoData.data.First(goods => goods?.targetModel_ == shelf.ModelId);
			Fill(shelf);
			// No window tells that its goods have got better.
			shelf.urimono_.Level = shelf.urimono_.GetLevelMax();
		}
		Map.ClearCacheValue();
		people_ = [.. Character.data.Where(static chara => chara is { type_: Character.TYPE_CHARACTER } && chara.IsCustomer())];
	}

	public GameMap Map => Hub.mapShop_;
	public Human2[] Customers => Hub.worldShop_.GetObjects<Human2>();
	public Building[] Shelves => [.. Map.buildings_.Where(static building => building.Model.category_ == ChipModel.CATEGORY_03)];

	/// <summary>How many people may be there at a time.</summary>
	public int Room { get; set; }

	private static AppData Hub => AppData.GetInstance();

	public static void Fill(Building shelf) => shelf.SetZaiko(shelf.GetZaikoMax());

	/// <summary>Lets somebody in.</summary>
	public Human2 Send(int character = 0)
	{
		Building[] entrances = [.. Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI)];
		return Hub.worldShop_.Add(new Human2(Map, Human2.TYPE_CUSTOMER, people_[character % people_.Length].id_)
		{
			Position = entrances[AppData.Random(entrances.Length)].GetCenter(),
			fade_ = 1,
		});
	}

	public void Step()
	{
		if (frame_++ % ARRIVAL_INTERVAL == 0 && AppData.GetGameCalendar().Hour is >= FIRST_HOUR and <= LAST_HOUR && Customers.Length < Room)
			Send(frame_ / ARRIVAL_INTERVAL);
		Hub.worldShop_.Update(true);
		S.Gametime += AppData.FRAME_TIME;
		AppData.Frame++;
	}

	/// <summary>Saves the shop and loads it. All that was held of it is outdated then.</summary>
	public void Reload()
	{
		using ByteArrayOutputStream stream = new();
		Hub.worldShop_.Serialize(stream);
		Hub.worldShop_ = new WorldComponent("shop");
		Hub.worldShop_.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		StreamUtil.ExecuteFinalDeserialize();
	}

	public void Dispose()
	{
		(Hub.world_, Hub.worldShop_, ZvSaveData.Current) = before_;
		DataManager.NewGame();
	}
}
