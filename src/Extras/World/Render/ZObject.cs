using System;

namespace zorva.framework.render;

/// <summary>A picture that is to be drawn.</summary>
public class ZObject
{
	private LayerInfo layer_;
	private AlphaInfo alpha_;
	private BlendInfo blend_;

	public byte Type { get; set; }
	public int Id { get; set; }

	/// <summary>Greater ones lie in front.</summary>
	public int Depth { get; set; }

	/// <summary>The number of its sprite.</summary>
	public int Seb { get; set; }
	public int Frame { get; set; }
	public float X { get; set; }
	public float Y { get; set; }

	public LayerInfo Layer
	{
		set => layer_ = value;
	}

	public AlphaInfo Alpha
	{
		set => alpha_ = value;
	}

	public BlendInfo Blend
	{
		set => blend_ = value;
	}

	/// <summary>Draws it as it is again.</summary>
	public void Init() => layer_.enable_ = alpha_.enable_ = blend_.enable_ = 0;

	/// <summary>Draws only some of its layers.</summary>
	public struct LayerInfo(int index, int length)
	{
		public byte enable_ = 1;
		public sbyte index_ = (sbyte)index;
		public sbyte length_ = (sbyte)length;
	}

	/// <summary>Mixes it with what lies behind.</summary>
	public struct AlphaInfo(int op, int src, int dst)
	{
		public byte enable_ = 1;
		public byte operator_ = (byte)op;
		public byte srcAlpha_ = (byte)Math.Min(src, byte.MaxValue);
		public byte dstAlpha_ = (byte)Math.Min(dst, byte.MaxValue);
	}

	/// <summary>Colours it.</summary>
	public struct BlendInfo(int mode, int color)
	{
		public byte enable_ = 1;
		public byte mode_ = (byte)mode;
		public int color_ = color;
	}
}
