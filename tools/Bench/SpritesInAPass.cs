/*
 * Draws the same 10,000 sprites in two ways and returns the time of the first divided by that of
 * the second, so a result of 3 means three times as slow. Measure picks the places and fills a
 * sheet of two pictures side by side. MeasureGraphics then draws them through one render pass, and
 * MeasureMesh through vertices that it computes itself. Both read places_, which must be filled
 * before either runs.
 */
using System;
using System.Numerics;
using Host;
using Host.Raylib;
using zorva.vessa.ui;

namespace Bench;

/// <summary>Sprites through the drawing context, within a pass, against the same quads as a bare mesh.</summary>
internal sealed class SpritesInAPass : IMeasurement
{
	private const int COUNT = 10_000;
	private const int SIDE = 16;
	private const int WIDTH = 1280;
	private const int HEIGHT = 720;

	private readonly Vector2[] places_ = new Vector2[COUNT];

	public string Name => "sprites-in-a-pass";
	public double Limit => 3;

	public double Measure()
	{
		Random random = new(1);
		foreach (ref Vector2 place in places_.AsSpan())
			place = new Vector2(random.Next(WIDTH - SIDE), random.Next(HEIGHT - SIDE));
		using DesktopMachine machine = new(
			new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench", Width = WIDTH, Height = HEIGHT });
		Machine.Current = machine;
		Image sheet = Image.CreateImage(SIDE * 2, SIDE, Image.Format.ARGB32, Image.Filter.Point);
		int[] pixels = new int[SIDE * 2 * SIDE];
		// The | binds tighter than the ?:, so about a quarter of the pixels stay 0 and only the
		// others get the bits of BLACK.
		for (int i = 0; i < pixels.Length; i++)
			pixels[i] = random.Next(4) == 0 ? 0 : random.Next() | Graphics.BLACK;
		sheet.SetARGBPixels(0, 0, SIDE * 2, SIDE, pixels, 0);
		return MeasureGraphics(machine.Drawing, sheet) / MeasureMesh(machine.Drawing, sheet.GetImage());
	}

	private double MeasureGraphics(IDrawing drawing, Image sheet)
	{
		Graphics g = new();
		return Timing.Least(clock =>
		{
			clock.Start();
			drawing.Clear(Buffers.Colour);
			g.ResetRender();
			g.BeginGLRender(true);
			for (int i = 0; i < COUNT; i++)
				g.DrawImage(sheet, places_[i].X, places_[i].Y, i % 2 * SIDE, 0, SIDE, SIDE);
			g.EndGLRender(true);
			clock.Stop();
			// Reading a pixel makes sure that the picture is there before the next round begins,
			// and its time isn't counted.
			drawing.Read(new PixelRect(0, 0, 1, 1));
		});
	}

	private double MeasureMesh(IDrawing drawing, ITexture texture)
	{
		using IMesh mesh = drawing.CreateMesh();
		Vertex[] vertices = new Vertex[COUNT * 4];
		int[] indices = new int[COUNT * 6];
		// With 0 as the top and HEIGHT as the bottom, y grows downwards and the vertices can be
		// given in pixels.
		Matrix4x4 transform = Matrix4x4.CreateOrthographicOffCenter(0, WIDTH, HEIGHT, 0, -1, 1);
		return Timing.Least(clock =>
		{
			clock.Start();
			for (int i = 0; i < COUNT; i++)
			{
				(float x, float y) = (places_[i].X, places_[i].Y);
				// Half the sheet is one picture: sprite 3 takes u from 0.5 to 1, which is x from
				// 16 to 32 in MeasureGraphics.
				float u = i % 2 * 0.5f;
				vertices[i * 4] = new Vertex(new Vector3(x, y, 0), new Vector2(u, 0), -1);
				vertices[i * 4 + 1] = new Vertex(new Vector3(x + SIDE, y, 0), new Vector2(u + 0.5f, 0), -1);
				vertices[i * 4 + 2] = new Vertex(new Vector3(x + SIDE, y + SIDE, 0), new Vector2(u + 0.5f, 1), -1);
				vertices[i * 4 + 3] = new Vertex(new Vector3(x, y + SIDE, 0), new Vector2(u, 1), -1);
				ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
				// Sprite 2 owns the vertices 8 to 11, so its indices 12 to 17 become 8, 9, 10, 8,
				// 10, 11.
				for (int k = 0; k < corners.Length; k++)
					indices[i * 6 + k] = i * 4 + corners[k];
			}
			drawing.Clear(Buffers.Colour);
			mesh.Set(vertices, indices);
			drawing.Draw(mesh, 0, -1, texture, transform, new DrawState());
			clock.Stop();
			drawing.Read(new PixelRect(0, 0, 1, 1));
		});
	}
}
