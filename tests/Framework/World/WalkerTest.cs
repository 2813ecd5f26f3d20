/*
 * Checks how guests move over a map: along routes, round obstacles, behind a leader and through
 * doors, and how they are cut into strips for drawing. Tests give a guest tasks through task_ and
 * then call Update themselves or let Finish run him to the end. Model 0 is the floor that the
 * constructor lays everywhere, and model 1 a bench that tests put on top. After such a change the
 * costs of steps have to be updated before a route is sought.
 */
using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Map;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;

namespace Framework.Tests.World;

/// <summary>Walkers on a floor of 12 x 12 cells.</summary>
public class WalkerTest
{
	private readonly Field field_ = new(12, 12, new Model { Shapes = [new Shape()] }, MakeBench());

	public WalkerTest()
	{
		field_.Cover(0);
		field_.UpdateNeighborRouteCost();
	}

	/// <param name="count">All cells, and the point itself.</param>
	[Theory]
	[InlineData(5, 5, 5, 9, 6)]
	[InlineData(0, 0, 0, 4, 6)]
	[InlineData(3, 3, 3, 3, 2)]
	[InlineData(3, 3, 30, 3, 1)]
	[InlineData(-4, 3, 3, 3, 1)]
	public void AWayHasEachOfItsCells(int xi, int yi, int toXi, int toYi, int count)
	{
		Guest guest = new(field_, xi, yi);
		Point goal = field_.GetCellCenter(toXi, toYi) + new Point(3, 2, 0);
		List<Point> way = guest.GetRoute(goal.X, goal.Y);
		// From 5,5 to 5,9 there are five cell centres, the start among them, and then the goal,
		// which lies off its centre: 6 points. Within one cell it is 2. When the start or the goal
		// is off the map, the goal alone is left.
		Assert.Equal((count, goal), (way.Count, way[^1]));
		for (int i = 0; i < count - 1; i++)
			Assert.Equal(field_.GetCellCenter(xi, yi + i), way[i]);
	}

	/// <param name="exact">Does he go to the very point?</param>
	[Theory]
	[InlineData(2, 2, 9, 2, true, true)]
	[InlineData(2, 2, 9, 6, true, true)]
	[InlineData(9, 6, 2, 2, true, true)]
	[InlineData(4, 4, 4, 4, true, true)]
	[InlineData(2, 2, 9, 2, false, false)]
	[InlineData(9, 6, 2, 2, false, true)]
	public void AWalkerKeepsToHisWayAndGetsThere(int xi, int yi, int toXi, int toYi, bool strict, bool exact)
	{
		// Start and goal both lie off the centres of their cells, so a walker who merely went from
		// centre to centre would miss the point.
		Guest guest = new(field_, xi, yi) { Position = field_.GetCellCenter(xi, yi) + new Point(-7, 3, 0) };
		Point goal = field_.GetCellCenter(toXi, toYi) + new Point(9, -4, 0);
		HashSet<(int, int)> cells = [.. guest.GetRoute(goal.X, goal.Y).Select(point => field_.GetCellLocation(point)).Select(loc => (loc.Xi, loc.Yi))];
		guest.task_.AddRoute(goal, strict);
		// Strict or not, he may enter no cell that the route doesn't name, so he can't cut a
		// corner through another.
		Assert.Subset(cells, guest.Finish().ToHashSet());
		Assert.Equal((toXi, toYi), (guest.GetLocation().Xi, guest.GetLocation().Yi));
		Assert.Equal(exact, guest.Position.Equals((PointF)goal));
	}

	[Fact]
	public void EachUpdateIsWorthTheSameDistance()
	{
		Guest guest = new(field_, 6, 6);
		PointF start = guest.Position;
		guest.task_.AddMove(start.X + 1, start.Y, 100);
		guest.task_.AddMove(start.X + 10, start.Y, 100);
		guest.Update();
		// The first move ends after 1 unit, and the second goes on with the remaining 1.23 in the
		// same update.
		Assert.Equal(2.23f, guest.Position.X - start.X, 0.001f);
		// The target is the end of the move that is still going on, not the place reached so far.
		Assert.Equal(start with { X = start.X + 10 }, guest.GetTargetPoint());
	}

	/// <summary>Benches in a row leave a gap, over which all go.</summary>
	[Fact]
	public void AWalkerGoesRoundWhatStandsInHisWay()
	{
		for (int xi = 3; xi < 8; xi++)
			field_[xi, 5].PushLayer(1, 0);
		field_.UpdateNeighborRouteCost();
		Guest guest = new(field_, 5, 2);
		guest.task_.AddRoute(field_.GetCellCenter(5, 8), true);
		while (!guest.task_.Empty)
		{
			guest.Update();
			field_.GetGridLocation(guest.Position, out Location cell, out Location part);
			// Looks at the third of the cell in which he stands after each update. Obstacles are
			// read by row first, then by column.
			Assert.False(field_[cell.Xi, cell.Yi].GetObstacle() is { } obstacle && obstacle[part.Yi][part.Xi], $"{cell} {part}");
		}
		Assert.Equal((PointF)field_.GetCellCenter(5, 8), guest.Position);
	}

