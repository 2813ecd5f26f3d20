using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.util;

/// <summary>Draws sprites that belong to a building, turned as it is.</summary>
public static class SebEx
{
	/// <summary>Mirrors a frame, and moves it by a cell, if the building doesn't look as its model does.</summary>
	public static void Rotate(ZvBuilding b, ref float x, ref int frame)
	{
		if (b.GetRotation() == b.GetRotationBase())
			return;
		frame = Seb.GetFlipFrame(frame, !Seb.IsFlipFrame(frame));
		x += b.Map.Setting.ViewMode.ChipSize.Width;
	}

	public static void Render(Seb seb, Graphics g, float x, float y, int frame, ZvBuilding b, int layer) =>
		Render(seb, g, x, y, float.NaN, frame, b, layer);

	/// <param name="depth">What has a greater one lies in front; not a number for the sprite's own.</param>
	public static void Render(Seb seb, Graphics g, float x, float y, float depth, int frame, ZvBuilding b, int layer)
	{
		Rotate(b, ref x, ref frame);
		seb.RenderLayer(g, x, y, depth, frame, layer);
	}

	public static void Render(Seb seb, Graphics g, PointF pos, int frame, ZvBuilding b, int layer) =>
		Render(seb, g, pos.X, pos.Y - pos.H, frame, b, layer);

	/// <inheritdoc cref="Render(Seb, Graphics, float, float, float, int, ZvBuilding, int)"/>
	public static void Render(Seb seb, Graphics g, PointF pos, float depth, int frame, ZvBuilding b, int layer) =>
		Render(seb, g, pos.X, pos.Y - pos.H, depth, frame, b, layer);

	public static void Draw(Seb seb, Graphics g, float x, float y, int frame, ZvBuilding b, int layer)
	{
		Rotate(b, ref x, ref frame);
		seb.Draw(g, x, y, frame, layer);
	}

	public static void Draw(Seb seb, Graphics g, PointF pos, int frame, ZvBuilding b, int layer) =>
		Draw(seb, g, pos.X, pos.Y - pos.H, frame, b, layer);
}
