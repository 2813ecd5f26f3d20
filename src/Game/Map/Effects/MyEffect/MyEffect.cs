using game;
using zorva.vessa.type;

namespace map.effect;

/// <summary>Shows what the camp gains, and adds it when the picture says so.</summary>
public partial class MyEffect : Popup<MyEffect>, IPopup<MyEffect>
{
	public MyEffect()
	{
	}

	public MyEffect(GameMap map)
		: base(map)
	{
	}

	/// <inheritdoc cref="Popup(GameMap, Popup.Types, Visitor, PointF, long[])"/>
	public MyEffect(GameMap map, Types type, Visitor chara, PointF position, long[] option)
		: base(map, type, chara, position, option)
	{
	}

	/// <summary>The visitor whom it is about; null if he has gone.</summary>
	private Human Guest => World.GetObject(Option[2]) as Human;

	public static MyEffect Make(Types type, PointF position, Visitor track, long[] option) =>
		new(apdat_.map_, type, track, position, option);
}
