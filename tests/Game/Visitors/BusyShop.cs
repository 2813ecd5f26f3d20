using System.Linq;
using data;
using game;
using map;
using ui;
using zorva.framework.util;

namespace Tests.Visitors;

/// <summary>The shop of a new game with full shelves and something to try, on a morning in April. People come by day until it is full.</summary>
internal sealed class BusyShop : NewGame
{
	private const int ARRIVAL_INTERVAL = 40;
	private const int FIRST_HOUR = 6;
	private const int LAST_HOUR = 16;

	private readonly Character[] people_;
	private int frame_;

	public BusyShop(int seed = 0)
		: base(year: 1, hour: 9)
	{
		EndStory();
		ZvUtil.SetRandomSeed(seed);
		Hub.world_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map00.mab");
		Hub.worldShop_.Add(new GameMap()).Load(ChipModel.MAPFOLDER, "map01.mab");
		Map.Build(ChipModel.ID_OTAMESHI, 20, 18, true);
		foreach (Building shelf in Shelves)
			Stock(shelf);
		Map.ClearCacheValue();
		people_ = [.. Character.data.Where(static chara => chara is { type_: Character.TYPE_CHARACTER } && chara.IsCustomer())];
	}

	public GameMap Map => Hub.mapShop_;
	public Human2[] Customers => Hub.worldShop_.GetObjects<Human2>();
	public Building[] Shelves => [.. Map.buildings_.Where(static building => building.Model.category_ == ChipModel.CATEGORY_03)];

	/// <summary>How many people may be there at a time.</summary>
	public int Room { get; set; }

	/// <summary>Builds a full shelf.</summary>
	public Building Put(int model, int xi, int yi)
	{
		Map.Build(model, xi, yi, true);
		Building shelf = Map.GetBuildingFromLocation(xi, yi);
		Stock(shelf);
		shelf.UpdateCombinations();
		Map.ClearCacheValue();
		return shelf;
	}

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
		Step(Hub.worldShop_);
	}

	private static void Stock(Building shelf)
	{
		shelf.urimono_ = UrimonoData.data.First(goods => goods?.targetModel_ == shelf.ModelId);
		Fill(shelf);
		// No window tells that its goods have got better.
		shelf.urimono_.Level = shelf.urimono_.GetLevelMax();
	}

	/// <inheritdoc cref="NewGame.Reload"/>
	public void Reload() => Reload(ref Hub.worldShop_);
}
