using System;
using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// On a map, parts of one sprite may lie at different depths, with other things between them. Unseen markers among the layers
// tell the depth of those that follow.
public partial class Seb
{
	private static int defaultDepth_;

	/// <summary>The depth groups of each frame that was asked for.</summary>
	private DepthInfo[][] depthInfoList_;

	/// <summary>The depth of a point on the screen.</summary>
	public delegate float DepthDelegate(float x, float y);

	/// <summary>Where set, it tells the depth of everything; whoever sets it puts the old one back.</summary>
	public static DepthDelegate DepthMethod { get; set; }

	/// <summary>The depth of layers without a marker.</summary>
	public static void SetDefaultDepth(int depth) => defaultDepth_ = depth;

	public DepthInfo[] GetDepthInfo(int frame, int scale) => GetDepthInfo(frame, scale, int.MaxValue);

	public DepthInfo[] GetDepthInfo(int frame, int scale, int defaultDepth) =>
		GetDepthInfo(frame, scale, defaultDepth, int.MaxValue);

	/// <summary>A frame's layers by their depths. They are kept, so the depths of the first call for a frame count.</summary>
	/// <param name="scale">The depths are given in steps of this.</param>
	/// <param name="defaultDepth">The largest integer for the one that is set for all sprites.</param>
	/// <param name="ignoreDepth">Markers with this value count for nothing.</param>
	/// <returns>Null for a frame that isn't there.</returns>
	public DepthInfo[] GetDepthInfo(int frame, int scale, int defaultDepth, int ignoreDepth)
	{
		frame %= FLIP;
		if (frame < 0 || frame >= Length)
			return null;
		depthInfoList_ ??= new DepthInfo[Length][];
		if (defaultDepth == int.MaxValue)
			defaultDepth = defaultDepth_;
		DepthInfo[] groups = depthInfoList_[frame] ??= CreateDepthInfo(GetSprites(frame), scale, defaultDepth, ignoreDepth);
		if (groups.Length == 0 || groups[0].scale == scale)
			return groups;
		foreach (DepthInfo group in groups)
		{
			group.depth = group.depth / group.scale * scale;
			group.scale = scale;
		}
		return groups;
	}

	/// <summary>Draws a frame with each of its layers at its depth.</summary>
	/// <param name="pos">A point on the ground, and the height above it.</param>
	public void Render(Graphics g, PointF pos, int frame) => RenderLayer(g, pos, frame, ALL);

	public void Render(Graphics g, float x, float y, int frame) => Render(g, new PointF(x, y, 0), frame);

	/// <param name="depth">Added to the layers' depths.</param>
	/// <inheritdoc cref="Render(Graphics, PointF, int)"/>
	public void Render(Graphics g, PointF pos, float depth, int frame) => RenderLayer(g, pos, depth, frame, ALL);

	public void Render(Graphics g, float x, float y, float depth, int frame) =>
		Render(g, new PointF(x, y, 0), depth, frame);

	/// <summary>Draws the layers of one depth.</summary>
	public void Render(Graphics g, PointF pos, float depth, int frame, DepthInfo di)
	{
		g.SetDepth(DepthMethod?.Invoke(pos.X + di.x, pos.Y + di.y) ?? di.depth + depth);
		for (int layer = di.start; layer <= di.GetLast(); layer++)
			Draw(g, pos.X, pos.Y - pos.H, frame, layer);
	}

	/// <summary>Without a depth, the lower of two things on the screen is nearer.</summary>
	public void RenderLayer(Graphics g, PointF pos, int frame, int layer) =>
		RenderLayer(g, pos, float.NaN, frame, layer, 0);

	public void RenderLayer(Graphics g, float x, float y, int frame, int layer) =>
		RenderLayer(g, new PointF(x, y, 0), frame, layer);

	public void RenderLayer(Graphics g, PointF pos, float depth, int frame, int layer) =>
		RenderLayer(g, pos, depth, frame, layer, 0);

	public void RenderLayer(Graphics g, float x, float y, float depth, int frame, int layer) =>
		RenderLayer(g, new PointF(x, y, 0), depth, frame, layer);

	/// <summary>Draws the present frame with its rectangle anchored at the point.</summary>
	public void RenderAnchor(Graphics g, PointF pos, float depth, int anchor)
	{
		PushThisFrameRender();
		RenderAnchor(g, pos, depth, currentFrame_, anchor);
	}

	public void RenderAnchor(Graphics g, float x, float y, float depth, int anchor) =>
		RenderAnchor(g, new PointF(x, y, 0), depth, anchor);

	public void RenderAnchor(Graphics g, PointF pos, float depth, int frame, int anchor) =>
		RenderAnchor(g, pos, depth, frame, ALL, anchor);

