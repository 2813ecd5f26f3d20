using System;
using System.Linq;
using Host;
using java.io;
using R.Framework;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>Stands in for the pictures of windows. A pixel's colour tells its column and row, in the last two bytes.</summary>
internal static class WindowPictures
{
	private const int SIZE = 64;

	/// <summary>The tails of speech bubbles are of a size that nothing else has.</summary>
	public const int TAIL_WIDTH = 5;
	public const int TAIL_HEIGHT = 7;

	public static void Show()
	{
		ResourceManager pictures = Component.resource;
		pictures.img = [new Image(new Picture(SIZE, SIZE, [.. Enumerable.Range(0, SIZE * SIZE).Select(i => GetColor(i % SIZE, i / SIZE))]))];
		pictures.seb[Component.WINDOW] = Make(
			pictures,
			[.. Nine(60, 40), (20, 0, 8, 19), (28, 0, 8, 19), (36, 0, 8, 19)],
			[(0, 0, 4, 18), (4, 0, 4, 18), (8, 0, 4, 18)],
			[(0, 0, 4, 18), (4, 0, 4, 18), (8, 0, 4, 18)],
			[(40, 50, 4, 4), (44, 50, 4, 4), (48, 50, 4, 4)]);
		pictures.seb[Component.BOX] = Make(
			pictures,
			[.. Nine(40, 40)],
			[(0, 0, 4, 18), (4, 0, 4, 18), (8, 0, 4, 18)],
			[(0, 0, 4, 18), (4, 0, 4, 18), (8, 0, 4, 18)],
			[(20, 50, 4, 4), (24, 50, 4, 4)]);
		pictures.seb[Component.TALK] = Make(
			pictures,
			[
				.. Nine(40, 40), (6, -7, TAIL_WIDTH, TAIL_HEIGHT), (40, 6, TAIL_WIDTH, TAIL_HEIGHT), (6, 40, TAIL_WIDTH, TAIL_HEIGHT),
				(-5, 6, TAIL_WIDTH, TAIL_HEIGHT),
			]);
	}

	public static int GetColor(int x, int y) => Graphics.GetColorOfRGB(0, x, y);

	/// <summary>The parts of a frame, row by row.</summary>
	private static (int X, int Y, int Width, int Height)[] Nine(int width, int height)
	{
		const int CORNER = 4;
		(int Start, int Size)[] columns = [(0, CORNER), (CORNER, width - 2 * CORNER), (width - CORNER, CORNER)];
		(int Start, int Size)[] rows = [(0, CORNER), (CORNER, height - 2 * CORNER), (height - CORNER, CORNER)];
		return [.. from row in rows from column in columns select (column.Start, row.Start, column.Size, row.Size)];
	}

	/// <param name="frames">What each layer shows in each frame. It lies as it does in the picture.</param>
	private static Seb Make(ResourceManager pictures, params (int X, int Y, int Width, int Height)[][] frames)
	{
		int layers = frames.Max(frame => frame.Length);
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(frames.Length, [.. Enumerable.Range(0, layers).Select(layer => GetKeys(frames, layer))]));
		return new Seb(file.ToByteArray()) { Resource = pictures };
	}

	private static int[][] GetKeys((int X, int Y, int Width, int Height)[][] frames, int layer) =>
	[
		.. from entry in frames.Index()
		where layer < entry.Item.Length
		let part = entry.Item[layer]
		select (int[])
		[
			entry.Index, 0, Math.Max(part.X, 0), Math.Max(part.Y, 0), part.Width, part.Height, part.X, part.Y, 0, 0, 0, 0,
		],
	];
}
