namespace zorva.framework.script;

/// <summary>The kinds of lines.</summary>
public enum ScriptType
{
	/// <summary>A line without a keyword: an expression, mostly an action.</summary>
	Formula = 0,
	If = 1,
	ElseIf = 2,
	Else = 3,
	EndIf = 4,
	Return = 5,
}
