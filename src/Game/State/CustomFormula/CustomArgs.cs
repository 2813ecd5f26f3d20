using zorva.framework.formula;

namespace ui.formula;

/// <summary>What a script is told when it runs.</summary>
public class CustomArgs : FormulaArgs
{
}
