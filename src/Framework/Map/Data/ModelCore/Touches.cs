using System;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map.data;

/// <summary>What can be seen of a model at a point, so that a click means what is drawn there.</summary>
public partial class ModelCore
{
	/// <summary>The depth at which its picture shows something solid at a point; null where it doesn't.</summary>
	/// <param name="x">Where it stands, as <see cref="Render(Graphics, int, int, int, int, ZvMap, bool)"/> takes it.</param>
	public float? FindDepth(int x, int y, int h, int frame, ZvMap map, PointF point)
	{
		if (GetSeb() is not { } seb)
			return null;
		bool flip = Seb.IsFlipFrame(frame);
		float dx = point.X - x;
		float? nearest = null;
		foreach (RenderContents.Element element in GetRenderContents(map, frame, false).Elements)
		{
			if (element.ClipW != 0 && (dx < element.ClipX || dx >= element.ClipX + element.ClipW))
				continue;
			for (int layer = element.Start; layer < element.Start + element.Length; layer++)
				if (seb.IsSolid(frame, layer, flip ? dx - map.SIZE_W : dx, point.Y - y + h))
					nearest = Math.Max(nearest ?? float.MinValue, GetDepth(map, x, y, element, DepthLayer, flip));
		}
		return nearest;
	}
}
