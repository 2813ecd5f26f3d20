using zorva.vessa.type;

namespace zorva.vessa.surface;

/// <summary>What a touch does to a rectangle. The surface uses it again, so it is only valid until the next update.</summary>
public class TouchEvent
{
	public const int TYPE_DOWN = 0;
	public const int TYPE_UP = 1;

	/// <summary>The touch comes onto the rectangle.</summary>
	public const int TYPE_ENTER = 2;
	public const int TYPE_LEAVE = 3;

	/// <summary>It moves on a rectangle that it didn't go down on.</summary>
	public const int TYPE_MOVE = 4;
	public const int TYPE_CLICK = 5;

	/// <summary>It leaves the rectangle that it went down on.</summary>
	public const int TYPE_LOST = 6;

	/// <summary><see cref="dx"/> and <see cref="dy"/> tell how far it is from where it went down.</summary>
	public const int TYPE_DRAG = 7;

	/// <summary><see cref="dx"/> and <see cref="dy"/> tell by how many steps of the grid it moved.</summary>
	public const int TYPE_GRID_DRAG = 8;

	/// <summary><see cref="dx"/> and <see cref="dy"/> tell the column and row that it is on.</summary>
	public const int TYPE_CELL_DRAG = 9;

	/// <summary>The rectangle isn't there any more. Comes without a position.</summary>
	public const int TYPE_CANCEL = 10;
	public const int TYPE_PINCH_START = 11;

	/// <summary><see cref="pinch"/> tells by how much two fingers went apart.</summary>
	public const int TYPE_PINCH = 12;

	/// <summary>Comes with every update while the touch is on the rectangle.</summary>
	public const int TYPE_ON = 13;

	public int type;

	/// <summary>The touch in the surface's own pixels.</summary>
	public int x;
	public int y;
	public int dx;
	public int dy;

	/// <summary>Pixels of the screen a second.</summary>
	public float speedX;
	public float speedY;

	/// <summary>
	/// Does the touch let go of the rectangle that it went down on? Only then was that pressed: a touch from elsewhere may end there, too.
	/// </summary>
	public bool endsPress;
	public int pinch;

	/// <summary>Where the two fingers of a pinch were at its start, in pixels of the screen.</summary>
	public (Point First, Point Second) pinchPointBegin_;
	public (Point First, Point Second) pinchPointNow_;
	public TouchComponent component;

	public TouchEvent()
	{
	}

	public TouchEvent(int type, TouchComponent component) => Init(type, component);

	/// <summary>Is the touch on the rectangle after an event of this type?</summary>
	public static bool IsPositive(int type) =>
		type is TYPE_DOWN or TYPE_ENTER or TYPE_MOVE or TYPE_DRAG or TYPE_GRID_DRAG or TYPE_CELL_DRAG;

	public bool IsPositive() => IsPositive(type);

	public override string ToString() =>
		$"TouchEvent:{GetTypeName()}" + (component == null ? ":component=" : $" ({component.id},{component.value})");

	internal void Init(int type, TouchComponent component)
	{
		this.type = type;
		this.component = component;
		x = y = dx = dy = pinch = 0;
		speedX = speedY = 0;
		endsPress = false;
		pinchPointBegin_ = pinchPointNow_ = default;
	}

	private string GetTypeName() => type switch
	{
		TYPE_DOWN => nameof(TYPE_DOWN),
		TYPE_UP => nameof(TYPE_UP),
		TYPE_ENTER => nameof(TYPE_ENTER),
		TYPE_LEAVE => nameof(TYPE_LEAVE),
		TYPE_MOVE => nameof(TYPE_MOVE),
		TYPE_CLICK => nameof(TYPE_CLICK),
		TYPE_LOST => nameof(TYPE_LOST),
		TYPE_DRAG => nameof(TYPE_DRAG),
		TYPE_GRID_DRAG => nameof(TYPE_GRID_DRAG),
		TYPE_CELL_DRAG => nameof(TYPE_CELL_DRAG),
		TYPE_CANCEL => nameof(TYPE_CANCEL),
		TYPE_ON => nameof(TYPE_ON),
		_ => $"NONE[{type}]",
	};
}
