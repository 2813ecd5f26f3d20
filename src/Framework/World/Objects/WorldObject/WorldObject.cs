using System;
using zorva.framework.component;
using zorva.framework.world.collision;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.world.objects;

/// <summary>Something in a world: the map itself, who walks on it, or what shows over it. Main thread only.</summary>
public abstract partial class WorldObject : IDisposable
{
	/// <summary>For what is only shown: it takes no number from its world, so that the others have the same however much a player looks at.</summary>
	public const long UNNUMBERED = -2;

	/// <summary>A point of the ground, and the height above it.</summary>
	public PointF Position;

	/// <summary>By how much each update moves it.</summary>
	public PointF Speed;
	public float Rotate;
	public PointF Scale = new(1, 1, 1);

	/// <summary>The updates in which its world last ran it.</summary>
	internal int lastControl_ = -1;
	internal int lastUpdate_ = -1;

	private bool visible_ = true;

	protected WorldObject()
		: this(Flags.All)
	{
	}

	protected WorldObject(Flags flag) => Flag = flag;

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

		/// <summary>It is saved with the world.</summary>
		Serialize = 64,
		All = 65535,
	}

	/// <summary>Its number in its world; -1 before it was added to one.</summary>
	public long Id { get; set; } = -1;

	/// <summary>Null before it was added to one.</summary>
	public WorldComponent World { get; set; }

	/// <summary>As they were before the last update.</summary>
	public PointF LastPosition { get; set; }
	public PointF LastSpeed { get; set; }
	public float LastRotate { get; set; }

	public Flags Flag { get; private set; }

	/// <summary>Its world drops it with the next update.</summary>
	public bool IsDisposed { get; set; }

	/// <summary>How far it has gone in this update.</summary>
	public float MoveDistance { get; set; }

	/// <summary>What is hidden says nothing.</summary>
	public bool Visible
	{
		get => visible_;
		set
		{
			if (visible_ && !value)
				FukidashiObject = null;
			visible_ = value;
		}
	}

	/// <summary>-1 for null.</summary>
	public static long GetId(WorldObject obj) => obj?.Id ?? -1;

	/// <summary>Has it any of the flags?</summary>
	public bool Check(Flags flag) => (Flag & flag) != 0;

	/// <summary>Takes it out of its world at once.</summary>
	public void Destroy() => World.Remove(this);

	/// <summary>Ends it. Its world skips it from now on.</summary>
	public virtual void Dispose()
	{
		if (IsDisposed)
			return;
		OnDispose();
		IsDisposed = true;
		FukidashiObject = null;
		World?.NoteDisposal();
		GC.SuppressFinalize(this);
	}

	public override string ToString() => GetName() is { } name ? $"[{name}] {base.ToString()}" : base.ToString();

	/// <summary>Draws it above the picture of its world.</summary>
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

	/// <summary>Decides what it does, before anything is updated.</summary>
	public virtual void OnControl()
	{
	}

	/// <returns>Does the hit count?</returns>
	public virtual bool OnCollisionEnter(WorldObject target, Collision collision) => true;

	public virtual void OnCollisionExit(WorldObject target, Collision collision)
	{
	}

	public virtual void PreUpdate()
	{
	}

	public virtual void PostUpdate()
	{
	}

	public virtual void OnUpdate()
	{
	}

	public virtual void OnDispose()
	{
	}

	public virtual void OnWorldAdded()
	{
	}

	public virtual void OnWorldRemoved()
	{
	}

	/// <summary>What it loses of its speed before each update: 1 is all of it.</summary>
	public virtual float GetFriction() => 1;

	/// <summary>How far it goes in an update by itself.</summary>
	public virtual float GetMoveSpeed() => 1;

	/// <summary>The direction of the grid that a way goes, or -1.</summary>
	public virtual int GetDirect(float vx, float vy) => -1;

	/// <summary>Greater ones are drawn in front.</summary>
	public virtual float GetDepth() => Position.Y;

	/// <summary>Where it is in the view of its world.</summary>
	public virtual PointF GetScreenPosition() => World.GetScreenPosition(Position.X, Position.Y - Position.H);

	/// <summary>Where its balloon points at.</summary>
	public virtual PointF GetFukidashiPosition() => Position;

	/// <summary>For developers; null for none.</summary>
	public virtual string GetName() => null;
}
