using System;

namespace game;

// What concerns the whole group.
public partial class Human
{
	/// <summary>Has the leader of the whole party any of these flags?</summary>
	public bool FlagCheckOwner(int flag) => throw new NotImplementedException();

	public void FlagOnOwner(int flag) => throw new NotImplementedException();

	public void FlagOffOwner(int flag) => throw new NotImplementedException();

	/// <summary>Nobody in the group has anything to do any more.</summary>
	public void ClearTask() => throw new NotImplementedException();

	/// <param name="group">Of the whole group, or only its own?</param>
	public void ClearSyouhin(bool group) => throw new NotImplementedException();

	/// <summary>The group leaves the building that it uses.</summary>
	public void ClearVisit() => throw new NotImplementedException();
}
