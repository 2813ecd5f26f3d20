namespace zorva.vessa.surface;

/// <summary>A number that a touch reads or sets, or none.</summary>
/// <param name="Active">Is there a number?</param>
public readonly record struct TouchValue(int Value, bool Active)
{
	public static readonly TouchValue Empty;

	public static implicit operator TouchValue(int value) => new(value, true);

	public static implicit operator TouchValue(bool active) => new(0, active);

	public static implicit operator int(TouchValue a) => a.Value;

	public static bool operator true(TouchValue a) => a.Active;

	public static bool operator false(TouchValue a) => !a.Active;

	public override string ToString() => Value.ToString();
}
