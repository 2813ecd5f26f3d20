/*
 * Turns sprite files into SebData and back. Read takes the form from the first byte, fills the
 * layers through ReadKey or ReadOldKey, and then goes through the chunks for the rectangles. Write
 * puts out the newer form alone, so an old file that is read and written changes its form. ReadKey
 * and WriteKey must stay mirror images: HasColor and HasSource tell both of them which fields a
 * record has, and a mismatch would shift all that follows.
 */
using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Sprite files: the numbers of layers, frames and keys, then the key records of all layers, then chunks that have their
/// length and a name of four letters in front. All numbers are most significant byte first.
/// </summary>
public static class SebFormat
{
	private const string RECTS = "RECT";

	/// <summary>The textures down to this one have a colour, whether anything draws them or not.</summary>
	private const int LAST_SHAPE = -6;

	/// <summary>Reads both forms that there are.</summary>
	public static SebData Read(InputStream stream)
	{
		// The first byte is the form's number, negative, or in the old form the first half of the number of layers.
		sbyte first = StreamUtil.ReadByte(stream);
		bool old = first >= 0;
		if (first < -1)
			throw new IllegalFileException($"{-first} is no known form of sprite files");
		// In the old form the byte that was read already is the high half of the count, so 0 and
		// then 3 make 3 layers. In the newer form a whole short follows the -1.
		int[][][] layers = new int[Check(old ? first << 8 | StreamUtil.ReadUnsignedByte(stream) : StreamUtil.ReadShort(stream))][][];
		int frames = Check(StreamUtil.ReadShort(stream));
		for (int i = 0; i < layers.Length; i++)
		{
			layers[i] = new int[Check(StreamUtil.ReadShort(stream))][];
			// The old form has one more short here, which is read only to get to the first key.
			if (old)
				StreamUtil.ReadShort(stream);
			for (int key = 0; key < layers[i].Length; key++)
				layers[i][key] = old ? ReadOldKey(stream) : ReadKey(stream);
		}
		Rect[] rects = null;
		while (stream.Available() > 0)
		{
			// The length counts the four letters too. A chunk gets a stream of its own, so one
			// with another name is passed over whole.
			InputStream chunk = new ByteArrayInputStream(StreamUtil.Read(stream, Check(StreamUtil.ReadInt(stream))));
			if (StringUtil.GetString(StreamUtil.Read(chunk, RECTS.Length)) == RECTS)
				rects = ReadRects(chunk);
		}
		return new SebData(frames, layers, rects);
	}

	/// <summary>Writes the newer form.</summary>
	public static void Write(OutputStream os, SebData data)
	{
		StreamUtil.WriteByte(os, (sbyte)-1);
		// Counts must not exceed 32767, the largest short, or Read can't get them back.
		StreamUtil.WriteShort(os, (short)data.Layers.Length);
		StreamUtil.WriteShort(os, (short)data.MaxFrame);
		foreach (int[][] keys in data.Layers)
		{
			StreamUtil.WriteShort(os, (short)keys.Length);
			foreach (int[] key in keys)
				WriteKey(os, key);
		}
		// Null leaves the chunk out and is read back as null; an empty array writes a count of 0
		// and is read back empty.
		if (data.PixelRects == null)
			return;
		ByteArrayOutputStream chunk = new();
		foreach (char letter in RECTS)
			StreamUtil.WriteByte(chunk, (byte)letter);
		StreamUtil.WriteShort(chunk, (short)data.PixelRects.Length);
		foreach (Rect rect in data.PixelRects)
		{
			StreamUtil.WriteShort(chunk, (short)rect.X);
			StreamUtil.WriteShort(chunk, (short)rect.Y);
			StreamUtil.WriteShort(chunk, (short)rect.Width);
			StreamUtil.WriteShort(chunk, (short)rect.Height);
		}
		StreamUtil.Write(os, chunk.ToByteArray(), true);
	}

	private static int Check(int count) =>
		count >= 0 ? count : throw new IllegalFileException($"A sprite file can't have {count} of anything");

	private static int[] ReadKey(InputStream stream)
	{
		int[] key = new int[Seb.SP_END];
		key[Seb.SP_FRAME_NO] = StreamUtil.ReadShort(stream);
		int texture = key[Seb.SP_TEX_ID] = StreamUtil.ReadShort(stream);
		key[Seb.SP_TRANS_X] = StreamUtil.ReadShort(stream);
		key[Seb.SP_TRANS_Y] = StreamUtil.ReadShort(stream);
		int blend = key[Seb.SP_BLEND] = StreamUtil.ReadUnsignedByte(stream);
		// A field that isn't in the record still has a value: white here, and the new array's 0
		// for the source and the flips.
		key[Seb.SP_COLOR] = HasColor(texture, blend) ? StreamUtil.ReadInt(stream) : Graphics.WHITE;
		if (HasSource(texture))
		{
			key[Seb.SP_U] = StreamUtil.ReadShort(stream);
			key[Seb.SP_V] = StreamUtil.ReadShort(stream);
		}
		key[Seb.SP_W] = StreamUtil.ReadShort(stream);
		key[Seb.SP_H] = StreamUtil.ReadShort(stream);
		if (texture >= 0)
		{
			// Bit 0 flips U and bit 1 flips V, so 2 gives 0 and 1; higher bits are dropped.
			int reverse = StreamUtil.ReadUnsignedByte(stream);
			key[Seb.SP_REVERS_U] = reverse & 1;
			key[Seb.SP_REVERS_V] = reverse >> 1 & 1;
		}
		// This has to come last, because HasColor must see the blend as it is stored.
		return Simplify(key);
	}

