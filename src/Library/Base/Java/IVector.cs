using System.Collections.Generic;

namespace java.util;

/// <summary>A vector shows the list that holds its elements.</summary>
public interface IVector
{
	List<object> List { get; }
}
