using System;

namespace zorva.framework.formula;

/// <summary>An expression can't be compiled or computed.</summary>
/// <param name="property">What is written in another way; null for any other fault.</param>
public class FormulaException(string message, PropertyFormat property = null) : Exception(message)
{
	public PropertyFormat Property => property;
}
