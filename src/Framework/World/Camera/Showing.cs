using System;
using System.Numerics;
using Host;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.graphics;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.world;

// What the screen shows of the view. Where an update has several pictures, they go on from what the last one showed to the present
// place, or with the pointer that drags the view. All else asks for the present place.
public partial class Camera
{
	/// <summary>How far a drag may get ahead of the updates, in units of the world.</summary>
	private const int REACH = 64;

	/// <summary>How much of the way to the present place an update leaves while the view runs out.</summary>
	private const float REST = 0.35f;

	/// <summary>The left upper corner, and how many units of the world there are for one of the screen.</summary>
	private Vector3 shown_;

	/// <summary>What was shown before the first picture of this update, as a corner and its units.</summary>
	private Vector3 start_;
	private int lastPaint_ = -1;

	/// <summary>What the corner would be with the pointer in the corner of the window, while that drags the view.</summary>
	private Vector2 grip_;
	private bool isGripped_;

	/// <summary>
	/// How far the view went with the last update of a drag. It drifts on faster than that at first, so what is shown of that comes after
	/// it, and never faster than the drag. 0 once it is there.
	/// </summary>
	private float runOut_;

	/// <summary>The last picture's <see cref="IWindow.Progress"/>.</summary>
	private float progress_;

	/// <summary>How much more than the view has to be painted on each side, for the pictures of this update.</summary>
	private (float Left, float Top, float Right, float Bottom) margin_;

	/// <summary>
	/// Where the middle of the view comes to stay that a drag brings to a point, if the game keeps it from some; null if it may be anywhere.
	/// </summary>
	public Func<PointF, PointF> KeepMiddle { get; set; }

	/// <summary>The point of the world in the upper left corner of what is shown.</summary>
	public Vector2 ShownPosition => new(shown_.X, shown_.Y);

	/// <summary>Units of the screen for one of the world in what is shown.</summary>
	internal float ShownScale => 1 / shown_.Z;

	/// <summary>The least zoom that the pictures of this update have.</summary>
	internal int LeastShownZoom => start_.Z > Present.Z ? (int)(100 / start_.Z) : zoom_;

	private Vector3 Present => new(position_.X, position_.Y, 100f / zoom_);

	/// <summary>Does the pointer drag the view?</summary>
	private bool IsDragged => IsTouch() && touchDragCamera_ && !lastStep_.IsEmpty;

	/// <summary>Begins the pictures of an update.</summary>
	internal void StartPictures()
	{
		bool isSmooth = Machine.Current.Window.HasMorePictures;
		Vector3 way = Present - shown_;
		bool isNear = Math.Abs(way.X) <= GetGameWidth() && Math.Abs(way.Y) <= GetGameHeight();
		start_ = isSmooth && isNear && lastPaint_ == IApplication.TotalFrames - 1 ? shown_ : Present;
		lastPaint_ = IApplication.TotalFrames;
		progress_ = 0;
		if (IsDragged)
			TakeGrip();
		isGripped_ = IsDragged;
		GoOn();
		margin_ = isSmooth ? GetMargin() : default;
	}

	/// <summary>Finds what the present picture shows.</summary>
	internal void GoOn()
	{
		IWindow window = Machine.Current.Window;
		shown_ = !window.HasMorePictures ? Present
			: IsDragged ? GetDraggedView()
			: IsFollowingTarget() ? GetFollowingView()
			: IsRunningOut() ? GetRunningOutView(window.Progress - progress_)
			: Vector3.Lerp(start_, Present, window.Progress);
		progress_ = window.Progress;
	}

	/// <summary>The part of the world that has to be painted.</summary>
	/// <param name="width">Of what is seen from the present place.</param>
	internal RectF GetPainted(float width, float height) => new(
		position_.X - margin_.Left, position_.Y - margin_.Top, width + margin_.Left + margin_.Right, height + margin_.Top + margin_.Bottom);

	private (float Left, float Top, float Right, float Bottom) GetMargin()
	{
		float reach = IsDragged ? REACH : 0;
		float right = start_.X + Viewport.Width * start_.Z - position_.X - GetGameWidth();
		float bottom = start_.Y + Viewport.Height * start_.Z - position_.Y - GetGameHeight();
		return (
			Math.Max(position_.X - start_.X, 0) + reach, Math.Max(position_.Y - start_.Y, 0) + reach,
			Math.Max(right, 0) + reach + 1, Math.Max(bottom, 0) + reach + 1);
	}

	/// <summary>
	/// Drags go by whole units, so the view may be that much off the pointer. What is more has another reason, such as the end of the world,
	/// and the pointer takes hold of another point.
	/// </summary>
	private void TakeGrip()
	{
		Vector2 grip = new Vector2(position_.X, position_.Y) + Machine.Current.Input.Pointer * GetPointerUnit();
		Vector2 tolerance = new(1 + Present.Z);
		grip_ = isGripped_ ? Vector2.Clamp(grip_, grip - tolerance, grip + tolerance) : grip;
	}

	/// <summary>Goes by the same units as what it follows.</summary>
	private Vector3 GetFollowingView()
	{
		Vector3 way = Present - start_;
		return Present - new Vector3(Way.GetRest(new Vector2(way.X, way.Y)), 0);
	}

	/// <summary>Does only the drift move the view? What else does is faster, or zooms.</summary>
	private bool IsRunningOut()
	{
		const int FASTEST = 4;
		Vector3 way = Present - shown_;
		if (way.Z != 0 || way.Length() > FASTEST * runOut_ || way.Length() < 0.5f && !IsDrifting)
			runOut_ = 0;
		return runOut_ > 0;
	}

	/// <param name="time">How much of an update has passed since the last picture.</param>
	private Vector3 GetRunningOutView(float time)
	{
		Vector3 step = (Present - shown_) * (1 - MathF.Pow(REST, time));
		return shown_ + step * Math.Min(1, runOut_ * time / Math.Max(step.Length(), 1e-3f));
	}

	private Vector3 GetDraggedView()
	{
		Vector2 present = new(position_.X, position_.Y);
		Vector2 view = Vector2.Clamp(
			grip_ - Machine.Current.Input.NextPointer * GetPointerUnit(), present - new Vector2(REACH), present + new Vector2(REACH));
		(int width, int height) = (GetGameWidth(), GetGameHeight());
		PointF middle = new(view.X + width / 2, view.Y + height / 2, 0);
		middle = KeepMiddle?.Invoke(middle) ?? middle;
		return new Vector3(
			Restrict(middle.X - width / 2, WorldComponent.Border.Left, WorldComponent.Border.Right, width),
			Restrict(middle.Y - height / 2, WorldComponent.Border.Top, WorldComponent.Border.Bottom, height),
			Present.Z);
	}

	/// <summary>Units of the world for a pixel of the window.</summary>
	private float GetPointerUnit() => Present.Z * 100 / ZvGameView.GetInstance().GetScaleRatio();
}
