namespace zorva.vessa.surface;

/// <summary>A number that a touch reads or sets, or none.</summary>
/// <param name="Active">Is there a number?</param>
public readonly record struct TouchValue(int Value, bool Active)
{
	public static readonly TouchValue Empty;

	/// <summary>
	/// What a touched thing carries: the kind of number that it sets, in the upper half, and the number. The kind may also come as its
	/// upper half alone.
	/// </summary>
	public static int Join(int kind, int number) =>
		(kind is >= short.MinValue and <= short.MaxValue ? kind : kind >> 16) << 16 | number & 0xFFFF;

	/// <summary>The kind of what was joined.</summary>
	public static int KindOf(int joined) => joined & ~0xFFFF;

	/// <summary>The number of what was joined.</summary>
	public static int NumberOf(int joined) => (short)joined;

	public static implicit operator TouchValue(int value) => new(value, true);

	public static implicit operator TouchValue(bool active) => new(0, active);

	public static implicit operator int(TouchValue a) => a.Value;

	public static bool operator true(TouchValue a) => a.Active;

	public static bool operator false(TouchValue a) => !a.Active;

	public override string ToString() => Value.ToString();
}
