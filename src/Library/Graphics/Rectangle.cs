using System.Runtime.CompilerServices;

namespace zorva.vessa.ui;

/// <summary>A rectangle by its edges, in whole pixels. It is shared by reference and changed in place.</summary>
public class Rectangle
{
	public int left;
	public int top;
	public int right;
	public int bottom;

	public Rectangle()
	{
	}

	public Rectangle(int left, int top, int right, int bottom) => Set(left, top, right, bottom);

	public Rectangle(Rectangle rc) => Set(rc);

	public void Set(int left, int top, int right, int bottom) =>
		(this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);

	public void Set(Rectangle rc) => Set(rc.left, rc.top, rc.right, rc.bottom);

	public int Width() => right - left;

	public int Height() => bottom - top;

	public override bool Equals(object obj) =>
		obj is Rectangle rc && (left, top, right, bottom) == (rc.left, rc.top, rc.right, rc.bottom);

	// The edges change while a rectangle is a key.
	public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
