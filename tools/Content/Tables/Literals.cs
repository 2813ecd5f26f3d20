using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using zorva.framework.formula;
using zorva.framework.script;
using zorva.vessa.util;

namespace Content.Tables;

/// <summary>The texts that stand in scripts. Packed scripts hold their numbers in a table.</summary>
internal sealed class Literals
{
	public const string FILE = "strtbl.txt";

	/// <summary>Packed scripts have no room for higher numbers.</summary>
	private const int IDS = short.MaxValue + 1;

	private readonly OrderedDictionary<int, string> texts_ = [];

	/// <summary>Takes the texts out of a script.</summary>
	/// <param name="script">Gets their numbers.</param>
	/// <param name="use">Hears of each text.</param>
	public void Take(ScriptData script, Action<string> use)
	{
		foreach (ScriptCode code in script.Codes)
			Take(code.formula_, use);
	}

	public byte[] Pack() =>
		Encoding.UTF8.GetBytes(string.Concat(texts_.Select(text => $"{text.Key}\t\t{text.Value}\n")));

	private void Take(FormulaData? data, Action<string> use)
	{
		for (int i = 0; i < data?.Contents.Length; i++)
		{
			if (data.Contents[i] is ContentsString text)
			{
				use(text.Text);
				data.Contents[i] = new ContentsString(GetId(text.Text));
			}
			foreach (FormulaData argument in data.Contents[i].Arguments ?? [])
				Take(argument, use);
		}
	}

	/// <summary>The number follows from the text itself, so the scripts in saved games mean the same when other texts have changed.</summary>
	private int GetId(string text)
	{
		int id = (int)((ulong)CRC64.GetValue(Encoding.UTF8.GetBytes(text)) % IDS);
		while (!texts_.TryAdd(id, text) && texts_[id] != text)
			id = (id + 1) % IDS;
		return id;
	}
}
