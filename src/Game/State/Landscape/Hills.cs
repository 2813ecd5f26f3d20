using System.Collections.Generic;
using data;
using map;
using zorva.vessa.type;

namespace savedata;

internal sealed partial class Landscape
{
	private const int LEVELS_MAX = 5;

	/// <summary>A terrace needs so many cells to a side.</summary>
	private const int TERRACE_MIN = 6;

	/// <summary>How probable it is that the first hill is left out, in percent. With each one the next is half as probable.</summary>
	private const int LESS = 16;

	private List<Hill> DrawHills()
	{
		Hill[] plans =
		[
			new(16, 16, 28, 28, 2, 2, 3, Hill.Sides.Any),
			new(10, 10, 16, 16, 16, 2, 1, Hill.Sides.Above),
			new(12, 12, 16, 16, 2, 16, 1, Hill.Sides.Left),
			new(10, 10, 22, 18, 24, 2, 3, Hill.Sides.Above),
			new(12, 12, 20, 20, 2, 24, 3, Hill.Sides.Left),
		];
		// The first stays the first.
		List<Hill> hills = [plans[0]];
		foreach (Hill plan in plans[1..])
			hills.Insert(Draw(hills.Count) is > 0 and var place ? place : hills.Count, plan);

		int chance = LESS;
		for (int i = hills.Count - 1; i >= 0; i--)
		{
			if (Draw(100) >= chance)
				continue;
			chance /= 2;
			hills.RemoveAt(i);
			if (hills.Count > 0 && (i + 1) % hills.Count is > 0 and var next)
				hills[next].Grow();
		}
		for (int i = 1; i < hills.Count; i++)
			hills[i].Vary(Draw);
		return hills;
	}

	/// <param name="areas">The cells of each, which get fewer with every terrace.</param>
	private void RaiseHills(List<Hill> hills, Rect[] areas)
	{
		ChipModel step = ChipModel.data[ChipModel.ID_DANSA1];
		for (int level = 0; level < LEVELS_MAX; level++, step = step.GetNextDansaModel())
		{
			for (int i = 0; i < hills.Count; i++)
			{
				if (hills[i].Levels <= level || areas[i].Width < TERRACE_MIN || areas[i].Height < TERRACE_MIN)
					continue;
				foreach (MapChip cell in map.GetCells(areas[i]))
					Raise(cell, step);
				areas[i] = Shrink(areas[i]);
			}
		}
	}

	private void Raise(MapChip cell, ChipModel step)
	{
		if (cell.ModelId == step.id_)
			return;
		// The woods stand on top of it.
		bool woods = cell.ModelId == ChipModel.ID_SYOUGAIBUTSU;
		if (woods)
			map.Destruct(cell);
		if (cell.ModelId != step.id_)
		{
			if (cell.Model.type_ == ChipModel.TYPE_MIZU || cell.IsOnKukaku())
				KeepFlat(cell);
			if (!woods && cell.Building != null)
				map.Destruct(cell);
			map.Build(step.id_, cell.Xi, cell.Yi, true);
		}
		if (woods)
			map.Build(ChipModel.ID_SYOUGAIBUTSU, cell.Xi, cell.Yi, true);
	}

	/// <summary>The next terrace begins two cells further in, now and then more.</summary>
	private Rect Shrink(Rect area)
	{
		(int x, int y, int width, int height) = (area.X + 2, area.Y + 2, area.Width - 4, area.Height - 4);
		if (IsRare())
			width -= 2;
		if (IsRare())
			height -= 2;
		if (IsRare())
			(x, width) = (x + 2, width - 4);
		if (IsRare())
			(y, height) = (y + 2, height - 4);
		return new Rect(x, y, width, height);

		bool IsRare() => Draw(100) < 10;
	}
}
