using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;
using Content.Maps;
using Content.Rules;
using Content.Texts;
using data;
using java.lang;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.map.data;
using zorva.framework.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Content.Tables;

/// <summary>All data tables of the game.</summary>
internal static class TableList
{
	/// <summary>Packs the tables, and checks them by having the game load them.</summary>
	/// <param name="folder">Holds a source for each table.</param>
	/// <param name="jar">Gets the packed tables.</param>
	/// <param name="texts">Hears of the texts that players see.</param>
	/// <param name="letters">Tell how wide these are.</param>
	public static void Pack(string folder, JarWriter jar, TextList texts, Letters letters)
	{
		// Scripts name the rows of any table.
		List<(DataTable Table, TableSource Source)> sources = Load(folder);
		Literals literals = new();
		ContentException.ForEach(sources, source =>
			jar.Add(source.Table.Format.File, Encoding.UTF8.GetBytes(source.Source.Load(TakeTexts))));
		ContentException.ForEach(sources, source => source.Source.Check(texts));
		foreach ((DataTable table, _) in sources)
			table.Format.OnLoadAll?.Invoke();
		RuleList.Check(sources.ToDictionary(source => source.Table.RowType, source => source.Source), new TextRules(texts, letters));
		jar.Add(Literals.FILE, literals.Pack());

		void TakeTexts(SourceLine row, ScriptData script) => literals.Take(script, text => texts.Use(text, row.File, row.Number));
	}

	/// <summary>Holds the tables to rules that don't ask for scripts.</summary>
	/// <param name="folder">Holds the sources; there may be none.</param>
	public static void Check(string folder, RuleSet rules)
	{
		if (!Directory.Exists(folder))
			return;
		Dictionary<Type, TableSource> sources = Load(folder).ToDictionary(source => source.Table.RowType, source => source.Source);
		ContentException.ForEach(rules.FindFaults(), fault => throw sources[fault.Table].Error(fault));
	}

	/// <summary>The models of a package of maps by their numbers; null when no table has any.</summary>
	/// <param name="folder">Holds the sources.</param>
	/// <param name="package">Its name.</param>
	public static Dictionary<int, TableModel>? ReadModels(string folder, string package)
	{
		DataTable? table = Find().FirstOrDefault(table => table.RowType.IsAssignableTo(typeof(IChipModel)));
		if (table == null || !File.Exists(Path.Join(folder, SourceNames.Find(table))))
			return null;
		TableSource source = new(table, Path.Join(folder, SourceNames.Find(table)));
		source.Load(null);
		Dictionary<int, TableModel> models = [];
		foreach (IChipModel row in table.Rows.OfType<IChipModel>())
		{
			ModelCore model = row.MakeCore();
			if (model.folder_ == package)
				models.Add(model.Id, new TableModel(model.size_, source.Find(model.Id), row is ChipModel facility && ModelRules.IsVisited(facility)));
		}
		return models.Count == 0 ? null : models;
	}

	/// <summary>Writes the sources of packed tables.</summary>
	/// <param name="file">The archive.</param>
	/// <param name="folder">Gets the sources.</param>
	public static void Unpack(string file, string folder)
	{
		try
		{
			WriteSources(file, folder);
		}
		catch (Exception error) when (error is TableException or FormulaException)
		{
			throw new ContentException(file, error.Message);
		}
	}

	/// <summary>Has the game load all tables without their scripts.</summary>
	private static List<(DataTable Table, TableSource Source)> Load(string folder)
	{
		ILookup<string, DataTable> tables = Find().ToLookup(table => Path.Join(folder, SourceNames.Find(table)));
		string[] files = [.. SourceLine.FindFiles(folder)];
		List<(DataTable Table, TableSource Source)> sources = [];
		ContentException.ForEach(tables.Select(table => table.Key).Union(files), file => sources.Add(tables[file].ToArray() switch
		{
			[] => throw new ContentException(file, "the game has no such table"),
			[var table] when files.Contains(file) => (table, new TableSource(table, file)),
			[var table] => throw new ContentException(file, $"the table of {table.RowType.Name} is missing"),
			var several => throw new ContentException(file, $"{string.Join(" and ", several.Select(table => table.RowType.Name))} need a table each"),
		}));
		ContentException.ForEach(sources, source => source.Source.Load(null));
		return sources;
	}

	private static void WriteSources(string file, string folder)
	{
		Dictionary<string, byte[]> members = Archives.Read(file).ToDictionary(member => member.Name, member => member.Content);
		List<(DataTable Table, string[] Lines)> tables = [];
		foreach (DataTable table in Find().Where(table => members.ContainsKey(table.Format.File)))
		{
			string text = JString.New(members[table.Format.File]);
			table.LoadAll(text);
			tables.Add((table, text.TrimEnd('\n').Split('\n')));
		}
		using JarInflater jar = new(File.ReadAllBytes(file));
		TextTable.Load(jar);
		Directory.CreateDirectory(folder);
		foreach ((DataTable table, string[] lines) in tables)
		{
			FieldInfo[] columns = [.. table.Columns];
			File.WriteAllText(
				Path.Join(folder, SourceNames.Find(table)),
				string.Join('\t', columns.Select(TableCells.GetName)) + "\n"
					+ string.Concat(lines.Skip(1).Select(line => TableCells.Unpack(columns, line) + "\n")));
		}
	}

	private static IEnumerable<DataTable> Find()
	{
		DataManager.Init();
		return DataManager.Tables.Where(table => !string.IsNullOrEmpty(table.Format.File));
	}
}
