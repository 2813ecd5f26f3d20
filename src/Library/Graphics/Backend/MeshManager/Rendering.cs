using System;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace zorva.vessa.graphics;

public sealed partial class MeshManager
{
	// All z in the recording. The depth buffer's precision is spread over them.
	private float nearest_;
	private float farthest_;

	/// <summary>Draws the recording into the machine's present target.</summary>
	/// <param name="transform">Moves it, in pixels of the target and in z.</param>
	public void RenderMesh(in Matrix4x4 transform) => RenderMesh([this], [transform]);

	/// <summary>
	/// Draws recordings as one picture, section by section: what one has in front covers what another has behind it. In
	/// the same queue, the first recording comes first.
	/// </summary>
	/// <param name="transforms">One for each recording.</param>
	public static void RenderMesh(ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<Matrix4x4> transforms)
	{
		IDrawing drawing = Machine.Current.Drawing;
		Matrix4x4 projection = GetProjection(recordings, transforms, drawing.Viewport);
		int sections = 0;
		foreach (MeshManager recording in recordings)
			sections = Math.Max(sections, recording.sections_.Count);
		Span<int> next = stackalloc int[recordings.Length];
		next.Clear();
		for (int section = 0; section < sections; section++)
		{
			foreach (MeshManager recording in recordings)
				recording.ClearFor(section);
			int? layer = null;
			for (int i = Choose(recordings, next, section); i >= 0; i = Choose(recordings, next, section))
			{
				LayerMesh mesh = recordings[i].layerMeshes_[next[i]++];
				if (mesh.Layer != (layer ?? mesh.Layer))
					drawing.Clear(Buffers.Depth);
				layer = mesh.Layer;
				recordings[i].Draw(mesh, transforms[i], projection);
			}
		}
	}

	/// <summary>Is an image gone that the recording needs?</summary>
	public bool CheckBrokenMesh()
	{
		foreach (LayerMesh mesh in layerMeshes_)
		{
			if (mesh.Material.GetImage() is { IsDisposed: true })
				return true;
		}
		return false;
	}

	/// <summary>Marks its materials and images as used, for a picture that is shown again without being drawn.</summary>
	public void KeepMaterials()
	{
		foreach (LayerMesh mesh in layerMeshes_)
			Keep(mesh.Material);
	}

	private static void Keep(Material material)
	{
		material.NotAccessFrame = 0;
		if (material.GetImage() is Image image)
			image.checkCount_ = Config.checkCount_;
	}

	/// <summary>The recording whose next mesh is due, or -1 at the section's end.</summary>
	private static int Choose(ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<int> next, int section)
	{
		int chosen = -1;
		(int, int) first = default;
		for (int i = 0; i < recordings.Length; i++)
		{
			if (next[i] == recordings[i].layerMeshes_.Count)
				continue;
			LayerMesh mesh = recordings[i].layerMeshes_[next[i]];
			if (mesh.Section == section && (chosen < 0 || (mesh.Layer, mesh.Queue).CompareTo(first) < 0))
				(chosen, first) = (i, (mesh.Layer, mesh.Queue));
		}
		return chosen;
	}

	/// <summary>From pixels of the target and z to clip space.</summary>
	private static Matrix4x4 GetProjection(
		ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<Matrix4x4> transforms, PixelRect viewport)
	{
		const float MARGIN = 1;
		float near = float.MaxValue;
		float far = float.MinValue;
		for (int i = 0; i < recordings.Length; i++)
		{
			near = Math.Min(near, recordings[i].nearest_ + transforms[i].M43 - MARGIN);
			far = Math.Max(far, recordings[i].farthest_ + transforms[i].M43 + MARGIN);
		}
		return Matrix4x4.CreateScale(2f / viewport.Width, -2f / viewport.Height, 2 / (far - near))
			* Matrix4x4.CreateTranslation(-1, 1, -(far + near) / (far - near));
	}

	private void ClearFor(int number)
	{
		if (number >= sections_.Count)
			return;
		Section section = sections_[number];
		Buffers buffers = section.Flat ? section.Clear : section.Clear | Buffers.Depth;
		if (buffers != Buffers.None)
			Machine.Current.Drawing.Clear(buffers, section.ClearColor);
	}

	private void Draw(in LayerMesh mesh, in Matrix4x4 transform, in Matrix4x4 projection)
	{
		Material material = mesh.Material;
		Keep(material);
		ITexture texture = material.GetImage()?.GetImage();
		if (texture == null && material.GetImage() != null)
			return;
		Section section = sections_[mesh.Section];
		DrawState state = material.State with { Clip = Move(section.Clip, transform) };
		if (section.Figure)
			state = state with { Stencil = StencilUse.Inside };
		Machine.Current.Drawing.Draw(mesh_, mesh.First, mesh.Count, texture, transform * projection, state);
	}

	private static PixelRect? Move(PixelRect? clip, in Matrix4x4 transform)
	{
		if (clip is not PixelRect rect || transform.IsIdentity)
			return clip;
		Vector3 start = Vector3.Transform(new Vector3(rect.X, rect.Y, 0), transform);
		Vector3 end = Vector3.Transform(new Vector3(rect.X + rect.Width, rect.Y + rect.Height, 0), transform);
		int left = (int)MathF.Round(start.X);
		int top = (int)MathF.Round(start.Y);
		return new PixelRect(left, top, (int)MathF.Round(end.X) - left, (int)MathF.Round(end.Y) - top);
	}
}
