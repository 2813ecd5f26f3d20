using zorva.vessa.util;

namespace game;

// Waiting in line, and for each other.
public partial class Human
{
	protected override bool DoNarabu()
	{
		if (Visit != null && (uint)VisitNodeIndex < (uint)Visit.GetUsageNodeNum(VisitGroupIndex))
			return Narabu();
		Log.Info($"###### 行列でエラー{Visit} {VisitGroupIndex} {VisitNodeIndex}");
		ClearSyouhin(true);
		Stop();
		return true;
	}

	protected override bool DoGroupWait()
	{
		Reach = true;
		return group_?.CheckMemberWaiting() ?? true;
	}

	/// <summary>When all have left the meeting point, nobody counts as there any more.</summary>
	protected override bool DoGroupReachOff()
	{
		if (group_ == null)
			return Reach = true;
		if (Reach && group_.ExistGroupWaiting())
			return false;
		foreach (Human human in group_.Humans)
			human.Reach = false;
		return true;
	}
}
