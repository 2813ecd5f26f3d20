using System;
using System.IO;
using java.io;
using zorva.vessa.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>Which cells of a map may be used. As long as none was marked, all may.</summary>
public class MapLot(ZvMap map)
{
	private bool[][] lot_ = [];
	private Rect range_;
	private bool empty_ = true;

	/// <summary>The area around all cells that were marked; the whole map as long as none was.</summary>
	public Rect Range => empty_ ? new Rect(0, 0, map.Width, map.Height) : range_;

	/// <summary>May a cell be used? Cells outside may not, and marking them does nothing.</summary>
	public bool this[int xi, int yi]
	{
		get => Contains(xi, yi) && (empty_ || lot_[yi][xi]);
		set
		{
			if (!Contains(xi, yi))
				return;
			lot_[yi][xi] = value;
			range_ = empty_ ? new Rect(xi, yi, 1, 1) : Grow(range_, xi, yi);
			empty_ = false;
		}
	}

	/// <summary>Takes all marks away and fits it to the size of the map.</summary>
	public void Clear()
	{
		lot_ = Make(map.Width, map.Height);
		range_ = default;
		empty_ = true;
	}

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, map.Width);
		StreamUtil.WriteInt(stream, map.Height);
		StreamUtil.WriteBoolean(stream, true);
		StreamUtil.WriteRect(stream, range_);
		StreamUtil.WriteBoolean(stream, empty_);
		BitArrayOutputStream bits = new();
		foreach (bool[] row in lot_)
			foreach (bool usable in row)
				bits.Write(usable ? 1 : 0);
		StreamUtil.Write(stream, bits.ToByteArray(), true);
	}

	public void Deserialize(InputStream stream)
	{
		int width = StreamUtil.ReadInt(stream);
		int height = StreamUtil.ReadInt(stream);
		if (width is < 0 or > ZvMap.MAX_SIZE || height is < 0 or > ZvMap.MAX_SIZE)
			throw new InvalidDataException($"No map has {width} x {height} cells");
		lot_ = Make(width, height);
		range_ = StreamUtil.ReadBoolean(stream) ? StreamUtil.ReadRect(stream) : default;
		empty_ = StreamUtil.ReadBoolean(stream);
		BitArrayInputStream bits = new(StreamUtil.Read(stream, true));
		foreach (bool[] row in lot_)
			for (int xi = 0; xi < width; xi++)
				row[xi] = bits.Read() == 1;
	}

	private static bool[][] Make(int width, int height)
	{
		bool[][] rows = new bool[height][];
		for (int yi = 0; yi < height; yi++)
			rows[yi] = new bool[width];
		return rows;
	}

	private static Rect Grow(Rect range, int xi, int yi)
	{
		int left = Math.Min(range.Left, xi);
		int top = Math.Min(range.Top, yi);
		return new Rect(left, top, Math.Max(range.Right, xi + 1) - left, Math.Max(range.Bottom, yi + 1) - top);
	}

	private bool Contains(int xi, int yi) => (uint)yi < (uint)lot_.Length && (uint)xi < (uint)lot_[yi].Length;
}
