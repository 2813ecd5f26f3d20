using System;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>Something that a table mustn't hold.</summary>
/// <param name="Table">The class of its rows.</param>
/// <param name="Row">Null when no single row is to blame.</param>
/// <param name="Reason">What the row, or the table, would have to be.</param>
internal readonly record struct Fault(Type Table, BaseData? Row, string Reason)
{
	/// <summary>Is it only worth knowing?</summary>
	public bool IsNote { get; init; }

	public override string ToString() => Row == null ? Reason : $"{Row.name_} {Reason}".TrimStart();
}
