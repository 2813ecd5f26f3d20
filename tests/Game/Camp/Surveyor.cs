using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using zorva.vessa.type;

namespace Tests.Camp;

/// <summary>
/// Finds the best places on a map: facilities in reach of the sites, scenery beside what earns money, and a way to all of them.
/// </summary>
internal sealed class Surveyor(GameMap camp)
{
	/// <summary>Guests go so many cells from their site.</summary>
	private const int WALK = 5;

	/// <summary>Scenery helps so far, and beside a thing twice as much.</summary>
	private const int SCENERY = 2;

	/// <summary>How many places are looked at before there seems to be none.</summary>
	private const int TRIES = 30;

	/// <summary>How much longer all ways together may become for each cell that is taken.</summary>
	private const int DETOUR = 3;

	/// <summary>As bad as so many steps is what nobody can reach.</summary>
	private const int UNREACHED = 1000;

	/// <summary>What a site in reach is worth, and each step less to the reception.</summary>
	private const int SITE_WORTH = 100;
	private const int STEP_WORTH = 20;

	/// <summary>Cells over which fewer ways lead stay grass: that is pretty, and there is room on it.</summary>
	private const int BUSY = 6;

	/// <summary>Land of so many cells isn't worth stairs.</summary>
	private const int CORNER = 8;

	/// <summary>So near to a bonfire guests throw their money into it. No site in reach makes up for that.</summary>
	private const int FIRE = 4;
	private const int FIRE_WORTH = 1000;

	private static readonly (int Dx, int Dy)[] steps_ = [(1, 0), (-1, 0), (0, 1), (0, -1)];

	private Rect[] sites_ = [];

	/// <summary>What guests go to, and the cells that they walk on.</summary>
	private Rect[] visited_ = [];
	private bool[,] isWay_ = new bool[0, 0];

	/// <summary>Whoever comes goes there first; in the shop that is where he pays.</summary>
	private Rect[] receptions_ = [];

	private Rect[] fires_ = [];

	/// <summary>What scenery is worth on each cell.</summary>
	private int[,] worth_ = new int[0, 0];

	/// <summary>What a thing is for: guests use it, or it makes others prettier, or it had better stand alone, or all come there first.</summary>
	public enum Aim
	{
		Use,
		Beauty,
		Apart,
		Gate,
	}

	/// <param name="getLoss">What is lost when it covers a cell; null where it can't stand.</param>
	/// <param name="harmony">What is near some cells may make them better; null where the thing is of no use.</param>
	/// <returns>Null when there is no room.</returns>
	public Location? Find(Func<int, int, int?> getLoss, Size size, Aim aim, Func<Rect, int?>? harmony = null)
	{
		Look();
		Rect land = camp.GetLot();
		int?[,] losses = new int?[camp.Height, camp.Width];
		for (int yi = land.Top; yi <= land.Bottom; yi++)
			for (int xi = land.Left; xi <= land.Right; xi++)
				losses[yi, xi] = camp.CheckLot2(xi, yi) ? getLoss(xi, yi) : null;
		List<(int Score, int Xi, int Yi)> places = [];
		for (int yi = land.Top + size.Height - 1; yi <= land.Bottom; yi++)
			for (int xi = land.Left + size.Width - 1; xi <= land.Right; xi++)
				if (GetCells(xi, yi, size) is var cells && Sum(losses, cells) is { } loss
					&& GetCellsBeside(cells).Any(beside => isWay_[beside.Yi, beside.Xi])
					&& (harmony == null ? 0 : harmony(cells)) is { } better)
					places.Add((Rate(cells, aim) + better - loss, xi, yi));
		int now = MeasureWays(default);
		// The best ones lie side by side, and what is wrong with one is with all. So some of the others have their turn, too.
		int step = places.Count / TRIES + 1;
		foreach ((_, int xi, int yi) in places.OrderByDescending(static place => place.Score).Where((_, i) => i < TRIES || i % step == 0))
			if (MeasureWays(GetCells(xi, yi, size)) <= now + size.Width * size.Height * DETOUR)
				return new Location(xi, yi, 0);
		return null;
	}

	/// <summary>The cells without a way that most ways of guests lead over, the busiest first.</summary>
	public IEnumerable<(int Xi, int Yi)> FindTracks()
	{
		Look();
		int[,] walkers = new int[camp.Height, camp.Width];
		foreach (Building entrance in GetEntrances())
			Tread(entrance.Footprint, [.. receptions_, .. sites_]);
		foreach (Rect site in sites_)
			Tread(site, [.. visited_.Where(goal => GetDistance(site, goal) <= WALK)]);
		return
			from yi in Enumerable.Range(0, camp.Height)
			from xi in Enumerable.Range(0, camp.Width)
			where walkers[yi, xi] >= BUSY && camp.CheckLot2(xi, yi) && camp.Mapchips[yi][xi].Model.type_ != ChipModel.TYPE_MICHI
			orderby walkers[yi, xi] descending
			select (xi, yi);

		void Tread(Rect start, Rect[] goals)
		{
			int[,] steps = Walk(start, default);
			foreach (Rect goal in goals)
			{
				int left = CountSteps(steps, goal) ?? 0;
				(int Xi, int Yi) cell = left > 0 ? GetCellsBeside(goal).First(beside => steps[beside.Yi, beside.Xi] == left) : default;
				for (; left > 0; left--)
				{
					walkers[cell.Yi, cell.Xi]++;
					if (left > 1)
						cell = steps_.Select(step => (cell.Xi + step.Dx, cell.Yi + step.Dy)).First(next => steps[next.Item2, next.Item1] == left - 1);
				}
			}
		}
	}

