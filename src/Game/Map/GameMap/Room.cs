using data;
using game;
using ui;
using zorva.vessa.type;

namespace map;

// Room for what visitors put up.
public partial class GameMap
{
	/// <summary>Has something that visitors put up room on a cell and those behind it?</summary>
	/// <param name="limit">It has to stay in there. The last column and row are its ends.</param>
	/// <param name="item">Something that may lie there; null for nothing.</param>
	/// <param name="human">Whose own tent doesn't count; null for nobody.</param>
	/// <param name="tent_kukaku">Is it a tent on a site?</param>
	public bool CheckBuildOK(MapChip mc, ChipModel build_model, Rect limit, ItemObject item, Human human, bool tent_kukaku)
	{
		if (mc.Model == null || !tent_kukaku && !mc.Check(ChipModel.FLAG_TENT_OK))
			return false;
		for (int yi = mc.Yi - build_model.GetHeightNum() + 1; yi <= mc.Yi; yi++)
		{
			for (int xi = mc.Xi - build_model.GetWidthNum() + 1; xi <= mc.Xi; xi++)
			{
				MapChip chip = IsInside(limit, xi, yi) ? GetMapChipFromLocation(xi, yi) : null;
				if (chip == null || !HasRoom(chip, build_model, item, human, tent_kukaku))
					return false;
			}
		}
		return true;
	}

	/// <inheritdoc cref="CheckBuildOK(MapChip, ChipModel, Rect, ItemObject, Human, bool)"/>
	public bool CheckBuildOK(MapChip mc, ChipModel build_model, ItemObject item, Human human, bool tent_kukaku) =>
		CheckBuildOK(mc, build_model, Area, item, human, tent_kukaku);

	/// <summary>Is a cell anything but the edge of a terrace?</summary>
	internal static bool IsFlat(MapChip chip) => chip.Model is not { type_: ChipModel.TYPE_SAKA } || chip.Frame == TERRACE_TOP;

	private bool HasRoom(MapChip chip, ChipModel model, ItemObject item, Human human, bool tent_kukaku)
	{
		bool isFree = tent_kukaku ? chip.Building == null : Way[chip.Yi][chip.Xi] && chip.Check(ChipModel.FLAG_TENT_OK);
		return isFree
			&& IsFlat(chip)
			&& !(model.IsTarp() && chip.IsOnKukaku())
			&& (GetItemObject(chip.Xi, chip.Yi) is not { } found || found == item)
			&& !IsUnderTent(chip, human);
	}

	/// <summary>Does the tent of a group stand there, or is it going to?</summary>
	/// <param name="except">Whose own doesn't count.</param>
	private bool IsUnderTent(MapChip chip, Human except)
	{
		foreach (Human human in GetObjects<Human>())
			if (human != except && human.group_?.IsOwner(human) == true && human.MyHome != null && IsUnderTent(chip, human.MyHome))
				return true;
		return false;
	}

	private static bool IsUnderTent(MapChip chip, Home home)
	{
		if (home.IsTentNotHave || home.Model == null || home.Mapchip is not { } anchor)
			return false;
		(int left, int top) = (anchor.Xi - home.GetWidthNum() + 1, anchor.Yi - home.GetHeightNum() + 1);
		return AppData.CheckLot(chip.Xi, chip.Yi, left, top, anchor.Xi, anchor.Yi, 0);
	}
}
