using System;
using data;
using game;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map.effect;

// What only the camp shows.
public partial class MyEffect
{
	// How long some of them last.
	private const int COPY_TIME = 10;
	private const int ICON_TIME = 35;
	private const int HARVEST_TIME = 14;
	private const int DISCOVERY_TIME = 60;
	private const int HEARTS_TIME = 37;
	private const int COMFORT_TIME = 32;
	private const int POINTS_TIME = 60;
	private const int BURNING_POINTS_TIME = 20;
	private const int BURNING_COINS_TIME = 37;

	/// <summary>Frames from one of several icons to the next.</summary>
	private const int INTERVAL = 4;

	private const int HEARTS_MAX = 10;

	// Of each further 10 points and 5,000 of money, only half as much of the rest shows as before. Small sums get more coins.
	private const int POINTS_STEP = 10;
	private const int MONEY_STEP = 5_000;
	private const int COIN_VALUE = 1_000;
	private const int LARGE_SUM = 25_000;

	[Obsolete("Nothing in the game calls this.")]
	public static int AddGameAnime2(int sebId, float x, float y, int lay, int wait) =>
		Add(Types.GameAnime2, x, y, 0, R.Game.seb[sebId].GetMaxFrame(), wait, sebId, lay);

	/// <summary>Somebody was touched.</summary>
	public static void AddHuman(Human h) => AddToForm(
		Types.Human, h.Position with { H = h.Position.H + h.GetFloorHeight() }, [COPY_TIME, 0, h.Id]);

	[Obsolete("Nothing in the game calls this.")]
	public static int AddTentBuild(Building to, Building from, int num, int icon)
	{
		Point target = to.GetTentEffectPoint();
		Point source = from.GetCenter();
		target.H += to.Mapchip.GetFloorHeight();
		source.H += from.Mapchip.GetFloorHeight();
		for (int i = 0; i < num; i++)
			AddToForm(Types.TentBuild, target, [INTERVAL * i + ICON_TIME, INTERVAL * i, icon, source.X, source.Y, source.H]);
		return num < 1 ? 0 : INTERVAL * (num - 1) + ICON_TIME;
	}

	public static int AddSyuukakuItem(float x, float y, ItemData item, int num, int zisseki, int wait) =>
		Add(Types.SyuukakuItem, x, y, 0, INTERVAL * num + HARVEST_TIME, wait, item.id_, num, zisseki);

	[Obsolete("Nothing in the game calls this.")]
	public static int AddShinHakken(float x, float y, int wait) => Add(Types.ShinHakken, x, y, 0, DISCOVERY_TIME, wait);

	/// <summary>Comes before <see cref="AddManzokuGet2"/>.</summary>
	public static int AddManzokuGetPre(Human h, float sx, float sy, int num, int wait)
	{
		num = Math.Min(num, HEARTS_MAX);
		return Add(Types.ManzokuGetPre, sx, sy, 0, INTERVAL * num + HEARTS_TIME, wait, GetGuest(h).Id, num);
	}

	/// <summary>Pleases a visitor. Whoever becomes a greater fan by that takes longer.</summary>
	public static int AddManzokuGet2(int offH, Human h, int num, int wait)
	{
		h = GetGuest(h);
		Character character = h.GetCharacter();
		int time = COMFORT_TIME + (character.manzoku_ + num >= character.GetManzokuMax() ? LEVEL_UP_TIME : 0);
		return Add(Types.ManzokuGet2, h.Position.X, h.Position.Y, offH, time, wait, h.Id, num, num);
	}

	/// <summary>Excites a visitor.</summary>
	public static int AddSyokuziTsukuru3(Human h, float sx, float sy, int num, int wait) =>
		Add(Types.SyokuziTsukuru3, sx, sy, 0, ICON_TIME, wait, h.Id, num);

	[Obsolete("Nothing in the game calls this.")]
	public static int AddKenkyuuPt(float sx, float sy, float tx, float ty, int p, int value, int wait) =>
		Add(Types.KenkyuuPt, sx, sy, 0, POINTS_TIME, wait, (long)tx, (long)ty, p, value);

	/// <summary>A visitor has an idea. Near a camp-fire he throws it into that.</summary>
	public static int AddGetKenkyuuPt(Human h, int wadaitype, int num, int wait) => apdat_.map_.GetCampFire(h) is { } fire
		? AddCampFire(h, fire, wadaitype, num, wait)
		: Add(Types.GetKenkyuuPt, h.Position.X, h.Position.Y, 0, ICON_TIME, wait, h.Id, wadaitype, num);

	/// <summary>Points that burn.</summary>
	public static int AddCampFire(Human h, Building building, int wadaitype, int num, int wait)
	{
		int icons = Math.Max(GetHosei(num, POINTS_STEP, POINTS_STEP), 1);
		Point fire = LightFire(building);
		return Add(
			Types.CampFireKennkyuuPt, h.Position.X, h.Position.Y, 0, INTERVAL * num + BURNING_POINTS_TIME, wait, h.Id, wadaitype, icons, fire.X,
			fire.Y);
	}

	/// <summary>Money that burns.</summary>
	public static int AddCampFire(Human h, Building building, int money, int wait)
	{
		int coins = GetCoins(money);
		Point fire = LightFire(building);
		return Add(
			Types.CampFireMoney, h.Position.X, h.Position.Y, 0, INTERVAL * coins + BURNING_COINS_TIME, wait, h.Id, money, coins, fire.X, fire.Y);
	}

	/// <inheritdoc cref="Bonus.Damp"/>
	public static int GetHosei(int param, int check, int step) => Bonus.Damp(param, check, step);

	internal static int GetCoins(int money)
	{
		int coins = GetHosei(money, MONEY_STEP, MONEY_STEP) / COIN_VALUE;
		if (money < LARGE_SUM)
			coins = coins * Graph.Easing(200, 100, LARGE_SUM, LARGE_SUM - money, 0) / 100;
		return Math.Max(coins, 1);
	}

	/// <summary>Whoever comes along with the invited guest pleases him instead.</summary>
	private static Human GetGuest(Human h) => h.group_?.IsSyoutaiKyaku() == true ? apdat_.map_.syoutaiHuman_ : h;

	/// <returns>The point into which something is thrown.</returns>
	private static Point LightFire(Building building)
	{
		const int SPARKLE_WAIT = 20;
		Point fire = building.GetCenter();
		fire.Y -= 2 * GameMap.SIZE_H;
		AddComAnime(R.Com.EFFECT00, fire.X, fire.Y, SPARKLE_WAIT);
		return fire;
	}

	private static void AddToForm(Types type, PointF position, long[] option) =>
		Add(type, position, null, option).form_ = FormManagerBase.GetInstance().GetCurrentForm();
}
