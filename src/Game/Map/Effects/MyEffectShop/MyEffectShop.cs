using game;
using ui;
using zorva.vessa.type;

namespace map.effect;

/// <summary>Shows what the shop gains, and adds it when the picture says so.</summary>
public partial class MyEffectShop : Popup
{
	public MyEffectShop()
	{
	}

	public MyEffectShop(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="Popup(GameMap, Visitor, PointF, long[])"/>
	public MyEffectShop(GameMap map, Types type, Human2 chara, PointF position, long[] option)
		: base(map, chara, position, option) => Type = type;

	public enum Types
	{
		Default = 0,
		Money = 1,
		Money2 = 2,
		ComAnime = 3,
		GameAnime = 4,
		KagoniIreru = 5,
		Season = 6,
		BuildParaUp = 7,
		Combination = 8,
		Exp = 9,
		URIAGE = 10,
	}

	public Types Type { get; set; }

	private static AppData apdat_ => AppData.GetInstance();

	public static MyEffectShop Make(Types type, PointF position, Human2 track, long[] option) =>
		new(apdat_.mapShop_, type, track, position, option);

	/// <summary>Makes one and adds it to the shop.</summary>
	public static MyEffectShop Add(Types type, PointF position, Human2 chara, long[] option) =>
		apdat_.worldShop_.Add(Make(type, position, chara, option));
}
