/*
 * Gives List a second set of method names that pass straight to its own members, so both sets can
 * be mixed on one list.
 */
using System.Collections.Generic;

namespace java.util;

/// <summary>The platform's list under the names of <see cref="Vector{T}"/>. Here a missing first or last element is an error.</summary>
public class VList<T> : List<T>
{
	public VList()
	{
	}

	public VList(int initialCapacity)
		: base(initialCapacity)
	{
	}

	/// <summary>
	/// The increment has no effect: the list grows by its own rule.
	/// </summary>
	public VList(int initialCapacity, int capacityIncrement)
		: base(initialCapacity)
	{
	}

	public VList(IEnumerable<T> list)
		: base(list)
	{
	}

	public void AddElement(T obj) => Add(obj);

	public T Get(int index) => this[index];

	public T ElementAt(int index) => this[index];

	public T FirstElement() => this[0];

	public T LastElement() => this[Count - 1];

	public void InsertElementAt(T obj, int index) => Insert(index, obj);

	public bool IsEmpty() => Count == 0;

	public int Size() => Count;

	public void RemoveAllElements() => Clear();

	public bool RemoveElement(T obj) => Remove(obj);

	/// <summary>
	/// In a VList&lt;int&gt; this overload wins over List's, so Remove(3) takes out index 3, while
	/// RemoveElement(3) takes out the first value 3.
	/// </summary>
	public void Remove(int index) => RemoveAt(index);

	public void RemoveElementAt(int index) => RemoveAt(index);

	public void Set(T obj, int index) => this[index] = obj;

	public void SetElementAt(T obj, int index) => this[index] = obj;
}
