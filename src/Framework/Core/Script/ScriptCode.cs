using System.IO;
using java.io;
using zorva.framework.formula;
using zorva.vessa.util;

namespace zorva.framework.script;

/// <summary>A line of a compiled script.</summary>
/// <param name="type">Its keyword.</param>
/// <param name="formula">The expression behind the keyword; null without one.</param>
/// <param name="rank">How many blocks it stands in. The keywords of a block belong to the block around it.</param>
public class ScriptCode(ScriptType type, FormulaData formula, int rank)
{
	public readonly ScriptType type_ = type;
	public readonly FormulaData formula_ = formula;
	public readonly int rank_ = rank;

	public override string ToString() => $"{new string(' ', 4 * int.Max(rank_, 0))}[{type_}] {formula_}";

	internal void Serialize(OutputStream stream)
	{
		StreamUtil.WriteByte(stream, (byte)type_);
		StreamUtil.WriteBoolean(stream, formula_ != null);
		formula_?.Serialize(stream);
		StreamUtil.WriteByte(stream, (sbyte)rank_);
	}

	internal static ScriptCode Read(InputStream stream)
	{
		ScriptType type = (ScriptType)StreamUtil.ReadByte(stream);
		if (type is < ScriptType.Formula or > ScriptType.Return)
			throw new InvalidDataException("A compiled script is damaged");
		FormulaData formula = StreamUtil.ReadBoolean(stream) ? FormulaData.Read(stream) : null;
		return new ScriptCode(type, formula, StreamUtil.ReadByte(stream));
	}
}
