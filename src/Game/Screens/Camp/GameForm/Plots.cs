using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using zorva.vessa.ui;
using zorva.vessa.type;

namespace form;

// Laying out sites, and moving them.
public partial class GameForm
{
	private bool IsEditingPlot => state_ == STATE_BUILD_KUKAKU || state_ == STATE_REPLACE_KUKAKU;

	/// <summary>Begins to lay out sites of a kind.</summary>
	/// <param name="clear">Is it a new one? Else it is being moved.</param>
	/// <param name="buildFrame">How its lodging stands; -1 for as it is by itself.</param>
	public bool BuildKukakuMode(KukakuData kukaku, bool clear, int buildFrame) =>
		PlacePlot(clear ? STATE_BUILD_KUKAKU : STATE_REPLACE_KUKAKU, kukaku, buildFrame, clear ? Location.Null : Placed.From);

	/// <summary>Begins to move a site.</summary>
	public bool ReplaceKukakuMode(Kukaku from)
	{
		MapChip anchor = map_.Mapchips[from.Yi][from.Xi];
		return PlacePlot(
			STATE_REPLACE_KUKAKU, from.data_, anchor.ModelId == from.data_.buildingModel_ ? anchor.Frame : -1,
			new Location(from.Xi, from.Yi, 0));
	}

	/// <summary>A site belongs together, but not with what the player has built on it.</summary>
	protected override Rect GetThing(MapChip chip) => GetPlot(chip) is { } plot ? GetCells(plot) : base.GetThing(chip);

	protected override void Confirm(MapChip chip)
	{
		if (state_ == STATE_BUILD_KUKAKU)
			BuildPlot(chip);
		else if (state_ == STATE_REPLACE_KUKAKU)
			PutDownPlot(chip);
		else
			base.Confirm(chip);
	}

	protected override void PickUp(MapChip chip)
	{
		if (GetPlot(chip) is not { } plot)
			base.PickUp(chip);
		else if (plot == map_.syoutaiKukaku_)
			Push(LT("ツアー予定地のため\n配置換えできません。"));
		else
		{
			ReplaceKukakuMode(plot);
			Hold();
		}
	}

	private bool PlacePlot(Id state, KukakuData kind, int frame, Location from) =>
		BeginEdit(state, kind.GroundModel ?? kind.WallModel, frame == -1 ? kind.BuildingModel?.frame_ ?? 0 : frame, from, kind);

	/// <summary>The site that is chosen by a cell, or null.</summary>
	private static Kukaku GetPlot(MapChip chip) =>
		chip.GetKukaku() is { } plot && !(chip.Building is Building facility && plot.IsForeign(facility)) ? plot : null;

	private void BuildPlot(MapChip chip)
	{
		KukakuData kind = Placed.Plot;
		int price = Placed.Price;
		if (!Check(chip))
			return;
		BuildBefore();
		map_.BuildKukaku(chip.Xi, chip.Yi, kind, Placed.Frame, true);
		apdat_.SubMoney(price);
		apdat_.PlaySe(R.Sound.SECCHI);
		kind.new_ = false;
		RememberBuilt(chip);
		BuildAfter();
		bool isLast = kind.Check(KukakuData.FLAG_UNIQUE) && kind.SubStockNum(1, false) == 0;
		bool isFirst = EventData.data[EventData.ID_HAZIMETE_SETTI_KANRYOU].CheckAndExecute(null, null);
		if (isLast || isFirst)
			EndEdit();
	}

	/// <summary>Whoever stays there leaves. Where it was, it costs nothing.</summary>
	private void PutDownPlot(MapChip chip)
	{
		Kukaku plot = Placed.Site;
		MapChip anchor = map_.Mapchips[plot.Yi][plot.Xi];
		bool isTurned = Placed.Plot != plot.data_ || plot.data_.BuildingModel != null && anchor.Frame != Placed.Frame;
		if (chip != anchor || isTurned)
		{
			int price = Placed.Price;
			if (!Check(chip))
				return;
			BuildBefore();
			Building[] facilities = ClearPlot(plot);
			map_.RemoveKukaku(plot.Xi, plot.Yi, true);
			Kukaku moved = map_.BuildKukaku(chip.Xi, chip.Yi, Placed.Plot, Placed.Frame, true);
			moved.RecordTotalSyukuhakuNum = plot.RecordTotalSyukuhakuNum;
			foreach (Building facility in facilities)
				BuildAgain(facility, new Location(moved.Xi + facility.xi_ - plot.Xi, moved.Yi + facility.yi_ - plot.Yi, 0), moved);
			apdat_.SubMoney(price);
			BuildAfter();
		}
		apdat_.PlaySe(R.Sound.SECCHI);
		ReplaceMode(null);
	}

	private void RemovePlot(Kukaku plot)
	{
		if (plot.data_.Check(KukakuData.FLAG_UNIQUE))
			plot.data_.AddStockNum(1);
		ShowSmoke(map_.Mapchips[plot.Yi][plot.Xi]);
		ClearPlot(plot);
		map_.RemoveKukaku(plot.Xi, plot.Yi, true);
	}

	/// <summary>Sends the guests of a site away, and takes down what the player has built on it.</summary>
	/// <returns>Of that, what stood wholly on it.</returns>
	private Building[] ClearPlot(Kukaku plot)
	{
		foreach (Home home in map_.HomeList.FindAll(home => home.GetKukaku() == plot))
			home.Owner?.ReturnExit(true, false);
		List<Building> facilities = plot.GetBuildingList(false, null).FindAll(plot.IsForeign);
		Building[] whole = [.. facilities.Where(b => plot.CheckLot(b.Left, b.Top) && plot.CheckLot(b.Right, b.Bottom))];
		facilities.ForEach(TakeDown);
		return whole;
	}

	/// <summary>Builds a facility once more where a site has come to, if there is room for it.</summary>
	private void BuildAgain(Building facility, Location loc, Kukaku plot)
	{
		Rect cells = Placement.GetFootprint(facility.Model, loc.Xi, loc.Yi, facility.Frame);
		bool fits = plot.CheckLot(cells.Left, cells.Top) && plot.CheckLot(loc.Xi, loc.Yi);
		if (!fits || map_.GetCells(cells).Any(static chip => chip.Building != null))
			return;
		if (facility.Model.IsStock())
			facility.Model.SubStockNum(1, false);
		PutUp(facility.Model, loc, facility.Frame);
		map_.GetBuildingFromLocation(loc.Xi, loc.Yi).name_ = facility.name_;
	}
}
