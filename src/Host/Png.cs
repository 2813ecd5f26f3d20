/*
 * Turns PNG bytes into a Picture and back, and tells whether a file is complete without unpacking
 * it. Decoding goes through a Reader: its constructor walks the chunks and gathers header,
 * palette, transparency and packed data, then its own Decode unpacks the rows pass by pass, undoes
 * each row's filter and places the pixels. Damage surfaces there as exceptions, which the outer
 * Decode turns into null. Encode writes one form only: 8 bits a sample, colour with alpha, not
 * interlaced. The checksum table serves IsWhole and Encode; decoding does not use it.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.Linq;

namespace Host;

/// <summary>Reads and writes PNG files.</summary>
public static class Png
{
	private const int GREY = 0;
	private const int COLOUR = 2;
	private const int PALETTE = 3;
	private const int GREY_ALPHA = 4;
	private const int COLOUR_ALPHA = 6;

	/// <summary>How much smaller the packing can make anything.</summary>
	private const long MOST_PACKED = 1032;

	/// <summary>First column and row, and the steps to the next, of the seven passes of an interlaced picture.</summary>
	private static readonly (int X, int Y, int StepX, int StepY)[] PASSES =
		[(0, 0, 8, 8), (4, 0, 8, 8), (0, 4, 4, 8), (2, 0, 4, 4), (0, 2, 2, 4), (1, 0, 2, 2), (0, 1, 1, 2)];

	/// <summary>What each byte adds to a checksum.</summary>
	private static readonly uint[] sums_ = [.. Enumerable.Range(0, 256).Select(value => SumOfByte((uint)value))];

	private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

	/// <summary>Null when the bytes are no PNG, or a damaged one.</summary>
	public static Picture? Decode(ReadOnlySpan<byte> file)
	{
		if (!file.StartsWith(Signature))
			return null;
		// Reader does few checks of its own. A slice or read past the end throws an
		// ArgumentOutOfRangeException, which is an ArgumentException, and so ends here as null.
		try
		{
			return new Reader(file[Signature.Length..]).Decode();
		}
		catch (Exception error) when (error is InvalidDataException or EndOfStreamException or ArgumentException or IndexOutOfRangeException or OverflowException)
		{
			return null;
		}
	}

	/// <summary>Is this a PNG as it was written? That takes much less time than to decode it.</summary>
	public static bool IsWhole(ReadOnlySpan<byte> file)
	{
		if (!file.StartsWith(Signature))
			return false;
		// A chunk has its length, its name, its content and a checksum of the last two.
		for (ReadOnlySpan<byte> rest = file[Signature.Length..]; rest.Length >= 12;)
		{
			int length = BinaryPrimitives.ReadInt32BigEndian(rest);
			// Comparing with rest.Length - 12 cannot overflow, as 12 + length could. The checksum
			// covers name and content, hence 4 + length bytes from offset 4.
			if (length < 0 || length > rest.Length - 12
				|| ~Sum(uint.MaxValue, rest.Slice(4, 4 + length)) != BinaryPrimitives.ReadUInt32BigEndian(rest[(8 + length)..]))
				return false;
			if (rest[4..].StartsWith("IEND"u8))
				return true;
			rest = rest[(12 + length)..];
		}
		return false;
	}

	public static byte[] Encode(Picture picture)
	{
		using MemoryStream packed = new();
		// The stream must be closed before packed is read, since closing writes the last packed
		// bytes; leaveOpen keeps packed usable after that.
		using (ZLibStream deflate = new(packed, CompressionLevel.Optimal, leaveOpen: true))
		{
			// The byte before the pixels names the row's filter. It stays 0, which means that the
			// row is stored unchanged.
			byte[] row = new byte[1 + picture.Width * 4];
			for (int y = 0; y < picture.Height; y++)
			{
				// Rotating by 8 turns 0xAARRGGBB into 0xRRGGBBAA, so that big-endian writing gives
				// the file's order: red, green, blue, alpha.
				for (int x = 0; x < picture.Width; x++)
					BinaryPrimitives.WriteUInt32BigEndian(row.AsSpan(1 + x * 4), uint.RotateLeft((uint)picture.Pixels[y * picture.Width + x], 8));
				deflate.Write(row);
			}
		}
		byte[] header = new byte[13];
		BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
		BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
		header[8] = 8;
		header[9] = COLOUR_ALPHA;
		using MemoryStream file = new();
		file.Write(Signature);
		WriteChunk(file, "IHDR"u8, header);
		WriteChunk(file, "IDAT"u8, packed.ToArray());
		WriteChunk(file, "IEND"u8, []);
		return file.ToArray();
	}

	private static void WriteChunk(MemoryStream file, ReadOnlySpan<byte> name, ReadOnlySpan<byte> content)
	{
		Span<byte> number = stackalloc byte[4];
		BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
		file.Write(number);
		file.Write(name);
		file.Write(content);
		BinaryPrimitives.WriteUInt32BigEndian(number, ~Sum(Sum(uint.MaxValue, name), content));
		file.Write(number);
	}

	/// <summary>
	/// Carries a running CRC-32 on over more bytes. Callers start with uint.MaxValue and invert the
	/// end result; in between, the sum can be passed on, as WriteChunk does from name to content.
	/// </summary>
	private static uint Sum(uint sum, ReadOnlySpan<byte> bytes)
	{
		foreach (byte value in bytes)
			sum = sum >> 8 ^ sums_[(byte)sum ^ value];
		return sum;
	}

	private static uint SumOfByte(uint value)
	{
		for (int bit = 0; bit < 8; bit++)
			value = (value & 1) != 0 ? value >> 1 ^ 0xEDB88320 : value >> 1;
		return value;
	}

	private sealed class Reader
	{
		private readonly int width_;
		private readonly int height_;
		private readonly int depth_;
		private readonly int kind_;
		private readonly bool interlaced_;
		private readonly int[] palette_ = [];
		private readonly byte[] clear_ = [];
		private readonly MemoryStream packed_ = new();

		/// <summary>
		/// Reads chunks until IEND. A file that stops before it makes a read or slice throw, so the
		/// loop cannot run on past the data.
		/// </summary>
		public Reader(ReadOnlySpan<byte> file)
		{
			while (true)
			{
				int length = BinaryPrimitives.ReadInt32BigEndian(file);
				ReadOnlySpan<byte> name = file.Slice(4, 4);
				ReadOnlySpan<byte> content = file.Slice(8, length);
				if (name.SequenceEqual("IEND"u8))
					break;
				if (name.SequenceEqual("IHDR"u8))
				{
					width_ = BinaryPrimitives.ReadInt32BigEndian(content);
					height_ = BinaryPrimitives.ReadInt32BigEndian(content[4..]);
					depth_ = content[8];
					kind_ = content[9];
					interlaced_ = content[12] != 0;
				}
				else if (name.SequenceEqual("PLTE"u8))
				{
					palette_ = new int[content.Length / 3];
					for (int i = 0; i < palette_.Length; i++)
						palette_[i] = Argb(255, content[i * 3], content[i * 3 + 1], content[i * 3 + 2]);
				}
				else if (name.SequenceEqual("tRNS"u8))
				{
					// The palette takes its alpha here, so PLTE has to come before tRNS. Entries
					// beyond the end of clear_ stay opaque. For the other kinds clear_ is kept as
					// it is, for IsClear.
					clear_ = content.ToArray();
					for (int i = 0; i < Math.Min(clear_.Length, palette_.Length); i++)
						palette_[i] = palette_[i] & 0xFFFFFF | clear_[i] << 24;
				}
				else if (name.SequenceEqual("IDAT"u8))
					packed_.Write(content);
				// The 12 bytes are length, name and checksum, 4 each.
				file = file[(12 + length)..];
			}
		}

		private int Channels => kind_ switch
		{
			GREY or PALETTE => 1,
			COLOUR => 3,
			GREY_ALPHA => 2,
			COLOUR_ALPHA => 4,
			_ => throw new InvalidDataException(),
		};

		public Picture Decode()
		{
			// A few bytes must not claim all memory.
			if ((long)width_ * height_ * depth_ * Channels / 8 > packed_.Length * MOST_PACKED)
				throw new InvalidDataException();
			Picture picture = new(width_, height_);
			// The constructor left the position at the end of what it wrote; without this there
			// would be nothing to unpack.
			packed_.Position = 0;
			using ZLibStream stream = new(packed_, CompressionMode.Decompress);
			if (!interlaced_)
				ReadPass(stream, picture, (0, 0, 1, 1));
			else
			{
				foreach ((int, int, int, int) pass in PASSES)
					ReadPass(stream, picture, pass);
			}
			return picture;
		}

		/// <summary>
		/// Reads one pass as a small picture of its own and spreads its pixels over the full one. A
		/// picture that is not interlaced is a single pass with steps of 1.
		/// </summary>
		private void ReadPass(ZLibStream stream, Picture picture, (int X, int Y, int StepX, int StepY) pass)
		{
			// Rounds up the number of columns in this pass. With first column 4 and step 8, a
			// picture 5 wide gives (5 - 4 + 7) / 8 = 1, and one 4 wide gives 0; such a pass has no
			// bytes in the stream, not even filter bytes.
			int width = (width_ - pass.X + pass.StepX - 1) / pass.StepX;
			int bits = depth_ * Channels;
			// Rows fill whole bytes: 3 pixels of 1 bit take 1 byte. The first row of a pass has
			// zeros above it, so each pass needs fresh arrays.
			byte[] above = new byte[(width * bits + 7) / 8];
			byte[] row = new byte[above.Length];
			for (int y = pass.Y; width > 0 && y < height_; y += pass.StepY)
			{
				int filter = stream.ReadByte();
				stream.ReadExactly(row);
				// Filters work on bytes, not samples: the left neighbour is one whole pixel back,
				// or one byte when pixels are smaller than that. The unfiltered row then serves as
				// the one above the next.
				Unfilter(filter, row, above, Math.Max(1, bits / 8));
				Unpack(row, width, picture.Pixels.AsSpan(y * width_ + pass.X), pass.StepX);
				(row, above) = (above, row);
			}
		}

		/// <summary>Turns a row into pixels. The first three are the forms that nearly all files have.</summary>
		private void Unpack(ReadOnlySpan<byte> row, int width, Span<int> pixels, int step)
		{
			if (kind_ == PALETTE && depth_ == 8)
			{
				for (int x = 0; x < width; x++)
					pixels[x * step] = palette_[row[x]];
			}
			else if (kind_ == COLOUR_ALPHA && depth_ == 8)
			{
				for (int x = 0; x < width; x++)
					pixels[x * step] = Argb(row[x * 4 + 3], row[x * 4], row[x * 4 + 1], row[x * 4 + 2]);
			}
			else if (kind_ == COLOUR && depth_ == 8 && clear_.Length == 0)
			{
				for (int x = 0; x < width; x++)
					pixels[x * step] = Argb(255, row[x * 3], row[x * 3 + 1], row[x * 3 + 2]);
			}
			else
			{
				// Takes the remaining depths and kinds, and also 8-bit colour with a transparent
				// colour, which has to be compared for each pixel.
				for (int x = 0; x < width; x++)
					pixels[x * step] = Pixel(row, x * Channels);
			}
		}

		/// <summary>Undoes what made the row easy to pack: the differences to its neighbours.</summary>
		private static void Unfilter(int filter, Span<byte> row, ReadOnlySpan<byte> above, int step)
		{
			// Additions wrap at 256, as the filters require. Rows are undone from left to right,
			// because row[i - step] must already hold its final value.
			switch (filter)
			{
				case 0:
					break;
				case 1:
					for (int i = step; i < row.Length; i++)
						row[i] += row[i - step];
					break;
				case 2:
					for (int i = 0; i < row.Length; i++)
						row[i] += above[i];
					break;
				case 3:
					// The sum is an int, so it is halved before it is cut to a byte: 200 and 100
					// give 150.
					for (int i = 0; i < row.Length; i++)
						row[i] += (byte)(((i < step ? 0 : row[i - step]) + above[i]) / 2);
					break;
				case 4:
					for (int i = 0; i < row.Length; i++)
						row[i] += i < step ? above[i] : (byte)Nearest(row[i - step], above[i], above[i - step]);
					break;
				default:
					throw new InvalidDataException();
			}
		}

		/// <summary>
		/// Picks the neighbour closest to left + above - corner; ties go to left, then above. For
		/// 10, 20 and 15 the guess is 15, so corner wins.
		/// </summary>
		private static int Nearest(int left, int above, int corner)
		{
			int guess = left + above - corner;
			int toLeft = Math.Abs(guess - left);
			int toAbove = Math.Abs(guess - above);
			int toCorner = Math.Abs(guess - corner);
			return toLeft <= toAbove && toLeft <= toCorner ? left : toAbove <= toCorner ? above : corner;
		}

		/// <summary>
		/// The index counts samples, not bytes or pixels. Transparency is tested on raw samples,
		/// before Byte scales them, because clear_ holds values in the file's own depth.
		/// </summary>
		private int Pixel(ReadOnlySpan<byte> row, int sample)
		{
			int first = Sample(row, sample);
			switch (kind_)
			{
				case PALETTE:
					return palette_[first];
				case GREY:
					return Argb(IsClear(first) ? 0 : 255, Byte(first), Byte(first), Byte(first));
				case GREY_ALPHA:
					return Argb(Byte(Sample(row, sample + 1)), Byte(first), Byte(first), Byte(first));
				default:
					int green = Sample(row, sample + 1);
					int blue = Sample(row, sample + 2);
					int alpha = kind_ == COLOUR_ALPHA ? Byte(Sample(row, sample + 3)) : IsClear(first, green, blue) ? 0 : 255;
					return Argb(alpha, Byte(first), Byte(green), Byte(blue));
			}
		}

		/// <summary>Is this the one colour that stands for nothing?</summary>
		private bool IsClear(params ReadOnlySpan<int> samples)
		{
			// Each sample takes two bytes in clear_, whatever the depth. Without a tRNS chunk it
			// is empty, and no colour is clear.
			if (clear_.Length < samples.Length * 2)
				return false;
			for (int i = 0; i < samples.Length; i++)
			{
				if (BinaryPrimitives.ReadUInt16BigEndian(clear_.AsSpan(i * 2)) != samples[i])
					return false;
			}
			return true;
		}

		/// <summary>
		/// Small samples are packed from the high bits down. At depth 2, index 5 lies in byte 1,
		/// shifted right by 8 - 2 - 2 = 4 and masked with 3.
		/// </summary>
		private int Sample(ReadOnlySpan<byte> row, int index) => depth_ switch
		{
			8 => row[index],
			16 => row[index * 2] << 8 | row[index * 2 + 1],
			1 or 2 or 4 => row[index * depth_ / 8] >> 8 - depth_ - index * depth_ % 8 & (1 << depth_) - 1,
			_ => throw new InvalidDataException(),
		};

		/// <summary>
		/// Stretches a sample to 0 to 255: at depth 2, 1 becomes 255 / 3 = 85 and 3 becomes 255. At
		/// 16 bits the high byte is kept.
		/// </summary>
		private int Byte(int sample) => depth_ == 16 ? sample >> 8 : sample * 255 / ((1 << depth_) - 1);

		private static int Argb(int alpha, int red, int green, int blue) => alpha << 24 | red << 16 | green << 8 | blue;
	}
}
