using map.effect;
using zorva.vessa.type;

namespace game;

// What a group leaves that stops.
public partial class Human
{
	protected override void LetGo()
	{
		(group_?.Owner ?? this).ClearQueue();
		ClearVisit();
		foreach (Human human in Members)
		{
			human.Position.H = 0;
			human.LeavePartner();
			human.DropItem();
			Riding.Dismount(human);
		}
	}

	/// <summary>Parts from whom it talks to.</summary>
	internal void LeavePartner()
	{
		target_?.target_ = null;
		target_ = null;
	}

	/// <summary>Lets what it harvests go up in smoke.</summary>
	private void DropItem()
	{
		if (SyuukakuItem is not { } item)
			return;
		Point center = item.Mapchip.GetCenter();
		MyEffect.AddSmoke(center.X, center.Y, item.Mapchip.GetGroundHeight());
		map_.RemoveItemObject(item);
		item.UseHuman = null;
		SyuukakuItem = null;
	}
}
