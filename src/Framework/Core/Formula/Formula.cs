namespace zorva.framework.formula;

/// <summary>Computes without any properties, as expressions in the cells of tables do.</summary>
public class Formula : FormulaBase<Formula, FormulaArgs>;
