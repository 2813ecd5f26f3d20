/*
 * Gives typed access to a List<object> that several vectors can hold at once. Converting a
 * Vector<T> to Vector passes on the list itself, so a change through either shows in both.
 * Equality and hashing therefore go by the identity of the list, not by its contents. Elements are
 * cast to T only when they are read, by Get or by the enumerator.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace java.util;

/// <summary>A typed view of a list of plain references, which several vectors may share.</summary>
public class Vector<T> : IVector, IEnumerable<T>
	where T : class
{
	/// <summary>
	/// Not readonly, because the conversion to Vector replaces the new object's list.
	/// </summary>
	private List<object> list_;

	public Vector() => list_ = [];

	public Vector(int initialCapacity) => list_ = new List<object>(initialCapacity);

	/// <summary>
	/// The increment is ignored; the list grows in its own way.
	/// </summary>
	public Vector(int initialCapacity, int capacityIncrement)
		: this(initialCapacity)
	{
	}

	/// <summary>
	/// Hands out the live list, not a copy.
	/// </summary>
	public List<object> List => list_;

	/// <summary>Shares its elements with the new one.</summary>
	public static implicit operator Vector(Vector<T> vector) =>
		vector is null ? null : new Vector { list_ = vector.list_ };

	/// <summary>
	/// The right side may be any Vector&lt;T&gt;, converted first; the conversion keeps the list,
	/// so the comparison still works.
	/// </summary>
	public static bool operator ==(Vector<T> a, Vector b) => a is null ? b is null : b is not null && a.list_ == b.list_;

	public static bool operator !=(Vector<T> a, Vector b) => !(a == b);

	public void AddElement(T obj) => list_.Add(obj);

	public void Add(T obj) => list_.Add(obj);

	/// <summary>
	/// An index equal to Size() appends.
	/// </summary>
	public void Add(int index, T obj) => list_.Insert(index, obj);

	public void InsertElementAt(T obj, int index) => list_.Insert(index, obj);

	/// <summary>
	/// Throws an InvalidCastException if a vector of another type put an unsuitable element into
	/// the shared list.
	/// </summary>
	public T Get(int index) => (T)list_[index];

	public T ElementAt(int index) => (T)list_[index];

	/// <summary>Null when there is none.</summary>
	public T FirstElement() => IsEmpty() ? null : Get(0);

	/// <summary>Null when there is none.</summary>
	public T LastElement() => IsEmpty() ? null : Get(Size() - 1);

	public void Set(T obj, int index) => SetElementAt(obj, index);

	/// <summary>A loop over the elements goes on, which the list's own indexer would end.</summary>
	public void SetElementAt(T obj, int index)
	{
		// As uint, -1 becomes 4294967295, so one comparison rejects negative and too large
		// indexes.
		ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)Size(), nameof(index));
		// Writing through the span leaves the list's version number alone, so running enumerators
		// stay valid.
		CollectionsMarshal.AsSpan(list_)[index] = obj;
	}

	public void RemoveElementAt(int index) => list_.RemoveAt(index);

	/// <summary>
	/// In a Vector of objects an int argument picks this overload, so it is a position and not an
	/// element to look for.
	/// </summary>
	public void Remove(int index) => list_.RemoveAt(index);

	/// <summary>
	/// Removes only the first element that Equals the argument; false when there is none.
	/// </summary>
	public bool RemoveElement(T obj) => list_.Remove(obj);

	public bool Remove(T obj) => list_.Remove(obj);

	public void RemoveAllElements() => list_.Clear();

	public void Clear() => list_.Clear();

	public bool Contains(T elem) => list_.Contains(elem);

	public int IndexOf(T elem) => list_.IndexOf(elem);

	public int IndexOf(T elem, int index) => list_.IndexOf(elem, index);

	public int LastIndexOf(T elem) => list_.LastIndexOf(elem);

	/// <summary>Searches from <paramref name="index"/> down.</summary>
	public int LastIndexOf(T elem, int index) => list_.LastIndexOf(elem, index);

	/// <summary>Cuts the end off, or appends nulls.</summary>
	public void SetSize(int newSize)
	{
		// From 5 to 3 this removes two elements from index 3; from 3 to 5 it appends two nulls.
		if (newSize < Size())
			list_.RemoveRange(newSize, Size() - newSize);
		else
			list_.AddRange(Enumerable.Repeat<object>(null, newSize - Size()));
	}

	public int Size() => list_.Count;

	public bool IsEmpty() => list_.Count == 0;

	public int Capacity() => list_.Capacity;

	/// <summary>
	/// Never lowers the capacity.
	/// </summary>
	public void EnsureCapacity(int minCapacity) => list_.Capacity = Math.Max(list_.Capacity, minCapacity);

	public void TrimToSize() => list_.Capacity = list_.Count;

	/// <summary>Copies as many as both hold.</summary>
	public void CopyInto(T[] anArray)
	{
		// A null array counts as length 0, so nothing is copied.
		for (int i = 0; i < Math.Min(Size(), anArray?.Length ?? 0); i++)
			anArray[i] = Get(i);
	}

	public T[] ToArray()
	{
		T[] all = new T[Size()];
		CopyInto(all);
		return all;
	}

	/// <summary>
	/// Adding or removing elements during the loop makes the next MoveNext throw.
	/// </summary>
	public Enumerator GetEnumerator() => new(list_.GetEnumerator());

	IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

	IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

	/// <summary>Vectors are equal when they share their elements.</summary>
	public override bool Equals(object obj) => obj is IVector other ? other.List == list_ : ReferenceEquals(obj, this);

	/// <summary>
	/// Stays the same while elements change, and agrees with Equals.
	/// </summary>
	public override int GetHashCode() => RuntimeHelpers.GetHashCode(list_);

	/// <summary>
	/// Gives the list's type name, not its elements.
	/// </summary>
	public override string ToString() => list_.ToString();

	/// <summary>Lets a loop over the elements run without allocating.</summary>
	public struct Enumerator(List<object>.Enumerator items) : IEnumerator<T>
	{
		/// <summary>
		/// Must not be readonly: MoveNext would then advance a copy and the loop would never get
		/// on.
		/// </summary>
		private List<object>.Enumerator items_ = items;

		public readonly T Current => (T)items_.Current;

		readonly object IEnumerator.Current => Current;

		public bool MoveNext() => items_.MoveNext();

		public readonly void Reset() => throw new NotSupportedException();

		public readonly void Dispose()
		{
		}
	}
}

/// <summary>A vector of anything.</summary>
public class Vector : Vector<object>
{
	public Vector()
	{
	}

	public Vector(int initialCapacity)
		: base(initialCapacity)
	{
	}

	public Vector(int initialCapacity, int capacityIncrement)
		: base(initialCapacity, capacityIncrement)
	{
	}
}
