using System;

namespace zorva.framework.map.route;

/// <summary>
/// The cells that a search for the cheapest way still has to look at, the most promising first. Those of each cost are a
/// ring of their own, so nobody needs to look for a place in a long line.
/// </summary>
internal sealed class OpenList
{
	private const int RINGS = 4096;

	/// <summary>The first cell of each cost from <see cref="base_"/> on. The last ring holds all that cost more.</summary>
	private readonly int[] rings_ = new int[RINGS + 1];

	private Link[] links_ = [];
	private int base_;

	/// <summary>All rings before this one are empty.</summary>
	private int first_;

	/// <summary>Empties it.</summary>
	/// <param name="cells">How many there are on the map.</param>
	public void Clear(int cells)
	{
		if (links_.Length < cells)
			links_ = new Link[cells];
		Array.Fill(rings_, -1);
		base_ = first_ = 0;
	}

	/// <summary>Lets a cell wait behind those of the same cost.</summary>
	public void Add(int cell, int cost)
	{
		int ring = GetRing(cost);
		if (ring < first_)
			first_ = ring;
		int head = rings_[ring];
		Link[] links = links_;
		if (head < 0)
		{
			rings_[ring] = cell;
			links[cell] = new Link(cell, cell, cost);
			return;
		}
		int last = links[head].Previous;
		links[cell] = new Link(last, head, cost);
		links[head].Previous = cell;
		links[last].Next = cell;
	}

	/// <summary>Lets a cell that waits already do so before those of a lower cost.</summary>
	public void Promote(int cell, int cost)
	{
		Remove(cell);
		Add(cell, cost);
		rings_[GetRing(cost)] = cell;
	}

	/// <summary>Takes the most promising cell; -1 when there is none.</summary>
	public int Take()
	{
		int[] rings = rings_;
		int ring = first_;
		while (ring < RINGS && rings[ring] < 0)
			ring++;
		first_ = ring;
		if (ring == RINGS && !Spread())
			return -1;
		int cell = rings[first_];
		Remove(cell);
		return cell;
	}

	private int GetRing(int cost) => Math.Clamp(cost - base_, 0, RINGS);

	private void Remove(int cell)
	{
		Link link = links_[cell];
		ref int head = ref rings_[GetRing(link.Cost)];
		if (link.Next == cell)
		{
			head = -1;
			return;
		}
		if (head == cell)
			head = link.Next;
		links_[link.Previous].Next = link.Next;
		links_[link.Next].Previous = link.Previous;
	}

	/// <summary>Gives the costs of the last ring rings of their own, when all others are empty.</summary>
	private bool Spread()
	{
		int head = rings_[RINGS];
		if (head < 0)
			return false;
		rings_[RINGS] = -1;
		base_ = links_[head].Cost;
		for (int cell = links_[head].Next; cell != head; cell = links_[cell].Next)
			base_ = Math.Min(base_, links_[cell].Cost);
		int last = links_[head].Previous;
		for (int cell = head, next; ; cell = next)
		{
			next = links_[cell].Next;
			Add(cell, links_[cell].Cost);
			if (cell == last)
				return true;
		}
	}

	private struct Link(int previous, int next, int cost)
	{
		public int Previous = previous;
		public int Next = next;
		public int Cost = cost;
	}
}
