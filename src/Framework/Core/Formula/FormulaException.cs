using System;

namespace zorva.framework.formula;

/// <summary>An expression can't be compiled or computed.</summary>
public class FormulaException(string message) : Exception(message);
