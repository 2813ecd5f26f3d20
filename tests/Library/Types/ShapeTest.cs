/*
 * Covers rectangles, circles, cylinders and paddings in their int and float forms. Edges, centre
 * and size are derived from the stored numbers, so the tests change one number and look at what
 * follows from it. Conversions to int cut fractions and carry the flag of the outer shape along.
 */
using Xunit;
using zorva.vessa.type;

namespace Library.Tests.Types;

public class ShapeTest
{
	[Theory]
	[InlineData(10, 20, true)]
	[InlineData(39, 59, true)]
	[InlineData(40, 20, false)]
	[InlineData(10, 60, false)]
	[InlineData(9, 20, false)]
	[InlineData(10, 19, false)]
	public void RectsHoldTheirTopLeftEdgesOnly(int x, int y, bool inside)
	{
		Rect rect = new(10, 20, 30, 40);
		// The right edge is 10 + 30 and the bottom 20 + 40, both outside, so (39, 59) is the last
		// point within.
		Assert.Equal(inside, rect.Contains(x, y));
		Assert.Equal(inside, ((RectF)rect).Contains(x, y));
		rect = new Rect(10, 20, 30, 40, true);
		Assert.False(rect.Contains(x, y));
		Assert.False(((RectF)rect).Contains(x, y));
	}

	[Fact]
	public void EdgesOfRectsCanBeSet()
	{
		Rect rect = new(10, 20, 30, 40) { Right = 15 };
		Assert.Equal(new Rect(10, 20, 5, 40), rect);
		// Left and Top move the rectangle with its size, while Right and Bottom change the size:
		// Bottom 0 under Top 1 gives the height -1.
		rect.Left = 0;
		rect.Top = 1;
		Assert.Equal((5, 41), (rect.Right, rect.Bottom));
		rect.Bottom = 0;
		Assert.Equal(new Rect(0, 1, 5, -1), rect);
		Assert.False(rect.Contains(0, 0));
	}

	[Fact]
	public void RectsScaleWithTheirCorner()
	{
		Rect rect = new(1, 2, 3, 5);
		Assert.Equal(new Rect(2, 4, 6, 10), rect * 2);
		Assert.Equal(new Rect(0, 1, 1, 2), rect / 2);
		Assert.Equal(new RectF(0.5f, 1, 1.5f, 2.5f), rect * 0.5f);
		Assert.Equal(new RectF(0.5f, 1, 1.5f, 2.5f), (RectF)rect / 2);
	}

	[Fact]
	public void RectsKnowTheirCentre()
	{
		// The size is halved first: 5 / 2 is 2, and -3 + 2 is -1. Cutting the exact centre, -0.5,
		// would give 0.
		Assert.Equal(new Point(-1, -1, 0), new Rect(-3, -3, 5, 5).Center);
		Assert.Equal(new PointF(2.5f, 2.5f, 0), new RectF(0, 0, 5, 5).Center);
	}

	[Fact]
	public void ShapesLoseTheirFractionsButNotTheirFlag()
	{
		Assert.Equal(new Rect(1, -1, 2, 2), (Rect)new RectF(1.9f, -1.9f, 2.5f, 2.5f));
		Assert.Equal(Rect.Null, (Rect)RectF.Null);
		Assert.Equal(new Circle(1, 2, 3, 4), (Circle)new CircleF(1.5f, 2.5f, 3.5f, 4.5f));
		Assert.Equal(new Cylinder(1, 2, 3, 4, 10), (Cylinder)new CylinderF(1.5f, 2.5f, 3.5f, 4.5f, 10.9f));
		Assert.Equal(new Padding(1, 2, 3, 4, true), (Padding)new PaddingF(1.5f, 2.5f, 3.5f, 4.5f, true));
		// An empty PointF turns into a present Point, even deep within a shape.
		Assert.False(((Cylinder)new CylinderF(new CircleF(PointF.Null, 1), 1)).Circle.Position.IsEmpty);
	}

	[Fact]
	public void NumbersOfNestedShapesCanBeSet()
	{
		// The setters have to reach through to the nested circle and not change a copy of it.
		Cylinder cylinder = new(1, 2, 3, 4, 5) { X = 6, H = 7, Radius = 8 };
		Assert.Equal(new Circle(6, 2, 7, 8), cylinder.Circle);
	}

	[Fact]
	public void PaddingsAddUpToASize()
	{
		Assert.Equal(new Size(4, 6), new Padding(1, 2, 3, 4).Size);
		Assert.Equal(new SizeF(1, 1), new PaddingF(0.5f).Size);
		Assert.Equal(new Size(0, 0), Padding.Null.Size);
	}
}
