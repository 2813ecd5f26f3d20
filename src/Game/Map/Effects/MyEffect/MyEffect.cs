using game;
using ui;
using zorva.vessa.type;

namespace map.effect;

/// <summary>Shows what the camp gains, and adds it when the picture says so.</summary>
public partial class MyEffect : Popup
{
	public MyEffect()
	{
	}

	public MyEffect(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="Popup(GameMap, Visitor, PointF, long[])"/>
	public MyEffect(GameMap map, Types type, Human chara, PointF position, long[] option)
		: base(map, chara, position, option) => Type = type;

	public enum Types
	{
		Default = 0,
		Money = 1,
		Human = 2,
		TentBuild = 3,
		ComAnime = 4,
		GameAnime = 5,
		GameAnime2 = 6,
		Season = 7,
		BuildParaUp = 8,
		Combination = 9,
		SyuukakuItem = 10,
		ShinHakken = 11,
		ManzokuGetPre = 12,
		ManzokuGet2 = 13,
		SyokuziTsukuru3 = 14,
		KenkyuuPt = 15,
		Shinka = 16,
		GetKenkyuuPt = 17,
		CampFireMoney = 18,
		CampFireKennkyuuPt = 19,
		URIAGE = 20,
	}

	public Types Type { get; set; }

	private static AppData apdat_ => AppData.GetInstance();

	/// <summary>The visitor whom it is about; null if he has gone.</summary>
	private Human Guest => World.GetObject(Option[2]) as Human;

	public static MyEffect Make(Types type, PointF position, Human track, long[] option) =>
		new(apdat_.map_, type, track, position, option);

	/// <summary>Makes one and adds it to the camp.</summary>
	public static MyEffect Add(Types type, PointF position, Human chara, long[] option) =>
		apdat_.world_.Add(Make(type, position, chara, option));
}
