using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>How a model is drawn among all else that stands on a map.</summary>
public partial class ModelCore
{
	/// <summary>Images are cut to strips, which are as high as anything can be.</summary>
	private const int STRIP_HEIGHT = 2000;

	/// <summary>What belongs to a model lies just in front of it.</summary>
	private const float PART_DEPTH = 0.1f;

	/// <summary>From there to parts that lie behind the model.</summary>
	private const float BACK_DEPTH = -0.2f;

	/// <summary>Is a building drawing its animated parts? They look as the structure of its model does.</summary>
	public static bool RenderObject { get; set; }

	private ZvMap.DepthLayer DepthLayer =>
		Check(Flags.Underlayer) ? ZvMap.DepthLayer.Under
		: Check(Flags.Closed) ? ZvMap.DepthLayer.Top
		: Check(Flags.Lowest) ? ZvMap.DepthLayer.Back
		: ZvMap.DepthLayer.Normal;

	/// <summary>Draws it where it stands on a cell.</summary>
	/// <param name="h">The height of its foot.</param>
	/// <param name="renderObjects">Draw its animated parts too.</param>
	public void Render(Graphics g, ZvMapChip mc, int h, int frame, Point offset = default, bool renderObjects = false) =>
		RenderShading(g, mc, h, frame, ShadeStyles.None, 0, offset, renderObjects);

