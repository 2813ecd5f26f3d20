using System;
using game;
using zorva.vessa.type;

namespace map.effect;

/// <summary>
/// The popups of one map. Each shows something after so many frames, and returns the frame in which it ends, for others to wait for.
/// </summary>
/// <typeparam name="T">Itself.</typeparam>
public abstract class Popup<T> : Popup
	where T : Popup<T>, IPopup<T>
{
	// How long some of them last.
	private const int SUM_TIME = 20;
	private const int SEASON_TIME = 20;
	private const int PARAMETER_TIME = 40;
	private const int COMBINATION_TIME = 48;

	protected Popup()
	{
	}

	protected Popup(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="Popup(GameMap, Popup.Types, Visitor, PointF, long[])"/>
	protected Popup(GameMap map, Types type, Visitor chara, PointF position, long[] option)
		: base(map, type, chara, position, option)
	{
	}

	/// <summary>Makes one and adds it to its map.</summary>
	public static T Add(Types type, PointF position, Visitor chara, long[] option)
	{
		T popup = T.Make(type, position, chara, option);
		return popup.Map.World.Add(popup);
	}

	public static void AddSmoke(float x, float y, float h, int wait = 0) => AddGameAnime(R.Game.DESTRUCT_RUN, x, y - h, wait);

	public static int AddGameAnime(int sebId, float x, float y, int wait) =>
		Add(Types.GameAnime, x, y, 0, R.Game.seb[sebId].GetMaxFrame(), wait, sebId);

	public static int AddComAnime(int sebId, float x, float y, int wait) =>
		Add(Types.ComAnime, x, y, 0, R.Com.seb[sebId].GetMaxFrame(), wait, sebId);

	/// <summary>Money comes in.</summary>
	public static void AddSurplus(float x, float y, float h, long value, long bonus, int wait) =>
		Add(Types.Money, x, y, h, SUM_TIME, wait, value, bonus);

	/// <summary>Takings were collected.</summary>
	[Obsolete("Nothing in the game calls this. AddSurplus shows sums.")]
	public static void AddUriage(float x, float y, float h, long value, long bonus, int wait) =>
		Add(Types.URIAGE, x, y, h, SUM_TIME, wait, value, bonus);

	public static int AddSeason(float sx, float sy, float tx, float ty, int para, int value, int wait) =>
		Add(Types.Season, sx, sy, 0, SEASON_TIME, wait, (long)tx, (long)ty, para, value);

	public static int AddBuildParaUp(float x, float y, int chiptype, int para, int value, int wait) =>
		Add(Types.BuildParaUp, x, y, 0, PARAMETER_TIME, wait, chiptype, para, value);

	public static int AddCombination(float x, float y, int chiptype, int para, int value, int wait) =>
		Add(Types.Combination, x, y, 0, COMBINATION_TIME, wait, chiptype, para, value);

	/// <param name="time">How long it lasts.</param>
	/// <param name="values">What its type needs.</param>
	protected static int Add(Types type, float x, float y, float h, int time, int wait, params ReadOnlySpan<long> values)
	{
		int end = wait + time;
		Add(type, new PointF(x, y, h), null, [end, wait, .. values]);
		return end;
	}
}
