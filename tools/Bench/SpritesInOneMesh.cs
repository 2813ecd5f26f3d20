/*
 * Times how long it takes to hand over 20,000 sprites, first by calls of DrawTexturePro and then
 * as one mesh, and returns the mesh's share of the calls' time. Both ways use the same places and
 * the same sheet, which Measure fills beforehand. Each opens its own window, keeps the drawing
 * itself off the clock and returns its last picture. The ratio counts only if the two pictures are
 * equal in every pixel.
 */
using System;
using System.Numerics;
using Host;
using Host.Raylib;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Bench;

/// <summary>
/// What the main thread spends to describe a frame of sprites: as one mesh, against a call of Raylib for each sprite.
/// What the display driver does with them is left out, since it is the same picture and the same work both times.
/// </summary>
internal sealed class SpritesInOneMesh : IMeasurement
{
	/// <summary>
	/// Has to be a multiple of BATCH, or the last batch would run past the end of places_. Here
	/// there are four batches.
	/// </summary>
	private const int COUNT = 20_000;

	/// <summary>As many as Raylib keeps before it draws them by itself, or fewer.</summary>
	private const int BATCH = 5_000;
	private const int SIDE = 8;
	private const int WIDTH = 1280;
	private const int HEIGHT = 720;

	private readonly Vector2[] places_ = new Vector2[COUNT];
	private readonly Picture sheet_ = new(SIDE * 2, SIDE);

	public string Name => "sprites-in-one-mesh";
	public double Limit => 0.15;

	public double Measure()
	{
		var random = new Random(1);
		foreach (ref var place in places_.AsSpan())
			place = new Vector2(random.Next(WIDTH - SIDE), random.Next(HEIGHT - SIDE));
		// Next gives no negative number, so the highest bit is never set by it. The mask sets all
		// of the alpha and makes each pixel opaque.
		foreach (ref var pixel in sheet_.Pixels.AsSpan())
			pixel = random.Next() | unchecked((int)0xFF000000);
		// Raylib has one window at a time, so MeasureCalls must have closed its own before
		// MeasureMesh opens the next.
		var (calls, expected) = MeasureCalls();
		var (mesh, drawn) = MeasureMesh();
		if (!drawn.Pixels.AsSpan().SequenceEqual(expected.Pixels))
			throw new InvalidOperationException("The two pictures differ");
		return mesh / calls;
	}

	private (double Time, Picture Picture) MeasureMesh()
	{
		using var machine = new DesktopMachine(
			new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench", Width = WIDTH, Height = HEIGHT });
		var drawing = machine.Drawing;
		using var texture = drawing.CreateTexture(sheet_);
		using var mesh = drawing.CreateMesh();
		var vertices = new Vertex[COUNT * 4];
		var indices = new int[COUNT * 6];
		var transform = Matrix4x4.CreateOrthographicOffCenter(0, WIDTH, HEIGHT, 0, -1, 1);
		var time = Timing.Least(clock =>
		{
			clock.Start();
			for (var i = 0; i < COUNT; i++)
			{
				var (x, y) = (places_[i].X, places_[i].Y);
				var u = i % 2 * 0.5f;
				var corner = i * 4;
				vertices[corner] = new Vertex(new Vector3(x, y, 0), new Vector2(u, 0), -1);
				vertices[corner + 1] = new Vertex(new Vector3(x + SIDE, y, 0), new Vector2(u + 0.5f, 0), -1);
				vertices[corner + 2] = new Vertex(new Vector3(x + SIDE, y + SIDE, 0), new Vector2(u + 0.5f, 1), -1);
				vertices[corner + 3] = new Vertex(new Vector3(x, y + SIDE, 0), new Vector2(u, 1), -1);
				var triangles = indices.AsSpan(i * 6, 6);
				// The two triangles share the corners 0 and 2. For sprite 1, corner is 4 and the
				// indices are 4, 5, 6, 4, 6, 7.
				triangles[0] = triangles[3] = corner;
				triangles[1] = corner + 1;
				triangles[2] = triangles[4] = corner + 2;
				triangles[5] = corner + 3;
			}
			mesh.Set(vertices, indices);
			// Filling the arrays and handing them to the mesh is timed; clearing and drawing are
			// not.
			clock.Stop();
			drawing.Clear(Buffers.All, unchecked((int)0xFF000000));
			drawing.Draw(mesh, 0, -1, texture, transform, new DrawState());
		});
		return (time, drawing.Read(new PixelRect(0, 0, WIDTH, HEIGHT)));
	}

	private unsafe (double Time, Picture Picture) MeasureCalls()
	{
		SetTraceLogLevel(TraceLogLevel.Error);
		InitWindow(WIDTH, HEIGHT, "Bench");
		var image = GenImageColor(sheet_.Width, sheet_.Height, Color.Black);
		// The image has four bytes per pixel with red first, while Picture keeps red above green
		// and blue in an int. Turn makes 0xFF332211 of 0xFF112233, and the same swap leads back
		// again below.
		for (var i = 0; i < sheet_.Pixels.Length; i++)
			((uint*)image.Data)[i] = Turn((uint)sheet_.Pixels[i]);
		var texture = LoadTextureFromImage(image);
		var time = Timing.Least(clock =>
		{
			ClearBackground(Color.Black);
			for (var batch = 0; batch < COUNT; batch += BATCH)
			{
				// Start goes on from the time already counted, so the batches of a round add up.
				// Only Timing.Least resets the clock.
				clock.Start();
				for (var i = batch; i < batch + BATCH; i++)
					DrawTexturePro(
						texture, new Rectangle(i % 2 * SIDE, 0, SIDE, SIDE), new Rectangle(places_[i], SIDE, SIDE), Vector2.Zero, 0,
						Color.White);
				clock.Stop();
				// Empties Raylib's batch while the clock stands. Without it, Raylib would have to
				// draw within the timed calls of a later batch.
				Rlgl.DrawRenderBatchActive();
			}
		});
		var picture = new Picture(WIDTH, HEIGHT);
		var pixels = Rlgl.ReadScreenPixels(WIDTH, HEIGHT);
		for (var i = 0; i < picture.Pixels.Length; i++)
			picture.Pixels[i] = (int)Turn(((uint*)pixels)[i]);
		// The pixels are unmanaged memory, which must be freed by hand once they are copied. The
		// texture has to go before CloseWindow ends the context that it belongs to.
		MemFree(pixels);
		UnloadImage(image);
		UnloadTexture(texture);
		CloseWindow();
		return (time, picture);
	}

	/// <summary>Swaps red and blue.</summary>
	private static uint Turn(uint pixel) => (pixel & 0xFF00FF00) | ((pixel & 0xFF) << 16) | ((pixel >> 16) & 0xFF);
}
