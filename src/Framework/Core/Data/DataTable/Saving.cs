using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.data;

// What a saved game keeps of a table. It names the saved fields, so that older games can be loaded when a class has changed.
public abstract partial class DataTable
{
	private const int NO_ROWS = -1;

	public byte[] SerializeAll()
	{
		ByteArrayOutputStream stream = new();
		SerializeAll(stream);
		return stream.ToByteArray();
	}

	public void SerializeAll(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, Rows.Length);
		BaseData[] rows = [.. Rows.Where(row => row != null)];
		if (rows.Length == 0)
			return;
		StreamUtil.WriteInt(stream, SavedFields.Length);
		foreach (FieldInfo field in SavedFields)
		{
			StreamUtil.WriteString(stream, field.FieldType.FullName);
			StreamUtil.WriteString(stream, field.Name);
		}
		StreamUtil.WriteInt(stream, rows.Length);
		foreach (BaseData row in rows)
		{
			ByteArrayOutputStream blob = new();
			row.Serialize(blob);
			StreamUtil.WriteInt(stream, row.id_);
			StreamUtil.Write(stream, blob.ToByteArray(), true);
		}
	}

	/// <param name="data">Nothing changes when it is empty.</param>
	public void DeserializeAll(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		DeserializeAll(stream);
	}

	/// <summary>Takes over the rows of a saved game. Those that the table doesn't have are left out.</summary>
	public void DeserializeAll(InputStream stream)
	{
		if (stream.Available() <= 0 || StreamUtil.ReadInt(stream) is var length && (length == NO_ROWS || stream.Available() <= 0))
			return;
		if (length is < 0 or > MAX_ROWS)
			throw new InvalidDataException($"{RowType.Name} can't have {length} rows");

		List<SerializeField> fields = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			fields.Add(ReadField(stream));
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			int id = StreamUtil.ReadInt(stream);
			byte[] blob = StreamUtil.Read(stream, true);
			if ((uint)id >= Rows.Length || Rows[id] is not { } row)
				continue;
			using ByteArrayInputStream saved = new(blob);
			row.Deserialize(saved, fields);
		}
	}

	private static SerializeField ReadField(InputStream stream)
	{
		string type = StreamUtil.ReadString(stream);
		return new SerializeField(StreamUtil.ReadString(stream)) { FieldType = Library.Registration.Find(type) };
	}
}
