using zorva.vessa.type;

namespace zorva.framework.component;

// Borders, the cursor, and places on the screen.
public partial class WorldComponent
{
	/// <summary>How far the cursor stays from the right and the lower border.</summary>
	private const int CURSOR_SIZE = 6;

	/// <summary>By <see cref="Border"/>; NaN for an open side.</summary>
	private readonly float[] border_ = [float.NaN, float.NaN, float.NaN, float.NaN];

	private Point cursor_;

	public enum Border
	{
		Left = 0,
		Top = 1,
		Right = 2,
		Bottom = 3,
	}

	/// <summary>What the player points at. It stays inside the borders, and at its height.</summary>
	public Point Cursor
	{
		get => cursor_;
		set => cursor_ = new Point(
			(int)Limit(value.X, GetBorder(Border.Left), GetBorder(Border.Right) - CURSOR_SIZE),
			(int)Limit(value.Y, GetBorder(Border.Top), GetBorder(Border.Bottom) - CURSOR_SIZE),
			cursor_.H);
	}

	/// <summary>Moves a border, and the view with it. NaN opens the side.</summary>
	public void SetBorder(Border border, float position)
	{
		border_[(int)border] = position;
		Camera.RestrictBorder();
	}

	public float GetBorder(Border border) => border_[(int)border];

	/// <summary>Points at a place, and brings it into the middle of the view.</summary>
	public void SetCursor(int x, int y)
	{
		Cursor = new Point(x, y, 0);
		Camera.Center = new PointF(x, y, 0);
	}

	/// <summary>Points at the middle of the view.</summary>
	public void ResetCursor() => Cursor = (Point)Camera.Center;

	/// <summary>Where a point of the world is in the view.</summary>
	public virtual PointF GetScreenPosition(float x, float y)
	{
		float zoom = Camera.Zoom / 100f;
		return new PointF(zoom * (x - Camera.Position.X), zoom * (y - Camera.Position.Y), 0);
	}

	/// <inheritdoc cref="GetScreenPosition(float, float)"/>
	public virtual RectF GetScreenPosition(RectF rc)
	{
		PointF start = GetScreenPosition(rc.Left, rc.Top);
		PointF size = GetScreenPosition(rc.Right, rc.Bottom) - start;
		return new RectF(start.X, start.Y, size.X, size.Y);
	}

	/// <summary>The point of the world that is at a place in the view.</summary>
	public virtual PointF GetWorldPosition(float x, float y)
	{
		float zoom = Camera.Zoom / 100f;
		return new PointF(x / zoom + Camera.Position.X, y / zoom + Camera.Position.Y, 0);
	}

	/// <summary>Where a point is from the corner of the view, in units of the world.</summary>
	public Point PointToScreen(PointF pts)
	{
		PointF view = Camera.Position;
		return (Point)new PointF(pts.X - view.X, pts.Y - pts.H - (view.Y - view.H), 0);
	}

	/// <inheritdoc cref="PointToScreen"/>
	public Rect RectToScreen(RectF rc)
	{
		Point start = PointToScreen(new PointF(rc.Left, rc.Top, 0));
		Point size = PointToScreen(new PointF(rc.Right, rc.Bottom, 0)) - start;
		return new Rect(start.X, start.Y, size.X, size.Y);
	}

	/// <summary>Puts the cursor anywhere, even beyond the borders.</summary>
	internal void PlaceCursor(PointF point) => cursor_ = (Point)point;

	/// <summary>Keeps a value between two borders, of which the upper one wins. Open ones, NaN, let all pass.</summary>
	internal static float Limit(float value, float low, float high)
	{
		if (value < low)
			value = low;
		return value > high ? high : value;
	}

	protected override void PositionChanged() => FitCamera();

	protected override void SizeChanged() => FitCamera();

	private void FitCamera() => Camera.Viewport = new Rect((int)Position.X, (int)Position.Y, (int)Size.Width, (int)Size.Height);
}
