using System.Numerics;
using zorva.vessa.graphics;

namespace zorva.framework.component;

// Between two updates, the picture of the world is painted again from what was recorded, for where the view is by then.
public partial class WorldComponent
{
	/// <summary>Brings the picture to its place. It is painted for whole units, so that less than one is left.</summary>
	private readonly Motion pictureMotion_ = new();

	/// <summary>The upper left corner of the view, and how large a unit of it is, in pixels of the screen.</summary>
	private Vector2 corner_;
	private float unit_ = 1;

	/// <summary>Moves with the view what is drawn on the screen where the view will be at the end of the update.</summary>
	public Motion Motion { get; } = new();

	/// <summary>Shows the world where the view is by now.</summary>
	public void GoOn()
	{
		if (Offscreen.Object is not { } picture)
			return;
		Camera.GoOn();
		FitMotions();
		picture.Shift = GetShift();
		picture.GoOn();
	}

	private static Vector2 Floor(Vector2 point) => new(float.Floor(point.X), float.Floor(point.Y));

	private Vector2 GetShift() => GetPresent() - Floor(Camera.ShownPosition);

	private Vector2 GetPresent() => new(Camera.Position.X, Camera.Position.Y);

	private void FitMotions()
	{
		float size = Camera.ShownScale * 100 / Camera.Zoom;
		Vector2 shown = Camera.ShownPosition;
		pictureMotion_.Transform = Create(Floor(shown) - shown);
		Motion.Transform = Create(GetPresent() - shown);

		// Whole pixels of the screen keep letters sharp.
		Matrix3x2 Create(Vector2 way)
		{
			way *= Camera.ShownScale * unit_;
			return Matrix3x2.CreateScale(size, corner_) * Matrix3x2.CreateTranslation(float.Round(way.X), float.Round(way.Y));
		}
	}
}
