using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.world;

// The world's cursor, moved by keys or by a finger at the edge of the screen. The view goes with it.
public partial class Camera
{
	/// <summary>A finger so near to an edge moves the view.</summary>
	private const int EDGE = 24;

	/// <summary>Updates in a row that have moved it.</summary>
	private int cursorPressCnt_;
	private int lastMoveCursorFrame_ = -1;
	private MoveCursorResult lastMoveCursor_;

	/// <summary>Moves the cursor. A second call in a frame only tells what the first one did.</summary>
	/// <param name="screen">Where the map is on the screen.</param>
	/// <param name="keyEnable">Do keys move it?</param>
	public MoveCursorResult MoveCursor(Rect screen, bool keyEnable)
	{
		int frame = IApplication.TotalFrames;
		if (lastMoveCursorFrame_ == frame)
			return lastMoveCursor_;
		lastMoveCursorFrame_ = frame;
		int keys = keyEnable ? GetHeldKeys() : 0;
		int edges = keys == 0 && !SwipeEnable ? GetTouchedEdges(screen) : 0;
		Point before = World.Cursor;
		Point step = GetCursorStep(keys | edges);
		int bits = edges;
		if ((step.X, step.Y) != (0, 0))
		{
			cursorPressCnt_++;
			if (edges != 0)
				MoveWithView(step);
			else
				MoveByKeys(step);
			touchCameraSpeed_ = default;
			if ((World.Cursor.X, World.Cursor.Y) != (before.X, before.Y))
			{
				bits |= MoveCursorResult.BIT_MOVE;
				StopFollowing();
			}
		}
		else
		{
			cursorPressCnt_ = 0;
			if (IsDrifting)
			{
				DriftCursor();
				bits |= MoveCursorResult.BIT_MOVE;
			}
		}
		return lastMoveCursor_ = new MoveCursorResult((byte)bits, screen);
	}

	private static int GetHeldKeys()
	{
		Canvas canvas = Canvas.GetInstance();
		return (canvas.CheckKeyState(Canvas.KEY_UP) ? MoveCursorResult.BIT_UP : 0)
			| (canvas.CheckKeyState(Canvas.KEY_RIGHT) ? MoveCursorResult.BIT_RIGHT : 0)
			| (canvas.CheckKeyState(Canvas.KEY_DOWN) ? MoveCursorResult.BIT_DOWN : 0)
			| (canvas.CheckKeyState(Canvas.KEY_LEFT) ? MoveCursorResult.BIT_LEFT : 0);
	}

	private static int GetTouchedEdges(Rect screen)
	{
		ZvGameView view = ZvGameView.GetInstance();
		(int x, int y) = (view.lastTouchX, view.lastTouchY);
		return (y < screen.Y + EDGE ? MoveCursorResult.BIT_UP : 0)
			| (x > screen.Right - EDGE ? MoveCursorResult.BIT_RIGHT : 0)
			| (y > screen.Bottom - EDGE ? MoveCursorResult.BIT_DOWN : 0)
			| (x < screen.X + EDGE ? MoveCursorResult.BIT_LEFT : 0);
	}

	/// <summary>The longer it moves, the faster. Up goes before down, and right before left.</summary>
	private Point GetCursorStep(int directions)
	{
		int x = (directions & MoveCursorResult.BIT_RIGHT) != 0 ? 1 : (directions & MoveCursorResult.BIT_LEFT) != 0 ? -1 : 0;
		int y = (directions & MoveCursorResult.BIT_UP) != 0 ? -1 : (directions & MoveCursorResult.BIT_DOWN) != 0 ? 1 : 0;
		(int straight, int diagonal) = cursorPressCnt_ switch
		{
			< 4 => (3, 4),
			<= 20 => (6, 8),
			_ => (12, 10),
		};
		return x != 0 && y != 0 ? new Point(x * diagonal, y * diagonal / 2, 0) : new Point(x * straight, y * straight, 0);
	}

	private void MoveWithView(Point step)
	{
		World.Cursor += step;
		Position += step;
	}

	private void MoveByKeys(Point step)
	{
		Point from = touchCursorRevision_ ? (Point)Center : World.Cursor;
		touchCursorRevision_ = false;
		World.SetCursor(from.X + step.X, from.Y + step.Y);
	}

	private void DriftCursor()
	{
		const float SLOWDOWN = 1.5f;
		Point step = Drift(touchCameraSpeed_ / SLOWDOWN);
		if (SwipeEnable)
			SetCenter(Center.X + step.X, Center.Y + step.Y);
		else
			World.SetCursor(World.Cursor.X + step.X, World.Cursor.Y + step.Y);
	}
}
