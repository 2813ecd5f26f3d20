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
		if (data.Contents.Length == 0)
			return false;
		int start = valueStackCount_;
		valueStackCount_ += data.Contents.Length;
		// One place stays free at the end. The expressions around this one go on with the array that they have.
		if (valueStackCount_ >= valueStack_.Length)
			valueStack_ = new FormulaValue[2 * valueStackCount_];
		try
		{
			ref FormulaValue result = ref valueStack_[start];
			Call call = new(ref result, this, args, argi);
			Calculate(data.Contents, ref result, call);
			if (result.type_ == FormulaValue.Type.Contents)
				Determination(ref result, call);
			return result;
		}
		finally
		{
			valueStackCount_ = start;
		}
	}

	/// <param name="end">The first free place of the stack. The checks of an array would cost a quarter of the time.</param>
	private static void Calculate(Contents[] contents, ref FormulaValue end, in Call call)
	{
		// A value that isn't resolved yet has the highest bit of all kinds. A trace needs to see every value.
		FormulaValue.Type special = Debug.Script ? FormulaValue.Type.Boolean : FormulaValue.Type.Contents;
		for (int i = 0; i < contents.Length; i++)
		{
			Contents element = contents[i];
			if (element.Type != ContentsType.Operator)
			{
				Push(ref end, element, call);
				if (element.end_ > 0 && IsRefuted(ref end, call))
					i = element.end_;
				end = ref Unsafe.Add(ref end, 1);
				continue;
			}
			int op = (int)element.value_;
			ref FormulaValue right = ref Unsafe.Subtract(ref end, 1);
			ref FormulaValue left = ref right;
			if (op != Operator.NOT)
			{
				end = ref right;
				left = ref Unsafe.Subtract(ref right, 1);
			}
			if ((left.type_ | right.type_) >= special)
				Determination(op, ref left, ref right, call);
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
			if (element.end_ > 0 && !left.ToBoolean())
				i = element.end_;
		}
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

	/// <summary>Reads a property that is a test by itself.</summary>
	private static bool IsRefuted(ref FormulaValue test, in Call call)
	{
		Determination(ref test, call);
		if (test.ToBoolean())
			return false;
		test.Set(false);
		return true;
	}

	private static void Determination(int op, ref FormulaValue left, ref FormulaValue right, in Call call)
	{
		if (op is not (Operator.SUBSTITUTION or Operator.NOT))
			Determination(ref left, call);
		Determination(ref right, call);
		if (Debug.Script)
			Trace(ref left, op, right, call);
	}

	/// <summary>Reads a property, or calls one. An action stays what it is, for it has no value.</summary>
	private static void Determination(ref FormulaValue value, in Call call)
	{
		if (value.type_ != FormulaValue.Type.Contents)
			return;
		Contents element = (Contents)value.object_;
		FormulaValue[] values = element.GetArgumentResults();
		for (int i = 0; i < values?.Length; i++)
		{
			if (element.Arguments[i].Contents is [{ Type: ContentsType.Integer } number])
				values[i].Set(number.value_);
			else
				values[i] = call.Engine._calculate(element.Arguments[i], call.Args, call.Argi);
		}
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

	private static void Trace(ref FormulaValue left, int op, in FormulaValue right, in Call call)
	{
		long place = Unsafe.ByteOffset(ref call.Stack, ref left) / Unsafe.SizeOf<FormulaValue>();
		Log.Info(op switch
		{
			Operator.SUBSTITUTION when left.type_ == FormulaValue.Type.Contents => $" Call {left.ToString()}",
			Operator.SUBSTITUTION => $" [{place}] = {right.ToString()}",
			Operator.NOT => $" [{place}] = ! {right.ToString()}",
			_ => $" [{place}] = {left.ToString()} {Operator.data[op]} {right.ToString()}",
		});
	}

	/// <summary>What an expression is computed with.</summary>
	private readonly ref struct Call(ref FormulaValue stack, FormulaBase engine, FormulaArgs args, int[] argi)
	{
		public readonly ref FormulaValue Stack = ref stack;
		public readonly FormulaBase Engine = engine;
		public readonly FormulaArgs Args = args;
		public readonly int[] Argi = argi;
	}
}
