using System;
using System.Collections.Generic;
using data;
using map;

namespace game;

// What concerns the whole group.
public partial class Human
{
	/// <summary>Who leads the whole party; null without a group.</summary>
	internal Human TopOwner => group_?.GetTopGroupOwner();

	/// <summary>Its group; without one, only itself.</summary>
	internal List<Human> Members => group_?.Humans ?? [this];

	/// <summary>Has the leader of the whole party any of these flags?</summary>
	public bool FlagCheckOwner(int flag) => TopOwner is { } owner && (owner.flag_ & flag) != 0;

	public void FlagOnOwner(int flag) => TopOwner?.flag_ |= flag;

	[Obsolete("Nothing in the game calls this.")]
	public void FlagOffOwner(int flag) => TopOwner?.flag_ &= ~flag;

	/// <summary>Nobody in the group has anything to do any more.</summary>
	public override void ClearTask()
	{
		foreach (Human human in Members)
			human.task_.Clear();
	}

	/// <param name="group">Of the whole group, or only its own?</param>
	public void ClearSyouhin(bool group)
	{
		syouhin_.Clear();
		if (!group)
			return;
		foreach (Human human in Members)
			human.syouhin_.Clear();
	}

	/// <summary>The group leaves the building that it uses.</summary>
	public override void ClearVisit()
	{
		if (Visit != null && VisitGroupIndex != NONE && Visit.Model.IsVisit())
			TidyUp(Visit);
		if (Visit?.Model.type_ == ChipModel.TYPE_SEISAKUBUTSU)
			DestroyVisit();
		foreach (Human human in Members)
			human.LeaveVisit();
	}

	/// <summary>The parts of the building look again as if nobody was there.</summary>
	private void TidyUp(Building building)
	{
		// Only cooking sets are out of sight as long as nobody cooks.
		if (building.ModelId != ChipModel.ID_CAMPFIRE && building.FindObject(VisitGroupIndex) is { } part)
			part.Show = building.ModelId != ChipModel.ID_SUIZIBA;
		if (!HasShow(building) || building.FindObject(0) is not { } show)
			return;
		show.Play = false;
		show.Show = true;
	}

	/// <summary>What somebody has made by hand doesn't outlast the visit.</summary>
	internal void DestroyVisit()
	{
		var chip = (MapChip)Visit.Mapchip;
		Visit = null;
		if (chip.Model?.type_ != ChipModel.TYPE_SEISAKUBUTSU)
			return;
		map_.Destruct(chip);
	}
}
