/*
 * Shows the effects that rise over the camp and the shop at chosen moments of their life. A page
 * first pushes a Scene, then Play clears the old effects from that map, adds a fixed set and
 * updates them by hand as many times as the page asks. AddToCamp, AddToShop and PayVisit are such
 * sets; the first and the last use MakeGuest for effects that need a person.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using map.effect;
using ui;
using zorva.vessa.type;

namespace Album;

/// <summary>What rises over the camp and the shop, so many frames after it has begun.</summary>
internal sealed class Popups : Chapter
{
	/// <summary>
	/// So many places one below the other before Next moves on to the next column.
	/// </summary>
	private const int ROWS = 4;

	protected override Page[] Pages =>
	[
		Camp("camp-8", 8),
		Camp("camp-18", 18),
		Camp("camp-30", 30),
		Camp("camp-46", 46),
		Camp("camp-visit", 8, PayVisit),
		Shop("shop-4", 4),
		Shop("shop-14", 14),
	];

	private static AppData Game => AppData.GetInstance();

	/// <summary>
	/// Without an add of its own a page gets the full set of AddToCamp; "camp-visit" passes
	/// PayVisit instead.
	/// </summary>
	private static Page Camp(string name, int time, Action? add = null) => new(
		name,
		static () => Game.Push(new Scene(Game.world_, new Location(28, 29, 0), 4, 12, 100)),
		() => Play<MyEffect>(time, add ?? AddToCamp));

	private static Page Shop(string name, int time) => new(
		name,
		static () => Game.Push(new Scene(Game.worldShop_, new Location(19, 19, 0), 4, 12, 100)),
		() => Play<MyEffectShop>(time, AddToShop));

	/// <summary>
	/// The type of effect also chooses the map, so add must put its effects on that same map or
	/// they will not be updated here.
	/// </summary>
	private static void Play<T>(int time, Action add)
		where T : Popup
	{
		GameMap map = typeof(T) == typeof(MyEffect) ? Game.map_ : Game.mapShop_;
		// Effects left from the running game would mix with those of the page.
		foreach (T old in map.World.GetObjects<T>())
			map.World.Remove(old);
		add();
		// The list is asked for again in every round, so that effects which begin or end on the
		// way are taken into account. For "camp-8" an effect that lasts gets 8 updates.
		for (int i = 0; i < time; i++)
			foreach (T effect in map.World.GetObjects<T>())
				effect.Update();
	}

	private static void AddToCamp()
	{
		GameMap camp = Game.map_;
		// Shared with Next, which counts on with each call. The second count there is read after
		// the increment, which staggers the places: the calls give [24][26], [27][25], [30][26],
		// [33][25] and then [24][29].
		int count = 0;
		// Nobody has to be told what points are.
		EventData.data[EventData.ID_HAZIMETE_KENKYUUPOINT_GET].executed_ = true;
		Human guest = MakeGuest(camp, camp.Mapchips[32][29].GetCenter());
		Point pos = Next();
		MyEffect.AddSurplus(pos.X, pos.Y, 0, 1_250, 0, 0);
		pos = Next();
		MyEffect.AddSurplus(pos.X, pos.Y, 0, 1_250, 150, 0);
		pos = Next();
		MyEffect.AddUriage(pos.X, pos.Y, 0, 48_000, 0, 0);
		pos = Next();
		MyEffect.AddBuildParaUp(pos.X, pos.Y, 0, 0, 1, 0);
		pos = Next();
		MyEffect.AddCombination(pos.X, pos.Y, 0, 1, 1, 0);
		pos = Next();
		MyEffect.AddShinHakken(pos.X, pos.Y, 0);
		pos = Next();
		MyEffect.AddSyuukakuItem(pos.X, pos.Y, ItemData.data.First(static row => row != null), 3, 1, 0);
		pos = Next();
		MyEffect.AddKenkyuuPt(pos.X, pos.Y, pos.X + 60, pos.Y, 2, 12, 0);
		pos = Next();
		MyEffect.AddGameAnime(R.Game.STR_KANSEI, pos.X, pos.Y, 0);
		MyEffect.AddManzokuGetPre(guest, guest.Position.X + 60, guest.Position.Y, 4, 0);
		MyEffect.AddManzokuGet2(0, guest, 20, 0);
		guest = MakeGuest(camp, Next());
		MyEffect.AddGetKenkyuuPt(guest, 1, 5, 0);
		guest = MakeGuest(camp, Next());
		MyEffect.AddSyokuziTsukuru3(guest, guest.Position.X - 60, guest.Position.Y, 3, 0);
		MyEffect.AddHuman(guest);

		Point Next() => camp.Mapchips[24 + 3 * (count % ROWS)][25 + 3 * (count++ / ROWS) + count % 2].GetCenter();
	}

	/// <summary>What a guest pays and the points that he finds show at the same time.</summary>
	private static void PayVisit()
	{
		// Needs a facility that both yields points and charges a fee, or one of the two effects
		// would be missing.
		Building facility = Game.map_.buildings_.First(static facility => facility.GetKenkyuuPt().Count > 0 && facility.Model.GetRyoukin() > 0);
		MakeGuest(Game.map_, Game.map_.Mapchips[33][32].GetCenter()).PayVisit(facility);
	}

	private static void AddToShop()
	{
		GameMap shop = Game.mapShop_;
		// The effects below name goods by id, so a shelf that has some is looked for first.
		Building shelf = shop.buildings_.First(static b => b.urimono_ != null);
		Point pos = shop.Mapchips[16][21].GetCenter();
		MyEffectShop.AddSurplus(pos.X, pos.Y, 0, 980, 0);
		pos = shop.Mapchips[21][16].GetCenter();
		MyEffectShop.AddKagoniIreru(pos.X, pos.Y, 0, 3, 0, shelf.urimono_.id_, 0);
		pos = shop.Mapchips[19][19].GetCenter();
		MyEffectShop.AddExp(pos.X, pos.Y, 0, shelf.urimono_.id_, 2, 0);
		pos = shop.Mapchips[17][17].GetCenter();
		MyEffectShop.AddCombination(pos.X, pos.Y, 0, CombinationData.CHIP_PARAM_TYPE5, 1, 0);
	}

	private static Human MakeGuest(GameMap camp, Point position)
	{
		// The character must have a tent to choose from, since a home is made for him below.
		Character somebody = Character.data.First(static row => row is { type_: Character.TYPE_CHARACTER } && row.GetTentList().Count > 0);
		Human guest = camp.World.Add(new Human(camp, Human.TYPE_CUSTOMER, somebody.id_, false) { Position = position });
		guest.home_ = camp.CreateHome(guest);
		// Making the group does not replace adding him: he is put in explicitly, as its first
		// member.
		camp.CreateHumanGroup(guest, HumanGroup.TYPE_SYUUDAN).AddHuman(guest);
		return guest;
	}
}
