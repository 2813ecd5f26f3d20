using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A kind of tent site.</summary>
internal sealed class SiteEntry(KukakuData site) : BuildEntry
{
	public override string Name => site.GetFullName();

	public override int Price => site.GetBuildPrice();

	public override bool IsNew => site.new_;

	public override (Id Type, DataPack Subject)? Details => (SubForm.TYPE_KUKAKU_CONFIRM, DataPack.Make(site));

	public override void Choose(SubForm form)
	{
		if (form.CheckBuild(site))
			form.Build(site);
	}

	/// <summary>At half its size, with a tent on it if it is for tents.</summary>
	public override void Draw(Graphics g, Rect cell)
	{
		(int columns, int rows) = (site.GetWidthNum(), site.GetHeightNum());
		int x = cell.Center.X - (columns > rows ? 0 : GameMap.STEP_X / 2);
		int y = cell.Center.Y - 1 + (columns > rows ? GameMap.STEP_Y : 0) + GameMap.STEP_Y * (columns == 2 ? 1 : rows - 2);
		ChipModel tent = site.buildingModel_ == -1 ? ChipModel.data[ChipModel.ID_TENT_SAMPLE] : null;
		site.Draw(g, x, y, AppData.GetInstance().map_, 50, ChipModel.data[ChipModel.ID_GRASS], tent);
		if (site.Check(KukakuData.FLAG_UNIQUE))
			DrawStock(g, cell, site.GetStockNum());
	}
}
