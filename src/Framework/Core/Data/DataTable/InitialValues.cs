using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace zorva.framework.data;

// What a game changes in the rows is set back for the next one: the fields that the table's file doesn't fill and that begin
// with the same value in every row.
public abstract partial class DataTable
{
	private List<(FieldInfo Field, object Value)> initialValues_ = [];

	/// <summary>Forgets the fields that have come to differ between the rows.</summary>
	public void UpdateInitialValues() =>
		initialValues_.RemoveAll(initial => Rows.Any(row => row != null && !AreSame(initial.Field, initial.Value, initial.Field.GetValue(row))));

	internal void SetInitialValues(BaseData row)
	{
		foreach ((FieldInfo field, object value) in initialValues_)
			field.SetValue(row, value);
	}

	private void RecordInitialValues(IEnumerable<FieldInfo> filled)
	{
		BaseData first = Rows.FirstOrDefault(row => row != null);
		initialValues_ = first == null || Format.LoadMode == DataLoad.None
			? []
			: [.. fields_.Except(filled).Select(field => (field, field.GetValue(first)))];
		UpdateInitialValues();
	}

	/// <summary>Objects are the same only if they are one.</summary>
	private static bool AreSame(FieldInfo field, object a, object b) => field.FieldType.IsValueType ? Equals(a, b) : ReferenceEquals(a, b);
}