	public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int anchor) =>
		RenderAnchor(g, new PointF(x, y, 0), depth, frame, anchor);

	public void RenderAnchor(Graphics g, PointF pos, float depth, int frame, int layer, int anchor) =>
		RenderLayer(g, pos, depth, frame, layer, anchor);

	public void RenderAnchor(Graphics g, float x, float y, float depth, int frame, int layer, int anchor) =>
		RenderAnchor(g, new PointF(x, y, 0), depth, frame, layer, anchor);

	private void RenderLayer(Graphics g, PointF pos, float depth, int frame, int layer, int anchor)
	{
		float start = float.IsNaN(depth) ? pos.Y : depth;
		if (layer != ALL)
		{
			g.SetDepth(start);
			DrawLayer(g, pos, frame, layer, anchor);
			return;
		}
		float offset = DepthMethod == null || float.IsNaN(depth) ? 0 : depth - DepthMethod(pos.X, pos.Y);
		foreach (DepthInfo group in GetDepthInfo(Wrap(frame), 1) ?? [])
		{
			g.SetDepth(DepthMethod == null ? start + group.depth : offset + DepthMethod(pos.X + group.x, pos.Y + group.y));
			for (int i = group.start; i <= group.GetLast(); i++)
				DrawLayer(g, pos, frame, i, anchor);
		}
	}

	private void DrawLayer(Graphics g, PointF pos, int frame, int layer, int anchor)
	{
		if (anchor == 0)
			Draw(g, pos.X, pos.Y - pos.H, frame, layer);
		else
			DrawAnchor(g, pos.X, pos.Y - pos.H, frame, layer, anchor);
	}

	private DepthInfo[] CreateDepthInfo(int[][] sprites, int scale, int defaultDepth, int ignoreDepth)
	{
		List<DepthInfo> groups = [];
		DepthInfo group = new(this) { scale = scale, depth = defaultDepth * scale, isDefaultDepth = true };
		for (int i = 0; i < sprites.Length; i++)
		{
			DepthInfo next = CreateDepthInfo(sprites[i], scale, defaultDepth, ignoreDepth);
			if (next != null)
			{
				Close(i);
				group = next;
				group.start = i + 1;
			}
			else if (i == group.start && !IsSeen(sprites[i]))
				group.start++;
		}
		Close(sprites.Length);
		return [.. groups];

		void Close(int end)
		{
			group.length = end - group.start;
			if (group.length == 0)
				return;
			groups.Add(group);
			Enclose(group, sprites.AsSpan(group.start, group.length));
		}
	}

	/// <summary>The group that a marker begins, or null when the layer is no marker.</summary>
	private DepthInfo CreateDepthInfo(int[] marker, int scale, int defaultDepth, int ignoreDepth)
	{
		DepthInfo group = new(this) { scale = scale, depth = defaultDepth * scale };
		switch (marker?[SP_TEX_ID])
		{
			case TEXID_HIDELINE:
				group.isDefaultDepth = true;
				group.CreateDepthLines(marker, scale);
				group.depth = int.MaxValue;
				for (int i = 0; i < group.depthLines.Length; i += 2)
					group.depth = Math.Min(group.depth, group.depthLines[i]);
				return group;
			case TEXID_HIDERECT:
				int value = marker[SP_H] == 1 ? marker[SP_TRANS_Y] : marker[SP_H];
				group.isDefaultDepth = value == ignoreDepth;
				if (!group.isDefaultDepth)
					group.depth = value * scale;
				group.x = marker[SP_TRANS_X] + marker[SP_W] / 2;
				group.y = marker[SP_TRANS_Y] + marker[SP_H] - 1;
				return group;
			default:
				return null;
		}
	}

	/// <summary>Gives a group the rectangle of what its layers show.</summary>
	private static void Enclose(DepthInfo group, ReadOnlySpan<int[]> sprites)
	{
		int left = int.MaxValue;
		int top = int.MaxValue;
		int right = int.MinValue;
		int bottom = int.MinValue;
		foreach (int[] sprite in sprites)
		{
			if (!IsSeen(sprite))
				continue;
			left = Math.Min(left, sprite[SP_TRANS_X]);
			top = Math.Min(top, sprite[SP_TRANS_Y]);
			right = Math.Max(right, sprite[SP_TRANS_X] + sprite[SP_W]);
			bottom = Math.Max(bottom, sprite[SP_TRANS_Y] + sprite[SP_H]);
		}
		if (left < int.MaxValue)
			group.SetBoundingRect(left, top, right - left + 1, bottom - top + 1);
	}
}
