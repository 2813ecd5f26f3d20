using System.Collections.Generic;
using System.Linq;
using data;
using game;

namespace map;

// Sites where guests can stay.
public partial class GameMap
{
	/// <summary>Lays out a site with its anchor on a cell.</summary>
	/// <param name="buildingframe">How its lodging stands, if it has one.</param>
	public Kukaku BuildKukaku(int xi, int yi, KukakuData kukaku, int buildingframe, bool show_effect)
	{
		Kukaku plot = new(xi, yi, kukaku);
		foreach (MapChip chip in GetCells(plot))
		{
			if (chip.Model is { type_: ChipModel.TYPE_MICHI })
				Destruct(chip);
			if (kukaku.groundModel_ == -1)
				continue;
			if (chip.Building != null)
			{
				if (chip.Model.IsStock())
					chip.Model.AddStockNum(1);
				Destruct(chip);
			}
			Build(kukaku.groundModel_, chip.Xi, chip.Yi, kukaku.GetGroundFrame(xi - chip.Xi, yi - chip.Yi), false);
		}
		foreach (MapChip chip in GetCells(plot))
		{
			int wall = kukaku.GetWallFrame(xi - chip.Xi, yi - chip.Yi);
			if (wall != -1)
				Build(kukaku.wallModel_, chip.Xi, chip.Yi, wall, false);
			else if (kukaku.GetBuildingFrame(xi - chip.Xi, yi - chip.Yi) != -1)
				Build(kukaku.buildingModel_, chip.Xi, chip.Yi, buildingframe, false);
		}
		KukakuList.Add(plot);
		plot.ClearCacheValue();
		if (show_effect)
			plot.BuildEffect();
		return plot;
	}

	/// <summary>Removes the site on a cell. What was hired stays.</summary>
	/// <param name="desturct_building">Do all other facilities on it go as well?</param>
	public void RemoveKukaku(int xi, int yi, bool desturct_building)
	{
		if (GetKukaku(xi, yi, false) is not { } plot)
			return;
		foreach (MapChip chip in GetCells(plot))
			if (chip.Building is Building b && b.Model.type_ != ChipModel.TYPE_RENTAL_SHISETSU && (desturct_building || plot.Owns(b)))
				Destruct(chip);
		foreach (MapChip chip in GetCells(plot))
			if (chip.ModelId != -1 && chip.ModelId == plot.data_.groundModel_)
				Destruct(chip);
		KukakuList.Remove(plot);
		if (plot == syoutaiKukaku_)
			EndInvitation();
	}

	/// <summary>The site on a cell, or null.</summary>
	/// <param name="check_building">Does any facility that isn't the site's own hide it?</param>
	public Kukaku GetKukaku(int xi, int yi, bool check_building)
	{
		foreach (Kukaku plot in KukakuList)
			if (plot.CheckLot(xi, yi))
				return check_building && Mapchips[yi][xi].Building is Building b && !plot.Owns(b) ? null : plot;
		return null;
	}

	/// <summary>The sites where a guest can stay, the most popular first.</summary>
	/// <param name="data">Null for guests who weren't invited.</param>
	public List<Kukaku> GetSyukuhakuKukaku2(Character data)
	{
		IEnumerable<Kukaku> plots = data == null ? KukakuList.Where(plot => plot != syoutaiKukaku_)
			: syoutai_?.Chara == data ? KukakuList.Where(plot => plot == syoutaiKukaku_)
			: [];
		return
		[
			.. plots.Where(static plot => plot.ReserveGroup == null && !plot.IsMichiganai())
				.OrderByDescending(static plot => plot.GetParam(ChipModel.PARAM0)),
		];
	}

	/// <summary>The site that a group has reserved, as a list; null when it has none.</summary>
	public List<Kukaku> GetSyukuhakuKukaku2(HumanGroup group) =>
		KukakuList.Find(plot => plot.ReserveGroup == group) is { } plot ? [plot] : null;

	/// <summary>How pleased the guest was stays known.</summary>
	internal void EndInvitation()
	{
		syoutaiManth_ = 0;
		syoutai_ = null;
		syoutaiKukaku_ = null;
		syoutaiHuman_ = null;
		syoutaiSentakushi_ = [];
		syoutaiChipModel_ = [];
	}

	/// <summary>The cells of a site, from its anchor to the left and row by row upwards.</summary>
	private IEnumerable<MapChip> GetCells(Kukaku plot)
	{
		for (int yi = plot.Bottom; yi >= plot.Top; yi--)
			for (int xi = plot.Right; xi >= plot.Left; xi--)
				yield return Mapchips[yi][xi];
	}
}
