/*
 * Checks how a building lines up those who wait for it, how it finds and counts them, and which of
 * its cells it hides. MakeField lays ground on a field of 10 x 10 cells, places the hut and then
 * works out the route costs; LayOut asks for the places 0 to 3 of group 0 in turn. The expected
 * places are relative to the anchor, so they don't depend on where the field puts its cells.
 * WhoWaitsIsFound sets the fields of the walkers by hand instead of letting them walk.
 */
using System.Linq;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.type;
using zorva.vessa.util;
using static zorva.framework.map.data.ChipStructure;

namespace Framework.Tests.Map;

/// <summary>A hut of 2 x 3 cells with its anchor at (4,5), and a walker who comes from a cell below it.</summary>
public class QueueTest
{
	/// <summary>
	/// A case takes the first 0, 1 or 3 of these, so their order matters: the one to use stands
	/// before the two of the queue, which give the places 0 and 1 by their Id.
	/// </summary>
	private static readonly ChipNode[] nodes_ =
	[
		new() { Type = NodeType.Usage, Dir = Dir.UP },
		new() { Type = NodeType.Queue, Pos = new Point(10, -4, 2), Dir = Dir.LEFT },
		new() { Type = NodeType.Queue, Id = 1, Pos = new Point(20, 0, 0), Dir = Dir.DOWN },
	];

	/// <param name="nodes">How many of the nodes the hut has.</param>
	/// <param name="expected">The places in line from the anchor on, with where one looks there.</param>
	[Theory]
	[InlineData(3, QueuePoints.Node, 6, Dir.RIGHT, "10,-4,3 20,0,2 32,6,3 44,12,3")]
	[InlineData(1, QueuePoints.Node, 0, -1, "-8,4,0 -16,8,0 -24,12,0 -32,16,0")]
	[InlineData(0, QueuePoints.Node, 6, -1, "8,28,0 8,28,0 8,28,0 8,28,0")]
	[InlineData(3, QueuePoints.Outside, 6, -1, "10,-4,3 20,0,2 8,28,0 20,34,3")]
	public void AStraightLineGoesOnAsItsGroupSays(int nodes, QueuePoints point, int interval, int dir, string expected)
	{
		// With all nodes, the first two places are the nodes themselves for either kind of point.
		// An interval of 6 then makes steps of (12,6), so (20,0) leads to (32,6) and (44,12); an
		// interval of 0 gives steps of 8 and 4. Without nodes and without a direction, all four
		// places fall on (8,28).
		QueueData queue = new(0) { Point = point, Logic = QueueLogics.Straight, Interval = interval, PriorityDir = dir };
		(Field field, ZvBuilding hut) = MakeField(new Shape(2, 3) { Nodes = nodes_[..nodes], Queue = [queue] });
		Point anchor = field.GetCellPosition(4, 5);
		Assert.Equal(
			expected,
			string.Join(' ', LayOut(field, hut).Select(place => $"{place.Pos.X - anchor.X},{place.Pos.Y - anchor.Y},{place.Dir}")));
	}

	[Fact]
	public void OtherLinesGrowTowardsWhoComes()
	{
		(Field field, ZvBuilding hut) = MakeField(new Shape(2, 3, Cost.Stop) { Queue = [new QueueData(0)] });
		Point start = GetStart(field);
		Point[] places = [.. LayOut(field, hut).Select(place => place.Pos)];
		foreach ((Point place, Point next) in places.Zip(places.Skip(1)))
		{
			// Neighbours stand 12 to 15 apart, and each place has to be nearer to the start than
			// the one before it, so the line can't bend back.
			Assert.InRange((next - place).Length, 12, 15);
			Assert.True((start - next).Length < (start - place).Length);
		}

		// Whoever comes next may come from elsewhere.
		hut.RemoveQueuePositions(0, 1);
		// Neither -1 nor 7 is a group of the hut, so these calls must leave the places that it
		// keeps alone.
		hut.RemoveQueuePositions(-1, 0);
		hut.RemoveQueuePositions(7, 0);
		// Place 1 is laid out anew, for a start further to the right. Place 0 was kept and comes
		// out as before, even for a default start.
		hut.GetQueuePosition(new MapObject(field), field.GetCellCenter(9, 6), 0, 1, out Point other, out _);
		hut.GetQueuePosition(new MapObject(field), default, 0, 0, out Point first, out _);
		Assert.Equal((places[0], true), (first, other.X > places[1].X));
	}

