using System;
using System.Numerics;
using Host;

namespace zorva.vessa.graphics;

/// <summary>Blurs a picture: it is shrunk to a quarter of its sides, softened there and enlarged again.</summary>
internal sealed class Blur : IDisposable
{
	private const int SHRINK = 4;
	private static readonly DrawState SUM = new()
	{
		Blend = new Blend(BlendFactor.One, BlendFactor.One, BlendFactor.One, BlendFactor.One),
	};

	private readonly IMesh mesh_ = Machine.Current.Drawing.CreateMesh();

	/// <summary>The shrunk picture, and the same softened.</summary>
	private readonly ITarget[] small_ = new ITarget[2];

	public void Apply(ITarget picture)
	{
		int width = picture.Width / SHRINK;
		int height = picture.Height / SHRINK;
		if ((small_[0]?.Width, small_[0]?.Height) != (width, height))
		{
			DisposeSmall();
			for (int i = 0; i < small_.Length; i++)
			{
				small_[i] = Machine.Current.Drawing.CreateTarget(width, height);
				small_[i].Texture.Smooth = true;
			}
		}
		bool smooth = picture.Texture.Smooth;
		picture.Texture.Smooth = true;
		Soften(picture, small_[0], 1);
		picture.Texture.Smooth = smooth;
		Soften(small_[0], small_[1], 0.1f);
		Soften(small_[1], picture, 0);
	}

	public void Dispose()
	{
		DisposeSmall();
		mesh_.Dispose();
	}

	private void DisposeSmall()
	{
		foreach (ITarget target in small_)
			target?.Dispose();
	}

	/// <summary>Fills a picture with the mean of another one, moved into four directions.</summary>
	/// <param name="distance">In the other one's pixels.</param>
	private void Soften(ITarget from, ITarget to, float distance)
	{
		Vector2 step = new Vector2(distance) / new Vector2(from.Width, from.Height);
		Span<Vertex> verticies = stackalloc Vertex[16];
		Span<int> indicies = stackalloc int[24];
		ReadOnlySpan<int> quad = [0, 1, 2, 0, 2, 3];
		for (int i = 0; i < 4; i++)
		{
			// All four together are white.
			int color = i == 0 ? 0x3F3F3F3F : 0x40404040;
			Vector2 way = step * new Vector2(i % 2 == 0 ? -1 : 1, i < 2 ? -1 : 1);
			verticies[4 * i] = new Vertex(new Vector3(-1, 1, 0), way, color);
			verticies[4 * i + 1] = new Vertex(new Vector3(1, 1, 0), way + Vector2.UnitX, color);
			verticies[4 * i + 2] = new Vertex(new Vector3(1, -1, 0), way + Vector2.One, color);
			verticies[4 * i + 3] = new Vertex(new Vector3(-1, -1, 0), way + Vector2.UnitY, color);
			for (int corner = 0; corner < quad.Length; corner++)
				indicies[quad.Length * i + corner] = 4 * i + quad[corner];
		}
		mesh_.Set(verticies, indicies);
		IDrawing drawing = Machine.Current.Drawing;
		drawing.Target = to;
		drawing.Clear(Buffers.Colour);
		drawing.Draw(mesh_, 0, -1, from.Texture, Matrix4x4.Identity, SUM);
	}
}
