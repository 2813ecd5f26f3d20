namespace zorva.vessa.util;

/// <summary>The plain container.</summary>
public class Property : PropertyNode<Property>
{
	public Property()
	{
	}

	/// <summary>A copy in depth; empty without a source.</summary>
	public Property(Property property) => CopyFrom(property);

	public Property(Property[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
		: base(ints, lngs, strs, bins) =>
		SetData(pros);

	/// <summary>A copy in depth.</summary>
	public override Property ToProperty() => new(this);
}
