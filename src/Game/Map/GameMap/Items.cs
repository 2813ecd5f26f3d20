using System;
using data;
using game;
using ui;
using zorva.vessa.type;

namespace map;

// What lies on the ground.
public partial class GameMap
{
	/// <summary>Lays an item on a cell.</summary>
	public ItemObject BuildItemObject(int xi, int yi, ItemData item)
	{
		ItemObject obj = World.Add(new ItemObject(this, xi, yi, item));
		ItemList.Add(obj);
		return obj;
	}

	public void RemoveItemObject(ItemObject obj)
	{
		ItemList.Remove(obj);
		obj.Destroy();
	}

	/// <summary>Takes away what lies on a cell, if anything does.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void RemoveItemObject(int xi, int yi)
	{
		if (GetItemObject(xi, yi) is { } obj)
			RemoveItemObject(obj);
	}

	/// <summary>What lies on a cell and wasn't picked up yet, or null.</summary>
	public ItemObject GetItemObject(int xi, int yi)
	{
		foreach (ItemObject obj in GetObjects<ItemObject>())
			if (obj.State != ItemObject.STATE_PICKED && obj.Xi == xi && obj.Yi == yi)
				return obj;
		return null;
	}

	/// <summary>Something near a visitor that nobody uses, or null.</summary>
	/// <param name="type">One of <c>ItemData.TYPE_*</c>, or -1 for any.</param>
	[Obsolete("Nothing in the game calls this.")]
	public ItemObject GetRandomItemObject(Human human, int type, int range)
	{
		if (ItemList.Count == 0)
			return null;
		Location place = human.GetLocation();
		int first = AppData.Random(ItemList.Count);
		for (int i = 0; i < ItemList.Count; i++)
		{
			ItemObject obj = ItemList[(first + i) % ItemList.Count];
			int distance = Math.Max(Math.Abs(obj.Xi - place.Xi), Math.Abs(obj.Yi - place.Yi));
			if (distance == 0 || distance > range || obj.State == ItemObject.STATE_PICKED || obj.UseHuman != null)
				continue;
			if (type == -1 || obj.Type == type)
				return obj;
		}
		return null;
	}
}
