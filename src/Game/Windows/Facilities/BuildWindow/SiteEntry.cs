/*
 * Puts one kind of tent site into a cell of the build window, and hands it to SubForm when the
 * player chooses it or wants details.
 */
using System;
using System.Linq;
using data;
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

	public override void Draw(Graphics g, Rect cell)
	{
		SubForm.DrawKukaku(g, cell, site, 50);
		// Other sites show no number; a unique one with none left shows it in red.
		if (site.Check(KukakuData.FLAG_UNIQUE))
			DrawStock(g, cell, site.GetStockNum());
	}
}
