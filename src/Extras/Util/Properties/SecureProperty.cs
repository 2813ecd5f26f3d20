namespace zorva.vessa.util;

/// <summary>The container of a friend's record.</summary>
public class SecureProperty : PropertyNode<SecureProperty>
{
	public SecureProperty()
	{
	}

	/// <summary>A copy in depth; empty without a source.</summary>
	public SecureProperty(SecureProperty property) => CopyFrom(property);

	public SecureProperty(SecureProperty[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
		: base(ints, lngs, strs, bins) =>
		SetData(pros);
}
