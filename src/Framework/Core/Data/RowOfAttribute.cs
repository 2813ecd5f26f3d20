using System;

namespace zorva.framework.data;

/// <summary>The numbers of this column are ids of rows, or -1 for none.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class RowOfAttribute : Attribute
{
	public abstract Type RowType { get; }
}

/// <typeparam name="T">Whose rows they are.</typeparam>
public sealed class RowOfAttribute<T> : RowOfAttribute
	where T : BaseData
{
	public override Type RowType => typeof(T);
}
