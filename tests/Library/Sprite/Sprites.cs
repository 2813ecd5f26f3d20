using System.Linq;
using java.io;
using zorva.vessa.ui;

/// <summary>Sprites without a file.</summary>
internal static class Sprites
{
	/// <summary>What a layer shows from a frame on: a part of a picture, a shape or a marker.</summary>
	public static int[] Key(
		int frame, int texture, int x, int y, int w, int h, int u = 0, int v = 0, int blend = 0, int color = Graphics.WHITE,
		int reverse = 0) =>
		[frame, texture, u, v, w, h, x, y, reverse & 1, reverse >> 1, blend, color];

	public static Seb Make(int frames, params int[][][] layers) => new(Write(new SebData(frames, layers)));

	/// <summary>One layer for each key, which shows in the only frame.</summary>
	public static Seb Make(params int[][] keys) => Make(1, [.. keys.Select(key => new[] { key })]);

	/// <summary>Gives a sprite the pictures of a package.</summary>
	public static Seb With(this Seb seb, params Image?[] images)
	{
		seb.Resource = new ResourceManager { img = images! };
		return seb;
	}

	public static byte[] Write(SebData data)
	{
		ByteArrayOutputStream stream = new();
		SebFormat.Write(stream, data);
		return stream.ToByteArray();
	}
}
