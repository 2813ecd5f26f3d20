/*
 * Checks that guests share the places of a building fairly and give them up again. MakeField
 * builds the floor and the hut; guests then get a queue task and are updated one after another, as
 * a game would do it. A guest who is heading for a usage node, or is on it, has a targetNodeId_
 * and a targetQueueIndex_ of -1; one who waits has an index from 0. Clearing his queue frees what
 * he holds.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Map;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.util;
using static zorva.framework.map.data.ChipStructure;

namespace Framework.Tests.World;

/// <summary>Guests who want to use a hut of 2 x 2 cells, whose anchor lies at 6,6, on a floor of 12 x 12 cells.</summary>
public class QueueingTest
{
	/// <summary>
	/// Updates that a guest waits in the hut before he leaves it.
	/// </summary>
	private const int USE = 40;

	/// <param name="nodes">How many can use the hut.</param>
	/// <param name="places">How many can wait in its own line.</param>
	/// <param name="capacity">How many of those can use it at a time; -1 for all.</param>
	[Theory]
	[InlineData(1, 0, QueuePoints.Node, -1)]
	[InlineData(2, 2, QueuePoints.Node, -1)]
	[InlineData(2, 2, QueuePoints.Outside, -1)]
	[InlineData(3, 1, QueuePoints.Outside, 1)]
	public void EverybodyHasHisTurn(int nodes, int places, QueuePoints point, int capacity)
	{
		(Field field, ZvBuilding hut) = MakeField(nodes, places, point, capacity);
		// Guests start on two opposite edges of the floor, so that they come from different
		// distances.
		Guest[] guests = [.. Enumerable.Range(0, 10).Select(i => new Guest(field, i, i % 2 == 0 ? 0 : 11))];
		foreach (Guest guest in guests)
		{
			guest.task_.AddQueue(hut, 0, -1);
			guest.task_.AddWait(USE);
			// Without this task a guest would keep his node and block the others. It counts a use
			// only if he had arrived.
			guest.task_.Add(new Task(Guest.LEAVE, []));
		}
		int update = 0;
		for (; guests.Any(guest => !guest.task_.Empty); update++)
		{
			// If guests block each other for good, this ends the loop with a failure.
			Assert.InRange(update, 0, 3000);
			foreach (Guest guest in guests)
				guest.Update();
			Check(guests.Where(guest => guest.targetBuild_ != null), hut.GetUsageCapacity(0));
		}
		// A guest who gave up or left before he arrived would be missing in the sum.
		Assert.Equal(guests.Length, guests.Sum(guest => guest.Uses));
	}

	[Fact]
	public void WhoWaitsAtTheDoorDoesNotWaitForWhoIsStillFar()
	{
		(Field field, ZvBuilding hut) = MakeField(1, 0, QueuePoints.Node, -1);
		Guest far = new(field, 0, 11);
		Guest near = new(field, 7, 4);
		foreach (Guest guest in new[] { far, near })
		{
			guest.task_.AddQueue(hut, 0, -1);
			guest.Update();
		}
		// The far guest was updated first and so got the only node, while the near one has to
		// wait.
		Assert.Equal((-1, 0), (far.targetQueueIndex_, near.targetQueueIndex_));
		PointF place = default;
		for (int update = 0; near.targetQueueIndex_ == 0; update++)
		{
			Assert.InRange(update, 0, 60);
			// Remembers where the near guest stood just before the two change places, because the
			// far one has to go there.
			place = near.Position;
			far.Update();
			// What he is to do later doesn't keep him from taking the other one's place.
			far.task_.AddWait(USE);
			near.Update();
		}
		Assert.Equal((0, 0, -1), (far.targetQueueIndex_, near.targetNodeId_, far.targetNodeId_));
		for (int update = 0; update < 200; update++)
			far.Update();
		// The near guest may have taken one step in the update of the change, so the distance may
		// be up to one step.
		Assert.InRange((far.Position - place).Length, 0, near.GetMoveSpeed());
		near.Finish();
		Assert.True(near.targetNodeArrived_);
		Assert.Same(near, hut.GetStayObject(0, 0, true));
	}

	/// <param name="updates">How long the hut still stands.</param>
	[Theory]
	[InlineData(0)]
	[InlineData(1)]
	[InlineData(400)]
	public void NobodyWaitsForAHutThatIsGone(int updates)
	{
		(Field field, ZvBuilding hut) = MakeField(1, 0, QueuePoints.Node, -1);
		Guest[] guests = [new(field, 0, 0), new(field, 11, 11)];
		foreach (Guest guest in guests)
			guest.task_.AddQueue(hut, 0, -1);
		for (int update = 0; update < updates; update++)
			foreach (Guest guest in guests)
				guest.Update();
		field.Destruct(field[6, 6]);
		foreach (Guest guest in guests)
		{
			// One update must be enough to drop the tasks, the target and the queues.
			guest.Update();
			Assert.Equal((true, null, null), (guest.task_.Empty, guest.targetBuild_, guest.GetQueues()));
		}
	}

	[Fact]
	public void AGuestCanBePutOnAFreePlace()
	{
		(Field field, ZvBuilding hut) = MakeField(2, 0, QueuePoints.Node, -1);
		Guest[] guests = [new(field, 0, 0), new(field, 0, 0), new(field, 0, 0)];
		// The hut has two nodes, so the third guest is refused and stays where he is.
		Assert.Equal([true, true, false], guests.Select(guest => guest.SetStay(hut, 0)));
		Assert.Equal((PointF)hut.GetUsagePosition(0, 1), guests[1].Position);
		// The 4 is the height of the usage node in MakeField.
		Assert.Equal((4, 0), (guests[1].GetFloorHeight(), guests[2].GetFloorHeight()));
		// A list of usages matches if one of them is the guest's own; for 3 alone the result has
		// no target.
		Assert.Equal((hut, null), (guests[1].GetQueue(hut, [0, 3]).Target, guests[1].GetQueue(hut, [3]).Target));
		guests[0].ClearQueue();
		// Node 0 has just become free, so he gets it at once and needn't wait.
		guests[2].StartQueue(hut, 0, -1, false);
		Assert.Equal((0, hut), (guests[2].targetNodeId_, guests[2].GetQueue().Target));
		Assert.Equal((PointF)hut.GetUsagePosition(0, 0), guests[2].GetTargetPoint());
		guests[2].Finish();
		Assert.Equal(((PointF)hut.GetUsagePosition(0, 0), true), (guests[2].Position, guests[2].targetNodeArrived_));
	}

	[Fact]
	public void WalkingAndWaitingTakesNoMemory()
	{
		(Field field, ZvBuilding hut) = MakeField(1, 2, QueuePoints.Outside, -1);
		Guest[] guests = [.. Enumerable.Range(0, 8).Select(i => new Guest(field, i, 0))];
		foreach (Guest guest in guests)
			guest.task_.AddQueue(hut, 0, -1);
		Guest stroller = new(field, 0, 11);
		stroller.task_.AddMove(0, 5000, 100);
		int taken = 0;
		for (int update = 0; update < 600; update++)
		{
			// Only the updates lie between the two readings. The first 400 are left out, so that
			// what is made once on the way doesn't count.
			long before = GC.GetAllocatedBytesForCurrentThread();
			foreach (Guest guest in guests)
				guest.Update();
			stroller.Update();
			if (update > 400 && GC.GetAllocatedBytesForCurrentThread() > before)
				taken++;
		}
		// One guest holds the only node and nobody leaves it. The other seven wait, though the
		// hut's own line has just two places.
		Assert.Equal(7, guests.Count(guest => guest.targetQueueIndex_ >= 0));
		Assert.InRange(taken, 0, 1);
	}

	/// <summary>
	/// Nobody may share a node, a number in the line or a place to stand, and those who don't wait
	/// can't be more than the hut takes.
	/// </summary>
	private static void Check(IEnumerable<Guest> guests, int capacity)
	{
		ILookup<bool, Guest> waits = guests.ToLookup(guest => guest.targetQueueIndex_ != -1);
		Assert.InRange(waits[false].Count(), 0, capacity);
		Assert.Distinct(waits[false].Select(guest => guest.targetNodeId_));
		Assert.Distinct(waits[true].Select(guest => guest.targetQueueIndex_));
		Assert.Distinct(waits[true].Select(guest => (guest.targetOuterQueueLocation_, guest.targetOuterQueueIndex_)));
	}

	private static (Field Field, ZvBuilding Hut) MakeField(int nodes, int places, QueuePoints point, int capacity)
	{
		ChipNode[] all =
		[
			.. Enumerable.Range(0, nodes).Select(id => new ChipNode { Type = NodeType.Usage, Id = id, Dir = Dir.UP, Pos = new Point(20 * id, 10, 4) }),
			.. Enumerable.Range(0, places).Select(id => new ChipNode { Type = NodeType.Queue, Id = id, Dir = Dir.UP, Pos = new Point(-20 * id, 40, 0) }),
		];
		// The one usage, 0, is the number that the tests pass to AddQueue and SetStay.
		Shape shape = new(2, 2) { Nodes = all, Queue = [new QueueData(0) { Point = point }] };
		Field field = new(12, 12, new Model { Shapes = [new Shape()] }, new Model(2, 2) { Shapes = [shape], Capacity = capacity, IsPassing = false });
		field.Cover(0);
		ZvBuilding hut = field.Place(1, 6, 6);
		// Has to come after the hut is placed, so that the route costs take it into account.
		field.UpdateNeighborRouteCost();
		return (field, hut);
	}
}