	/// <summary>Where stairs up or down a slope would open most land that nobody reaches yet; null where there is little.</summary>
	/// <param name="canPave">Could a way go over a cell?</param>
	/// <param name="canBuild">Could anything stand there?</param>
	public (int Xi, int Yi)? FindStairs(Func<int, int, bool> canPave, Func<int, int, bool> canBuild)
	{
		Rect land = camp.GetLot();
		int[,] regions = new int[camp.Height, camp.Width];
		List<int> sizes = [0];
		(int Size, int Xi, int Yi) best = (CORNER, 0, 0);
		for (int yi = land.Top + 1; yi < land.Bottom; yi++)
			for (int xi = land.Left + 1; xi < land.Right; xi++)
			{
				if (!IsSlope(xi, yi) || !canPave(xi, yi))
					continue;
				foreach ((int dx, int dy) in steps_)
					if (camp.Way[yi - dy][xi - dx] && Measure(xi + dx, yi + dy) is var size && size > best.Size)
						best = (size, xi, yi);
			}
		return best.Size > CORNER ? (best.Xi, best.Yi) : null;

		bool IsSlope(int xi, int yi) => camp.Mapchips[yi][xi].Model.type_ == ChipModel.TYPE_SAKA && !canBuild(xi, yi);

		int Measure(int startXi, int startYi)
		{
			if (regions[startYi, startXi] == 0)
			{
				Queue<(int Xi, int Yi)> next = new([(startXi, startYi)]);
				sizes.Add(0);
				while (next.TryDequeue(out (int Xi, int Yi) cell))
				{
					if (regions[cell.Yi, cell.Xi] != 0 || !camp.CheckLot2(cell.Xi, cell.Yi) || camp.Way[cell.Yi][cell.Xi]
						|| IsSlope(cell.Xi, cell.Yi) || camp.Mapchips[cell.Yi][cell.Xi].Model.type_ == ChipModel.TYPE_MIZU)
						continue;
					regions[cell.Yi, cell.Xi] = sizes.Count - 1;
					sizes[^1]++;
					foreach ((int dx, int dy) in steps_)
						next.Enqueue((cell.Xi + dx, cell.Yi + dy));
				}
			}
			return sizes[regions[startYi, startXi]];
		}
	}

	private static int? Sum(int?[,] losses, Rect cells)
	{
		int? sum = 0;
		for (int yi = cells.Top; yi < cells.Bottom; yi++)
			for (int xi = cells.Left; xi < cells.Right; xi++)
				sum += losses[yi, xi];
		return sum;
	}

	public static Rect GetCells(int xi, int yi, Size size) =>
		new(xi - size.Width + 1, yi - size.Height + 1, size.Width, size.Height);

	private static Rect GetCells(Kukaku site) => new(site.Left, site.Top, site.Width, site.Height);

	private void Look()
	{
		sites_ = [.. camp.KukakuList.Select(GetCells)];
		receptions_ =
		[
			.. camp.buildings_.Where(static b => b.Model.type_ is ChipModel.TYPE_KANRIGOYA or ChipModel.TYPE_REZI)
				.Select(static b => b.Footprint),
		];
		visited_ = [.. camp.buildings_.Where(IsVisited).Select(static b => b.Footprint)];
		fires_ = [.. camp.GetBuildingList(ChipModel.ID_CAMPFIRE).Select(static b => b.Footprint)];
		isWay_ = new bool[camp.Height, camp.Width];
		for (int yi = 1; yi < camp.Height - 1; yi++)
			for (int xi = 1; xi < camp.Width - 1; xi++)
				isWay_[yi, xi] = IsWay(xi, yi);
		worth_ = new int[camp.Height, camp.Width];
		foreach (Kukaku site in camp.KukakuList)
			AddWorth(GetCells(site), site.data_.kukakuKoukaRange_, site.data_.GetRyoukin());
		foreach (Building b in camp.buildings_)
			if (b.Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 or ChipModel.CATEGORY_03)
				AddWorth(b.Footprint, SCENERY, b.Model.GetRyoukin());
	}

