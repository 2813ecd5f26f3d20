using zorva.framework.formula;

namespace ui.formula;

/// <summary>The words of the game in formulas and scripts.</summary>
public partial class CustomFormula : FormulaBase<CustomFormula, CustomArgs>
{
}
