/*
 * Keeps four float edges that anyone may change in place; sizes are worked out from them at each
 * call, and nothing puts the edges in order.
 */
using System.Runtime.CompilerServices;

namespace zorva.vessa.ui;

/// <summary>A <see cref="Rectangle"/> in floats.</summary>
public class RectangleF
{
	public float left;
	public float top;
	public float right;
	public float bottom;

	public RectangleF()
	{
	}

	public RectangleF(float left, float top, float right, float bottom) => Set(left, top, right, bottom);

	public RectangleF(RectangleF rc) => Set(rc);

	public RectangleF(Rectangle rc) => Set(rc);

	public void Set(float left, float top, float right, float bottom) =>
		(this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);

	public void Set(RectangleF rc) => Set(rc.left, rc.top, rc.right, rc.bottom);

	/// <summary>
	/// The edges widen from int to float, so those beyond 16777216 either way may be rounded.
	/// </summary>
	public void Set(Rectangle rc) => Set(rc.left, rc.top, rc.right, rc.bottom);

	/// <summary>
	/// Negative when the edges are swapped: left 5 and right 2 give -3.
	/// </summary>
	public float Width() => right - left;

	public float Height() => bottom - top;

	/// <summary>
	/// Compares exactly, without tolerance; a NaN edge makes a rectangle unequal even to itself.
	/// </summary>
	public override bool Equals(object obj) =>
		obj is RectangleF rc && (left, top, right, bottom) == (rc.left, rc.top, rc.right, rc.bottom);

	// The edges change while a rectangle is a key.
	public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}
