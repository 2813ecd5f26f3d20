using System;
using game;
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

	public MyEffectShop(GameMap map) => throw new NotImplementedException();

	/// <inheritdoc cref="MyEffect(GameMap, MyEffect.Types, Human, PointF, long[])"/>
	public MyEffectShop(GameMap map, Types type, Human2 chara, PointF position, long[] option) => throw new NotImplementedException();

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

	public static MyEffectShop Make(Types type, PointF position, Human2 track, long[] option) => throw new NotImplementedException();

	/// <summary>Makes one and adds it to the shop.</summary>
	public static MyEffectShop Add(Types type, PointF position, Human2 chara, long[] option) => throw new NotImplementedException();
}