	/// <summary>A part of the fee grows with the scenery, another with each point of it.</summary>
	private void AddWorth(Rect cells, int range, int fee)
	{
		for (int yi = Math.Max(0, cells.Top - range); yi < Math.Min(camp.Height, cells.Bottom + range); yi++)
			for (int xi = Math.Max(0, cells.Left - range); xi < Math.Min(camp.Width, cells.Right + range); xi++)
				worth_[yi, xi] += (20 + fee / 100) * (GetDistance(cells, new Rect(xi, yi, 1, 1)) < SCENERY ? 2 : 1);
	}

	private int Rate(Rect cells, Aim aim)
	{
		if (aim == Aim.Beauty)
			return worth_[cells.Top, cells.Left];
		if (aim == Aim.Gate)
			return -GetEntrances().Sum(gate => receptions_.Append(cells).Min(desk => GetDistance(desk, gate.Footprint)));
		if (aim == Aim.Apart)
			return -sites_.Concat(visited_).Count(other => GetDistance(cells, other) <= FIRE);
		return SITE_WORTH * sites_.Count(site => GetDistance(cells, site) <= WALK)
			- STEP_WORTH * receptions_.Min(desk => GetDistance(cells, desk))
			- FIRE_WORTH * fires_.Count(fire => GetDistance(cells, fire) <= FIRE);
	}

	/// <summary>How many steps lead from one to the other.</summary>
	public static int GetDistance(Rect a, Rect b) => Math.Max(
		Math.Max(a.Left - b.Right, b.Left - a.Right), Math.Max(a.Top - b.Bottom, b.Top - a.Bottom)) + 1;

	/// <summary>
	/// How far guests walk from the entrance to all things, and from their sites to what is near, when some cells are taken.
	/// </summary>
	private int MeasureWays(Rect taken)
	{
		int sum = 0;
		foreach (Building entrance in GetEntrances().Take(1))
		{
			int[,] steps = Walk(entrance.Footprint, taken);
			sum += visited_.Concat(sites_).Sum(goal => CountSteps(steps, goal) ?? UNREACHED);
			if (taken.Width > 0 && CountSteps(steps, taken) == null)
				sum += UNREACHED;
		}
		foreach (Rect site in sites_)
		{
			int[,] steps = Walk(site, taken);
			sum += visited_.Where(goal => GetDistance(site, goal) <= WALK).Sum(goal => CountSteps(steps, goal) ?? UNREACHED);
		}
		return sum;
	}

	/// <returns>For each cell the steps to it and one more; 0 where nobody comes.</returns>
	private int[,] Walk(Rect start, Rect taken)
	{
		int[,] steps = new int[camp.Height, camp.Width];
		Queue<(int Xi, int Yi)> next = new();
		for (int yi = start.Top; yi < start.Bottom; yi++)
			for (int xi = start.Left; xi < start.Right; xi++)
				next.Enqueue((xi, yi));
		while (next.TryDequeue(out (int Xi, int Yi) cell))
		{
			foreach ((int dx, int dy) in steps_)
			{
				(int xi, int yi) = (cell.Xi + dx, cell.Yi + dy);
				if (!isWay_[yi, xi] || steps[yi, xi] > 0 || xi >= taken.Left && xi < taken.Right && yi >= taken.Top && yi < taken.Bottom)
					continue;
				steps[yi, xi] = steps[cell.Yi, cell.Xi] + 1;
				next.Enqueue((xi, yi));
			}
		}
		return steps;
	}

	/// <summary>To the nearest cell beside a thing; null when nobody comes there.</summary>
	private static int? CountSteps(int[,] steps, Rect goal)
	{
		int best = int.MaxValue;
		foreach ((int xi, int yi) in GetCellsBeside(goal))
			if (steps[yi, xi] > 0)
				best = Math.Min(best, steps[yi, xi]);
		return best == int.MaxValue ? null : best;
	}

	private static IEnumerable<(int Xi, int Yi)> GetCellsBeside(Rect cells)
	{
		for (int xi = cells.Left; xi < cells.Right; xi++)
		{
			yield return (xi, cells.Top - 1);
			yield return (xi, cells.Bottom);
		}
		for (int yi = cells.Top; yi < cells.Bottom; yi++)
		{
			yield return (cells.Left - 1, yi);
			yield return (cells.Right, yi);
		}
	}

	private IEnumerable<Building> GetEntrances() => camp.GetBuildingList(ChipModel.ID_DEIRIGUCHI).Where(b => camp.Way[b.yi_][b.xi_]);

	/// <summary>People go through doors, but not through what players build.</summary>
	private bool IsWay(int xi, int yi) =>
		camp.CheckLot(xi, yi) && camp.Way[yi][xi] && camp.Mapchips[yi][xi] is var cell && !cell.IsOnKukaku()
		&& (cell.Building as Building)?.Model.IsBuildEnable() != true;

	/// <summary>What nobody could reach before doesn't count.</summary>
	private bool IsVisited(Building b) =>
		b.Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 or ChipModel.CATEGORY_03 && camp.Way[b.yi_][b.xi_];
}
