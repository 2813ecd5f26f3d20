using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Map;
using Xunit;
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
		Guest guest = new(field_, xi, yi) { Position = field_.GetCellCenter(xi, yi) + new Point(-7, 3, 0) };
		Point goal = field_.GetCellCenter(toXi, toYi) + new Point(9, -4, 0);
		HashSet<(int, int)> cells = [.. guest.GetRoute(goal.X, goal.Y).Select(point => field_.GetCellLocation(point)).Select(loc => (loc.Xi, loc.Yi))];
		guest.task_.AddRoute(goal, strict);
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
		Assert.Equal(2.23f, guest.Position.X - start.X, 0.001f);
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
			Assert.False(field_[cell.Xi, cell.Yi].GetObstacle() is { } obstacle && obstacle[part.Yi][part.Xi], $"{cell} {part}");
		}
		Assert.Equal((PointF)field_.GetCellCenter(5, 8), guest.Position);
	}

	private static Model MakeBench()
	{
		Shape shape = new();
		(shape.Obstacle[1][0], shape.Obstacle[1][1]) = (true, true);
		return new Model { Shapes = [shape] };
	}
}
