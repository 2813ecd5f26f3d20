using System;

namespace zorva.framework.formula;

/// <summary>What an expression may do with a property.</summary>
[Flags]
public enum PropertyUse
{
	/// <summary>Ask for its value.</summary>
	Read = 1,

	/// <summary>Have it do something.</summary>
	Call = 2,
	Both = Read | Call,
}
