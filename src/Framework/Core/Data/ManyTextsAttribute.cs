using System;

namespace zorva.framework.data;

/// <summary>This last column of a table takes all cells that are left in a line, one text from each.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ManyTextsAttribute : Attribute
{
	/// <summary>Do commas part the first cell into several texts?</summary>
	public bool SplitsFirst { get; init; }
}
