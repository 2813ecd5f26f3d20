/*
 * Draws coloured or textured quads into an 8 by 8 off-screen target and looks at the outcome
 * through the drawing's Read. The constructor selects that target on the drawing it is given and
 * clears it, and the target stays selected until Dispose, so fills and reads in between depend on
 * nobody else changing it. Each Fill refills the one mesh and draws it at once.
 */
using System;
using System.Numerics;
using Host;

namespace Tests;

/// <summary>Draws rectangles into a small target and looks at its pixels.</summary>
internal sealed class Painter : IDisposable
{
	public const int SIDE = 8;

	private readonly IDrawing drawing_;
	private readonly IMesh mesh_;
	private readonly ITarget target_;

	public Painter(IDrawing drawing, int background = 0)
	{
		drawing_ = drawing;
		mesh_ = drawing.CreateMesh();
		target_ = drawing.CreateTarget(SIDE, SIDE);
		drawing.Target = target_;
		drawing.Clear(Buffers.All, background);
	}

	public ITexture Texture => target_.Texture;

	/// <summary>Fills an area of the current target, given in pixels from the top left; 0 is the nearest depth.</summary>
	public void Fill(PixelRect area, int colour, in DrawState state, float depth = 0, ITexture? texture = null)
	{
		float right = area.X + area.Width, bottom = area.Y + area.Height;
		mesh_.Set(
			[
				new Vertex(new Vector3(area.X, area.Y, depth), new Vector2(0, 0), colour),
				new Vertex(new Vector3(right, area.Y, depth), new Vector2(1, 0), colour),
				new Vertex(new Vector3(right, bottom, depth), new Vector2(1, 1), colour),
				new Vertex(new Vector3(area.X, bottom, depth), new Vector2(0, 1), colour),
			],
			[0, 1, 2, 0, 2, 3]);
		var whole = drawing_.Viewport;
		// Turns pixels into clip space. The negative y scale puts y = 0 at the top: in a viewport
		// 8 wide and high, the point (2, 0) becomes (-0.5, 1). Depth 0 becomes -1 and depth 1
		// becomes 1.
		var transform = Matrix4x4.CreateScale(2f / whole.Width, -2f / whole.Height, 2)
			* Matrix4x4.CreateTranslation(-1, 1, -1);
		drawing_.Draw(mesh_, 0, -1, texture, transform, state);
	}

	public void Fill(int colour, in DrawState state, float depth = 0, ITexture? texture = null) =>
		Fill(new PixelRect(0, 0, SIDE, SIDE), colour, state, depth, texture);

	public int this[int x, int y] => drawing_.Read(new PixelRect(x, y, 1, 1)).Pixels[0];

	/// <summary>The area in which every pixel has the colour and outside of which none has it.</summary>
	public PixelRect? Find(int colour)
	{
		var picture = drawing_.Read(new PixelRect(0, 0, SIDE, SIDE));
		// The edges start inside out, so the first match sets all four. Right and bottom are
		// exclusive.
		int left = SIDE, top = SIDE, right = 0, bottom = 0, count = 0;
		for (var i = 0; i < picture.Pixels.Length; i++)
			if (picture.Pixels[i] == colour)
			{
				int x = i % SIDE, y = i / SIDE;
				(left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
				count++;
			}
		// The box encloses all matches, so only a box without gaps has as many pixels as matches.
		// Matches at (0, 0) and (1, 1) alone give an area of 4 but a count of 2, hence null.
		return count > 0 && count == (right - left) * (bottom - top)
			? new PixelRect(left, top, right - left, bottom - top)
			: null;
	}

	public void Dispose()
	{
		drawing_.Target = null;
		mesh_.Dispose();
		target_.Dispose();
	}
}
