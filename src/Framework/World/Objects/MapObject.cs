using zorva.framework.map.route;
using zorva.framework.map.script;
using zorva.framework.world.objects;
using zorva.vessa.type;

namespace zorva.framework.map.objects;

/// <summary>A walker on a map.</summary>
public class MapObject(ZvMap map) : WorldObject
{
	public int dir_;

	/// <summary>Where it has a place or waits for one; null for nowhere.</summary>
	public ZvBuilding targetBuild_;
	public int targetNodeGroup_;
	public int targetNodeId_;
	public bool targetNodeArrived_;

	/// <summary>Its place in the waiting line; -1 when it needn't wait.</summary>
	public int targetQueueIndex_ = -1;
	public int targetOuterQueueLocation_ = -1;
	public int targetOuterQueueIndex_;
	public bool targetQueueArrived_;
	public RouteGroup routeGroup_ = new([0]);

	/// <summary>What it has to do; null for nothing ever.</summary>
	public MapTaskController task_;

	public ZvMap Map { get; set; } = map;

	/// <summary>The cell under it.</summary>
	public Location GetLocation() => Map.GetCellLocation(Position);

	/// <summary>Leaves the building where it has a place.</summary>
	public virtual void ClearQueue()
	{
		targetBuild_ = null;
		targetNodeGroup_ = targetNodeId_ = -1;
		targetQueueIndex_ = targetOuterQueueLocation_ = targetOuterQueueIndex_ = -1;
		targetNodeArrived_ = targetQueueArrived_ = false;
	}

	/// <summary>How many places it takes, for those who come with it.</summary>
	public virtual int GetRequiredSeats(ZvBuilding build, int nodeGroup) => 1;
}
