using System.Linq;
using System.Text;
using Content.Sprites;
using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Content.Building;

/// <summary>A pack of plain rectangles, with which the game runs until somebody makes the real one.</summary>
internal static class StandIn
{
	private const string MARK = "stand-in.seb";
	private const int SIDE = 12;
	private const int FRAMES = 32;
	private const int LAYERS = 3;
	private const int COLOUR = unchecked((int)0xFFC98A52);

	/// <param name="entries">By which the code names the entries of the pack; null without names.</param>
	public static byte[] Make(ResourceClass? entries)
	{
		int[][] keys = [MakeKey(0), MakeKey(FRAMES - 1)];
		ByteArrayOutputStream sprite = new();
		SebFormat.Write(sprite, new SebData(FRAMES, [.. Enumerable.Repeat(keys, LAYERS)]));
		JarWriter jar = new();
		jar.Add(
			PackFiles.SPRITES + ".inf",
			Encoding.UTF8.GetBytes(string.Join('\n', (entries?.Numbers ?? [0]).Select(entry => $"{entry}\t{MARK}"))));
		jar.Add(MARK, sprite.ToByteArray());
		return jar.ToFile();
	}

	public static bool Is(string pack) =>
		pack.EndsWith(PackFiles.ARCHIVE) && Archives.Read(pack).Exists(file => file.Name == MARK);

	private static int[] MakeKey(int frame)
	{
		int[] key = new int[Seb.SP_END];
		key[Seb.SP_FRAME_NO] = frame;
		key[Seb.SP_TEX_ID] = Seb.TEXID_FRECT;
		key[Seb.SP_W] = key[Seb.SP_H] = SIDE;
		key[Seb.SP_COLOR] = COLOUR;
		return key;
	}
}
