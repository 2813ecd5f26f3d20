using java.io;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>A line across a way. The map is told who passes it.</summary>
public class Door(ZvMap map)
{
	protected readonly ZvMap map_ = map;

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

	/// <summary>Walkers within it keep watching the door.</summary>
	public float radius_;

	/// <summary>The four corners of its area.</summary>
	public PointF[] area_ = new PointF[4];

	/// <summary>Was it taken off the map?</summary>
	public bool IsDispose { get; set; }

	public void Serialize(OutputStream stream) => throw new System.NotImplementedException();

	public void Deserialize(InputStream stream) => throw new System.NotImplementedException();
}
