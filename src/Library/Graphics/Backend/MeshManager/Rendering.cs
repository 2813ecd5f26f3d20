using System;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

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
	/// Draws recordings as one picture, section by section: what one has in front covers what another has behind it, also
	/// where it shines through.
	/// </summary>
	/// <param name="transforms">One for each recording.</param>
	public static void RenderMesh(ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<Matrix4x4> transforms)
	{
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("RenderMesh") };
		Matrix4x4 projection = GetProjection(recordings, transforms);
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
			int chosen = Choose(recordings, transforms, next, section);
			while (chosen >= 0)
			{
				int i = chosen;
				ReadOnlySpan<Primitive> primitives = recordings[i].Primitives;
				ref readonly Primitive first = ref primitives[next[i]];
				int count = 0;
				do
				{
					count += primitives[next[i]++].Count;
					chosen = Choose(recordings, transforms, next, section);
				}
				while (chosen == i && primitives[next[i]].IsLike(first));
				if (layer != null && layer != first.Layer)
					Machine.Current.Drawing.Clear(Buffers.Depth);
				layer = first.Layer;
				recordings[i].Draw(first, count, section, transforms[i], projection);
			}
		}
	}

	/// <summary>Is an image gone that the recording needs?</summary>
	public bool CheckBrokenMesh()
	{
		foreach (ref readonly Primitive primitive in Primitives)
		{
			if (primitive.Material.GetImage() is { IsDisposed: true })
				return true;
		}
		return false;
	}

	/// <summary>Marks its materials and images as used, for a picture that is shown again without being drawn.</summary>
	public void KeepMaterials()
	{
		foreach (ref readonly Primitive primitive in Primitives)
			Keep(primitive.Material);
	}

	private static void Keep(Material material)
	{
		material.NotAccessFrame = 0;
		if (material.GetImage() is Image image)
			image.checkCount_ = Config.checkCount_;
	}

	/// <summary>The recording whose next primitive is due, or -1 at the section's end.</summary>
	private static int Choose(
		ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<Matrix4x4> transforms, ReadOnlySpan<int> next, int section)
	{
		int chosen = -1;
		(int, int, float) first = default;
		for (int i = 0; i < recordings.Length; i++)
		{
			if (section >= recordings[i].sections_.Count || next[i] == recordings[i].GetEnd(section))
				continue;
			(int, int, float) rank = recordings[i].Primitives[next[i]].GetRank(transforms[i].M43);
			if (chosen < 0 || rank.CompareTo(first) < 0)
				(chosen, first) = (i, rank);
		}
		return chosen;
	}

	/// <summary>From pixels of the target and z to clip space.</summary>
	private static Matrix4x4 GetProjection(ReadOnlySpan<MeshManager> recordings, ReadOnlySpan<Matrix4x4> transforms)
	{
		const float MARGIN = 1;
		PixelRect viewport = Machine.Current.Drawing.Viewport;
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
		Buffers buffers = section.Clear;
		if (!section.Flat && section.First < GetEnd(number))
			buffers |= Buffers.Depth;
		if (buffers != Buffers.None)
			Machine.Current.Drawing.Clear(buffers, section.ClearColor);
	}

	/// <summary>Draws a run of indices that begins with a primitive.</summary>
	private void Draw(in Primitive first, int count, int number, in Matrix4x4 transform, in Matrix4x4 projection)
	{
		Material material = first.Material;
		Keep(material);
		ITexture texture = material.GetImage()?.GetImage();
		if (texture == null && material.GetImage() != null)
			return;
		Section section = sections_[number];
		DrawState state = material.State with { Clip = Move(section.Clip, transform) };
		if (section.Figure)
			state = state with { Stencil = StencilUse.Inside };
		Machine.Current.Drawing.Draw(mesh_, first.Place, count, texture, transform * projection, state);
		if (Log.IsLoggingDrawCall)
			Log.AddLogDrawCall(material, 1);
	}

	/// <summary>Moves a clip as a recording is moved.</summary>
	internal static PixelRect? Move(PixelRect? clip, in Matrix4x4 transform)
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
