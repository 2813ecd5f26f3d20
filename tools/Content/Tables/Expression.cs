using System.Collections.Generic;
using System.Linq;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.script;

namespace Content.Tables;

/// <summary>Writes a compiled expression as people do.</summary>
internal sealed class Expression
{
	/// <summary>Binds tighter than any operator.</summary>
	private const int OPERAND = 100;

	private readonly Contents element_;

	/// <summary>Null for "!", as for an operand.</summary>
	private readonly Expression? left_;
	private readonly Expression? right_;

	private Expression(Contents element, Expression? left, Expression? right) =>
		(element_, left_, right_) = (element, left, right);

	private bool IsNegative => Is(Operator.SUBTRACT)
		&& left_!.element_ is ContentsInt { Type: ContentsType.Integer, Value: 0 }
		&& right_!.element_.Type is ContentsType.Integer or ContentsType.Long or ContentsType.Single or ContentsType.Argument;

	private PropertyUse Use => element_.Type == ContentsType.Call ? PropertyUse.Call : PropertyUse.Read;

	private int Priority => element_.Type == ContentsType.Operator ? Operator.data[element_.ToInt()].Priority : OPERAND;

	/// <summary>It calls a word with a value, which gives money, say, instead of setting it.</summary>
	public bool HasAssignment => Is(Operator.SUBSTITUTION) || left_?.HasAssignment == true || right_?.HasAssignment == true;

	/// <summary>The parts that must all hold.</summary>
	public IEnumerable<Expression> Tests => Is(Operator.AND) ? [.. left_!.Tests, right_!] : [this];

	/// <summary>What it reads, but for whatever mustn't hold.</summary>
	public IEnumerable<Contents> Wanted => right_ == null ? [element_] : left_ == null ? [] : [.. left_.Wanted, .. right_.Wanted];

	/// <summary>Only numbers can be compared by size and computed. Of the game's words, those that take values answer yes or no.</summary>
	private bool IsNumber => element_.Type switch
	{
		ContentsType.Operator => NeedsNumbers && Operator.data[element_.ToInt()].Arithmetic,
		ContentsType.Property => element_.Arguments == null,
		_ => element_.Type is not (ContentsType.Boolean or ContentsType.String),
	};

	private bool NeedsNumbers => element_.Type == ContentsType.Operator && element_.ToInt() is >= Operator.GREATER and < Operator.NOT;

	/// <summary>Null for an empty expression.</summary>
	public static Expression? Read(FormulaData data)
	{
		Stack<Expression> operands = new();
		foreach (Contents element in data.Contents)
		{
			bool isOperator = element.Type == ContentsType.Operator;
			Expression? right = isOperator ? operands.Pop() : null;
			Expression? left = isOperator && element.ToInt() != Operator.NOT ? operands.Pop() : null;
			operands.Push(new Expression(element, left, right));
		}
		return operands.FirstOrDefault();
	}

	/// <summary>The first part that stands where there has to be a number; null for none. The game would end there.</summary>
	public Expression? FindNoNumber() =>
		left_?.FindNoNumber() ?? right_?.FindNoNumber()
			?? (NeedsNumbers ? new[] { left_!, right_! }.FirstOrDefault(operand => !operand.IsNumber) : null);

	/// <summary>As the line of a script: an action has its name in square brackets.</summary>
	public string ToLine() => element_ is { Type: ContentsType.Call, Arguments: not null }
		? $"[{GetProperty().Name}]{WriteArguments()}"
		: ToString();

	public override string ToString()
	{
		if (right_ == null)
			return WriteOperand();
		string name = Operator.data[element_.ToInt()].Name;
		if (left_ == null)
			return name + right_.Within(Priority);
		// Operators of one priority are computed from the left.
		return IsNegative ? $"-{right_}" : $"{left_.Within(Priority)} {name} {right_.Within(Priority + 1)}";
	}

	private bool Is(int op) => element_.Type == ContentsType.Operator && element_.ToInt() == op;

	/// <param name="priority">The least that needs no brackets.</param>
	private string Within(int priority) => Priority < priority ? $"({this})" : ToString();

	private string WriteOperand()
	{
		switch (element_.Type)
		{
			case ContentsType.Property or ContentsType.Call:
				string arguments = element_.Arguments == null ? "" : $"({WriteArguments()})";
				return (element_.Type == ContentsType.Call ? "@" : "") + GetProperty().Name + arguments;
			case ContentsType.Argument:
				return $"${element_.ToInt()}";
			case ContentsType.Long when element_.ToLong() == element_.ToInt():
				return $"{element_.ToLong()}L";
			case ContentsType.Single:
				string number = ((decimal)element_.ToFloat()).ToString();
				return number.Contains('.') ? number : number + "F";
			default:
				return element_.ToString();
		}
	}

	/// <summary>An id may have a name for reads and another for calls.</summary>
	private PropertyFormat GetProperty() =>
		ScriptEngine.formula_.PropertyFormats.FirstOrDefault(property => property.Id == element_.ToInt() && property.Use.HasFlag(Use))
			?? throw new FormulaException($"No property has the id {element_.ToInt()}");

	private string WriteArguments()
	{
		PropertyFormat property = GetProperty();
		PropertyFormat.ArgumentsInfo[] kinds = (Use == PropertyUse.Call ? property.CallArgs : property.GetArgs) ?? [];
		return string.Join(',', element_.Arguments.Select((argument, i) =>
			WriteArgument(argument, kinds.ElementAtOrDefault(i) ?? kinds.LastOrDefault(kind => kind.dot_))));
	}

	private static string WriteArgument(FormulaData argument, PropertyFormat.ArgumentsInfo? kind) => (kind?.type_, argument.Contents) switch
	{
		(PropertyFormat.ArgumentsInfo.Type.String, [ContentsString text]) => text.Text,
		(PropertyFormat.ArgumentsInfo.Type.Data, [ContentsInt id]) => GetRowName(kind!.table_, id.Value),
		_ => Read(argument)?.ToString() ?? "",
	};

	private static string GetRowName(DataTable table, int id)
	{
		string name = table.Rows.ElementAtOrDefault(id)?.name_ ?? throw new FormulaException($"{table.RowType.Name} has no row {id}");
		return table.Rows.Count(row => row?.name_ == name) == 1 ? name : $"#{id}";
	}
}
