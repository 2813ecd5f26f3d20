using game;
using zorva.framework.effect;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map.effect;

/// <summary>
/// Shows for a moment over a map what was gained there. Its options are the frame in which it ends, that in which it begins, and what
/// its type needs.
/// </summary>
public abstract partial class Popup : Effect
{
	/// <summary>The form that it belongs to, or null. It goes when another comes on top.</summary>
	public FormBase form_;

	protected Popup()
	{
	}

	protected Popup(GameMap map)
		: base(map)
	{
	}

	/// <param name="chara">Whom it follows, or null.</param>
	protected Popup(GameMap map, Visitor chara, PointF position, long[] option)
		: this(map)
	{
		Position = position;
		Option = option;
		if (chara != null)
			SetTracking(chara, position - chara.Position);
	}

	/// <summary>Frames since it began; below 0 before that.</summary>
	protected int Time => Option is [_, var wait, ..] ? Frame - (int)wait : -1;

	public override void OnDraw(Graphics g)
	{
		if (form_ != null && form_ != FormManagerBase.GetInstance().GetTopForm())
			Dispose();
	}

	public override void OnDynamicRender(Graphics g)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		if (Time < 0
			|| !World.Camera.CheckHitRect(Position.X - 2 * width, Position.Y - Position.H - 4 * height, 4 * width, 8 * height))
			return;
		// In front of all that stands on the map.
		g.SetDepth(Map.GetDepthLocation(Map.Width - 1, Map.Height - 1, ZvMap.DepthLayer.Normal));
		Draw(g, Time);
	}

	/// <param name="time">Frames since it began.</param>
	protected abstract void Draw(Graphics g, int time);

	protected int GetOption(int index) => (int)Option[index];
}
