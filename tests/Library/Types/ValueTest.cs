/*
 * Holds the value types to one common contract: a text, a binary form, an empty state, comparison
 * by numbers and work without allocations. Forms feeds one round trip for the types in it, and
 * Check puts three values of a type through the same operators. Emptiness is a flag beside the
 * numbers, so an empty value may still hold numbers, and a default value is present.
 */
using System;
using java.io;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Library.Tests.Types;

public class ValueTest
{
	/// <summary>
	/// Each row has a value, its text and its bytes in hex. The orders differ in places: a
	/// cylinder's text names the height before the radius, its bytes have the radius first. A third
	/// is shortened in the text but complete in the bytes.
	/// </summary>
	public static TheoryData<ISerializable, string, string> Forms => new()
	{
		{ new Point(3, -4, 0), "( X:3 Y:-4 H:0 )", "00000003FFFFFFFC00000000" },
		{ new PointF(2.5f, 1f / 3, 2), "( X:2.5 Y:0.3333333 H:2 )", "402000003EAAAAAB40000000" },
		{ new Location(1, -1, 2), "( Xi:1 Yi:-1 Hi:2 )", "00000001FFFFFFFF00000002" },
		{ new Size(3, 4), "( Width:3 Height:4 )", "0000000300000004" },
		{ new SizeF(0.5f, 4), "( Width:0.5 Height:4 )", "3F00000040800000" },
		{ new Rect(1, 2, 3, 4), "( X:1 Y:2 Width:3 Height:4 )", "00000001000000020000000300000004" },
		{ new RectF(1, 2, 0.5f, 4), "( X:1 Y:2 Width:0.5 Height:4 )", "3F800000400000003F00000040800000" },
		{ new Circle(1, 2, 3, 4), "( X:1 Y:2 H:3 Radius:4 )", "00000001000000020000000300000004" },
		{ new CircleF(1, 2, 0.5f, 4), "( X:1 Y:2 H:0.5 Radius:4 )", "3F800000400000003F00000040800000" },
		{ new Cylinder(1, 2, 3, 4, 5), "( X:1 Y:2 H:3 Height:5 Radius:4 )", "0000000100000002000000030000000400000005" },
		{ new CylinderF(1, 2, 0.5f, 4, 1), "( X:1 Y:2 H:0.5 Height:1 Radius:4 )", "3F800000400000003F000000408000003F800000" },
		{ new Padding(1, 2, 3, 4), "( Left:1 Top:2 Right:3 Bottom:4 )", "00000001000000020000000300000004" },
		{ new PaddingF(1, 2, 0.5f, 4), "( Left:1 Top:2 Right:0.5 Bottom:4 )", "3F800000400000003F00000040800000" },
		{ new Color(255, 0, 1, 128), "ARGB(128,255,0,1)", "80FF0001" },
		{ new FixedFloat(1.25f), "1.25", "000000000000007D" },
	};

	[Theory]
	[MemberData(nameof(Forms))]
	public void HasATextAndABinaryForm(ISerializable value, string text, string bytes)
	{
		Assert.Equal(text, value.ToString());
		Assert.Equal(bytes, Bytes.Written(value.Serialize));
		// The value stays boxed behind the interface, so Deserialize fills the very object that is
		// compared below.
		ISerializable read = (ISerializable)Activator.CreateInstance(value.GetType())!;
		read.Deserialize(Bytes.Of(bytes));
		Assert.Equal(value, read);
	}