	private static void WriteKey(OutputStream os, int[] key)
	{
		int texture = key[Seb.SP_TEX_ID];
		int blend = key[Seb.SP_BLEND];
		StreamUtil.WriteShort(os, (short)key[Seb.SP_FRAME_NO]);
		StreamUtil.WriteShort(os, (short)texture);
		StreamUtil.WriteShort(os, (short)key[Seb.SP_TRANS_X]);
		StreamUtil.WriteShort(os, (short)key[Seb.SP_TRANS_Y]);
		StreamUtil.WriteByte(os, (byte)blend);
		if (HasColor(texture, blend))
			StreamUtil.WriteInt(os, key[Seb.SP_COLOR]);
		if (HasSource(texture))
		{
			StreamUtil.WriteShort(os, (short)key[Seb.SP_U]);
			StreamUtil.WriteShort(os, (short)key[Seb.SP_V]);
		}
		StreamUtil.WriteShort(os, (short)key[Seb.SP_W]);
		StreamUtil.WriteShort(os, (short)key[Seb.SP_H]);
		if (texture >= 0)
			StreamUtil.WriteByte(os, (byte)(key[Seb.SP_REVERS_U] | key[Seb.SP_REVERS_V] << 1));
	}

	/// <summary>
	/// A picture has a colour only if it blends. A shape in the range has one however it blends.
	/// </summary>
	private static bool HasColor(int texture, int blend) =>
		texture >= 0 ? blend != Seb.BLEND_NONE : texture is <= Seb.TEXID_FRECT and >= LAST_SHAPE;

	private static bool HasSource(int texture) => texture is >= 0 or Seb.TEXID_HIDELINE;

	private static int[] ReadOldKey(InputStream stream)
	{
		int[] key = new int[Seb.SP_END];
		// Counts on these indices being consecutive and in the order of the file.
		for (int i = Seb.SP_FRAME_NO; i <= Seb.SP_TRANS_Y; i++)
			key[i] = StreamUtil.ReadShort(stream);
		int high = StreamUtil.ReadUnsignedByte(stream);
		int low = StreamUtil.ReadUnsignedByte(stream);
		int last = StreamUtil.ReadUnsignedShort(stream);
		// For a picture, only the lowest bits of the last two numbers matter, as flips. Its
		// source, size and blend stay 0.
		if (key[Seb.SP_TEX_ID] >= 0)
		{
			key[Seb.SP_REVERS_U] = low & 1;
			key[Seb.SP_REVERS_V] = last & 1;
			key[Seb.SP_COLOR] = Graphics.WHITE;
			return key;
		}
		// A shape: how it blends, then its red, green and blue.
		key[Seb.SP_BLEND] = high switch
		{
			0x20 => Seb.BLEND_TRANSLUCENT,
			0x40 => Seb.BLEND_ADD,
			0x80 => Seb.BLEND_SUB,
			_ => Seb.BLEND_NONE,
		};
		int alpha = key[Seb.SP_BLEND] == Seb.BLEND_NONE ? 0xFF : 0x80;
		// With 0x40, 0x12 and 0x3456 the colour is 0x80123456; with an unlisted first byte it is
		// opaque, 0xFF123456.
		key[Seb.SP_COLOR] = alpha << 24 | low << 16 | last;
		return key;
	}

	/// <summary>What is translucent by an opaque colour isn't translucent.</summary>
	private static int[] Simplify(int[] key)
	{
		// The unsigned shift matters: a signed one would make -1 of an opaque alpha, never 0xFF.
		if (key[Seb.SP_BLEND] == Seb.BLEND_TRANSLUCENT && key[Seb.SP_COLOR] >>> 24 == 0xFF)
			key[Seb.SP_BLEND] = Seb.BLEND_NONE;
		return key;
	}

	private static Rect[] ReadRects(InputStream chunk)
	{
		Rect[] rects = new Rect[Check(StreamUtil.ReadShort(chunk))];
		// Arguments are evaluated from left to right, which gives the order that Write uses: X, Y,
		// width, height.
		for (int frame = 0; frame < rects.Length; frame++)
			rects[frame] = new Rect(
				StreamUtil.ReadShort(chunk), StreamUtil.ReadShort(chunk), StreamUtil.ReadShort(chunk), StreamUtil.ReadShort(chunk));
		return rects;
	}
}
