using System;
using System.Linq;
using data;
using game;
using java.io;
using map;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.util;

namespace Game.Tests.Visitors;

/// <summary>The shop of a new game with full shelves. Customers come as in the game.</summary>
internal sealed class Shop : IDisposable
{
	private const int ARRIVAL_INTERVAL = 40;
	private const int LAST_ARRIVAL_HOUR = 16;

	private readonly Camp camp_;
	private readonly Character[] people_;
	private int frame_;

	public Shop(int seed = 0)
	{
		camp_ = new Camp(seed);
		ZvUtil.SetRandomSeed(seed);
		Hub.worldShop_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map01.mab");
		foreach (Building shelf in Shelves)
		{
			shelf.urimono_ = UrimonoData.data.First(goods => goods?.targetModel_ == shelf.ModelId);
			Fill(shelf);
		}
		Map.ClearCacheValue();
		people_ = [.. Character.data.Where(static chara => chara is { type_: Character.TYPE_CHARACTER } && chara.IsCustomer())];
	}

	public GameMap Map => Hub.mapShop_;
	public Human2[] Customers => Hub.worldShop_.GetObjects<Human2>();
	public Building[] Shelves => [.. Map.buildings_.Where(static building => building.Model.category_ == ChipModel.CATEGORY_03)];

	private static AppData Hub => AppData.GetInstance();

	public static void Fill(Building shelf) => shelf.SetZaiko(shelf.GetZaikoMax());

	public Human2 Send(int character = 0)
	{
		Building[] entrances = [.. Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI)];
		return Hub.worldShop_.Add(new Human2(Map, Human2.TYPE_CUSTOMER, people_[character % people_.Length].id_)
		{
			Position = entrances[AppData.Random(entrances.Length)].GetCenter(),
			fade_ = 1,
		});
	}

	/// <summary>An update, in which somebody may come.</summary>
	/// <param name="max">How many may be in the shop.</param>
	public void Step(int max = 0)
	{
		if (frame_++ % ARRIVAL_INTERVAL == 0 && AppData.GetGameCalendar().Hour is >= 6 and <= LAST_ARRIVAL_HOUR && Customers.Length < max)
			Send(frame_ / ARRIVAL_INTERVAL);
		Hub.worldShop_.Update(true);
		S.Gametime += AppData.FRAME_TIME;
	}

	/// <summary>Saves the shop and loads it. All that a test holds of it is outdated then.</summary>
	public void Reload()
	{
		using ByteArrayOutputStream stream = new();
		Hub.worldShop_.Serialize(stream);
		Hub.worldShop_ = new WorldComponent("shop");
		Hub.worldShop_.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		StreamUtil.ExecuteFinalDeserialize();
	}

	public void Dispose() => camp_.Dispose();
}
