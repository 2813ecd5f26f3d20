using System;
using zorva.framework.map;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.effect;

/// <summary>A picture that plays once at a place in a world, or with an object that it follows, and goes.</summary>
/// <param name="map">Tells its depth; null for the height on the screen.</param>
public class Effect(ZvMap map) : WorldObject(Flags.Draw | Flags.Update | Flags.Render)
{
	/// <summary>From the depth of its place.</summary>
	private const int IN_FRONT = 1;

	private const int ALL_LAYERS = -1;

	public Effect()
		: this(null)
	{
	}

	public ZvMap Map { get; set; } = map;

	/// <summary>Without one, it shows nothing and stays.</summary>
	public Seb Seb { get; set; }

	/// <summary>Updates for each of its frames, less one.</summary>
	public int Wait { get; set; }

	/// <summary>Updates before it begins.</summary>
	public int Delay { get; set; }

	/// <summary>Updates since it began.</summary>
	public int Frame { get; set; }

	/// <summary>For the game.</summary>
	public long[] Option { get; set; }

	/// <summary>What it follows, and ends with; or null.</summary>
	public WorldObject TrackObject { get; set; }
	public PointF TrackOffset { get; set; }

	private int SebFrame => Frame / Math.Max(Wait + 1, 1);

	/// <summary>Shows a picture in the world of a map.</summary>
	/// <param name="wait">Updates for each of its frames, less one.</param>
	/// <param name="delay">Updates before it begins.</param>
	public static Effect Make(ZvMap map, PointF pos, Seb seb, int wait, int delay) =>
		map.World.Add(new Effect(map) { Position = pos, Seb = seb, Wait = wait, Delay = delay });

	/// <param name="offset">From the object's position.</param>
	public void SetTracking(WorldObject obj, PointF offset)
	{
		(TrackObject, TrackOffset) = (obj, offset);
		Position = obj.Position + offset;
	}

	public override float GetDepth() => (Map?.GetDepthPosition(Position) ?? Position.Y) + IN_FRONT;

	public override void OnUpdate()
	{
		if (Delay > 0 && --Delay > 0)
			return;
		if (TrackObject is { IsDisposed: true })
		{
			Dispose();
			return;
		}
		if (TrackObject != null)
			Position = TrackObject.Position + TrackOffset;
		Frame++;
		if (SebFrame >= Seb?.GetMaxFrame())
			Dispose();
	}

	public override void OnDynamicRender(Graphics g)
	{
		if (Seb != null && Delay == 0)
			Seb.Draw(g, Position.X, Position.Y - Position.H, Math.Min(SebFrame, Seb.GetMaxFrame() - 1), ALL_LAYERS);
	}
}
