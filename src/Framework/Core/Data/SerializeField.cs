using System;

namespace zorva.framework.data;

/// <summary>A field that is saved of each row.</summary>
public class SerializeField(string fieldName)
{
	/// <summary>What the save says; null in a <see cref="DataFormat"/>.</summary>
	public Type FieldType { get; init; }
	public string FieldName => fieldName;
}
