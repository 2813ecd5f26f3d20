using System;
using zorva.framework.map.data;
using zorva.framework.map.route;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What steps from a cell to its neighbours cost, and who may take them.</summary>
public partial class ZvMapChip
{
	/// <summary>For each direction.</summary>
	public RouteCost[] Neighbor { get; } = new RouteCost[Dir.END];

	/// <summary>Is there any model to stand on?</summary>
	internal bool HasGround { get; private set; }

	/// <summary>May walkers pass through it on their way elsewhere?</summary>
	internal bool Passing { get; private set; }

	public virtual int GetMoveCost() => 100;

	/// <summary>Finds the costs of all steps anew. Both cells have a say: the step is open when both leave it open.</summary>
	public void UpdateNeighborCost()
	{
		(HasGround, Passing) = (Core != null, Core?.Passing == true);
		for (int dir = 0; dir < Dir.END; dir++)
		{
			ref RouteCost cost = ref Neighbor[dir];
			cost = GetNeighborCost(dir, false);
			if (GetNeighbor(dir) is not { } neighbor)
			{
				cost.Cost = RouteCost.NO_WAY;
				cost.OK = false;
				continue;
			}
			RouteCost other = neighbor.GetNeighborCost(dir, true);
			if (cost.OK == other.OK)
				cost.Cost = Math.Max(cost.Cost, other.Cost);
			else if (cost.OK)
				(cost.OK, cost.Cost) = (false, other.Cost);
			cost.ProhibitCost = Math.Max(cost.ProhibitCost, other.ProhibitCost);
			if (cost.OK)
				cost.Groups = neighbor.GetRouteGroup();
		}
	}

	/// <summary>What a step costs by the models of one cell.</summary>
	/// <param name="rev">The cell is the one that the step leads to, not the one that it comes from.</param>
	public RouteCost GetNeighborCost(int dir, bool rev)
	{
		if (!rev && GetNeighbor(dir) == null)
			return default;
		// The grids have a ring around the model, which holds the steps that lead into it.
		int x = rev ? 1 - Dir.CELL_OFFSET[dir][0] : 1;
		int y = rev ? 1 - Dir.CELL_OFFSET[dir][1] : 1;
		ChipStructure.Cost step = ChipStructure.Cost.None;
		ModelCore decisive = null;
		ModelCore dearest = null;
		bool isCovered = false;
		if (Building is { } b)
		{
			dearest = b.Core;
			isCovered = b.IsConstructing() || !CheckSpace();
			if (!b.IsConstructing())
			{
				step = GetBuildingStep(x, y, dir);
				decisive = b.Core;
			}
		}
		for (int i = 0; i < Length && !isCovered; i++)
		{
			ModelCore core = Layers[i].Core;
			isCovered = !Layers[i].IsSpace;
			if (core == null)
				continue;
			if (dearest == null || core.moveCostNG_ > dearest.moveCostNG_)
				dearest = core;
			if (step != ChipStructure.Cost.None)
				continue;
			step = Layers[i].GetFrameSet().Route[y][x][dir];
			decisive = core;
		}
		RouteCost cost = step == ChipStructure.Cost.None
			? new RouteCost(dearest, ChipStructure.Cost.Stop)
			: new RouteCost(decisive, step);
		if (dearest != null)
			cost.ProhibitCost = (short)dearest.moveCostNG_;
		return cost;
	}

	/// <summary>The groups of walkers that may enter it; null when all may.</summary>
	public int[] GetRouteGroup()
	{
		if (Building is { } b)
		{
			if (GetGroups(GetFrameSet(), Place, b.Core) is { Length: > 0 } groups)
				return groups;
			if (!CheckSpace())
				return null;
		}
		foreach (Layer layer in Layers)
		{
			if (layer.Core is { } core && GetGroups(layer.GetFrameSet(), default, core) is { Length: > 0 } groups)
				return groups;
			if (!layer.IsSpace)
				return null;
		}
		return null;

		static int[] GetGroups(ChipStructure.FrameSet frameSet, Location place, ModelCore core) =>
			frameSet.Groups[place.Yi][place.Xi] is { Length: > 0 } groups ? groups : core.moveGroups_;
	}

	/// <summary>Is a step open?</summary>
	public bool CheckRoute(int dir) => Neighbor[dir].OK;

	/// <summary>Is it open to a walker of these groups?</summary>
	public bool CheckRoute(int dir, RouteGroup group) =>
		Neighbor[dir].OK && (group.Empty || group.Contains(Neighbor[dir].Groups));

	/// <summary>Has the other buildings up to so many cells away look at their surroundings again.</summary>
	public void InfluenceAround(int range)
	{
		for (int yi = Yi - range; yi <= Yi + range; yi++)
			for (int xi = Xi - range; xi <= Xi + range; xi++)
				if (Map.GetChipFromLocation(xi, yi) is { Length: > 0, Building: { } b }
					&& b != Building && !Map.influenceBuildings_.Contains(b))
					Map.influenceBuildings_.Add(b);
	}

	/// <summary>Null outside the map.</summary>
	private ZvMapChip GetNeighbor(int dir) =>
		Map.GetChipFromLocation(Xi + Dir.CELL_OFFSET[dir][0], Yi + Dir.CELL_OFFSET[dir][1]);

	private ChipStructure.Cost GetBuildingStep(int x, int y, int dir)
	{
		ChipStructure.Cost[][][] route = GetFrameSet().Route;
		Location place = Place;
		try
		{
			return route[place.Yi + y][place.Xi + x][dir];
		}
		catch (IndexOutOfRangeException)
		{
			Log.Info($"w,h,{Core.Name}:{route[0].Length},{route.Length}");
			throw;
		}
	}

	/// <summary>A step from a cell to its neighbour.</summary>
	public struct RouteCost
	{
		/// <summary>The cost where nobody has a model, or the map ends.</summary>
		public const short NO_WAY = 1000;

		public short Cost;

		/// <summary>The cost where a correction forbids the step.</summary>
		public short ProhibitCost;

		/// <summary>The cost where a correction opens the step.</summary>
		public short PermitCost;

		/// <summary>1 for open, 0 for closed, -1 when the model leaves it to others.</summary>
		public sbyte ok_;

		/// <summary>The groups of walkers that the step is open to; null for all.</summary>
		public int[] Groups;

		/// <param name="model">Null for none.</param>
		public RouteCost(ModelCore model, ChipStructure.Cost cost)
		{
			if (model == null)
			{
				(Cost, ProhibitCost, PermitCost) = (NO_WAY, NO_WAY, 1);
				return;
			}
			int factor = cost switch
			{
				ChipStructure.Cost.Move => 1,
				ChipStructure.Cost.Harf => 10,
				ChipStructure.Cost.Weak => 20,
				_ => 0,
			};
			ok_ = (sbyte)(factor > 0 ? 1 : cost == ChipStructure.Cost.None ? -1 : 0);
			Cost = (short)(factor > 0 ? model.moveCostOK_ * factor : model.moveCostNG_);
			ProhibitCost = (short)model.moveCostNG_;
			PermitCost = (short)model.moveCostOK_;
		}

		public bool OK
		{
			readonly get => ok_ == 1;
			set => ok_ = (sbyte)(value ? 1 : 0);
		}

		/// <summary>Does the model leave it to others?</summary>
		public readonly bool Empty => ok_ == -1;
	}
}
