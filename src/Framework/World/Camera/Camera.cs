using java.io;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.world;

/// <summary>
/// The view of a world. It follows drags and drifts on, goes by itself to a point or after an object, and zooms about its
/// middle.
/// </summary>
public partial class Camera
{
	private const int ZOOM_MIN = 50;
	private const int ZOOM_MAX = 200;

	private PointF position_;
	private int zoom_ = 100;
	private int zoomMin_ = ZOOM_MIN;
	private int zoomMax_ = ZOOM_MAX;

	public Camera(WorldComponent world)
	{
		World = world;
		ZvGameView view = ZvGameView.GetInstance();
		Viewport = new Rect(0, 0, view.GetGameWidth(), view.GetGameHeight());
		shown_ = start_ = Present;
	}

	public WorldComponent World { get; }

	/// <summary>Where the view is on the screen.</summary>
	public Rect Viewport { get; set; }

	/// <summary>The point of the world in the upper left corner, in whole units so that the ground doesn't flicker.</summary>
	public PointF Position
	{
		get => position_;
		set
		{
			(position_.X, position_.Y) = ((int)value.X, (int)value.Y);
			RestrictBorder();
		}
	}

	/// <summary>The point of the world in the middle.</summary>
	public PointF Center
	{
		get => new(position_.X + GetGameWidth() / 2, position_.Y + GetGameHeight() / 2, 0);
		set => Position = new PointF(value.X - GetGameWidth() / 2, value.Y - GetGameHeight() / 2, 0);
	}

	/// <summary>In percent. The middle stays where it is.</summary>
	public int Zoom
	{
		get => zoom_;
		set
		{
			value = ZvUtil.Clamp(value, zoomMin_, zoomMax_);
			if (value == zoom_)
				return;
			(int width, int height) = (GetGameWidth(), GetGameHeight());
			zoom_ = value;
			FitPinch();
			SetPosition((int)position_.X - (GetGameWidth() - width) / 2, (int)position_.Y - (GetGameHeight() - height) / 2);
		}
	}

	/// <summary>Moves the view, and the world's cursor into its middle, unless that stays where it is.</summary>
	public void SetPosition(float x, float y)
	{
		Position = new PointF(x, y, 0);
		if (!IsCursorFixed)
			World.PlaceCursor(Center);
	}

	/// <inheritdoc cref="SetPosition"/>
	public void SetCenter(float x, float y) => SetPosition(x - GetGameWidth() / 2, y - GetGameHeight() / 2);

	/// <summary>The least and the greatest zoom.</summary>
	public int[] GetScaleRange() => [zoomMin_, zoomMax_];

	public int GetScaleMin() => zoomMin_;

	public int GetScaleMax() => zoomMax_;

	/// <param name="ratio">In percent; below 1 for the usual one.</param>
	public void SetZoomMin(int ratio) => zoomMin_ = ratio < 1 ? ZOOM_MIN : ratio;

	/// <inheritdoc cref="SetZoomMin"/>
	public void SetZoomMax(int ratio) => zoomMax_ = ratio < 1 ? ZOOM_MAX : ratio;

	/// <summary>How much of the world can be seen.</summary>
	public int GetGameWidth() => Viewport.Width * 100 / zoom_;

	/// <inheritdoc cref="GetGameWidth"/>
	public int GetGameHeight() => Viewport.Height * 100 / zoom_;

	/// <summary>Can a point of the world be seen?</summary>
	public bool CheckHitPoint(float x, float y) =>
		ZorvaMath.CheckHitPointRect(x, y, position_.X, position_.Y, GetGameWidth(), GetGameHeight());

	/// <summary>Can any of a rectangle be seen, or come into view before it is painted again?</summary>
	public bool CheckHitRect(float x, float y, float width, float height) =>
		ZorvaMath.CheckHitRect(new RectF(x, y, width, height), GetPainted(GetGameWidth(), GetGameHeight()));

	/// <summary>Keeps the view inside the world's borders. A world that is smaller than the view stays in its middle.</summary>
	public void RestrictBorder()
	{
		position_.X = (int)Restrict(position_.X, WorldComponent.Border.Left, WorldComponent.Border.Right, GetGameWidth());
		position_.Y = (int)Restrict(position_.Y, WorldComponent.Border.Top, WorldComponent.Border.Bottom, GetGameHeight());
	}

	public virtual void Serialize(OutputStream stream)
	{
		StreamUtil.WritePointF(stream, position_);
		StreamUtil.WriteRect(stream, Viewport);
		StreamUtil.WriteFloat(stream, Friction);
		StreamUtil.WriteInt(stream, zoom_);
	}

	/// <summary>The place on the screen stays that of now.</summary>
	public virtual void Deserialize(InputStream stream)
	{
		position_ = StreamUtil.ReadPointF(stream);
		StreamUtil.ReadRect(stream);
		Friction = StreamUtil.ReadFloat(stream);
		zoom_ = ZvUtil.Clamp(StreamUtil.ReadInt(stream), zoomMin_, zoomMax_);
		FitPinch();
	}

	private float Restrict(float value, WorldComponent.Border first, WorldComponent.Border last, int size)
	{
		(float low, float high) = (World.GetBorder(first), World.GetBorder(last));
		return high - low < size
			? low + (high - low) * 0.5f - size / 2
			: WorldComponent.Limit(value, low, high - size);
	}
}
