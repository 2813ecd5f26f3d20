/*
 * Checks when and where two objects hit each other within one update. A test gives both objects
 * shapes and speeds, and Check renews their bounds before it asks for hits. The time of a hit is a
 * fraction of the update: 0 for shapes that overlap from the start, null for no hit.
 */
using System.Collections.Generic;
using Xunit;
using zorva.framework.component;
using zorva.framework.world.collision;
using zorva.vessa.type;

namespace Framework.Tests.World;

/// <summary>Hits of shapes. The first object stands at (10, 20).</summary>
public class CollisionTest
{
	private readonly Thing first_ = Place(10, 20);

	/// <summary>
	/// The radii add up to 2. At a distance of 3 a gap of 1 is left, which a speed of 2 closes at
	/// 0.5, with the first object's middle at 11. Touching sideways at 2 is no hit, but standing
	/// exactly on top at 4 is one.
	/// </summary>
	[Theory]
	[InlineData(1.5f, 0, 0, 0f, 0)]
	[InlineData(2, 0, 0, null, 0)]
	[InlineData(3, 0, 2, 0.5f, 1)]
	[InlineData(3, 0, 0.5f, null, 0)]
	[InlineData(1, 5, 0, null, 0)]
	[InlineData(1, 4, 0, 0f, 0)]
	public void Cylinders(float distance, float height, float speed, float? time, float cross)
	{
		Thing second = Place(10 + distance, 20, height);
		first_.Speed.X = speed;
		first_.AddBoundingCylinder(default, 1, 4);
		second.AddBoundingCylinder(default, 1, 4);
		Check(second, time, 10 + cross, 20);
	}

	/// <summary>
	/// A moving cylinder reaches the line at 3 when its middle is at 2: 2 / 4 = 0.5. That middle is
	/// the point reported, not one on the line. A line without length isn't hit.
	/// </summary>
	[Theory]
	[InlineData(-5, 0.5f, 5, 0.5f, 0, 0f, 0, 0.5f)]
	[InlineData(0.5f, 0, 9, 0, 0, 0f, 0.25f, 0)]
	[InlineData(-5, 3, 5, 3, 4, 0.5f, 0, 2)]
	[InlineData(-5, 3, 5, 3, 1, null, 0, 0)]
	[InlineData(-5, 3, -5, 3, 4, null, 0, 0)]
	public void ACylinderAndALine(float x1, float y1, float x2, float y2, float speed, float? time, float x, float y)
	{
		Thing wall = Place(10, 20);
		wall.AddBoundingLine(new PointF(x1, y1, 0), new PointF(x2, y2, 0));
		first_.Speed.Y = speed;
		first_.AddBoundingCylinder(default, 1, 4);
		Check(wall, time, 10 + x, 20 + y);
		// Asked from the other side, the time must be the same.
		List<Collision> hits = wall.CheckCollision(first_, 1);
		Assert.Equal(time, hits?[0].Hit.DeltaTime);
	}

	/// <summary>
	/// In the last row the line ends the update where it starts in the first row, hence the time 1
	/// and the same point.
	/// </summary>
	[Theory]
	[InlineData(0, 0, 0f, 2)]
	[InlineData(-9, 0, null, 0)]
	[InlineData(-9, 9, 1f, 2)]
	public void Lines(float x, float speed, float? time, float cross)
	{
		Thing second = Place(10 + x, 20);
		second.Speed.X = speed;
		first_.AddBoundingLines([new PointF(0, 0, 0), new PointF(4, 0, 0), new PointF(4, 50, 0)]);
		second.AddBoundingLine(new PointF(2, -2, 0), new PointF(2, 2, 0));
		Check(second, time, 10 + cross, 20);
	}

	[Fact]
	public void ShapesHaveACommonRectangle()
	{
		first_.AddBoundingCylinder(default, 4, 1);
		first_.AddBoundingLine(default, new PointF(9, -2, 0));
		first_.UpdateBoundings();
		// It keeps clear of a border with its whole width.
		first_.World.SetBorder(WorldComponent.Border.Right, 30);
		first_.Speed.X = 100;
		first_.Update();
		// The line reaches 9 to the right, further than the cylinder's 4: 30 - 9 = 21.
		Assert.Equal(21, first_.Position.X);
	}

	private static Thing Place(float x, float y, float height = 0) =>
		new WorldComponent("").Add(new Thing { Position = new PointF(x, y, height) });

	private void Check(Thing second, float? time, float x, float y)
	{
		first_.UpdateBoundings();
		second.UpdateBoundings();
		List<Collision> hits = first_.CheckCollision(second, 1);
		// Without a hit the list itself is null, not empty.
		Assert.Equal(time, hits?[0].Hit.DeltaTime);
		if (hits == null)
			return;
		Assert.Equal((x, y), (hits[0].Hit.CrossPoint.X, hits[0].Hit.CrossPoint.Y));
		Assert.Equal((first_, second), (hits[0].FromObject, hits[0].ToObject));
	}
}