	/// <summary>Draws it where it stands on a cell, in the light of that.</summary>
	/// <param name="emissiveColor">With what it shines by itself.</param>
	/// <inheritdoc cref="Render(Graphics, ZvMapChip, int, int, Point, bool)"/>
	public void RenderShading(
		Graphics g, ZvMapChip mc, int h, int frame, ShadeStyles shadeStyle, int emissiveColor, Point offset = default,
		bool renderObjects = false)
	{
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("ModelCore.Render") };
		bool lit = shadeStyle == ShadeStyles.Surface
			&& (g.GetBlendMode() != Graphics.BLEND_NONE || mc.SurfaceColor != Graphics.WHITE);
		if (lit)
			g.PushBlendMode(Graphics.BLEND_LIGHT, mc.GetSurfaceColor(emissiveColor));
		try
		{
			Point position = mc.Map.GetCellPosition(mc.Xi, mc.Yi);
			if (mc.Depth.IsEmpty || GetSize(frame) is not { Width: 1, Height: 1 })
				Render(g, position.X, position.Y, h, frame, mc.Map, mc, shadeStyle, offset, renderObjects);
			else
				RenderHalves(g, mc, position + offset, h + offset.H, frame, shadeStyle, renderObjects);
		}
		finally
		{
			if (lit)
				g.PopBlendMode();
		}
	}

	/// <summary>Draws it at a point of the screen, as if it stood on the cell there.</summary>
	/// <inheritdoc cref="Render(Graphics, ZvMapChip, int, int, Point, bool)"/>
	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map, bool renderObjects = false) =>
		Render(g, x, y, h, frame, map, null, ShadeStyles.None, default, renderObjects);

	/// <param name="mc">The cell whose light falls on it; null for none.</param>
	/// <param name="offset">Moves it, and leaves its depth.</param>
	/// <inheritdoc cref="Render(Graphics, int, int, int, int, ZvMap, bool)"/>
	public void Render(
		Graphics g, int x, int y, int h, int frame, ZvMap map, ZvMapChip mc, ShadeStyles shade, Point offset, bool renderObjects)
	{
		if (GetSeb() is not { } seb)
			return;
		bool flip = Seb.IsFlipFrame(frame);
		Point at = new(x + offset.X, y + offset.Y - h - offset.H, 0);
		foreach (RenderContents.Element element in GetRenderContents(map, frame, false).Elements)
		{
			PushStrip(g, element, at);
			g.SetDepth(GetDepth(map, x, y, element, DepthLayer, flip));
			for (int layer = element.Start; layer < element.Start + element.Length; layer++)
			{
				int left = flip ? at.X + map.SIZE_W : at.X;
				if (shade == ShadeStyles.Point && mc != null)
					DrawShadeChip(g, left, at.Y, mc, frame, layer, true, true);
				else
					seb.DrawFrame(g, left, at.Y, seb.img, frame, layer);
			}
			g.PopImageClip();
		}
		if (!renderObjects)
			return;
		foreach (ChipObject part in GetFrameSet(frame)?.Objects ?? [])
		{
			if (!part.Show || GetSeb(part.Seb) is not { } sprite)
				continue;
			Point place = new Point(x, y, h) + offset + part.Offset;
			RenderSeb(
				g, place.X, place.Y, place.H, frame, sprite, part.Frame, map,
				part.Layer == ChipObject.Layers.Front ? ZvMap.DepthLayer.Top : ZvMap.DepthLayer.Normal,
				part.Layer == ChipObject.Layers.Back ? BACK_DEPTH : 0);
		}
	}

	/// <summary>Draws a frame of any sprite as a part of the model.</summary>
	/// <param name="modelFrame">The frame that the model shows.</param>
	/// <param name="depthLayer">In front of what stands on its cells, or among that.</param>
	public void RenderSeb(
		Graphics g, int x, int y, int h, int modelFrame, Seb seb, int frame, ZvMap map, ZvMap.DepthLayer depthLayer,
		float depthOffset)
	{
		bool flip = RenderObject ? Structure?.IsFlip(modelFrame) == true : Seb.IsFlipFrame(modelFrame);
		int left = x;
		if (flip && !Seb.IsFlipFrame(frame))
			(frame, left) = (Seb.GetFlipFrame(frame, true), x + map.SIZE_W);
		DepthInfo[] groups = seb.GetDepthInfo(frame, 1, int.MaxValue, map.Setting.IgnoreDepth) ?? [];
		bool isDefault = false;
		foreach (DepthInfo group in groups)
		{
			isDefault |= group.isDefaultDepth;
			if (!group.isDefaultDepth)
				seb.Render(g, new PointF(left, y, h), y, frame, group);
		}
		if (!isDefault || GetRenderContents(map, modelFrame, depthLayer == ZvMap.DepthLayer.Top) is not { } contents)
			return;
		foreach (RenderContents.Element element in contents.Elements)
		{
			if (element.HasOwnDepth)
				continue;
			PushStrip(g, element, new Point(x, y - h, 0));
			g.SetDepth(GetDepth(map, x, y, element, depthLayer, false) + PART_DEPTH + depthOffset);
			foreach (DepthInfo group in groups)
			{
				int end = group.isDefaultDepth ? group.start + group.length : group.start;
				for (int layer = group.start; layer < end; layer++)
					seb.DrawFrame(g, left, y - h, seb.img, frame, layer);
			}
			g.PopImageClip();
		}
	}

	/// <summary>Cuts images to a strip, if it is one.</summary>
	private static void PushStrip(Graphics g, RenderContents.Element element, Point at)
	{
		g.PushImageClip();
		if (element.ClipW != 0)
			g.SetImageClip(at.X + element.ClipX, at.Y - STRIP_HEIGHT / 2, element.ClipW, STRIP_HEIGHT);
	}

	/// <summary>The depth of a piece of a model that stands at a point.</summary>
	private static float GetDepth(
		ZvMap map, int x, int y, RenderContents.Element element, ZvMap.DepthLayer layer, bool flip)
	{
		if (map.DepthMode != ZvMap.DepthModes.Delux)
			return element.Depth + y;
		if (element.HasOwnDepth)
		{
			DepthInfo own = element.DepthInfo;
			return map.GetDepthPosition(flip ? x + map.SIZE_W - own.x : x + own.x, y + own.y, 0);
		}
		Location cell = map.GetCellLocation(x + map.SIZE_W / 2, y + map.SIZE_H / 2);
		return map.GetDepthLocation(cell, layer) + element.Depth;
	}

	/// <summary>Draws it on a cell that a model of several cells covers, in front of or behind which each half may lie.</summary>
	private void RenderHalves(
		Graphics g, ZvMapChip mc, Point at, int h, int frame, ShadeStyles shade, bool renderObjects)
	{
		ZvMap map = mc.Map;
		float depth = map.GetDepthOffset(DepthLayer) - map.GetDepthOffset(ZvMap.DepthLayer.Normal) + mc.Depth.DepthShift * 0.1f;
		if (mc.Depth.Left == mc.Depth.Right)
		{
			Draw(mc.Depth.Left, true, true);
			return;
		}
		int middle = at.X + map.ViewMode.XStep.X;
		g.PushImageClip(middle - STRIP_HEIGHT, at.Y - STRIP_HEIGHT / 2, STRIP_HEIGHT, STRIP_HEIGHT);
		Draw(mc.Depth.Left, true, false);
		g.SetImageClip(middle, at.Y - STRIP_HEIGHT / 2, STRIP_HEIGHT, STRIP_HEIGHT);
		Draw(mc.Depth.Right, false, true);
		g.PopImageClip();

		void Draw(int half, bool left, bool right)
		{
			g.SetDepth(depth + half);
			this.Draw(g, at.X, at.Y, h, frame, map, 0, null, renderObjects, mc, shade, left, right);
		}
	}

	/// <summary>The time during which a building draws its animated parts.</summary>
	internal readonly ref struct PartsMode : IDisposable
	{
		private readonly bool before_;

		public PartsMode()
		{
			before_ = RenderObject;
			RenderObject = true;
		}

		public void Dispose() => RenderObject = before_;
	}
}
