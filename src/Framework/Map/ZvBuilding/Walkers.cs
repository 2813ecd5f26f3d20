using System;
using System.Linq;
using zorva.framework.map.objects;
using zorva.framework.world.objects;

namespace zorva.framework.map;

/// <summary>
/// The walkers who use the building or wait for it. It keeps no list: each walker knows its own place. A group of -1 means all.
/// </summary>
public partial class ZvBuilding
{
	private const int ANY_GROUP = -1;

	/// <inheritdoc cref="GetStayNum(int, bool, bool)"/>
	public int GetStayNum(bool onlyArrived, bool includingRequestedSeats) =>
		GetStayNum(ANY_GROUP, onlyArrived, includingRequestedSeats);

	/// <summary>How many have a place to use it.</summary>
	/// <param name="includingRequestedSeats">Count the places that they take, not them.</param>
	public int GetStayNum(int g, bool onlyArrived, bool includingRequestedSeats)
	{
		int num = 0;
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && IsOf(walker, g) && Stays(walker, onlyArrived))
				num += Count(walker, g, includingRequestedSeats);
		return num;
	}

	/// <inheritdoc cref="GetQueueNum(int, bool, bool, bool)"/>
	public int GetQueueNum(bool includingStay, bool searchTask, bool includingRequestedSeats) =>
		GetQueueNum(ANY_GROUP, includingStay, searchTask, includingRequestedSeats);

	/// <summary>How many wait for it.</summary>
	/// <param name="includingStay">Also count those who use it.</param>
	/// <param name="searchTask">Also count those who mean to come.</param>
	/// <inheritdoc cref="GetStayNum(int, bool, bool)"/>
	public int GetQueueNum(int g, bool includingStay, bool searchTask, bool includingRequestedSeats)
	{
		int num = 0;
		foreach (WorldObject obj in Map.World.Objects)
		{
			if (obj is MapObject walker
				&& (IsOf(walker, g) ? includingStay || Waits(walker) : searchTask && MeansToCome(walker, g)))
				num += Count(walker, g, includingRequestedSeats);
		}
		return num;
	}

	/// <inheritdoc cref="GetQueueArrivedNum(int, bool, bool, bool)"/>
	public int GetQueueArrivedNum(bool includingStay, bool searchTask, bool includingRequestedSeats) =>
		GetQueueArrivedNum(ANY_GROUP, includingStay, searchTask, includingRequestedSeats);

	/// <summary>How many have reached their place in the waiting line.</summary>
	/// <inheritdoc cref="GetQueueNum(int, bool, bool, bool)"/>
	public int GetQueueArrivedNum(int g, bool includingStay, bool searchTask, bool includingRequestedSeats)
	{
		int num = 0;
		foreach (WorldObject obj in Map.World.Objects)
		{
			if (obj is MapObject walker
				&& (IsOf(walker, g) ? HasArrived(walker, includingStay) : searchTask && MeansToCome(walker, g)))
				num += Count(walker, g, includingRequestedSeats);
		}
		return num;
	}

	/// <summary>How many wait at one of the outer places.</summary>
	public int GetOuterQueueNum(int g, int outerLocation)
	{
		int num = 0;
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && WaitsOutside(walker, g, outerLocation))
				num++;
		return num;
	}

	/// <inheritdoc cref="GetQueueObjects(int, bool)"/>
	public MapObject[] GetQueueObjects(bool includingStay) => GetQueueObjects(ANY_GROUP, includingStay);

	/// <summary>The walkers who wait for it, as they stand in the line.</summary>
	/// <param name="includingStay">Put those who use it in front of them.</param>
	public MapObject[] GetQueueObjects(int g, bool includingStay) =>
	[
		.. Map.World.Objects.OfType<MapObject>().Where(walker => IsOf(walker, g) && (includingStay || Waits(walker)))
			.OrderBy(walker => walker.targetQueueIndex_),
	];

	/// <summary>The walkers who have a place to use it.</summary>
	public MapObject[] GetStayObjects(int g, bool onlyArrived) =>
		[.. Map.World.Objects.OfType<MapObject>().Where(walker => HasPlace(walker, g, onlyArrived))];

	/// <summary>The first who uses it or, when nobody does, who waits; null for nobody.</summary>
	public MapObject GetQueueObject(int g)
	{
		MapObject first = null;
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && IsOf(walker, g) && (first == null || walker.targetQueueIndex_ < first.targetQueueIndex_))
				first = walker;
		return first;
	}

	/// <summary>Who has a place in the waiting line; null for nobody.</summary>
	public MapObject GetQueueObject(int g, int index)
	{
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && IsOf(walker, g) && walker.targetQueueIndex_ == index)
				return walker;
		return null;
	}

	/// <summary>Who has a place in the line at one of the outer places; null for nobody.</summary>
	public MapObject GetOuterQueueObject(int g, int outerLocation, int index)
	{
		foreach (WorldObject obj in Map.World.Objects)
		{
			if (obj is MapObject walker && IsOf(walker, g)
				&& (walker.targetOuterQueueLocation_, walker.targetOuterQueueIndex_) == (outerLocation, index))
				return walker;
		}
		return null;
	}

	/// <summary>The first who has a place to use it; null for nobody.</summary>
	public MapObject GetStayObject(int g, bool onlyArrived)
	{
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && HasPlace(walker, g, onlyArrived))
				return walker;
		return null;
	}

	/// <summary>Who has a certain place to use it; null for nobody.</summary>
	public MapObject GetStayObject(int g, int n, bool onlyArrived)
	{
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && IsOf(walker, g) && Stays(walker, onlyArrived) && walker.targetNodeId_ == n)
				return walker;
		return null;
	}

	/// <summary>The place in the waiting line for who comes next; -1 when nobody is there.</summary>
	public int GetLastQueueIndex(int g)
	{
		int last = -1;
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && IsOf(walker, g))
				last = Math.Max(last, walker.targetQueueIndex_ + 1);
		return last;
	}

	/// <summary>The place in the waiting line for who comes next at one of the outer places; -1 when nobody is there.</summary>
	public int GetLastOuterQueueIndex(int g, int outerLocation)
	{
		int last = -1;
		foreach (WorldObject obj in Map.World.Objects)
			if (obj is MapObject walker && WaitsOutside(walker, g, outerLocation))
				last = Math.Max(last, walker.targetOuterQueueIndex_ + 1);
		return last;
	}

	private static bool Waits(MapObject walker) => walker.targetQueueIndex_ >= 0;

	private static bool Stays(MapObject walker, bool onlyArrived) =>
		!Waits(walker) && (walker.targetNodeArrived_ || !onlyArrived);

	private static bool HasArrived(MapObject walker, bool includingStay) =>
		includingStay ? walker.targetNodeArrived_ || walker.targetQueueArrived_ : Waits(walker) && walker.targetQueueArrived_;

	private bool IsOf(MapObject walker, int g) =>
		walker.targetBuild_ == this && (g == ANY_GROUP || walker.targetNodeGroup_ == g);

	private bool HasPlace(MapObject walker, int g, bool onlyArrived) =>
		IsOf(walker, g) && Stays(walker, onlyArrived) && walker.targetNodeId_ != -1;

	private bool WaitsOutside(MapObject walker, int g, int outerLocation) =>
		IsOf(walker, g) && Waits(walker) && walker.targetOuterQueueLocation_ == outerLocation;

	private bool MeansToCome(MapObject walker, int g) => walker.task_?.SearchQueue(this, g) == true;

	private int Count(MapObject walker, int g, bool seats) => seats ? walker.GetRequiredSeats(this, g) : 1;
}
