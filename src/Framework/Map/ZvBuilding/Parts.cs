using System.Collections.Generic;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>The animated parts of a building, and values that go with them.</summary>
public partial class ZvBuilding
{
	/// <summary>From the building's own depth to parts that lie behind it.</summary>
	private const float BACK = -0.2f;

	/// <summary>The part that is being drawn, the same object for all.</summary>
	private static readonly RenderObjectData renderObjectData_ = new();

	/// <summary>In the order of its model's.</summary>
	public List<ChipObject> Objects { get; set; } = [];

	public Dictionary<string, int> Values { get; set; }

	public int GetParameter(string key, int defaultValue) => Values.GetValueOrDefault(key, defaultValue);

	public void SetParameter(string key, int value) => Values[key] = value;

	/// <summary>Makes all parts as its model has them, and forgets all values.</summary>
	public void ResetObjects()
	{
		foreach (ChipObject part in Objects)
			part.Reset();
		Values.Clear();
	}

	/// <summary>The part at a place in the list, or null.</summary>
	public ChipObject FindObject(int index) => (uint)index < (uint)Objects.Count ? Objects[index] : null;

	/// <summary>Called before a part is drawn.</summary>
	/// <returns>False when it isn't to be drawn.</returns>
	public virtual bool OnRenderObject(Graphics g, Point pos, Seb seb, int frame, RenderObjectData data) => true;

	/// <summary>Draws its parts, and then what its extension adds.</summary>
	/// <param name="h">The height on which it stands.</param>
	public void RenderObjects(Graphics g, int h, int frame)
	{
		Point foot = Map.GetCellPosition(xi_, yi_);
		using (new ModelCore.PartsMode())
		{
			foreach (ChipObject part in Objects)
				if (part.Show && Core.GetSeb(part.Seb) is { } seb)
					RenderObject(g, foot, h, part, seb);
		}
		extension_?.Render(g, Mapchip, new Point(foot.X, foot.Y, h), frame);
	}

	/// <summary>Draws a frame of any sprite as a part of it.</summary>
	/// <param name="h">The height on which the building stands.</param>
	/// <param name="depthLayer">In front of what stands on its cells, or among that.</param>
	/// <param name="offset">From where the building stands.</param>
	public void RenderSeb(
		Graphics g, int h, Seb seb, int frame, ZvMap.DepthLayer depthLayer, float depthOffset, Point offset)
	{
		Point foot = Map.GetCellPosition(xi_, yi_);
		int x = Core.Structure?.IsFlip(Frame) == true ? -offset.X : offset.X;
		Core.RenderSeb(g, foot.X + x, foot.Y + offset.Y, h + offset.H, Frame, seb, frame, Map, depthLayer, depthOffset);
	}

	/// <summary>Draws a frame of any sprite as a part of it, at a point of the screen.</summary>
	public void RenderSeb(Graphics g, int x, int y, int h, Seb seb, int frame, ZvMap.DepthLayer depthLayer) =>
		Core.RenderSeb(g, x, y, h, Frame, seb, frame, Map, depthLayer, 0);

	/// <summary>Draws a frame of any sprite as a part of it, turned as its animated parts are.</summary>
	/// <inheritdoc cref="RenderSeb(Graphics, int, Seb, int, ZvMap.DepthLayer, float, Point)"/>
	public void RenderSeb2(
		Graphics g, int h, Seb seb, int frame, ZvMap.DepthLayer depthLayer, float depthOffset, Point offset)
	{
		using ModelCore.PartsMode mode = new();
		RenderSeb(g, h, seb, frame, depthLayer, depthOffset, offset);
	}

	/// <inheritdoc cref="RenderSeb2(Graphics, int, Seb, int, ZvMap.DepthLayer, float, Point)"/>
	public void RenderSeb2(Graphics g, int x, int y, int h, Seb seb, int frame, ZvMap.DepthLayer depthLayer)
	{
		using ModelCore.PartsMode mode = new();
		RenderSeb(g, x, y, h, seb, frame, depthLayer);
	}

	/// <summary>Copies the parts of its model.</summary>
	private void MakeObjects()
	{
		Objects = [];
		foreach (ChipObject original in GetFrameSet()?.Objects ?? [])
		{
			ChipObject part = original.Clone();
			(part.original_, part.building_) = (original, this);
			Objects.Add(part);
		}
	}

	private void RenderObject(Graphics g, Point foot, int h, ChipObject part, Seb seb)
	{
		int frame = part.PlayFrame;
		RenderObjectData data = renderObjectData_;
		(data.Building, data.H, data.Seb, data.Frame, data.Object) = (this, h, seb, frame, part);
		data.DepthLayer = part.Layer == ChipObject.Layers.Front ? ZvMap.DepthLayer.Top : ZvMap.DepthLayer.Normal;
		data.DepthOffset = part.Layer == ChipObject.Layers.Back ? BACK : 0;
		data.Offset = part.Offset;
		Point pos = foot + part.Offset + new Point(0, 0, h);
		g.PushRenderMode();
		try
		{
			if (part.Alpha != 255)
				g.SetRenderMode(Graphics.OP_ADD, part.Alpha);
			if (!OnRenderObject(g, pos, seb, frame, data))
				return;
			data.Render(g);
			extension_?.OnRenderObject(g, part.Id, pos, seb, frame);
		}
		finally
		{
			g.PopRenderMode();
		}
	}

	/// <summary>An animated part that is being drawn.</summary>
	public class RenderObjectData
	{
		public ZvBuilding Building { get; set; }

		/// <summary>The height on which the building stands.</summary>
		public int H { get; set; }
		public Seb Seb { get; set; }
		public int Frame { get; set; }
		public ZvMap.DepthLayer DepthLayer { get; set; }
		public float DepthOffset { get; set; }
		public Point Offset { get; set; }
		public ChipObject Object { get; set; }

		public void Render(Graphics g) => Building.RenderSeb(g, H, Seb, Frame, DepthLayer, DepthOffset, Offset);
	}
}