	[Fact]
	public void WhoWaitsIsFound()
	{
		(Field field, ZvBuilding hut) = MakeField(new Shape(2, 3));
		// With nobody there the last index is -1. Otherwise it is one more than the highest index
		// held, so the walker inside, who has -1, gives 0.
		Assert.Equal((-1, 0, null), (hut.GetLastQueueIndex(0), hut.GetQueueNum(true, true, false), hut.GetQueueObject(0)));
		MapObject inside = Send(-1);
		Assert.Equal(0, hut.GetLastQueueIndex(0));
		(MapObject third, MapObject first) = (Send(2), Send(0));
		MapObject elsewhere = Send(5);
		elsewhere.targetNodeGroup_ = 1;
		MapObject planning = Send(0);
		// This one doesn't have the hut as a target; only a queue task names it, by model and
		// cell.
		planning.targetBuild_ = null;
		planning.task_ = new MapTaskController(planning, null);
		planning.task_.Add(new Task(MapTaskController.ID_QUEUE, [hut.ModelId, hut.xi_, hut.yi_, 0, 0]));

		// The highest indices are 2 in group 0 and 5 in group 1, which gives 3 and 6.
		Assert.Equal((3, 6), (hut.GetLastQueueIndex(0), hut.GetLastQueueIndex(1)));
		Assert.Equal((inside, first, null), (hut.GetQueueObject(0), hut.GetQueueObject(0, 0), hut.GetQueueObject(0, 1)));
		// Sorted by place and not by who came first: third was sent before first.
		Assert.Equal([first, third], hut.GetQueueObjects(0, false));
		Assert.Equal([inside, first, third, elsewhere], hut.GetQueueObjects(true));
		// First and third make 2; the flags let in the one inside and the one who only plans, up
		// to 4.
		Assert.Equal((2, 3, 4), (hut.GetQueueNum(0, false, false, false), hut.GetQueueNum(0, false, true, false), hut.GetQueueNum(0, true, true, false)));
		Assert.Equal((1, 0), (hut.GetStayNum(false, true), hut.GetStayNum(true, true)));
		Assert.Equal(0, hut.GetQueueArrivedNum(true, false, false));
		// Arrival has one field for who is inside and another for who stands in line. Once both
		// are set, the first flag decides whether the one inside counts: 2 against 1.
		inside.targetNodeArrived_ = first.targetQueueArrived_ = true;
		Assert.Equal((2, 1), (hut.GetQueueArrivedNum(true, false, false), hut.GetQueueArrivedNum(false, false, false)));

		MapObject Send(int index) =>
			field.World.Add(new MapObject(field) { targetBuild_ = hut, targetQueueIndex_ = index });
	}

	/// <param name="expected">What the hut hides of its cells and those right of it, by row.</param>
	[Theory]
	[InlineData(BlindStyles.None, "... ... ...")]
	[InlineData(BlindStyles.All, "##. ##. ##.")]
	[InlineData(BlindStyles.Half, "##. #.. ...")]
	[InlineData(BlindStyles.Custom, "#.. #.. ...")]
	public void ABuildingHidesAPartOfItsCells(BlindStyles style, string expected)
	{
		(Field field, ZvBuilding hut) = MakeField(new Shape(2, 3));
		ChipStructure structure = hut.Core.Structure;
		(structure.BlindStyle, structure.BlindX, structure.BlindY, structure.BlindW, structure.BlindH) = (style, 0, 0, 50, 67);
		// The anchor is the lower right cell, so the hut fills columns 3 and 4 of rows 3 to 5, and
		// the third sign of each row lies outside it. For Custom, 50 percent of two columns is one
		// and 67 percent of three rows is two.
		Assert.Equal(expected, string.Join(' ', Enumerable.Range(3, 3).Select(
			yi => string.Concat(Enumerable.Range(3, 3).Select(xi => IsHidden(field.GetCellCenter(xi, yi)) ? '#' : '.')))));

		bool IsHidden(Point center) => hut.CheckBlindArea(center.X, center.Y);
	}

	private static (Field Field, ZvBuilding Hut) MakeField(Shape hut)
	{
		Field field = new(10, 10, new Model { Shapes = [new Shape()] }, new Model(2, 3) { Shapes = [hut] });
		field.Cover(0);
		ZvBuilding building = field.Place(1, 4, 5);
		// Comes after the placing, as the costs depend on the building that stands there.
		field.UpdateNeighborRouteCost();
		return (field, building);
	}

	/// <summary>The first places in the line for who comes from below.</summary>
	private static (Point Pos, int Dir)[] LayOut(Field field, ZvBuilding hut) =>
	[
		.. Enumerable.Range(0, 4).Select(n =>
		{
			hut.GetQueuePosition(new MapObject(field), GetStart(field), 0, n, out Point pos, out int dir);
			return (pos, dir);
		}),
	];

	private static Point GetStart(Field field) => field.GetCellCenter(4, 9);
}
