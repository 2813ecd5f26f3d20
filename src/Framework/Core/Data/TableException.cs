using System;

namespace zorva.framework.data;

/// <summary>A table can't be loaded.</summary>
/// <param name="file">The table's file; null for a text without one.</param>
/// <param name="line">The first is 1.</param>
/// <param name="column">The name in the table's header, or null.</param>
/// <param name="cause">What is wrong there.</param>
public class TableException(string file, int line, string column, Exception cause)
	: Exception($"{file}:{line}: {(column == null ? "" : column + ": ")}{cause.Message}", cause)
{
	public int Line => line;
	public string Column => column;
}
