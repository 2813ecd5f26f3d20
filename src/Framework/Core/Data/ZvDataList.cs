using System.Collections.Generic;
using zorva.vessa.util;

namespace zorva.framework.data;

/// <summary>A list of packs.</summary>
/// <param name="id">Whatever number its maker gives it.</param>
/// <param name="list">The first packs.</param>
public class ZvDataList<T>(int id, params T[] list)
	where T : ZvDataPack
{
	public int Id { get; set; } = id;

	public List<T> List { get; set; } = [.. list ?? []];

	public int Count => List.Count;

	public int Length => List.Count;

	public T this[int index]
	{
		get => List[index];
		set => List[index] = value;
	}

	/// <summary>Adds the packs of another list. What both have is counted together.</summary>
	/// <param name="list">Stays as it is; may be null.</param>
	public void Merge(ZvDataList<T> list)
	{
		foreach (T pack in list?.List ?? [])
		{
			if (List.Find(own => own.Type == pack.Type && ReferenceEquals(own.Data, pack.Data)) is { } known)
				known.Num += pack.Num;
			else
				List.Add((T)pack.Clone());
		}
	}

	/// <summary>Sorts the packs by their keys. Those with the same key keep their order.</summary>
	public void Sort(bool ascend) =>
		ArrayUtil.Sort(List, (x, y) => ascend ? x.Sort.CompareTo(y.Sort) : y.Sort.CompareTo(x.Sort));
}
