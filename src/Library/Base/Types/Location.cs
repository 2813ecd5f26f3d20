/*
 * Holds column, row and level as whole numbers, with arithmetic that works on each of the three
 * separately. Binary operators and the signs give a present location even from an empty one, while
 * ++, -- and the conversion to Point carry the flag along. Set and Deserialize change the numbers
 * alone.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A cell of the map: column, row and height level.</summary>
public struct Location(int xi, int yi, int hi, bool empty = false) : IValue<Location>
{
	/// <summary>
	/// Has the numbers of cell (0, 0, 0) but isn't equal to it, because Equals counts the flag.
	/// </summary>
	public static readonly Location Null = new(0, 0, 0, true);

	public int Xi = xi;
	public int Yi = yi;
	public int Hi = hi;

	public bool IsEmpty { get; } = empty;

	/// <summary>
	/// Copies the indices as they are, with no scaling by a cell size: column 3 becomes X 3.
	/// </summary>
	public static implicit operator Point(Location a) => new(a.Xi, a.Yi, a.Hi, a.IsEmpty);

	public static Location operator +(Location a, Location b) => new(a.Xi + b.Xi, a.Yi + b.Yi, a.Hi + b.Hi);

	public static Location operator -(Location a, Location b) => new(a.Xi - b.Xi, a.Yi - b.Yi, a.Hi - b.Hi);

	public static Location operator *(Location a, Location b) => new(a.Xi * b.Xi, a.Yi * b.Yi, a.Hi * b.Hi);

	/// <summary>
	/// Whole-number division cuts towards zero, so -7 / 2 is -3; a zero in any of the divisor's
	/// three parts throws.
	/// </summary>
	public static Location operator /(Location a, Location b) => new(a.Xi / b.Xi, a.Yi / b.Yi, a.Hi / b.Hi);

	/// <summary>
	/// The number is added to the level too, not just to column and row.
	/// </summary>
	public static Location operator +(Location a, int n) => new(a.Xi + n, a.Yi + n, a.Hi + n);

	public static Location operator -(Location a, int n) => new(a.Xi - n, a.Yi - n, a.Hi - n);

	public static Location operator *(Location a, int n) => new(a.Xi * n, a.Yi * n, a.Hi * n);

	public static Location operator /(Location a, int n) => new(a.Xi / n, a.Yi / n, a.Hi / n);

	public static Location operator ++(Location a) => new(a.Xi + 1, a.Yi + 1, a.Hi + 1, a.IsEmpty);

	public static Location operator --(Location a) => new(a.Xi - 1, a.Yi - 1, a.Hi - 1, a.IsEmpty);

	public static Location operator +(Location a) => new(a.Xi, a.Yi, a.Hi);

	public static Location operator -(Location a) => new(-a.Xi, -a.Yi, -a.Hi);

	public void Set(int xi, int yi, int hi) => (Xi, Yi, Hi) = (xi, yi, hi);

	public readonly bool Equals(Location b) => (Xi, Yi, Hi, IsEmpty) == (b.Xi, b.Yi, b.Hi, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Location b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(Xi, Yi, Hi, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( Xi:{Xi} Yi:{Yi} Hi:{Hi} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, Xi);
		StreamUtil.WriteInt(os, Yi);
		StreamUtil.WriteInt(os, Hi);
	}

	/// <summary>
	/// C# evaluates arguments from left to right, so the reads come in the written order: Xi, Yi,
	/// Hi.
	/// </summary>
	public void Deserialize(InputStream stream) =>
		Set(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
}
