using System;
using System.Collections;
using System.Collections.Generic;

namespace zorva.vessa.util;

/// <summary>
/// A growing array for busy code. Positions are only checked against the array, not against the number of elements, and
/// the array may be used directly.
/// </summary>
public class FastVector<T> : IEnumerable<T>
{
	public int capacityIncrement = 2;
	public int elementCount;
	public T[] elementData = [];

	public FastVector()
	{
	}

	public FastVector(int initialCapacity)
	{
		if (initialCapacity > 0)
			elementData = new T[initialCapacity];
	}

	public FastVector(int initialCapacity, int capacityIncrement)
		: this(initialCapacity) =>
		this.capacityIncrement = capacityIncrement;

	public void AddElement(T obj)
	{
		MakeRoom();
		elementData[elementCount++] = obj;
	}

	public void Add(T obj) => AddElement(obj);

	public void InsertElementAt(T obj, int index)
	{
		MakeRoom();
		Array.Copy(elementData, index, elementData, index + 1, elementCount - index);
		elementData[index] = obj;
		elementCount++;
	}

	public T ElementAt(int index) => elementData[index];

	public void SetElementAt(T obj, int index) => elementData[index] = obj;

	public T FirstElement() => elementData[0];

	public T LastElement() => elementData[elementCount - 1];

	public int Size() => elementCount;

	public bool IsEmpty() => elementCount == 0;

	public int Capacity() => elementData.Length;

	public bool Contains(T elem) => IndexOf(elem) >= 0;

	public int IndexOf(T elem) => IndexOf(elem, 0);

	public int IndexOf(T elem, int index)
	{
		while (index < elementCount && !EqualityComparer<T>.Default.Equals(elem, elementData[index]))
			index++;
		return index < elementCount ? index : -1;
	}

	public int LastIndexOf(T elem) => LastIndexOf(elem, elementCount - 1);

	/// <summary>Searches from <paramref name="index"/> down.</summary>
	public int LastIndexOf(T elem, int index)
	{
		while (index >= 0 && !EqualityComparer<T>.Default.Equals(elem, elementData[index]))
			index--;
		return index;
	}

	/// <summary>The searches named "fast" look for the same object, not for an equal one.</summary>
	public bool ContainsFast(T elem) => IndexOfFast(elem) >= 0;

	public int IndexOfFast(T elem) => IndexOfFast(elem, 0);

	public int IndexOfFast(T elem, int index)
	{
		while (index < elementCount && !ReferenceEquals(elem, elementData[index]))
			index++;
		return index < elementCount ? index : -1;
	}

	public int LastIndexOfFast(T elem) => LastIndexOfFast(elem, elementCount - 1);

	public int LastIndexOfFast(T elem, int index)
	{
		while (index >= 0 && !ReferenceEquals(elem, elementData[index]))
			index--;
		return index;
	}

	public bool RemoveElement(T obj) => RemoveFound(IndexOf(obj));

	public bool Remove(T obj) => RemoveElement(obj);

	public bool RemoveElementFast(T obj) => RemoveFound(IndexOfFast(obj));

	/// <summary>The slot behind the last element keeps what it held.</summary>
	public void RemoveElementAt(int index)
	{
		elementData[index] = default;
		Array.Copy(elementData, index + 1, elementData, index, elementCount - index - 1);
		elementCount--;
	}

	public void Remove(int index) => RemoveElementAt(index);

	public void RemoveAllElements()
	{
		elementData = [];
		elementCount = 0;
	}

	public void RemoveAll() => RemoveAllElements();

	public void Clear() => RemoveAllElements();

	/// <summary>Keeps the array, and what it holds, for the next elements.</summary>
	public void RemoveAllElementsKeep() => elementCount = 0;

	/// <summary>Within the array's length, new elements are what their slots still hold.</summary>
	public void SetSize(int newSize)
	{
		if (newSize < elementCount || newSize > elementData.Length)
			SetStore(newSize);
		elementCount = newSize;
	}

	public void TrimToSize()
	{
		if (elementCount < elementData.Length)
			SetStore(elementCount);
	}

	/// <summary>Does nothing: the array grows as it is needed.</summary>
	public void EnsureCapacity(int minCapacity)
	{
	}

	public void CopyInto(T[] anArray)
	{
		for (int i = 0; i < elementCount; i++)
			anArray[i] = elementData[i];
	}

	public override string ToString() => $"{base.ToString()}:size={elementData.Length}";

	public Enumerator GetEnumerator() => new(this);

	IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

	IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

	private bool RemoveFound(int index)
	{
		if (index >= 0)
			RemoveElementAt(index);
		return index >= 0;
	}

	private void MakeRoom()
	{
		if (elementCount == elementData.Length)
			SetStore(elementCount + capacityIncrement);
	}

	private void SetStore(int slots)
	{
		T[] store = new T[slots];
		Array.Copy(elementData, store, Math.Min(elementCount, slots));
		elementData = store;
	}

	/// <summary>Lets a loop over the elements run without allocating.</summary>
	public struct Enumerator(FastVector<T> vector) : IEnumerator<T>
	{
		private int index_ = -1;

		public readonly T Current => vector.elementData[index_];

		readonly object IEnumerator.Current => Current;

		public bool MoveNext() => ++index_ < vector.elementCount;

		public readonly void Reset() => throw new NotSupportedException();

		public readonly void Dispose()
		{
		}
	}
}

/// <summary>A fast vector of anything.</summary>
public class FastVector : FastVector<object>;