	[Fact]
	public void AWalkerIsToldOnceOfCellsThatHeCameOver()
	{
		Guest guest = new(field_, 2, 2);
		// The first hook has two cells on the way and is still told once. The second has a cell on
		// the way too, but with 1000 it isn't told, neither now nor while he stands at 7,2 for
		// 1000 updates. The third has a cell where he never comes.
		guest.AddPassageHook([field_[4, 2], field_[5, 2]], 0, [1]);
		guest.AddPassageHook([field_[5, 2]], 1000, [2]);
		guest.AddPassageHook([field_[9, 9]], 0, [3]);
		guest.task_.AddRoute(field_.GetCellCenter(7, 2), true);
		guest.Finish();
		Assert.Equal([[1]], guest.Passed);
		guest.task_.Clear();
		for (int update = 0; update < 1000; update++)
			guest.Update();
		Assert.Single(guest.Passed);
	}

	/// <param name="steps">How often the leader has moved.</param>
	/// <param name="behind">How many of his steps the follower heads behind him.</param>
	/// <param name="speed">How far the follower goes in an update.</param>
	[Theory]
	[InlineData(3, 2, 2)]
	[InlineData(10, 5, 4)]
	[InlineData(30, 5, 4)]
	public void AFollowerKeepsBehindHisLeader(int steps, int behind, float speed)
	{
		Guest leader = new(field_, 6, 6);
		Guest follower = new(field_, 6, 6);
		follower.task_.AddTrace(leader, 0);
		// The leader knows of his follower only after this update, in which the task is begun.
		follower.Update();
		Assert.Equal([follower], leader.GetTracers());
		PointF start = leader.Position;
		for (int step = 1; step <= steps; step++)
		{
			leader.Position = start + new PointF(10 * step, 0, 0);
			leader.RecordPosition();
		}
		// The follower is put beside the step of the leader that he should head for, with the same
		// x. If he headed for any other step, his x would change too. For a speed of 2 he is 10
		// units off and comes 2 nearer.
		follower.Position = leader.Position - new PointF(10 * behind, 5 * speed, 0);
		PointF before = follower.Position;
		follower.Update();
		Assert.Equal((0, speed), (follower.Position.X - before.X, follower.Position.Y - before.Y));

		follower.task_.AddTrace(null, 0);
		follower.Update();
		Assert.Null(leader.GetTracer());
	}

	[Fact]
	public void TheMapIsToldWhoGoesThroughItsDoors()
	{
		PointF gate = field_.GetCellCenter(5, 2);
		field_.AddDoor(null, gate - new PointF(0, 20, 0), gate + new PointF(0, 20, 0), 8, "gate");
		Guest passer = new(field_, 2, 2);
		passer.task_.AddRoute(field_.GetCellCenter(8, 2), true);
		// Someone who stands in the door without moving isn't reported.
		new Guest(field_, 5, 2).Update();
		Assert.Empty(field_.Passers);
		passer.Finish();
		// The frames run 0, 1, 2 and so on without a gap, for as long as he is in the door.
		Assert.Equal(Enumerable.Range(0, field_.Passers.Count), field_.Passers.Select(passed => passed.Frame));
		Assert.True(field_.Passers.Count > 3 && field_.Passers.All(passed => passed.Walker == passer));
	}

	/// <summary>A wall on the far side of its neighbours hides what of its picture reaches over there.</summary>
	[Theory]
	[InlineData(false, "150..382:5")]
	[InlineData(true, "150..256:-1 256..382:5")]
	public void WallsHideAPartOfAWalker(bool isWalled, string expected)
	{
		Guest guest = new(field_, 8, 0) { Position = field_.GetCellPosition(8, 0) + new PointF(10, 16, 0) };
		// The wall belongs to the cell on the left of his. It parts the picture at 256: the left
		// strip falls from 5 above the depth of cell 8,0 to 1 below it, and the right one keeps
		// its 5.
		field_[7, 0].SetBorder(Dir.DOWN, isWalled);
		Assert.Equal(expected, string.Join(' ', guest.GetRenderPartition(16).Select(
			strip => $"{strip.Clip.Left}..{strip.Clip.Right}:{strip.Depth - field_.GetDepthLocation(8, 0, ZvMap.DepthLayer.Normal)}")));
	}

	private static Model MakeBench()
	{
		// Fills the left and the middle third of the middle row. The right third stays free, which
		// is the gap between benches in a row.
		Shape shape = new();
		(shape.Obstacle[1][0], shape.Obstacle[1][1]) = (true, true);
		return new Model { Shapes = [shape] };
	}
}
