using System.Collections.Generic;
using System.IO;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

/// <summary>An element of a compiled expression: an operator or an operand.</summary>
public abstract class Contents
{
	private const int NO_ARGUMENTS = -1;

	/// <summary>The number as <see cref="FormulaValue"/> holds it.</summary>
	internal long value_;

	/// <summary>For the first test of several that must all hold: the element at which they end when it fails. 0 for all others.</summary>
	internal int end_;

	protected Contents(ContentsType type) => Type = type;

	public ContentsType Type { get; }

	/// <summary>What stands in the brackets behind a property; null without brackets.</summary>
	public List<FormulaData> Arguments { get; set; }

	/// <summary>The values of the arguments, in an array that every evaluation uses again.</summary>
	public FormulaValue[] ArgumentResults { get; private set; }

	public override string ToString()
	{
		string text = Type switch
		{
			ContentsType.Operator => Operator.data[ToInt()].Name,
			ContentsType.Boolean => ToInt() == 1 ? "true" : "false",
			ContentsType.Argument => "$",
			ContentsType.Property or ContentsType.Call => FormulaBase.GetPropertyName(ToInt()),
			_ => GetValueText(),
		};
		return Arguments == null ? text : $"{text}({string.Join(",", Arguments)})";
	}

	public abstract long ToLong();

	public abstract int ToInt();

	public abstract float ToFloat();

	public abstract void Set(long value);

	public abstract void Set(int value);

	public abstract void Set(float value);

	protected abstract string GetValueText();

	/// <summary>Writes the element without its type, and refuses what couldn't be read again.</summary>
	internal void Serialize(OutputStream stream)
	{
		switch (Type)
		{
			case ContentsType.Operator or ContentsType.Boolean:
				StreamUtil.WriteByte(stream, (byte)ToInt());
				break;
			case ContentsType.Argument:
				StreamUtil.WriteByte(stream, (sbyte)Check(ToInt(), sbyte.MaxValue, "number of an argument"));
				break;
			case ContentsType.Property or ContentsType.Call:
				StreamUtil.WriteShort(stream, (short)Check(ToInt(), short.MaxValue, "id of a property"));
				break;
			default:
				WriteValue(stream);
				break;
		}
		StreamUtil.WriteByte(stream, (sbyte)Check(Arguments?.Count ?? NO_ARGUMENTS, sbyte.MaxValue, "number of arguments"));
		foreach (FormulaData argument in Arguments ?? [])
			argument.Serialize(stream);
	}

	internal static Contents Read(InputStream stream, ContentsType type)
	{
		Contents element = type switch
		{
			ContentsType.Operator or ContentsType.Boolean or ContentsType.Argument =>
				new ContentsInt(type, StreamUtil.ReadByte(stream)),
			ContentsType.Property or ContentsType.Call => new ContentsInt(type, StreamUtil.ReadShort(stream)),
			ContentsType.Integer => new ContentsInt(type, StreamUtil.ReadInt(stream)),
			ContentsType.Long => new ContentsLong(type, StreamUtil.ReadLong(stream)),
			ContentsType.Single => new ContentsFloat(type, StreamUtil.ReadFloat(stream)),
			ContentsType.String => ContentsString.ReadValue(stream),
			_ => throw new InvalidDataException($"An expression has no elements of the kind {(byte)type}"),
		};
		int count = StreamUtil.ReadByte(stream);
		if (count < NO_ARGUMENTS)
			throw new InvalidDataException($"An expression can't have {count} arguments");
		if (count != NO_ARGUMENTS)
			element.Arguments = [];
		for (; count > 0; count--)
			element.Arguments.Add(FormulaData.Read(stream));
		return element;
	}

	/// <summary>Writes a number or text in full.</summary>
	protected abstract void WriteValue(OutputStream stream);

	/// <summary>The array for the values of the arguments; null without arguments.</summary>
	internal FormulaValue[] GetArgumentResults() =>
		Arguments is not { Count: > 0 } ? null : ArgumentResults ??= new FormulaValue[Arguments.Count];

	private static int Check(int value, int max, string what) =>
		value <= max ? value : throw new FormulaException($"{value} is too large as the {what}");
}
