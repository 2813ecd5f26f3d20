using System;

namespace map;

// Its parameters are those of its model, with what its neighbours and the ground add.
public partial class Building
{
	/// <param name="p">One of <c>ChipModel.PARAM*</c>.</param>
	/// <param name="force">Work it out anew.</param>
	/// <param name="bonus">With what its neighbours add.</param>
	public int GetParam(int p, bool force, bool bonus) => throw new NotImplementedException();

	public int GetMaxParamValue(int p) => throw new NotImplementedException();

	/// <summary>What the ground adds.</summary>
	public int GetZimenBonus(int p) => throw new NotImplementedException();

	public int GetNinnki() => GetParam(0, false, true);

	/// <summary>What it costs each month.</summary>
	public int GetIzihi() => GetParam(3, false, true);

	public bool CheckGroupType(int grouptype) => Model.CheckGroupType(grouptype);

	/// <summary>Halves what lies above a limit, and again what lies above each next one.</summary>
	/// <param name="step">From one limit to the next.</param>
	public static int GetHosei(int param, int check, int step) => throw new NotImplementedException();
}
