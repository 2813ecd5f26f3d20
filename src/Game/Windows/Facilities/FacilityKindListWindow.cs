using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>All kinds of facilities and sites that stand in the camp, and how many there are of each.</summary>
internal sealed class FacilityKindListWindow : ListWindow
{
	// Of the columns, from a row's right edge.
	private const int LEVEL = 60;
	private const int NUMBER = 20;

	/// <summary>All kinds, and then those of each category.</summary>
	private Kind[][] pages_;
	private string title_;
	private string count_;
	private long upkeep_;

	protected override int Count => pages_[Form.page_].Length;

	protected override int PagesNum => pages_.Length;

	public override void Init()
	{
		Kind[] kinds = [.. FindKinds().OrderBy(static kind => kind.Sort)];
		int categories = Array.Exists(kinds, static kind => kind.Category == ChipModel.CATEGORY_02) ? 3 : 2;
		pages_ = [kinds, .. Enumerable.Range(0, categories).Select(category => Array.FindAll(kinds, kind => kind.Category == category))];
		ShowPage();
	}

	/// <summary>The number below the list of all kinds.</summary>
	internal static int CountAll() => FindKinds().Sum(static kind => kind.Number);

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, title_, 27, PagesNum);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		AppDraw.DrawLv(g, row.Right - LEVEL, window.Header.Y + 1, Graphics.ANCHOR_CENTER);
		DrawHead(g, window, "設置数", row.Right - NUMBER, Graphics.ANCHOR_CENTER);
		DrawRows(g, window);
		DrawTotals(g, window, count_, upkeep_);
	}

	protected override void ShowPage()
	{
		base.ShowPage();
		int page = Form.page_;
		title_ = page == 0 ? LT("施設の一覧(全て)") : LT("施設の一覧(<0>)", ChipModel.CATEGORY_NAME[page - 1]);
		count_ = LT(COUNT, pages_[page].Sum(static kind => kind.Number));
		upkeep_ = pages_[page].Sum(static kind => (long)kind.Number * kind.Upkeep);
	}

	/// <summary>Lists the single ones. When the player wants to see one on the map, this list leaves too.</summary>
	protected override void Choose(int index)
	{
		Kind kind = pages_[Form.page_][index];
		SubForm list = kind.Site != null ? SubForm.MakeSiteList(kind.Site) : SubForm.MakeFacilityList(kind.Model);
		Form.Push(list, answer =>
		{
			if (answer.result_ == 1)
				Form.Pop();
		});
	}

	protected override void ChooseNothing() => Form.Pop();

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		Kind kind = pages_[Form.page_][index];
		if (kind.Site != null)
			Com.IconSyukuhakuRyoukin.Draw(g, row.X + 2, row.Y - 1, 2, -1);
		else
			Com.IconKenchiku.Draw(g, row.X + 2, row.Y + 1, kind.Category, -1);
		DrawName(g, row, kind.Site?.GetFullName() ?? kind.Model.name_, width: 116);
		if (kind.Model?.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02)
			DrawLevel(g, kind.Model, row.Right - LEVEL, row.Center.Y);
		GraphicsUtil.DrawNumImage(g, Num.NumYellow, GUtil.NUM_MUL, kind.Number, "", row.Right - NUMBER, row.Center.Y, 0, CENTERED);
	}

	private static IEnumerable<Kind> FindKinds() => FindFacilities().Concat(FindSites());

	private static IEnumerable<Kind> FindFacilities() =>
		from model in ChipModel.data
		where model is { state_: not 0, category_: <= ChipModel.CATEGORY_02 } && model.IsBuildEnable()
		let number = apdat_.map_.GetBuildingNum(model)
		where number > 0
		select new Kind(model, null, model.category_, number, model.GetIzihi(), model.sort_);

	/// <summary>Two kinds that belong together are listed as the first one.</summary>
	private static IEnumerable<Kind> FindSites() =>
		from site in KukakuData.data
		where site != null && (site.refId_ == -1 || site.id_ < site.refId_)
		let other = KukakuData.Find(site.refId_)
		let number = apdat_.map_.GetKukakuNum(site) + (other == null ? 0 : apdat_.map_.GetKukakuNum(other))
		where number > 0
		select new Kind(null, site, ChipModel.CATEGORY_00, number, site.izihi_, site.sort_);

	/// <param name="Model">Null for a site.</param>
	/// <param name="Site">Null for a facility.</param>
	private sealed record Kind(ChipModel Model, KukakuData Site, int Category, int Number, int Upkeep, int Sort);
}
