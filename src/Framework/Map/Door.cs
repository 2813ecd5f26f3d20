using System;
using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>A line across a way. The map is told who walks through it.</summary>
public class Door(ZvMap map)
{
	public long id_;
	public PointF p1_;
	public PointF p2_;

	/// <summary>For the game.</summary>
	public string arg_;

	/// <summary>The building that it belongs to, or null.</summary>
	public ZvBuilding build_;

	/// <summary>How far its area reaches to either side of the line.</summary>
	public float range_;
	public PointF center_;

	/// <summary>Walkers who are as near as this keep watching it.</summary>
	public float radius_;

	/// <summary>The four corners of its area.</summary>
	public PointF[] area_ = new PointF[4];

	/// <summary>Was it taken off the map?</summary>
	public bool IsDispose { get; set; }

	/// <summary>Puts it between two points, which differ.</summary>
	public void Place(PointF p1, PointF p2, float range)
	{
		(p1_, p2_, range_) = (p1, p2, range);
		PointF line = p2 - p1;
		float length = line.Length;
		center_ = p1 + line / 2;
		radius_ = Math.Max(10, 1.5f * Math.Max(length, range));
		// At right angles on the ground, which the screen shows twice as wide as high.
		PointF side = new PointF(-2 * line.Y / length, 0.5f * line.X / length, 0) * range;
		area_ = [p1 - side, p1 + side, p2 + side, p2 - side];
	}

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteLong(stream, id_);
		StreamUtil.WritePointF(stream, p1_);
		StreamUtil.WritePointF(stream, p2_);
		StreamUtil.WriteString(stream, arg_);
		StreamUtil.WriteFloat(stream, range_);
		StreamUtil.WritePointF(stream, center_);
		StreamUtil.WriteFloat(stream, radius_);
		StreamUtil.WriteBoolean(stream, IsDispose);
		foreach (PointF corner in area_)
			StreamUtil.WritePointF(stream, corner);
		StreamUtil.WriteInt(stream, map.IndexOf(build_));
	}

	/// <summary>Its building is found once the whole map has been read.</summary>
	public void Deserialize(InputStream stream)
	{
		id_ = StreamUtil.ReadLong(stream);
		p1_ = StreamUtil.ReadPointF(stream);
		p2_ = StreamUtil.ReadPointF(stream);
		arg_ = StreamUtil.ReadString(stream);
		range_ = StreamUtil.ReadFloat(stream);
		center_ = StreamUtil.ReadPointF(stream);
		radius_ = StreamUtil.ReadFloat(stream);
		IsDispose = StreamUtil.ReadBoolean(stream);
		for (int i = 0; i < area_.Length; i++)
			area_[i] = StreamUtil.ReadPointF(stream);
		int building = StreamUtil.ReadInt(stream);
		StreamUtil.AddFinalDeserialize(() => build_ = map.GetBuilding(building));
	}
}
