using System;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>What can be seen of a building at a point.</summary>
public partial class ZvBuilding
{
	/// <summary>The depth at which it shows something solid at a point of the world; null where it doesn't.</summary>
	/// <param name="model">What it looks like.</param>
	/// <param name="frame">The frame that is drawn of that.</param>
	public float? FindDepth(ModelCore model, int frame, PointF point)
	{
		Point foot = Map.GetCellPosition(xi_, yi_);
		foot.H = Mapchip.GetFloorHeight() - Mapchip.GetBuildingHeight(this);
		float? depth = model.FindDepth(foot.X, foot.Y, foot.H, frame, Map, point);
		foreach (ChipObject part in Objects)
			if (part.Show && Core.GetSeb(part.Seb) is { } seb && IsSolid(part, seb, point - foot))
				depth = Math.Max(depth ?? float.MinValue, Map.GetDepthLocation(xi_, yi_, ZvMap.DepthLayer.Normal));
		return depth;
	}

	/// <param name="point">From where the building stands.</param>
	private bool IsSolid(ChipObject part, Seb seb, PointF point)
	{
		bool flip = Core.Structure?.IsFlip(Frame) == true;
		int frame = part.PlayFrame;
		float x = point.X - (flip ? -part.Offset.X : part.Offset.X);
		float y = point.Y - point.H - part.Offset.Y + part.Offset.H;
		if (flip && !Seb.IsFlipFrame(frame))
			(frame, x) = (Seb.GetFlipFrame(frame, true), x - Map.SIZE_W);
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
			if (seb.IsSolid(frame, layer, x, y))
				return true;
		return false;
	}
}
