using System.Collections.Generic;
using System.Reflection;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.data;

// What a saved game keeps of a row.
public abstract partial class BaseData
{
	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteBoolean(stream, _new_);
		foreach (FieldInfo field in Table.SavedFields)
			StreamUtil.WriteObject(stream, field.GetValue(this), field.FieldType);
		OnSerialize(stream);
	}

	/// <param name="stream">The row's own data.</param>
	/// <param name="fields">Those that were saved. What the class no longer has is dropped.</param>
	public void Deserialize(InputStream stream, IEnumerable<SerializeField> fields)
	{
		_new_ = StreamUtil.ReadBoolean(stream);
		foreach (SerializeField field in fields)
		{
			object value = StreamUtil.ReadObject(stream, field.FieldType);
			Table.FindField(field.FieldName)?.SetValue(this, value);
		}
		OnDeserialize(stream);
	}
}
