using System;
using data;
using map;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// Its place at a building. A whole group has one place in the line.
public partial class Human
{
	protected override int QueueIndex { get => group_.queueIndex_; set => group_.queueIndex_ = value; }

	/// <summary>The last place taken in the line; -1 for none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetLastQueueIndex(int visit_group_index) => GetLastQueueIndex(visit_group_index, NONE);

	/// <summary>A guest is content with a building.</summary>
	public void StayFinish(Building building)
	{
		if (building == null || !IsCustomer())
			return;
		EnjoyVisit(building, 0);
		// Day visitors eat where they are.
		if ((flag_ & FLAG_HIGAERI) != 0 && building.CheckGroupType(ChipModel.GROUP_GOHAN_TSUKURU))
			FlagOnOwner(FLAG_HIRU_MESHI | FLAG_MESHI_TUKURU | FLAG_MESHI_TABERU);
	}

	/// <summary>The leader takes the whole group out of the line.</summary>
	public override void ClearQueue()
	{
		base.ClearQueue();
		if (IsGroupOwner)
			group_.ClearQueue();
	}

	/// <summary>Mirrors somebody at a building that stands crosswise.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static new void Rotate(ZvBuilding b, Task.PaintInfo paint)
	{
		if (paint == null || paint.Seb == NONE || !IsMirrored(b))
			return;
		paint.Frame = Seb.GetFlipFrame(int.Max(paint.Frame, 0), true);
	}

	/// <inheritdoc cref="Rotate(ZvBuilding, Task.PaintInfo)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static new int Rotate(ZvBuilding b, int dir) => dir != NONE && IsMirrored(b) ? Dir.END - 1 - dir : dir;

	/// <summary>Stays where it is for good, mirrored if need be.</summary>
	[Obsolete("Nothing in the game calls this. Visits.Use is what guests do at a facility.")]
	public bool DoStay(TaskController controller, Task task, out bool finished)
	{
		Rotate(targetBuild_, task.Paint);
		finished = false;
		return true;
	}

	private static bool IsMirrored(ZvBuilding b) => b != null && b.GetRotation() != b.GetRotationBase();

	/// <summary>Only leaders count, on whatever seat.</summary>
	protected override bool IsInLine(Visitor other, int visit_group_index, int visit_node_index) =>
		other != this && other.Visit == Visit && other.VisitGroupIndex == visit_group_index && other.IsGroupOwner;
}
