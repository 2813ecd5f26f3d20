using zorva.vessa.util;

namespace zorva.vessa.secure;

/// <summary>The container at the head of a save record.</summary>
public class XProperty : PropertyNode<XProperty>
{
	public XProperty()
	{
	}

	/// <summary>A copy in depth; empty without a source.</summary>
	public XProperty(XProperty property) => CopyFrom(property);

	public XProperty(Property property) => CopyFrom(property);

	public XProperty(XProperty[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
		: base(ints, lngs, strs, bins) =>
		SetData(pros);

	public XProperty(Property[] pros, int[] ints, long[] lngs, string[] strs, byte[][] bins)
		: base(ints, lngs, strs, bins) =>
		SetData(pros);

	public static implicit operator Property(XProperty property) => property?.Get();

	public static implicit operator XProperty(Property property) => property == null ? null : new XProperty(property);

	public void SetData(Property[] pros) => this.pros = CopyChildren(pros);
}
