using System;
using data;

namespace game;

// What comes next for whoever has nothing to do. The leader decides for his group.
public partial class Human
{
	public void ChangeState(int state) => throw new NotImplementedException();

	/// <summary>Lets the whole group pitch the tent.</summary>
	public void TaskAddTentBuild() => throw new NotImplementedException();

	/// <summary>Sets up what the group has brought.</summary>
	public void BuildSoubiEquipment(bool force) => throw new NotImplementedException();

	/// <summary>The tent that the group has brought, or null.</summary>
	public ChipModel GetTent() => throw new NotImplementedException();

	/// <summary>Where that is in <see cref="soubi_"/>; behind its end for none.</summary>
	public int GetTentIndex() => throw new NotImplementedException();

	/// <summary>The day of an animal begins.</summary>
	public void UopdateDoubutsuTime() => throw new NotImplementedException();
}
