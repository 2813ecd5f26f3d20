using System;
using java.io;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.world.objects;

/// <summary>Something in a world.</summary>
public abstract class WorldObject : IDisposable
{
	public PointF Position;
	private readonly Flags flag_;

	protected WorldObject(Flags flag = Flags.All) => flag_ = flag;

	/// <summary>What its world does with it.</summary>
	[Flags]
	public enum Flags
	{
		Draw = 1,
		Update = 2,
		Collision = 4,
		Control = 8,
		StaticRender = 16,
		DynamicRender = 32,
		Render = StaticRender | DynamicRender,
		Serialize = 64,
		All = 65535,
	}

	public Flags Flag => flag_;
	public bool Visible { get; set; } = true;
	public PointF LastPosition { get; set; }

	/// <summary>Its number in its world; -1 before it was added to one.</summary>
	public long Id { get; set; } = -1;

	/// <summary>Null before it was added to one.</summary>
	public WorldComponent World { get; set; }

	public bool IsDisposed { get; set; }

	public virtual void Dispose()
	{
		IsDisposed = true;
		GC.SuppressFinalize(this);
	}

	public virtual void OnDraw(Graphics g)
	{
	}

	/// <summary>Draws what moves.</summary>
	public virtual void OnDynamicRender(Graphics g)
	{
	}

	/// <summary>Draws what stands still.</summary>
	public virtual void OnStaticRender(Graphics g)
	{
	}

	public virtual void OnUpdate()
	{
	}

	/// <summary>The direction of the grid that a way goes, or -1.</summary>
	public virtual int GetDirect(float vx, float vy) => -1;

	public virtual void SerializeLocal(OutputStream stream)
	{
	}

	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void DeserializeLocal(InputStream stream)
	{
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}
}
