using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using zorva.vessa.type;

namespace Tests.Camp;

// What he puts beside each other to see whether it belongs together.
internal sealed partial class Owner
{
	/// <summary>What costs no more than such a part of his money is a trifle. All looks of a month cost a few of those.</summary>
	private const int TRIFLES = 100;
	private const int LOOKS = 4;

	/// <summary>
	/// Takes one thing to another, or buys it for that, and puts it back when he has seen what comes of it. He begins with another pair each month.
	/// </summary>
	private void CompareNeighbours()
	{
		long rest = Budget * (TRIFLES - LOOKS) / TRIFLES;
		CombinationData[] rows = Array.FindAll(CombinationData.data, static row => row is { state_: 0, chips_.Length: 2 }
			&& !row.Check(CombinationData.FLAG_DONT_CHECK) && IsInSeason(row));
		foreach (CombinationData row in rows.Skip(Month % Math.Max(1, rows.Length)).Concat(rows).Distinct().TakeWhile(_ => Budget > rest))
		{
			if (!TryPartner(row, 0))
				TryPartner(row, 1);
		}
		play.ReadOn();
	}

	/// <param name="role">Which of the partners comes to the other.</param>
	private bool TryPartner(CombinationData row, int role)
	{
		(int[] guest, int[] host) = (row.chips_[role], row.chips_[1 - role]);
		if (guest[CombinationData.INDEX_TYPE] > CombinationData.PARAMTYPE_GROUP_COUNT || host[CombinationData.INDEX_TYPE] > CombinationData.PARAMTYPE_GROUP)
			return false;
		Building[] hosts = [.. OwnThings.Where(b => Matches(host, b.Model))];
		if (hosts.Length == 0)
			return false;
		if (guest[CombinationData.INDEX_TYPE] == CombinationData.PARAMTYPE_GROUP_COUNT)
			return ShowAll(hosts[0], guest[CombinationData.INDEX_VALUE]);
		Building? moved = OwnThings.FirstOrDefault(b => Matches(guest, b.Model) && IsTrifle(b.Model.GetReplacePrice() / LOOKS));
		if (moved != null)
			return hosts.Any(other => other != moved && Visit(moved, other, row.Item != null));
		return GetFacilities().Concat(GetOffers(ChipModel.CATEGORY_00))
			.FirstOrDefault(model => Matches(guest, model) && IsTrifle(model.GetBuildPrice())) is { } bought
			&& hosts.Any(other => Show(bought, other) is { } place && (row.Item != null || TakeDown(place)));
	}

	private static bool IsTrifle(int price) => price <= Budget / TRIFLES;

	private static IEnumerable<Building> OwnThings =>
		Camp.buildings_.Where(static b => b.Model.IsBuildEnable() && b.Model.IsDestruct() && Camp.CheckLot2(b.xi_, b.yi_));

	/// <summary>There and back, unless something can be found there from now on.</summary>
	private bool Visit(Building guest, Building host, bool stays)
	{
		(int xi, int yi) = (guest.xi_, guest.yi_);
		stage_.ReplaceMode((MapChip)guest.Mapchip);
		if (FindPlaceBeside(host) is not { } place)
			return Leave();
		stage_.Confirm(place.Xi, place.Yi);
		if (stays)
			return true;
		stage_.ReplaceMode((MapChip)guest.Mapchip);
		stage_.Confirm(xi, yi);
		return true;
	}

	/// <returns>Where it stands; null when there is no room.</returns>
	private Location? Show(ChipModel model, Building host)
	{
		stage_.BuildMode(model, -1);
		Location? place = FindPlaceBeside(host);
		if (place is { } cell)
			stage_.Confirm(cell.Xi, cell.Yi);
		stage_.ChangeState(MapFormBase.STATE_MAIN);
		return place;
	}

	/// <summary>One of each kind of a group.</summary>
	private bool ShowAll(Building host, int group)
	{
		Location?[] places = [.. GetFacilities().Concat(GetOffers(ChipModel.CATEGORY_00))
			.Where(model => model.CheckGroupType(group) && IsTrifle(model.GetBuildPrice())).ToArray().Select(model => Show(model, host))];
		return places.Count(place => place is { } cell && TakeDown(cell)) > 0;
	}

	private bool TakeDown(Location place)
	{
		Do(stage_.DestructMode, place.Xi, place.Yi);
		return true;
	}

	private bool Leave()
	{
		stage_.ChangeState(MapFormBase.STATE_MAIN);
		return false;
	}

	/// <summary>For what he has in his hand.</summary>
	private Location? FindPlaceBeside(Building host)
	{
		Rect around = host.Footprint;
		const int REACH = CombinationData.RANGE + 5;
		for (int yi = around.Top - REACH; yi < around.Bottom + REACH; yi++)
			for (int xi = around.Left - REACH; xi < around.Right + REACH; xi++)
				if (yi >= 0 && yi < stage_.Placed.Permissions.Length && xi >= 0 && xi < stage_.Placed.Permissions[yi].Length
					&& stage_.Placed.Permissions[yi][xi]
					&& Surveyor.GetDistance(stage_.Placed.GetCells(xi, yi), around) is > 0 and <= CombinationData.RANGE)
					return new Location(xi, yi, 0);
		return null;
	}
}
