using System;
using System.Collections.Generic;
using zorva.vessa.util;

namespace zorva.framework.formula;

// Computes compiled expressions. Properties may compute further ones meanwhile, each on a stack of its own.
public abstract partial class FormulaBase
{
	/// <summary>One for each expression within an expression.</summary>
	private static readonly List<FormulaValue[]> valueStack_ = [];
	private static int valueStackCount_;

	public FormulaValue _calculate(string expression, FormulaArgs args, int[] argi) => _calculate(_parse(expression), args, argi);

	/// <summary>An empty expression is false.</summary>
	public FormulaValue _calculate(FormulaData data, FormulaArgs args, int[] argi)
	{
		int nesting = valueStackCount_;
		if (nesting == valueStack_.Count)
			valueStack_.Add([]);
		if (valueStack_[nesting].Length < data.Contents.Length)
			valueStack_[nesting] = new FormulaValue[data.Contents.Length];
		valueStackCount_++;
		try
		{
			return Calculate(data.Contents, valueStack_[nesting], args, argi);
		}
		finally
		{
			valueStackCount_ = nesting;
		}
	}

	private FormulaValue Calculate(Contents[] contents, FormulaValue[] stack, FormulaArgs args, int[] argi)
	{
		int count = 0;
		foreach (Contents element in contents)
		{
			if (element.Type != ContentsType.Operator)
			{
				Push(ref stack[count++], element, argi);
				continue;
			}
			int op = ((ContentsInt)element).Value;
			ref FormulaValue right = ref stack[count - 1];
			if (op == Operator.NOT)
			{
				Determination(ref right, args, argi);
				right.Set(!right.ToBoolean());
				continue;
			}
			ref FormulaValue left = ref stack[--count - 1];
			if (op != Operator.SUBSTITUTION)
				Determination(ref left, args, argi);
			Determination(ref right, args, argi);
			switch (op)
			{
				case Operator.SUBSTITUTION:
					Substitute(ref left, right, args);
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
			}
		}
		if (count == 0)
			return false;
		Determination(ref stack[0], args, argi);
		return stack[0];
	}

	/// <summary>Properties are only read when their operator's turn comes.</summary>
	private static void Push(ref FormulaValue slot, Contents element, int[] argi)
	{
		switch (element.Type)
		{
			case ContentsType.Integer:
				slot.Set((long)((ContentsInt)element).Value);
				break;
			case ContentsType.Argument:
				int index = ((ContentsInt)element).Value;
				slot.Set((long)(argi != null && (uint)index < (uint)argi.Length ? argi[index] : 0));
				break;
			case ContentsType.Boolean:
				slot.Set(element.ToInt() != 0);
				break;
			case ContentsType.Long:
				slot.Set(element.ToLong());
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

	/// <summary>Reads a property, or calls one. An action stays what it is, for it has no value.</summary>
	private void Determination(ref FormulaValue value, FormulaArgs args, int[] argi)
	{
		if (value.type_ != FormulaValue.Type.Contents)
			return;
		Contents element = (Contents)value.object_;
		FormulaValue[] values = element.GetArgumentResults();
		for (int i = 0; i < values?.Length; i++)
			values[i] = _calculate(element.Arguments[i], args, argi);
		if (element.Type == ContentsType.Call)
		{
			Trace(" Call ", element);
			InvokeCallProperty(element.ToInt(), values, args);
			return;
		}
		value = InvokeGetProperty(element.ToInt(), values, args);
		Trace(" Get ", $"{element} -> {value}");
	}

	/// <summary>A property is called with the value. Anything else just takes it.</summary>
	private void Substitute(ref FormulaValue left, in FormulaValue right, FormulaArgs args)
	{
		if (left.type_ == FormulaValue.Type.Contents)
			InvokeCallProperty(((Contents)left.object_).ToInt(), [right], args);
		else
			left = right;
	}
}
