using System;
using System.Linq;
using data;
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

	private KukakuData Site => site;

	public override SubForm MakeDetails(BuildEntry[] alike) =>
		SubForm.MakeSiteConfirm(alike.Select(static entry => ((SiteEntry)entry).Site), Array.IndexOf(alike, this));

	public override void Choose(SubForm form)
	{
		if (form.CheckBuild(site))
			form.Build(site);
	}

	/// <summary>At half its size, with a tent on it if it is for tents.</summary>
	public override void Draw(Graphics g, Rect cell)
	{
		const int HALF = 50;
		Point first = site.GetFirstCell(cell.Center, HALF);
		site.Draw(g, first.X, first.Y, AppData.GetInstance().map_, HALF, ChipModel.data[ChipModel.ID_GRASS], site.SampleTent);
		if (site.Check(KukakuData.FLAG_UNIQUE))
			DrawStock(g, cell, site.GetStockNum());
	}
}
