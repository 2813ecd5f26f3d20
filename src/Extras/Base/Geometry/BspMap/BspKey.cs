namespace zorva.vessa.util;

/// <summary>What a map knows of one of its objects.</summary>
public sealed class BspKey
{
	internal BspKey(IBspObject obj, BspRange range) => (Object, Range) = (obj, range);

	internal IBspObject Object { get; }

	/// <summary>The buckets that the object is in.</summary>
	internal BspRange Range { get; set; }

	/// <summary>Set while a query has found the object already.</summary>
	internal bool Check { get; set; }
}
