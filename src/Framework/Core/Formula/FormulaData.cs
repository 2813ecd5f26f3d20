using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using java.io;
using zorva.framework.util;
using zorva.vessa.util;

namespace zorva.framework.formula;

/// <summary>A compiled expression.</summary>
public class FormulaData
{
	public FormulaData()
	{
	}

	/// <param name="formula">The id of a property to call, and whole numbers as its arguments.</param>
	public FormulaData(int[] formula) =>
		Contents =
		[
			new ContentsInt(ContentsType.Call, formula[0])
			{
				Arguments = formula.Length == 1
					? null
					: [.. formula.Skip(1).Select(value => new FormulaData(new ContentsInt(ContentsType.Integer, value)))],
			},
		];

	internal FormulaData(params Contents[] contents) => Contents = contents;

	/// <summary>Operands, each operator behind its own. Whoever sets it makes sure that none lacks one.</summary>
	public Contents[] Contents
	{
		get;
		private set
		{
			field = value;
			FindEnds();
		}
	} = [];

	/// <summary>Does it call a property, by its name or by an assignment? Then it has no value.</summary>
	public bool IsAction => Contents is [.., { Type: ContentsType.Call }]
		|| (Contents is [.., { Type: ContentsType.Operator } last] && last.ToInt() == Operator.SUBSTITUTION);

	public override string ToString() => string.Join<Contents>(' ', Contents);

	/// <summary>The text that the cells of packed tables hold.</summary>
	public string Pack()
	{
		ByteArrayOutputStream stream = new();
		Serialize(stream);
		return ZvUtil.Base64EncodePadding(stream.ToByteArray());
	}

	public void UnPack(string source)
	{
		using ByteArrayInputStream stream = new(Base64.Decode(source) ?? throw new InvalidDataException($"No Base64: {source}"));
		Deserialize(stream);
	}

	public void Serialize(OutputStream stream)
	{
		if (Contents.Length > sbyte.MaxValue)
			throw new FormulaException($"The expression is too long: {this}");
		StreamUtil.WriteByte(stream, (sbyte)Contents.Length);
		foreach (Contents element in Contents)
		{
			StreamUtil.WriteByte(stream, (byte)element.Type);
			element.Serialize(stream);
		}
	}

	/// <summary>Refuses an expression that couldn't be computed.</summary>
	public void Deserialize(InputStream stream)
	{
		// Arguments are expressions themselves, and damaged data may nest them without end.
		RuntimeHelpers.EnsureSufficientExecutionStack();
		int count = StreamUtil.ReadByte(stream);
		Contents[] contents = count >= 0 ? new Contents[count] : throw Damaged();
		int operands = 0;
		for (int i = 0; i < count; i++)
		{
			Contents element = formula.Contents.Read(stream, (ContentsType)StreamUtil.ReadUnsignedByte(stream));
			contents[i] = element;
			if (element.Type != ContentsType.Operator)
				operands++;
			else if ((uint)element.ToInt() >= Operator.data.Length || operands < (element.ToInt() == Operator.NOT ? 1 : 2))
				throw Damaged();
			else if (element.ToInt() != Operator.NOT)
				operands--;
		}
		Contents = contents;
	}

	internal static FormulaData Read(InputStream stream)
	{
		FormulaData data = new();
		data.Deserialize(stream);
		return data;
	}

	/// <summary>Most conditions are lists of tests, and most fail at the first: the others needn't be computed.</summary>
	private void FindEnds()
	{
		Stack<int> operands = [];
		for (int i = 0; i < Contents.Length; i++)
		{
			int op = Contents[i].Type == ContentsType.Operator ? Contents[i].ToInt() : -1;
			if (op is not (-1 or Operator.NOT))
				operands.Pop();
			if (op == Operator.AND && IsTest(Contents[operands.Peek()]))
				Contents[operands.Peek()].end_ = i;
			if (op != -1)
				operands.Pop();
			operands.Push(i);
		}
		for (int i = Contents.Length - 1; i >= 0; i--)
		{
			if (Contents[i].end_ is > 0 and var end && Contents[end].end_ > 0)
				Contents[i].end_ = Contents[end].end_;
		}
	}

	/// <summary>Is it a property, or something that is either true or false?</summary>
	private static bool IsTest(Contents element) => element.Type == ContentsType.Operator
		? element.ToInt() is Operator.OR or Operator.AND or Operator.NOT or (>= Operator.EQUAL and <= Operator.LESS_EQUAL)
		: element.Type == ContentsType.Property;

	private static InvalidDataException Damaged() => new("A compiled expression is damaged");
}
