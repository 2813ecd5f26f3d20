using System.Collections.Generic;
using System.Linq;
using data;
using zorva.vessa.type;

namespace map;

// Ground rises by steps. Whoever takes a step away takes the higher ones around it as well.
public partial class GameMap
{
	/// <summary>How many cells lie between the edge of a step and that of the next one at most.</summary>
	private const int STEP_RANGE = 2;

	/// <summary>Finds the cells that go with those of a step. Bare cells among them get grass.</summary>
	/// <returns>One entry for each step from the first on. The last may be empty.</returns>
	public List<DestructSakaInfo> TraverseDestructSakaChip(List<MapChip> chips, ChipModel model)
	{
		DestructSakaInfo step = new(model);
		List<DestructSakaInfo> steps = [step];
		foreach (MapChip chip in chips)
			if (IsGround(chip) && HasLayer(chip, model.id_) && !step.list_.Contains(chip))
				step.list_.Add(chip);
		HashSet<MapChip> found = [.. step.list_];
		while (step.destructModel_.GetNextDansaModel() is { } next)
		{
			DestructSakaInfo above = new(next);
			steps.Add(above);
			foreach (MapChip chip in step.list_.SelectMany(GetCellsAround))
				if (IsGround(chip) && HasLayer(chip, next.id_) && found.Add(chip))
					above.list_.Add(chip);
			if (above.list_.Count == 0)
				break;
			step = above;
		}
		return steps;
	}

	/// <summary>Has a cell any ground? It gets some if it hasn't.</summary>
	private bool IsGround(MapChip chip)
	{
		if (chip.Model != null)
			return true;
		Build(ChipModel.ID_GRASS, chip.Xi, chip.Yi, false);
		return false;
	}

	/// <summary>Column by column.</summary>
	private IEnumerable<MapChip> GetCellsAround(MapChip chip)
	{
		Rect area = apdat_.GetAroundRect(this, chip.Xi, chip.Yi, STEP_RANGE);
		for (int xi = area.Left; xi <= area.Right; xi++)
			for (int yi = area.Top; yi <= area.Bottom; yi++)
				yield return Mapchips[yi][xi];
	}

	/// <summary>The cells of one step that go.</summary>
	public sealed class DestructSakaInfo(ChipModel destructModel)
	{
		public readonly List<MapChip> list_ = [];
		public readonly ChipModel destructModel_ = destructModel;
	}
}
