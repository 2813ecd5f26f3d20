using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace zorva.framework.data;

/// <summary>The table of a row class, for those who know the class only by its type or name.</summary>
public abstract partial class DataTable
{
	private readonly FieldInfo[] fields_;
	private DataFormat format_;
	private FieldInfo[] savedFields_;

	protected DataTable(Type rowType)
	{
		RowType = rowType;
		fields_ = [.. GetFields(rowType)];
		SystemFields = [.. new[] { "_id_", "_sort_", "_name_", "_flag_" }.Select(FindField)];
		OwnFields =
		[
			.. fields_.Where(field => field.DeclaringType != typeof(BaseData)).GroupBy(field => field.DeclaringType)
				.SelectMany(declared => declared.Key == rowType ? declared : declared.TakeWhile(IsColumn)),
		];
		ManyTexts = OwnFields.LastOrDefault()?.GetCustomAttribute<ManyTextsAttribute>();
	}

	public Type RowType { get; }

	public DataFormat Format => format_ ??= Create().GetFormat();

	/// <summary>The fields that every table's first columns fill.</summary>
	public FieldInfo[] SystemFields { get; }

	/// <summary>The fields that the class declares itself, in its order, behind the columns that it inherits.</summary>
	public FieldInfo[] OwnFields { get; }

	/// <summary>The fields that the table's columns fill, in their order.</summary>
	public IEnumerable<FieldInfo> Columns => SystemFields.Concat(OwnFields.TakeWhile(IsColumn));

	/// <summary>Says how the lines go on behind the last column with more of its texts; null when they don't.</summary>
	public ManyTextsAttribute ManyTexts { get; }

	/// <summary>The rows by id. Null where there is none.</summary>
	public abstract BaseData[] Rows { get; }

	internal FieldInfo[] SavedFields => savedFields_ ??=
	[
		.. (Format.Fields ?? []).Select(saved => FindField(saved.FieldName)
			?? throw new MissingFieldException($"SerializeAll: {RowType.Name} に \"{saved.FieldName}\" が定義されていません。")),
	];

	/// <summary>The id of the first row with that name; an error without any.</summary>
	public int GetId(string name)
	{
		int id = SearchID(name);
		return id >= 0 ? id : throw new KeyNotFoundException($"{RowType.Name} に\"{name}\"と一致するデータが見つかりません。");
	}

	/// <summary>The id of the first row with that name, or -1.</summary>
	public int SearchID(string name) => Array.FindIndex(Rows, row => row != null && row.name_ == name);

	/// <summary>Null when the class has no such field.</summary>
	internal FieldInfo FindField(string name) => fields_.LastOrDefault(field => field.Name == name);

	internal abstract BaseData Create();

	/// <summary>Keeps the rows that have a place in the new length.</summary>
	internal abstract void Resize(int length);

	private static bool IsColumn(FieldInfo field) => !field.IsDefined(typeof(PlayStateAttribute));

	/// <summary>All fields of a class in the order of their declarations, its base's first.</summary>
	private static IEnumerable<FieldInfo> GetFields(Type type) => type == typeof(object)
		? []
		: GetFields(type.BaseType).Concat(
			type.GetFields(BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
				.OrderBy(field => field.MetadataToken));
}
