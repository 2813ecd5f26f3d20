using System;
using data;
using game;

namespace map;

// What lies on the ground.
public partial class GameMap
{
	/// <summary>Lays an item on a cell.</summary>
	public ItemObject BuildItemObject(int xi, int yi, ItemData item) => throw new NotImplementedException();

	public void RemoveItemObject(ItemObject obj) => throw new NotImplementedException();

	/// <summary>Takes away what lies on a cell, if anything does.</summary>
	public void RemoveItemObject(int xi, int yi) => throw new NotImplementedException();

	/// <summary>What lies on a cell and wasn't picked up yet, or null.</summary>
	public ItemObject GetItemObject(int xi, int yi) => throw new NotImplementedException();

	/// <summary>Something near a visitor that nobody uses, or null.</summary>
	/// <param name="type">One of <c>ItemData.TYPE_*</c>, or -1 for any.</param>
	public ItemObject GetRandomItemObject(Human human, int type, int range) => throw new NotImplementedException();
}
