using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.world;

// Where the view goes by itself: to a point, or to an object and then after it.
public partial class Camera
{
	private TrackMode trackMode_;

	/// <summary>The middle of the view when it set out.</summary>
	private PointF trackBegin_;
	private PointF trackPoint_;
	private int trackFrame_;
	private int trackLength_;
	private int trackEasing_;
	private OnTrackFinishedDelegate onTrackFinished_;

	private WorldObject followObject_;
	private Point followOffset_;
	private float followSpeed_ = 1;

	public delegate void OnTrackFinishedDelegate();

	public enum TrackMode
	{
		None = 0,
		Point = 1,
		Object = 2,
	}

	/// <summary>What the view follows, or null.</summary>
	public WorldObject FollowTarget => IsFollowingTarget() ? followObject_ : null;

	public bool IsTrackingPoint() => trackMode_ == TrackMode.Point;

	public bool IsFollowingTarget() => trackMode_ == TrackMode.Object;

	/// <summary>Brings a point into the middle of the view. Another one on the way doesn't let it set out anew.</summary>
	/// <param name="length">Updates that it takes.</param>
	/// <param name="easing">As for <see cref="Graph.Easing"/>.</param>
	/// <param name="onTrackFinished">Called when it is there; null for nothing.</param>
	public void SetTrackPoint(int x, int y, int length, int easing, OnTrackFinishedDelegate onTrackFinished)
	{
		if (!IsTrackingPoint())
			SetOut(TrackMode.Point);
		trackPoint_ = new PointF(x, y, 0);
		(trackLength_, trackEasing_, onTrackFinished_) = (length, easing, onTrackFinished);
	}

	/// <inheritdoc cref="SetFollowTarget(WorldObject, Point, float, int, int)"/>
	public void SetFollowTarget(WorldObject target, float speed, int captureLength, int captureEasing) =>
		SetFollowTarget(target, default, speed, captureLength, captureEasing);

	/// <summary>Keeps an object in the middle of the view, until the player moves that.</summary>
	/// <param name="target">Null lets the view stay where it is.</param>
	/// <param name="offset">From the object to the point in the middle.</param>
	/// <param name="speed">Each update closes so much of the gap: 1 all of it, 2 half.</param>
	/// <param name="captureLength">Updates that it takes to reach the object first.</param>
	/// <param name="captureEasing">As for <see cref="Graph.Easing"/>.</param>
	public void SetFollowTarget(WorldObject target, Point offset, float speed, int captureLength, int captureEasing)
	{
		trackMode_ = TrackMode.None;
		if (target == null)
			return;
		SetOut(TrackMode.Object);
		(followObject_, followOffset_, followSpeed_) = (target, offset, speed);
		(trackLength_, trackEasing_) = (captureLength, captureEasing);
	}

	/// <summary>Moves the view by one update of its world.</summary>
	public void Update()
	{
		switch (trackMode_)
		{
			case TrackMode.Point:
				Travel(trackPoint_);
				if (trackFrame_ > trackLength_)
				{
					trackMode_ = TrackMode.None;
					onTrackFinished_?.Invoke();
				}
				break;
			case TrackMode.Object when trackFrame_ > trackLength_:
				Follow(GetFollowPoint());
				break;
			case TrackMode.Object:
				Travel(GetFollowPoint());
				break;
			case TrackMode.None when IsDrifting:
				Point step = Drift(touchCameraSpeed_ * Friction);
				SetPosition(position_.X + step.X, position_.Y + step.Y);
				break;
		}
		RestrictBorder();
	}

	private void SetOut(TrackMode mode) => (trackMode_, trackBegin_, trackFrame_) = (mode, Center, 0);

	private void Travel(PointF goal)
	{
		trackFrame_++;
		SetCenter((int)Ease(trackBegin_.X, goal.X), (int)Ease(trackBegin_.Y, goal.Y));

		float Ease(float from, float to) => Graph.Easing(from, to, trackLength_, trackFrame_, trackEasing_);
	}

	private void Follow(PointF goal)
	{
		PointF way = (goal - Center) / followSpeed_;
		if (((int)way.X, (int)way.Y) != (0, 0))
			SetPosition(position_.X + (int)way.X, position_.Y + (int)way.Y);
	}

	/// <summary>
	/// Where the object is drawn, on whatever it stands. That is always on whole units, and it would tremble if the view went by
	/// others.
	/// </summary>
	private PointF GetFollowPoint()
	{
		PointF foot = followObject_.Position;
		int floor = followObject_ is MapObject walker
			? walker.GetFloorHeight()
			: World.GetObject<ZvMap>()?.GetFloorHeight(foot.X, foot.Y) ?? 0;
		PointF point = foot + followOffset_;
		return new PointF(float.Round(point.X), float.Round(point.Y - point.H - floor), 0);
	}

	/// <summary>The player moves the view.</summary>
	private void StopFollowing()
	{
		if (IsFollowingTarget())
			trackMode_ = TrackMode.None;
	}
}
