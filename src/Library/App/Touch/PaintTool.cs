using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

/// <summary>
/// Measures for a developer: with shift held, the left button draws rectangles over a surface or moves their corners, and
/// the right one deletes them.
/// </summary>
internal sealed class PaintTool
{
	/// <summary>How near to a corner the mouse takes hold of it, in the surface's own pixels.</summary>
	private const float HANDLE_DISTANCE = 6;

	/// <summary>Two opposite corners each. The second one follows the mouse.</summary>
	private readonly List<(Vector2 Fixed, Vector2 Moving)> paintRects_ = [];

	/// <summary>The one that is being drawn or changed; -1 for none.</summary>
	private int currentPaintRect_ = -1;

	private static bool IsShift => KInput.GetKey(Key.LeftShift) || KInput.GetKey(Key.RightShift);

	public void Update(SurfaceBase surface)
	{
		IInput input = Machine.Current.Input;
		Vector2 mouse = GetMouse(surface);
		Vector2 size = new Vector2(surface.GetWidth(), surface.GetHeight()) * 100 / surface.GetScaleRatio();
		Vector2 inside = Vector2.Clamp(mouse, Vector2.Zero, size);
		if (!IsShift)
			currentPaintRect_ = -1;
		else if (input.IsPressed(PointerButton.Left))
			Grab(mouse, inside);
		else if (input.IsPressed(PointerButton.Right) && paintRects_.Count > 0)
		{
			paintRects_.RemoveAt(currentPaintRect_ < 0 ? paintRects_.Count - 1 : currentPaintRect_);
			currentPaintRect_ = -1;
		}
		else if (input.IsHeld(PointerButton.Left) && currentPaintRect_ >= 0)
			paintRects_[currentPaintRect_] = (paintRects_[currentPaintRect_].Fixed, inside);
		else
			currentPaintRect_ = -1;
	}

	/// <summary>Draws the rectangles with their places and sizes.</summary>
	public void Draw(Graphics g, SurfaceBase surface)
	{
		GetSelectPaintPoint(GetMouse(surface), out int hoveredRect, out int hoveredHandle);
		for (int i = 0; i < paintRects_.Count; i++)
		{
			Rect rect = GetPaintRect(paintRects_[i]);
			g.DrawRect2(rect.X - 1, rect.Y - 1, rect.Width + 2, rect.Height + 2, Graphics.GetColorOfRGB(255, 0, 0));
			for (int handle = 0; handle < 4 && i != currentPaintRect_ && IsShift; handle++)
			{
				bool hovered = currentPaintRect_ < 0 && (hoveredRect, hoveredHandle) == (i, handle);
				Vector2 place = GetPaintHandlePoint(rect, handle) - new Vector2(0.5f);
				g.FillRect(place.X, place.Y, 2, 2, hovered ? -1 : Graphics.GetColorOfRGB(255, 150, 255));
			}
			DrawLabels(g, surface, rect);
		}
	}

	private void Grab(Vector2 mouse, Vector2 inside)
	{
		if (GetSelectPaintPoint(mouse, out currentPaintRect_, out int handle))
		{
			Rect rect = GetPaintRect(paintRects_[currentPaintRect_]);
			paintRects_[currentPaintRect_] = (GetCorner(rect, handle ^ 2), GetCorner(rect, handle));
		}
		else
		{
			currentPaintRect_ = paintRects_.Count;
			paintRects_.Add((inside, inside));
		}
	}

	/// <summary>Finds the handle next to the mouse. Both numbers are -1 when none is near.</summary>
	private bool GetSelectPaintPoint(Vector2 mouse, out int rectIndex, out int handleIndex)
	{
		float nearest = HANDLE_DISTANCE * HANDLE_DISTANCE;
		(rectIndex, handleIndex) = (-1, -1);
		for (int i = 0; i < paintRects_.Count; i++)
		{
			Rect rect = GetPaintRect(paintRects_[i]);
			for (int handle = 0; handle < 4; handle++)
			{
				float distance = Vector2.DistanceSquared(mouse, GetPaintHandlePoint(rect, handle));
				if (distance > nearest)
					continue;
				nearest = distance;
				(rectIndex, handleIndex) = (i, handle);
			}
		}
		return rectIndex >= 0;
	}

	private static void DrawLabels(Graphics g, SurfaceBase surface, Rect rect)
	{
		const int FONT = 6;
		g.PushFont(FONT);
		int height = g.GetFont().GetHeight();
		DrawLabel($"{rect.X},{rect.Y}", rect.X, int.Max(rect.Y - height - 1, 0));
		string size = $"{rect.Width}x{rect.Height}";
		float bottom = surface.GetHeight() * 100 / surface.GetScaleRatio();
		DrawLabel(size, rect.X + rect.Width - g.StringWidth(size), float.Min(rect.Y + rect.Height + 1, bottom - height));
		g.PopFont();

		void DrawLabel(string text, float x, float y)
		{
			g.FillRect(x - 0.5f, y - 0.5f, g.StringWidth(text) + 1, height + 1, Graphics.GetColorOfRGB(0, 0, 0, 150));
			g.SetColor(-1);
			g.DrawString(text, x, y);
		}
	}

	/// <summary>In the surface's own pixels.</summary>
	private static Vector2 GetMouse(SurfaceBase surface) =>
		(Machine.Current.Input.Pointer - new Vector2(surface.GetX(), surface.GetY())) * 100 / surface.GetScaleRatio();

	private static Rect GetPaintRect((Vector2 Fixed, Vector2 Moving) corners)
	{
		// The small addend keeps a pixel that should be whole from falling to the one before.
		Vector2 start = Vector2.Min(corners.Fixed, corners.Moving) + new Vector2(0.1f);
		Vector2 end = Vector2.Max(corners.Fixed, corners.Moving) + new Vector2(0.1f);
		return new Rect((int)start.X, (int)start.Y, (int)end.X - (int)start.X, (int)end.Y - (int)start.Y);
	}

	/// <summary>The corners go round from the top left; the opposite of one is two further.</summary>
	private static Vector2 GetCorner(Rect rect, int corner) => new(
		corner is 1 or 2 ? rect.X + rect.Width : rect.X,
		corner >= 2 ? rect.Y + rect.Height : rect.Y);

	/// <summary>Handles lie just outside the rectangle.</summary>
	private static Vector2 GetPaintHandlePoint(Rect rect, int corner) =>
		GetCorner(rect, corner) - new Vector2(corner is 0 or 3 ? 1 : 0, corner < 2 ? 1 : 0);
}
