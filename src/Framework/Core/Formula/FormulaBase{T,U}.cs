using System.Runtime.CompilerServices;
using zorva.framework.data;
using zorva.vessa.ui;

namespace zorva.framework.formula;

/// <typeparam name="T">The engine's own class, of which there is one object.</typeparam>
/// <typeparam name="U">What callers hand to its properties.</typeparam>
public abstract class FormulaBase<T, U> : FormulaBase
	where T : FormulaBase<T, U>, new()
	where U : FormulaArgs
{
	private static T instance_;

	public static T instance => instance_ ??= new T();

	/// <param name="expression">Compiled anew with each call.</param>
	/// <param name="args">Handed to the properties.</param>
	/// <param name="argi">What the expression reaches as $0, $1 and so on.</param>
	public static FormulaValue Calculate(string expression, U args = null, int[] argi = null) =>
		instance._calculate(expression, args, argi);

	public static FormulaValue Calculate(string expression, int[] argi) => Calculate(expression, null, argi);

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static FormulaValue Calculate(FormulaData data, U args = null, int[] argi = null) =>
		instance._calculate(data, args, argi);

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	public static FormulaValue Calculate(FormulaData data, int[] argi) => Calculate(data, null, argi);

	public static FormulaData Parse(string expression) => instance._parse(expression);

	/// <summary>Compiles a table's cell.</summary>
	public static FormulaData Read(DataPointer p) => Parse(p.Read());

	public static string LT(string text, string arg) => Language.LT(text, arg);

	public static string LT(string text, long arg) => Language.LT(text, arg);

	public override void InvokeCallProperty(int id, FormulaValue[] values, FormulaArgs args) =>
		CallProperty(id, values, (U)args);

	public override FormulaValue InvokeGetProperty(int id, FormulaValue[] values, FormulaArgs args) =>
		GetProperty(id, values, (U)args);

	internal sealed override FormulaBase GetInstance() => instance;

	/// <param name="values">The arguments; null without any.</param>
	public virtual void CallProperty(int id, FormulaValue[] values, U args) =>
		throw NoUse(id, true);

	/// <param name="values">The arguments; null without any.</param>
	public virtual FormulaValue GetProperty(int id, FormulaValue[] values, U args) =>
		throw NoUse(id, false);
}
