namespace zorva.framework.data;

/// <summary>How the cells of a table's line find the fields of its row class.</summary>
public enum DataLoad
{
	/// <summary>The row reads its line itself.</summary>
	None = 0,

	/// <summary>In the order in which the class declares them.</summary>
	FieldOrder = 1,

	/// <summary>By the names in the table's header.</summary>
	FieldName = 2,
}
