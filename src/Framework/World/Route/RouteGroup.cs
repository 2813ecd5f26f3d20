using System.Collections.Generic;
using System.Linq;

namespace zorva.framework.map.route;

/// <summary>The groups of walkers, by number, that a way is open to or that a walker belongs to.</summary>
public struct RouteGroup
{
	private const int BITS = 32;
	private const int ALL = 255;

	private int group_;

	public RouteGroup(int[] groups) => Add(groups);

	public RouteGroup(RouteGroup group) => group_ = group.group_;

	public readonly bool Empty => group_ == 0;

	public static RouteGroup FromInt(int v) => new() { group_ = v };

	/// <summary>Adds groups. -1 makes it the first eight, whatever else is given.</summary>
	public void Add(int[] groups)
	{
		foreach (int group in groups)
		{
			if (group == -1)
			{
				group_ = ALL;
				return;
			}
			group_ |= 1 << group;
		}
	}

	public void Remove(int[] groups)
	{
		foreach (int group in groups)
			group_ &= ~(1 << group);
	}

	/// <summary>-1 is always in it.</summary>
	public readonly bool Contains(int group) => group == -1 || (group_ & 1 << group) != 0;

	/// <summary>Is any of them in it? Also true where none are named.</summary>
	public readonly bool Contains(int[] groups)
	{
		if (groups is not { Length: > 0 })
			return true;
		foreach (int group in groups)
			if ((group_ & 1 << group) != 0)
				return true;
		return false;
	}

	public readonly int ToInt() => group_;

	public override readonly string ToString() => string.Join(",", Numbers());

	private readonly IEnumerable<int> Numbers()
	{
		int group = group_;
		return Enumerable.Range(0, BITS).Where(number => (group & 1 << number) != 0);
	}
}
