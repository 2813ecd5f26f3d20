using data;
using game;
using map.effect;
using zorva.vessa.type;

namespace map;

// What is shown when it was built.
public partial class Building
{
	private const int FIRST_MARK_WAIT = 33;
	private const int NEXT_MARK_WAIT = 40;

	/// <summary>After how many frames a mark shows, the first of several being 0.</summary>
	internal static int GetMarkWait(int index) => FIRST_MARK_WAIT + NEXT_MARK_WAIT * index;

	/// <summary>The middle of its anchor, so many steps higher.</summary>
	internal Point GetPointOver(int steps) =>
		new(Mapchip.X + GameMap.STEP_X, Mapchip.Y - GameMap.STEP_Y * steps - Mapchip.GetFloorHeight(), 0);

	/// <summary>Shows that the ground does it good.</summary>
	internal void ShowGroundGains()
	{
		Point top = GetPointOver(Model.GetHeightNum() - 1);
		for (int p = ChipModel.PARAM0; p <= ChipModel.PARAM1; p++)
			if (Model.GetParam(p) > 0)
				MyEffect.AddBuildParaUp(top.X, top.Y, Model.type_, p, 1, GetMarkWait(p));
	}

	/// <summary>Shows what it gets from the ground, and what sites get from it.</summary>
	private void ShowGains()
	{
		if (map_.GetGroundBonus(Left, Top, Right, Bottom) != 0)
			ShowGroundGains();
		if (!Model.IsCount())
			return;
		foreach (Kukaku plot in map_.KukakuList)
			if (plot.Benefits(this))
				plot.ShowFacility(this);
	}
}
