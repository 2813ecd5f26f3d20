using game;
using zorva.vessa.type;

namespace map.effect;

/// <summary>Shows what the shop gains, and adds it when the picture says so.</summary>
public partial class MyEffectShop : Popup<MyEffectShop>, IPopup<MyEffectShop>
{
	public MyEffectShop()
	{
	}

	public MyEffectShop(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="Popup(GameMap, Popup.Types, Visitor, PointF, long[])"/>
	public MyEffectShop(GameMap map, Types type, Visitor chara, PointF position, long[] option)
		: base(map, type, chara, position, option)
	{
	}

	public static MyEffectShop Make(Types type, PointF position, Visitor track, long[] option) =>
		new(apdat_.mapShop_, type, track, position, option);
}
