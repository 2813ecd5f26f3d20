using System;
using System.Collections.Generic;
using zorva.framework.data;

namespace zorva.framework.formula;

/// <summary>
/// Compiles and computes expressions. An engine derived from it names the properties through which expressions reach the
/// game.
/// </summary>
public abstract partial class FormulaBase
{
	/// <summary>The names of all engines' properties, to print expressions.</summary>
	private static readonly Dictionary<int, string> propertyTable_ = [];

	private readonly List<PropertyFormat> propertyFormats_ = [];

	/// <summary>In the order in which they were added.</summary>
	public IReadOnlyList<PropertyFormat> PropertyFormats => propertyFormats_;

	/// <summary>Reads an argument of the kind "?" while an expression is compiled.</summary>
	/// <param name="id">The property.</param>
	/// <param name="index">The argument's place.</param>
	/// <param name="value">What is written there.</param>
	/// <param name="isCall">Is the property called, not read?</param>
	public virtual FormulaValue ReadPropertyArgument(int id, int index, string value, bool isCall) =>
		throw new FormulaException("プロパティ引数の解析に失敗しました : " + value);

	/// <summary>May others than the game's own tables call the property by its id, as gifts do?</summary>
	public virtual bool CheckGift(int id) => false;

	/// <param name="values">The arguments; null without any.</param>
	public abstract void InvokeCallProperty(int id, FormulaValue[] values, FormulaArgs args);

	/// <param name="values">The arguments; null without any.</param>
	public abstract FormulaValue InvokeGetProperty(int id, FormulaValue[] values, FormulaArgs args);

	/// <summary>The first property of that name in any letter case, or null.</summary>
	public PropertyFormat FindProperty(string name) =>
		propertyFormats_.Find(property => property.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

	/// <summary>The one engine of this class.</summary>
	internal abstract FormulaBase GetInstance();

	/// <summary>A property that can't be called, or can't be read.</summary>
	internal static FormulaException NoUse(int id, bool isCall, PropertyFormat property = null) =>
		new($"プロパティの{(isCall ? "実行" : "取得")}に失敗しました : {id}", property);

	internal static string GetPropertyName(int id) => propertyTable_.GetValueOrDefault(id) ?? id.ToString();

	/// <summary>
	/// Adds a property. Its arguments are named by kind, with commas between: "i" for a whole number, "s" for a text, "?" for one
	/// that the engine reads itself, or a data table for the name of a row. The last may end in "..." to be repeated.
	/// </summary>
	/// <param name="callArgs">What a call takes; null when that isn't checked.</param>
	/// <param name="getArgs">The same for a read.</param>
	/// <param name="use">What the engine has for it: mistakes are told when an expression is compiled, not when its time comes.</param>
	protected void AddProperty(int id, string name, string callArgs, string getArgs, PropertyUse use = PropertyUse.Both)
	{
		propertyTable_[id] = name;
		propertyFormats_.Add(new PropertyFormat(id, name, ReadArguments(callArgs), ReadArguments(getArgs), use));
	}

	private static PropertyFormat.ArgumentsInfo[] ReadArguments(string kinds) =>
		kinds == null ? null : Array.ConvertAll(kinds.Split(','), ReadArgument);

	private static PropertyFormat.ArgumentsInfo ReadArgument(string text)
	{
		bool repeated = text.EndsWith("...", StringComparison.Ordinal);
		string kind = repeated ? text[..^3] : text;
		return kind.ToLowerInvariant() switch
		{
			"i" or "int" or "integer" => new(PropertyFormat.ArgumentsInfo.Type.Integer, null, repeated),
			"s" or "str" or "string" => new(PropertyFormat.ArgumentsInfo.Type.String, null, repeated),
			"?" => new(PropertyFormat.ArgumentsInfo.Type.User, null, repeated),
			_ => new(PropertyFormat.ArgumentsInfo.Type.Data, FindTable(kind), repeated),
		};
	}

	private static DataTable FindTable(string name) =>
		DataManager.FindTable("data." + name)
			?? DataManager.FindTable($"data.{name}Data")
			?? throw new FormulaException($"AddProperty で指定された {name} クラスが見つかりません。");
}
