/*
 * Fills a field of a row from the current cell, choosing the parser by the field's declared type.
 * A table of delegates is asked first, then come types that unpack themselves from text, then
 * enums; another type is an error. The delegates lead to the Read methods and the other two cases
 * call Take directly, so a successful read leaves the cursor on the next cell. When a read fails,
 * the whole line is logged before the exception goes on to the caller.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text;
using zorva.framework.formula;
using zorva.framework.script;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.data;

// The type of a field says how its cell is read.
public partial class DataPointer
{
	/// <summary>
	/// The field's type must match a key exactly. Texts are decoded here, after the lists are
	/// split, so an escaped separator stays inside its text: "a%2Cb,c" gives "a,b" and "c".
	/// </summary>
	private static readonly Dictionary<Type, Func<DataPointer, object>> readMethodTable_ = new()
	{
		[typeof(bool)] = p => p.ReadBool(),
		[typeof(short)] = p => (short)p.ReadInt(),
		[typeof(int)] = p => p.ReadInt(),
		[typeof(long)] = p => p.ReadLong(),
		[typeof(float)] = p => p.ReadFloat(),
		[typeof(double)] = p => (double)p.ReadFloat(),
		[typeof(FixedFloat)] = p => p.ReadFixedFloat(),
		[typeof(string)] = p => TextDecode(p.ReadString()),
		[typeof(bool[])] = p => p.ReadBools(),
		[typeof(bool[][])] = p => p.ReadBools2(),
		[typeof(long[])] = p => p.ReadLongs(),
		[typeof(long[][])] = p => p.ReadLongs2(),
		[typeof(int[])] = p => p.ReadInts(),
		[typeof(int[][])] = p => p.ReadInts2(),
		[typeof(int[][][])] = p => p.ReadInts3(),
		[typeof(int[][][][])] = p => p.ReadInts4(),
		[typeof(int[][][][][])] = p => p.ReadInts5(),
		[typeof(string[])] = p => TextDecode(p.ReadStrings()),
		[typeof(string[][])] = p => TextDecode(p.ReadStrings2()),
		[typeof(string[][][])] = p => TextDecode(p.ReadStrings3()),
		[typeof(string[][][][])] = p => TextDecode(p.ReadStrings4()),
		[typeof(string[][][][][])] = p => TextDecode(p.ReadStrings5()),
		[typeof(FixedFloat[])] = p => p.ReadFixedFloats(),
		[typeof(FormulaData)] = p => p.Take(Formula.Parse),
		[typeof(ScriptData)] = p => p.Take(ScriptData.Read),
	};

	/// <summary>How many columns come before those of the row class; -1 when the order of the fields doesn't tell the columns.</summary>
	internal int SystemColumns { get; set; } = -1;

	/// <summary>Reads the cell into a field of the row.</summary>
	public void Read(BaseData row, FieldInfo field)
	{
		try
		{
			if (readMethodTable_.TryGetValue(field.FieldType, out Func<DataPointer, object> read))
				field.SetValue(row, read(this));
			else if (field.FieldType.IsAssignableTo(typeof(ITextSerializable)))
				Take(text => ReadText(text, row, field));
			else if (field.FieldType.IsEnum)
				field.SetValue(row, Take(text => Enum.Parse(field.FieldType, text)));
			else
				throw new NotSupportedException(
					$"DataPointer.ReadData( BaseData ) では {field.FieldType.FullName} 型を読み込めません。");
		}
		catch (Exception)
		{
			// Take moves the cursor only after parsing, so it still stands on a cell that couldn't
			// be parsed, and Describe can mark it.
			Log.Info(Describe(row, field));
			throw;
		}
	}

	/// <summary>An empty cell leaves the field as it is.</summary>
	private static bool ReadText(string text, BaseData row, FieldInfo field)
	{
		// Take ignores what false means and still passes the empty cell, so the next field gets
		// its own column.
		if (text.Length == 0)
			return false;
		ITextSerializable value = (ITextSerializable)Library.Registration.FactoryOf(field.FieldType)();
		value.UnPack(text);
		field.SetValue(row, value);
		return true;
	}

	/// <summary>All cells of the line, and where the cursor stands.</summary>
	private string Describe(BaseData row, FieldInfo field)
	{
		StringBuilder text = new($"{row.GetType().Name} Read\n");
		for (int i = 0; i < Length; i++)
		{
			// No cell is marked when the cursor stands behind the last one.
			string name = i == Position
				? $" <-- now! ( {field.FieldType.Name} {row.GetType().Name}.{field.Name} )"
				: GetFieldName(row, i) is { } other ? " = " + other : "";
			text.Append($"[{i}] {splits_[i]}{name}\n");
		}
		return text.ToString();
	}

	private string GetFieldName(BaseData row, int cell)
	{
		if (SystemColumns < 0)
			return null;
		// With 4 system columns, cell 5 is OwnFields[1]. A system field loses its leading "_", so
		// "_id_" shows as "id_".
		return cell < SystemColumns
			? row.Table.SystemFields.ElementAtOrDefault(cell)?.Name[1..]
			: row.Table.OwnFields.ElementAtOrDefault(cell - SystemColumns)?.Name;
	}
}
