using System;
using System.Collections.Generic;
using System.Linq;
using Framework;
using zorva.common.cfg;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.data;

/// <summary>Loads, resets and saves all data tables.</summary>
public static class DataManager
{
	/// <summary>Those of the registered row classes, in the order of their registration.</summary>
	public static IReadOnlyList<DataTable> Tables { get; private set; } = [];

	/// <summary>Does a new game set the rows back to what they were when the tables were loaded?</summary>
	public static bool AutoValueInitialize { get; set; } = true;

	/// <summary>Finds the tables.</summary>
	public static void Init()
	{
		Tables =
		[
			.. Registration.Types.Where(type => type.IsSubclassOf(typeof(BaseData)))
				.Select(type => ((BaseData)Library.Registration.FactoryOf(type)()).Table),
		];
		if (Config.DEBUG)
			CheckBlocks();
	}

	/// <summary>The table of a row class; null for another type.</summary>
	public static DataTable FindTable(Type rowType) => Tables.FirstOrDefault(table => table.RowType == rowType);

	/// <param name="rowType">The full name of the row class.</param>
	public static DataTable FindTable(string rowType) => Tables.FirstOrDefault(table => table.RowType.FullName == rowType);

	/// <param name="bytes">The archive with all tables.</param>
	public static void LoadAllData(byte[] bytes)
	{
		using JarInflater jar = new(bytes);
		LoadAllData(jar);
	}

	public static void LoadAllData(JarInflater jar)
	{
		foreach (DataTable table in Tables.Where(table => !string.IsNullOrEmpty(table.Format.File)))
		{
			table.LoadAll(jar, table.Format.File);
			AddModels(table.Rows);
		}
		BindExtensions();
		TextTable.Load(jar);
		foreach (DataTable table in Tables)
			table.Format.OnLoadAll?.Invoke();
		foreach (DataTable table in Tables)
			table.UpdateInitialValues();
	}

	/// <summary>Resets all rows. A row may rely on the reset state of other tables.</summary>
	public static void NewGame()
	{
		BaseData[] rows = [.. Tables.SelectMany(table => table.Rows).Where(row => row != null)];
		if (AutoValueInitialize)
			foreach (BaseData row in rows)
				row.SetInitialValues();
		foreach (BaseData row in rows)
			row.NewGame();
	}

	/// <summary>What a saved game keeps of a class's table.</summary>
	public static byte[] SerializeAll(Type rowType) => FindTable(rowType).SerializeAll();

	public static void DeserializeAll(Type rowType, byte[] data) => FindTable(rowType).DeserializeAll(data);

	private static void CheckBlocks()
	{
		Dictionary<int, DataTable> blocks = [];
		foreach (DataTable table in Tables.Where(table => table.Format.BinId != -1))
			if (!blocks.TryAdd(table.Format.BinId, table))
				throw new InvalidOperationException(
					$"{blocks[table.Format.BinId].RowType.Name} と {table.RowType.Name} に同じ保存先が設定されています。");
	}

	/// <summary>A model's number in its map folder is the id of its row.</summary>
	private static void AddModels(BaseData[] rows)
	{
		ModelCore[] cores = Array.ConvertAll(rows, row => (row as IChipModel)?.MakeCore());
		if (cores.FirstOrDefault(core => core != null) is not { } first)
			return;
		List<ModelCore> models = ModelCore.Data(first.folder_);
		for (int i = 0; i < cores.Length; i++)
		{
			if (i == models.Count)
				models.Add(null);
			models[i] = cores[i] ?? models[i];
		}
	}

	private static void BindExtensions()
	{
		foreach (Type type in Registration.Types.Where(type => type.IsSubclassOf(typeof(ZvBuildingExtension))))
		{
			ZvBuildingExtension.Definition definition = ((ZvBuildingExtension)Library.Registration.FactoryOf(type)()).GetDefinition();
			List<ModelCore> models = ModelCore.Data(definition.Folder);
			foreach (ModelCore model in definition.ModelIds.Select(id => models.ElementAtOrDefault(id)))
				model?.typeExtension_ = type;
		}
	}
}
