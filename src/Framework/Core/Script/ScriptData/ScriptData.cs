using System;
using System.IO;
using java.io;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.util;
using zorva.vessa.util;

namespace zorva.framework.script;

/// <summary>A compiled script.</summary>
public partial class ScriptData
{
	public static readonly ScriptCode[] Empty = [];

	public ScriptData()
	{
	}

	/// <param name="script">The id of a property to call, and whole numbers as its arguments.</param>
	public ScriptData(int[] script)
		: this([script])
	{
	}

	/// <param name="script">One call for each line.</param>
	public ScriptData(int[][] script) =>
		Codes = Array.ConvertAll(script, line => new ScriptCode(ScriptType.Formula, new FormulaData(line), 0));

	internal ScriptData(ScriptCode[] codes) => Codes = codes;

	/// <summary>The row that holds the script; null for one that was compiled while the game ran.</summary>
	public BaseData BelongData { get; set; }

	/// <summary>The row's field with the script.</summary>
	public string BelongField { get; set; }

	/// <summary>The lines.</summary>
	public ScriptCode[] Codes { get; private set; } = Empty;
	public bool IsEmpty => Codes.Length == 0;

	public static bool CheckEmpty(ScriptData script) => script == null || script.IsEmpty;

	public override string ToString() => string.Join("  ", Array.ConvertAll(Codes, code => $"{{{code}}}"));

	/// <summary>From the cell of a packed table.</summary>
	public static ScriptData Read(string cell)
	{
		ScriptData script = new();
		script.UnPack(cell);
		return script;
	}

	/// <summary>The text that the cells of packed tables hold; empty for an empty script.</summary>
	public string Pack()
	{
		if (IsEmpty)
			return "";
		ByteArrayOutputStream stream = new();
		Serialize(stream);
		return ZvUtil.Base64EncodePadding(stream.ToByteArray());
	}

	public void UnPack(string source)
	{
		if (string.IsNullOrEmpty(source))
		{
			Codes = Empty;
			return;
		}
		using ByteArrayInputStream stream = new(Base64.Decode(source) ?? throw new InvalidDataException("A script is no Base64"));
		Deserialize(stream);
	}

	public void Serialize(OutputStream stream)
	{
		if (Codes.Length > sbyte.MaxValue)
			throw new FormulaException($"A script can't have {Codes.Length} lines");
		StreamUtil.WriteByte(stream, (sbyte)Codes.Length);
		foreach (ScriptCode code in Codes)
			code.Serialize(stream);
	}

	public void Deserialize(InputStream stream)
	{
		int count = StreamUtil.ReadByte(stream);
		ScriptCode[] codes = count >= 0 ? new ScriptCode[count] : throw new InvalidDataException("A compiled script is damaged");
		for (int i = 0; i < count; i++)
			codes[i] = ScriptCode.Read(stream);
		Codes = codes;
	}
}
