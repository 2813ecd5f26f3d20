using System;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Border = zorva.framework.component.WorldComponent.Border;

namespace zorva.framework.world.objects;

// What the world calls in every frame.
public abstract partial class WorldObject
{
	/// <summary>Whoever gets farther with an update didn't walk.</summary>
	private const float LONGEST_WAY = 16;

	/// <summary>Where it was painted last, and in which frame.</summary>
	private PointF painted_;
	private int paintedFrame_ = -1;

	public void Control()
	{
		Speed *= 1 - GetFriction();
		OnControl();
	}

	public void Update()
	{
		using Profiler.Controller sample = BeginSample();
		MoveDistance = 0;
		(LastRotate, LastPosition, LastSpeed) = (Rotate, Position, Speed);
		Speed.X = KeepInside(Position.X, Speed.X, boundingRect.Left, boundingRect.Right, Border.Left, Border.Right);
		Speed.Y = KeepInside(Position.Y, Speed.Y, boundingRect.Top, boundingRect.Bottom, Border.Top, Border.Bottom);
		if ((Speed.X, Speed.Y) != (0, 0))
			Move(Position.X + Speed.X, Position.Y + Speed.Y, Speed.Length);
		PreUpdate();
		OnUpdate();
		PostUpdate();
		if (FukidashiObject != null)
			balloon_.Move(GetFukidashiPosition());
	}

	/// <summary>Goes towards a point.</summary>
	/// <param name="rapid">How far at most; NaN for its own speed, below 0 for all the way at once.</param>
	/// <returns>Is it there?</returns>
	public virtual bool Move(float x, float y, float rapid)
	{
		if (float.IsNaN(rapid))
			rapid = GetMoveSpeed();
		float dx = x - Position.X;
		float dy = y - Position.Y;
		float distance = FastMath.Sqrt(dx * dx + dy * dy);
		if (rapid < 0 || distance <= 0)
		{
			(Position.X, Position.Y) = (x, y);
			return true;
		}
		float step = Math.Min(distance, rapid);
		MoveDistance += step;
		Position.X += dx * step / distance;
		Position.Y += dy * step / distance;
		return distance <= step;
	}

	public void Draw(Graphics g)
	{
		if (!visible_)
			return;
		using Profiler.Controller sample = BeginSample();
		OnDraw(g);
	}

	public void DynamicRender(Graphics g)
	{
		if (!visible_)
			return;
		using Profiler.Controller sample = BeginSample();
		g.SetDepth(GetDepth());
		OnDynamicRender(g);
	}

	public void StaticRender(Graphics g)
	{
		if (!visible_)
			return;
		g.SetDepth(GetDepth());
		OnStaticRender(g);
	}

	/// <summary>Tells how far it has come on the picture since it was painted last. It is painted now.</summary>
	internal PointF TakeWay()
	{
		PointF place = GetFukidashiPosition();
		place = new PointF(float.Round(place.X), float.Round(place.Y - place.H), 0);
		PointF way = place - painted_;
		bool isSeen = paintedFrame_ == IApplication.TotalFrames - 1;
		(painted_, paintedFrame_) = (place, IApplication.TotalFrames);
		return isSeen && Math.Abs(way.X) <= LONGEST_WAY && Math.Abs(way.Y) <= LONGEST_WAY ? way : default;
	}

	private Profiler.Controller BeginSample() => new() { Enabled = Profiler.Enabled && Profiler.BeginSample(GetType().Name) };

	/// <summary>The speed along one axis that brings neither edge over a border of the world. An open border is NaN.</summary>
	private float KeepInside(float position, float speed, float firstEdge, float lastEdge, Border first, Border last)
	{
		float start = World.GetBorder(first);
		if (speed < 0 && position + speed + firstEdge < start)
			speed = start - position - firstEdge;
		float end = World.GetBorder(last);
		if (speed > 0 && position + speed + lastEdge > end)
			speed = end - position - lastEdge;
		return speed;
	}
}
