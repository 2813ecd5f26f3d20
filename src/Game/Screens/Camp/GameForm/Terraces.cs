using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;

namespace form;

// Taking terraces away. What stands on a step goes with it, and what stands higher beside it as well.
public partial class GameForm
{
	private const string AFFECTS_FACILITIES = "撤去の影響範囲内に施設があります。撤去を実行しますか？";

	/// <summary>Takes steps of terraces away, with what stands on them and beside them.</summary>
	public void destruct_saka(List<GameMap.DestructSakaInfo> destruct_list_list)
	{
		MapChip[] cells = [.. GetAffected(destruct_list_list)];
		foreach (MapChip chip in cells)
		{
			if (chip.GetKukaku() is { } plot)
				RemovePlot(plot);
			if (chip.Building is Building facility)
				TakeDown(facility);
		}
		map_.BeginUpdate();
		foreach (MapChip chip in cells)
			if (chip.ModelId is ChipModel.ID_MICHI or ChipModel.ID_KAIDAN or ChipModel.ID_KAWA_RANGE or ChipModel.ID_TAKI00 or ChipModel.ID_TAKI01)
				Dig(chip);
		foreach (GameMap.DestructSakaInfo step in Enumerable.Reverse(destruct_list_list))
			foreach (MapChip chip in step.list_)
				while (Array.Exists(chip.Layers, layer => layer.ModelId == step.destructModel_.id_))
					Dig(chip);
		map_.EndUpdate();
	}

	private void LevelOut(List<GameMap.DestructSakaInfo> steps)
	{
		MapChip[] cells = [.. GetAffected(steps)];
		if (Array.Find(cells, IsProtected) is { } obstacle)
		{
			string name = map_.IsSyoutaiKukaku(obstacle) ? obstacle.GetKukaku().data_.name_ : obstacle.Model.name_;
			DestructMode();
			Push(LT("近くの丘の上に<co=25,85,255><0></co>があるので実行できません", name));
		}
		else if (Array.Exists(cells, static chip => chip.Building != null || chip.IsOnKukaku()))
			Ask(LT(AFFECTS_FACILITIES), Level);
		else
			Level();

		void Level()
		{
			destruct_saka(steps);
			EndRemoval();
		}
	}

	/// <summary>The cells of the steps, and those beside them that are no lower.</summary>
	private IEnumerable<MapChip> GetAffected(List<GameMap.DestructSakaInfo> steps) => steps
		.SelectMany(step => step.list_.SelectMany(chip => GetCellsAround(chip, 1)).Where(chip => chip.GetFloorHeight() >= step.destructModel_.GetDansaHeight()))
		.Distinct();

	private bool IsProtected(MapChip chip) =>
		chip.Model?.type_ is ChipModel.TYPE_KANRIGOYA or ChipModel.TYPE_JAMAMONO || map_.IsSyoutaiKukaku(chip);
}
