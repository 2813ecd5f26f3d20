using System;
using data;

namespace map;

// Some land has to be cleared first.
public partial class Building
{
	public bool IsJamamono() => Model.type_ == ChipModel.TYPE_JAMAMONO;

	/// <summary>Dearer with the distance; 0 for what is no obstacle.</summary>
	public int GetRemovalCost() => throw new NotImplementedException();
}
