using System.Runtime.CompilerServices;
using zorva.framework.util;
using zorva.vessa.util;

namespace zorva.framework.formula;

// Computes compiled expressions. Conditions are asked in every update, so the loop is laid out for whole numbers: it keeps few
// values alive, and what they don't need stands in methods of its own.
public abstract partial class FormulaBase
{
	/// <summary>The values of all expressions that are being computed. One that a property computes takes the places behind.</summary>
	private static FormulaValue[] valueStack_ = new FormulaValue[64];
	private static int valueStackCount_;

	public FormulaValue _calculate(string expression, FormulaArgs args, int[] argi) => _calculate(_parse(expression), args, argi);

	/// <summary>An empty expression is false.</summary>
	public FormulaValue _calculate(FormulaData data, FormulaArgs args, int[] argi)
	{
		int start = valueStackCount_;
		valueStackCount_ += data.Contents.Length;
		// The expressions around this one go on with the array that they have.
		if (valueStackCount_ > valueStack_.Length)
			valueStack_ = new FormulaValue[2 * valueStackCount_];
		try
		{
			FormulaValue[] stack = valueStack_;
			Call call = new(this, args, argi);
			if (Calculate(data.Contents, stack, start, call) == start)
				return false;
			Determination(ref stack[start], call);
			return stack[start];
		}
		finally
		{
			valueStackCount_ = start;
		}
	}

	/// <param name="count">Where the stack ends.</param>
	/// <returns>Where it ends now.</returns>
	private static int Calculate(Contents[] contents, FormulaValue[] stack, int count, in Call call)
	{
		foreach (Contents element in contents)
		{
			if (element.Type != ContentsType.Operator)
			{
				Push(ref stack[count++], element, call);
				continue;
			}
			int op = (int)element.value_;
			ref FormulaValue right = ref stack[count - 1];
			ref FormulaValue left = ref right;
			if (op != Operator.NOT)
				left = ref stack[--count - 1];
			// The kinds are bits here: only a value that isn't resolved yet has the highest.
			if ((left.type_ | right.type_) >= FormulaValue.Type.Contents)
				Determination(op, ref left, ref right, call);
			if (Debug.Script)
				Trace(count - 1, left, op, right);
			switch (op)
			{
				case Operator.SUBSTITUTION:
					Substitute(ref left, right, call);
					break;
				case Operator.OR:
					left.Set(left.ToBoolean() || right.ToBoolean());
					break;
				case Operator.AND:
					left.Set(left.ToBoolean() && right.ToBoolean());
					break;
				case Operator.EQUAL:
					left.Set(left == right);
					break;
				case Operator.NOT_EQUAL:
					left.Set(left != right);
					break;
				case Operator.GREATER:
					left.Set(left > right);
					break;
				case Operator.GREATER_EQUAL:
					left.Set(left >= right);
					break;
				case Operator.LESS:
					left.Set(left < right);
					break;
				case Operator.LESS_EQUAL:
					left.Set(left <= right);
					break;
				case Operator.ADDITION:
					left.Addition(right);
					break;
				case Operator.SUBTRACT:
					left.Subtract(right);
					break;
				case Operator.MULTIPLY:
					left.Multiply(right);
					break;
				case Operator.DIVISION:
					left.Division(right);
					break;
				case Operator.SURPLUS:
					left.Surplus(right);
					break;
				case Operator.NOT:
					left.Set(!left.ToBoolean());
					break;
			}
		}
		return count;
	}

	[MethodImpl(MethodImplOptions.AggressiveInlining)]
	private static void Push(ref FormulaValue slot, Contents element, in Call call)
	{
		if (element.Type == ContentsType.Integer)
			slot.Set(element.value_);
		else if (element.Type == ContentsType.Argument)
			slot.Set((long)(call.Argi is { } argi && (ulong)element.value_ < (ulong)argi.Length ? argi[element.value_] : 0));
		else
			PushOther(ref slot, element);
	}

	/// <summary>Properties are only read when their operator's turn comes.</summary>
	private static void PushOther(ref FormulaValue slot, Contents element)
	{
		switch (element.Type)
		{
			case ContentsType.Boolean:
				slot.Set(element.value_ != 0);
				break;
			case ContentsType.Long:
				slot.Set(element.value_);
				break;
			case ContentsType.Single:
				slot.Set(element.ToFloat());
				break;
			case ContentsType.String:
				slot.Set(((ContentsString)element).Text);
				break;
			default:
				slot.Set(element);
				break;
		}
	}

	private static void Determination(int op, ref FormulaValue left, ref FormulaValue right, in Call call)
	{
		if (op is not (Operator.SUBSTITUTION or Operator.NOT))
			Determination(ref left, call);
		Determination(ref right, call);
	}

	/// <summary>Reads a property, or calls one. An action stays what it is, for it has no value.</summary>
	private static void Determination(ref FormulaValue value, in Call call)
	{
		if (value.type_ != FormulaValue.Type.Contents)
			return;
		Contents element = (Contents)value.object_;
		FormulaValue[] values = element.GetArgumentResults();
		for (int i = 0; i < values?.Length; i++)
			values[i] = call.Engine._calculate(element.Arguments[i], call.Args, call.Argi);
		if (element.Type == ContentsType.Call)
		{
			if (Debug.Script)
				Log.Info($" Call {element}");
			call.Engine.InvokeCallProperty(element.ToInt(), values, call.Args);
			return;
		}
		value = call.Engine.InvokeGetProperty(element.ToInt(), values, call.Args);
		if (Debug.Script)
			Log.Info($" Get {element} -> {value.ToString()}");
	}

	/// <summary>A property is called with the value. Anything else just takes it.</summary>
	private static void Substitute(ref FormulaValue left, in FormulaValue right, in Call call)
	{
		if (left.type_ == FormulaValue.Type.Contents)
			call.Engine.InvokeCallProperty(((Contents)left.object_).ToInt(), [right], call.Args);
		else
			left = right;
	}

	private static void Trace(int index, in FormulaValue left, int op, in FormulaValue right) =>
		Log.Info(op switch
		{
			Operator.SUBSTITUTION when left.type_ == FormulaValue.Type.Contents => $" Call {left.ToString()}",
			Operator.SUBSTITUTION => $" [{index}] = {right.ToString()}",
			Operator.NOT => $" [{index}] = ! {right.ToString()}",
			_ => $" [{index}] = {left.ToString()} {Operator.data[op]} {right.ToString()}",
		});

	/// <summary>What an expression is computed with.</summary>
	private readonly record struct Call(FormulaBase Engine, FormulaArgs Args, int[] Argi);
}
