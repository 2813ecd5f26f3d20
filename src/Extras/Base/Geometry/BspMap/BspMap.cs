using System;
using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.vessa.util;

/// <summary>
/// Finds objects by where they are: the plane is cut into buckets, and each object is in every bucket that its rectangle
/// touches. The grid grows to all sides.
/// </summary>
public class BspMap<T>(int width, int height)
	where T : class, IBspObject
{
	private readonly List<T> list_ = [];
	private readonly List<BspKey> bspList_ = [];
	private T[] bspResult_ = new T[10];

	// The bucket of column 0 and row 0 is at the offsets.
	private List<BspKey>[][] nodes_ = [[[]]];
	private int offsetX_;
	private int offsetY_;

	public int Count => list_.Count;

	public T this[int index] => list_[index];

	public BspRange GetBspPoints(RectF rect) => new(
		(int)rect.X / width,
		(int)rect.Y / height,
		(int)(rect.X + rect.Width - 1) / width,
		(int)(rect.Y + rect.Height - 1) / height);

	/// <summary>Grows the grid as far as a range reaches.</summary>
	public void Expand(BspRange range)
	{
		int offsetX = Math.Max(offsetX_, -range.X1);
		int offsetY = Math.Max(offsetY_, -range.Y1);
		int columns = Math.Max(nodes_[0].Length - offsetX_, range.X2 + 1) + offsetX;
		int rows = Math.Max(nodes_.Length - offsetY_, range.Y2 + 1) + offsetY;
		if (columns == nodes_[0].Length && rows == nodes_.Length)
			return;
		List<BspKey>[][] nodes = new List<BspKey>[rows][];
		for (int row = 0; row < rows; row++)
		{
			nodes[row] = new List<BspKey>[columns];
			for (int column = 0; column < columns; column++)
				nodes[row][column] = NodeAt(column - offsetX, row - offsetY) ?? [];
		}
		(nodes_, offsetX_, offsetY_) = (nodes, offsetX, offsetY);
	}

	/// <summary>An object without an extent isn't added.</summary>
	public void Add(T obj)
	{
		if (!obj.GetBspRect(out RectF rect))
			return;
		BspKey key = new(obj, GetBspPoints(rect));
		Expand(key.Range);
		Enter(key, null);
		obj.SetBspKey(key);
		list_.Add(obj);
	}

	public void Remove(T obj)
	{
		if (obj.GetBspKey() is not { } key)
			return;
		Leave(key, null);
		obj.SetBspKey(null);
		list_.Remove(obj);
	}

	/// <summary>Follows an object that has moved, or adds it.</summary>
	public void Update(T obj)
	{
		if (obj.GetBspKey() is not { } key)
		{
			Add(obj);
			return;
		}
		if (!obj.GetBspRect(out RectF rect))
			return;
		BspRange before = key.Range;
		BspRange after = GetBspPoints(rect);
		if (after == before)
			return;
		Expand(after);
		Leave(key, after);
		key.Range = after;
		Enter(key, before);
	}

	/// <summary>
	/// The objects in the buckets that a rectangle touches, from the top left, each once. They are the first entries of an
	/// array that serves until the next query; the result is their number.
	/// </summary>
	public int GetRange(float x, float y, float width, float height, ref T[] list)
	{
		BspRange range = GetBspPoints(new RectF(x, y, width, height));
		for (int row = range.Y1; row <= range.Y2; row++)
			for (int column = range.X1; column <= range.X2; column++)
				Collect(NodeAt(column, row));
		int count = bspList_.Count;
		if (bspResult_.Length < count)
			bspResult_ = new T[count];
		for (int i = 0; i < count; i++)
		{
			bspList_[i].Check = false;
			bspResult_[i] = (T)bspList_[i].Object;
		}
		bspList_.Clear();
		list = bspResult_;
		return count;
	}

	public T[] GetRange(float x, float y, float width, float height)
	{
		T[] list = null;
		int count = GetRange(x, y, width, height, ref list);
		return list[..count];
	}

	private void Collect(List<BspKey> node)
	{
		if (node == null)
			return;
		foreach (BspKey key in node)
			if (!key.Check)
			{
				key.Check = true;
				bspList_.Add(key);
			}
	}

	private List<BspKey> NodeAt(int column, int row)
	{
		(column, row) = (column + offsetX_, row + offsetY_);
		return row >= 0 && row < nodes_.Length && column >= 0 && column < nodes_[0].Length ? nodes_[row][column] : null;
	}

	private void Enter(BspKey key, BspRange? except) =>
		ForEachNode(key.Range, except, node => node.Add(key));

	private void Leave(BspKey key, BspRange? except) =>
		ForEachNode(key.Range, except, node => node.Remove(key));

	private void ForEachNode(BspRange range, BspRange? except, Action<List<BspKey>> action)
	{
		for (int row = range.Y1; row <= range.Y2; row++)
			for (int column = range.X1; column <= range.X2; column++)
				if (except is not { } kept || !kept.Contains(column, row))
					action(NodeAt(column, row));
	}
}
