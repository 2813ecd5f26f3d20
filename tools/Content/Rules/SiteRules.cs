using data;

namespace Content.Rules;

/// <summary>What tents are pitched on, and cabins.</summary>
internal sealed class SiteRules : RuleSet<KukakuData>
{
	public SiteRules()
	{
		Each(static site =>
			KukakuData.Find(site.refId_) is { } other && !IsTurned(site, other) ? $"has to be row {other.id_} turned round, with the same price and all" : null);
		Each("is smaller than its building", static site =>
			site.BuildingModel is not { } building || site.sizeWidth_ >= building.sizeWidth_ && site.sizeHeight_ >= building.sizeHeight_);
	}

	/// <summary>Whether they are there from the start may differ.</summary>
	private static bool IsTurned(KukakuData site, KukakuData other) =>
		(site.sizeWidth_, site.sizeHeight_) == (other.sizeHeight_, other.sizeWidth_)
		&& (site.name_, site.explain_) == (other.name_, other.explain_)
		&& (site.flag_ | KukakuData.FLAG_INIT_FIND) == (other.flag_ | KukakuData.FLAG_INIT_FIND)
		&& (site.groundModel_, site.wallModel_, site.buildingModel_) == (other.groundModel_, other.wallModel_, other.buildingModel_)
		&& (site.buildPrice_, site.ryoukin_, site.izihi_) == (other.buildPrice_, other.ryoukin_, other.izihi_)
		&& (site.syukuhakusuu_, site.kukakuKoukaRange_) == (other.syukuhakusuu_, other.kukakuKoukaRange_);
}
