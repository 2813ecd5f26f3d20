using System;
using game;
using zorva.framework.effect;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map.effect;

/// <summary>Shows what the camp gains, and adds it when the picture says so.</summary>
public partial class MyEffect : Effect
{
	/// <summary>The form that it belongs to, or null. It goes when another comes on top.</summary>
	public FormBase form_;

	public MyEffect()
	{
	}

	public MyEffect(GameMap map) => throw new NotImplementedException();

	/// <param name="chara">Whom it follows, or null.</param>
	/// <param name="option">The frame in which it ends, that in which it begins, and what its type needs.</param>
	public MyEffect(GameMap map, Types type, Human chara, PointF position, long[] option) => throw new NotImplementedException();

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

	public static MyEffect Make(Types type, PointF position, Human track, long[] option) => throw new NotImplementedException();

	/// <summary>Makes one and adds it to the camp.</summary>
	public static MyEffect Add(Types type, PointF position, Human chara, long[] option) => throw new NotImplementedException();

	public static int GetHosei(int param, int check, int step) => throw new NotImplementedException();
}