	[Fact]
	public void KnowsEmptyFromPresent()
	{
		Check(Point.Null, new Point(1, 2, 3, true), new Point(0, 0, 0));
		Check(PointF.Null, new PointF(null), new PointF(0, 0, 0));
		Check(Location.Null, new Location(1, 2, 3, true), new Location(0, 0, 0));
		Check(Size.Null, new Size(1, 2, true), new Size(0, 0));
		Check(new SizeF(0, 0, true), new SizeF(1, 2, true), new SizeF(0, 0));
		Check(Rect.Null, new Rect(1, 2, 3, 4, true), new Rect(0, 0, 0, 0));
		Check(RectF.Null, new RectF(1, 2, 3, 4, true), new RectF(0, 0, 0, 0));
		// A shape around an empty point is itself present; its own flag decides.
		Check(Circle.Null, new Circle(1, 2, 3, 4, true), new Circle(Point.Null, 0));
		Check(CircleF.Null, new CircleF(1, 2, 3, 4, true), new CircleF(PointF.Null, 0));
		Check(Cylinder.Null, new Cylinder(1, 2, 3, 4, 5, true), new Cylinder(Circle.Null, 0));
		Check(new CylinderF(0, 0, 0, 0, 0, true), new CylinderF(1, 2, 3, 4, 5, true), new CylinderF(CircleF.Null, 0));
		Check(Padding.Null, new Padding(1, 2, 3, 4, true), new Padding(0));
		Check(PaddingF.Null, new PaddingF(1, 2, 3, 4, true), new PaddingF(0));
	}

	[Fact]
	public void KeepsItsFlagWhileItsNumbersAreSet()
	{
		Point point = Point.Null;
		point.Set(1, 2, 3);
		Assert.True(point == null);
		point.Deserialize(Bytes.Of("000000040000000500000006"));
		// Neither Set nor Deserialize clears the flag, so fresh numbers alone don't make an empty
		// value present.
		Assert.Equal((4, 5, 6, true), (point.X, point.Y, point.H, point.IsEmpty));
		Cylinder cylinder = Cylinder.Null;
		cylinder.Set(1, 2, 3, 4, 5);
		Assert.Equal("null", cylinder.ToString());
	}

	[Fact]
	public void ComparesEveryNumber()
	{
		Assert.True(new Point(1, 2, 3) == new Point(1, 2, 3));
		Assert.True(new Point(1, 2, 3) != new Point(1, 2, 4));
		Assert.True(new PointF(0, 1, 2) == new PointF(-0f, 1, 2));
		Assert.True(new CylinderF(1, 2, 3, 4, 5) != new CylinderF(1, 2, 3, 4, 6));
		PointF unknown = new(float.NaN, 0, 0);
		// NaN equals nothing, so even an exact copy differs.
		PointF same = unknown;
		Assert.True(unknown != same);
	}

	[Fact]
	public void AllocatesNothing()
	{
		ByteArrayOutputStream stream = new(1 << 16);
		// The first run takes the one-time costs, such as compiling the methods, out of the
		// measurement. The stream has room for both runs: 100 rounds of 12 + 20 + 8 bytes are 4000
		// each, far below 65536, so its buffer needn't grow.
		Work(stream);
		Assert.Equal(0, Allocated.By(() => Work(stream)));
	}

	private static void Check<T>(T empty, T alsoEmpty, T present)
		where T : struct, IValue<T>
	{
		Assert.True(empty ? false : true);
		Assert.True(!empty);
		Assert.True(empty == null);
		Assert.True(empty == alsoEmpty);
		Assert.True(empty != present);
		Assert.True(present != empty);
		Assert.True(present ? true : false);
		Assert.True(present != null);
		// The default has its flag unset, so it equals the present value made of zeros.
		Assert.True(present == default(T));
		Assert.True(present == (object)default(T));
		Assert.True(present != (object)"null");
		Assert.Equal("null", empty.ToString());
		// An empty value has to fail before its first byte, or the stream would hold half a
		// record.
		Assert.Equal("", Bytes.Written(os => Assert.Throws<NullReferenceException>(() => empty.Serialize(os))));
	}

	private static void Work(ByteArrayOutputStream stream)
	{
		Point sum = default;
		for (int i = 0; i < 100; i++)
		{
			sum += new Point(i, 1, 0) * 2;
			// Stays false, as sums are present; it is here to measure the comparisons too.
			if (sum == Point.Null || sum == null || !sum)
				return;
			StreamUtil.WritePoint(stream, sum);
			StreamUtil.WriteCylinderF(stream, new CylinderF(1, 2, 3, 4, 5));
			StreamUtil.WriteFixedFloat(stream, new FixedFloat(i) * 1.5f + 2);
		}
	}
}
