using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;
using Content.Rules;
using Content.Texts;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.script;

namespace Content.Tables;

/// <summary>
/// A table as people write it: a header with the names of its columns, and a line for each row, with tabs between the cells.
/// The row class says what the columns are.
/// </summary>
internal sealed class TableSource
{
	/// <summary>Higher numbers come from mistakes.</summary>
	private const int MAX_ROWS = 1 << 20;

	private readonly DataTable table_;
	private readonly FieldInfo[] columns_;
	private readonly SourceLine[] rows_;

	public TableSource(DataTable table, string file)
	{
		table_ = table;
		columns_ = [.. table.Columns];
		SourceLine[] lines = [.. SourceLine.Read(file, File.ReadAllText(file))];
		if (lines is not [var header, .. var rows])
			throw new ContentException(file, "the table has no header");
		string[] names = header.Text.Split('\t');
		foreach ((int i, FieldInfo column) in columns_.Index())
			if (names.ElementAtOrDefault(i) != TableCells.GetName(column))
				throw header.Error(names.Contains(TableCells.GetName(column))
					? $"column {i + 1} should be \"{TableCells.GetName(column)}\""
					: $"the column \"{TableCells.GetName(column)}\" is missing");
		if (names.Length > columns_.Length)
			throw header.Error($"there is no column \"{names[columns_.Length]}\"");
		rows_ = rows;
		HashSet<int> ids = [];
		ContentException.ForEach(rows_, row =>
		{
			if (!ids.Add(GetId(row)))
				throw row.Error($"there is a row {GetId(row)} already");
		});
	}

	/// <summary>Has the game load the table, and returns what the game read.</summary>
	/// <param name="takeTexts">Takes the texts out of a row's scripts; null to leave all scripts out.</param>
	public string Load(Action<SourceLine, ScriptData>? takeTexts)
	{
		StringBuilder text = new(TableCells.PackHeader(columns_) + "\n");
		ContentException.ForEach(rows_, row => text.AppendJoin('\t', Pack(row, takeTexts)).Append('\n'));
		try
		{
			table_.LoadAll(text.ToString());
			return text.ToString();
		}
		catch (TableException error)
		{
			// The game counts the header, but it has no headings or empty lines.
			throw rows_[error.Line - 2].Error(
				(error.Column == null ? "" : error.Column.TrimStart('@') + ": ") + EngineErrors.Translate(error.InnerException!));
		}
	}

	/// <summary>Checks what the rows say of others, once all tables are loaded.</summary>
	public void Check(TextList texts) => ContentException.ForEach(rows_, row =>
		ContentException.ForEach(columns_, column => Check(row, column, [.. GetValues(column.GetValue(table_.Rows[GetId(row)]))], texts)));

	/// <summary>Says where a fault lies.</summary>
	public ContentException Error(Fault fault) => fault.Row == null
		? new ContentException(rows_[0].File, fault.ToString())
		: Find(fault.Row.id_).Error(fault.ToString());

	/// <summary>Where a row stands.</summary>
	public SourceLine Find(int id) => rows_.First(row => GetId(row) == id);

	private static int GetId(SourceLine row) => row.Text.Split('\t')[0] is var id && int.TryParse(id, out int number) && number is >= 0 and < MAX_ROWS
		? number
		: throw row.Error($"id: \"{id}\" isn't the number of a row");

	private static void Check(SourceLine row, FieldInfo column, object[] values, TextList texts)
	{
		foreach (string text in values.OfType<string>())
			texts.Use(text, row.File, row.Number);
		if (column.GetCustomAttribute<RowOfAttribute>() is not { RowType: var type } || BaseData.GetDataList(type) is not { } rows)
			return;
		foreach (int id in values.OfType<int>())
			if (id != -1 && rows.ElementAtOrDefault(id) is null)
				throw row.Error($"{TableCells.GetName(column)}: {SourceNames.Find(DataManager.FindTable(type))} has no row {id}");
	}

	private string[] Pack(SourceLine row, Action<SourceLine, ScriptData>? takeTexts)
	{
		string[] cells = row.Text.Split('\t');
		// Empty cells at the end of a line needn't be written, but there are no empty numbers.
		if (cells.Length > columns_.Length && table_.ManyTexts == null || cells.Length <= Array.FindLastIndex(columns_, column => column.FieldType.IsPrimitive))
			throw row.Error($"the row has {cells.Length} cells for {columns_.Length} columns");
		string[] packed = new string[int.Max(cells.Length, columns_.Length)];
		ContentException.ForEach(Enumerable.Range(0, packed.Length), i =>
		{
			FieldInfo column = columns_[int.Min(i, columns_.Length - 1)];
			try
			{
				packed[i] = TableCells.Pack(
					column, cells.ElementAtOrDefault(i) ?? "",
					takeTexts == null ? null : script => takeTexts(row, script));
			}
			catch (Exception error) when (error is FormulaException or KeyNotFoundException or FormatException)
			{
				throw row.Error($"{TableCells.GetName(column)}: {EngineErrors.Translate(error)}");
			}
		});
		return packed;
	}

	/// <summary>A value or, of a list of any depth, those in it.</summary>
	private static IEnumerable<object> GetValues(object? value) => value switch
	{
		null => [],
		Array list => list.Cast<object>().SelectMany(GetValues),
		_ => [value],
	};
}
