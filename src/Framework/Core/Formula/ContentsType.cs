namespace zorva.framework.formula;

/// <summary>The kinds of elements that compiled expressions consist of.</summary>
public enum ContentsType : byte
{
	Operator = 0,
	Boolean = 1,
	Integer = 2,
	Long = 3,
	Single = 4,
	String = 5,

	/// <summary>Reads a property.</summary>
	Property = 6,

	/// <summary>Calls a property, which does something.</summary>
	Call = 7,

	/// <summary>One of the whole numbers that the expression is given, such as <c>$0</c>.</summary>
	Argument = 8,
}
