using System;
using System.Linq;
using System.Reflection;

namespace zorva.framework.data;

// How a row gets its fields from a line of the table.
public abstract partial class BaseData
{
	/// <summary>Reads a line without the help of a header.</summary>
	public void Load(string line) => Load(new DataPointer(line), null, 0);

	/// <param name="p">The line.</param>
	/// <param name="header">The field of each column, or null for one that the class doesn't have.</param>
	/// <param name="systemColumns">How many columns come before those of the class.</param>
	public void Load(DataPointer p, FieldInfo[] header, int systemColumns)
	{
		DataLoad mode = Table.Format.LoadMode;
		if (header == null && mode != DataLoad.None)
			throw new FormatException(GetType().Name + ":定義データのヘッダにフィールド情報が存在しません");
		if (mode == DataLoad.FieldName)
		{
			foreach (FieldInfo field in header)
				LoadCell(p, field);
		}
		else if (mode == DataLoad.FieldOrder)
		{
			p.SystemColumns = systemColumns;
			for (int i = 0; i < systemColumns; i++)
				LoadCell(p, Table.SystemFields.ElementAtOrDefault(i));
			foreach (FieldInfo field in Table.OwnFields.TakeWhile(_ => p.Position < p.Length))
				LoadCell(p, field);
			CollectTexts(p);
		}
		OnLoad(p);
	}

	private void LoadCell(DataPointer p, FieldInfo field)
	{
		if (field == null)
			p.Next(1);
		else
			p.Read(this, field);
	}

	/// <summary>Rows with long texts hold them in all the cells that are left, one text in each.</summary>
	private void CollectTexts(DataPointer p)
	{
		if (Table.ManyTexts is not { } column || Table.OwnFields[^1].GetValue(this) is not string[] texts)
			return;
		if (!column.SplitsFirst)
			texts = [string.Join(',', texts.SkipWhile(text => text.Length == 0))];
		while (p.Position < p.Length)
			texts = [.. texts, DataPointer.TextDecode(p.ReadString())];
		Table.OwnFields[^1].SetValue(this, texts);
	}
}
