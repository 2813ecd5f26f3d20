using System;
using System.Linq;
using Framework;
using zorva.framework.formula;

namespace zorva.framework.script;

/// <summary>Compiles and runs scripts: lines of expressions, with blocks that run on a condition.</summary>
public static partial class ScriptEngine
{
	private static FormulaBase engine_;

	/// <summary>Computes the expressions: the game's engine, or one without properties.</summary>
	public static FormulaBase formula_ => engine_ ??= FindEngine();

	/// <summary>Has another engine compute the expressions. What is no engine changes nothing.</summary>
	public static void SetFormulaEngine(Type type) => engine_ = GetEngine(type) ?? formula_;

	private static FormulaBase FindEngine() =>
		Registration.Types.Select(GetEngine).FirstOrDefault(engine => engine != null) ?? Formula.instance;

	private static FormulaBase GetEngine(Type type) =>
		type.IsSubclassOf(typeof(FormulaBase)) ? ((FormulaBase)Library.Registration.FactoryOf(type)()).GetInstance() : null;
}
