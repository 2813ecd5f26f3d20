using game;
using ui;
using zorva.framework.effect;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map.effect;

/// <summary>Shows what the shop gains, and adds it when the picture says so.</summary>
public partial class MyEffectShop : Effect
{
	/// <summary>The form that it belongs to, or null. It goes when another comes on top.</summary>
	public FormBase form_;

	public MyEffectShop()
	{
	}

	public MyEffectShop(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="MyEffect(GameMap, MyEffect.Types, Human, PointF, long[])"/>
	public MyEffectShop(GameMap map, Types type, Human2 chara, PointF position, long[] option)
		: this(map)
	{
		Type = type;
		Position = position;
		Option = option;
		if (chara != null)
			SetTracking(chara, position - chara.Position);
	}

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
