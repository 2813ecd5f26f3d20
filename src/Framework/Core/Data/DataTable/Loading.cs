using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using java.lang;
using zorva.framework.script;
using zorva.vessa.util;

namespace zorva.framework.data;

// From the table's text to its rows.
public abstract partial class DataTable
{
	/// <summary>No table has so many. A higher number can only come from a mistake or from damaged data.</summary>
	private const int MAX_ROWS = 1 << 20;

	private const string HEADER = "@id\t";

	public void LoadAll(JarInflater jar, string file) =>
		LoadAll(JString.New(jar.GetData(file) ?? throw new FileNotFoundException($"The data tables have no {file}", file)));

	/// <param name="text">The whole table; null for an empty one.</param>
	public void LoadAll(string text)
	{
		Resize(0);
		Header header = new([], null);
		List<BaseData> rows = [];
		string[] lines = text?.Split('\n') ?? [];
		// Nothing comes behind the end of the last line.
		int count = lines.Length - (lines is [.., ""] ? 1 : 0);
		int firstCells = 0;
		for (int i = 0; i < count; i++)
		{
			if (rows.Count == 0 && lines[i].StartsWith(HEADER, StringComparison.Ordinal))
				header = ReadHeader(lines[i]);
			else
			{
				DataPointer p = new(lines[i]);
				firstCells = rows.Count == 0 ? p.Length : firstCells;
				rows.Add(LoadRow(p, header, i + 1));
			}
		}

		Resize(rows.Count == 0 ? 0 : rows.Max(row => row.id_) + 1);
		foreach (BaseData row in rows)
			Rows[row.id_] = row;
		BindScripts();
		RecordInitialValues(Format.LoadMode == DataLoad.FieldName
			? header.Fields
			: SystemFields.Concat(OwnFields.Take(firstCells - SystemFields.Length)));
	}

	private Header ReadHeader(string line)
	{
		string[] names = line.Split('\t');
		string[] stems = Array.ConvertAll(names, name => name.StartsWith('@') ? "_" + name[1..] : name);
		FieldInfo[] fields = Array.ConvertAll(stems, FindColumn);
		if (Format.LoadMode == DataLoad.FieldName)
			foreach (string stem in stems.Where((_, i) => fields[i] == null))
				Log.Info($"{RowType.Name} に変数 \"{stem}_\" が定義されていません");
		return new Header(names, fields);
	}

	/// <summary>A column has the name of its field, mostly without the "_" at its end.</summary>
	private FieldInfo FindColumn(string name) => FindField(name + "_") ?? FindField(name);

	private BaseData LoadRow(DataPointer p, Header header, int line)
	{
		BaseData row = Create();
		try
		{
			row.Load(p, header.Fields, header.SystemColumns);
		}
		catch (Exception e)
		{
			throw new TableException(Format.File, line, header.Names.ElementAtOrDefault(p.Position), e);
		}
		if (row.id_ is >= 0 and < MAX_ROWS)
			return row;
		FormatException cause = new($"{RowType.Name} のデータIDが {row.id_} です。{row.name_}");
		throw new TableException(Format.File, line, header.Names.FirstOrDefault(), cause);
	}

	/// <summary>A running script knows its row, so that a saved game finds the script again.</summary>
	private void BindScripts()
	{
		foreach (FieldInfo field in fields_.Where(field => field.FieldType == typeof(ScriptData)))
		foreach (BaseData row in Rows)
			if (row != null && field.GetValue(row) is ScriptData script)
				(script.BelongData, script.BelongField) = (row, field.Name);
	}

	private sealed record Header(string[] Names, FieldInfo[] Fields)
	{
		/// <summary>Those with an "@", which come first.</summary>
		public int SystemColumns => Names.Count(name => name.StartsWith('@'));
	}
}
