using map.effect;
using ui;
using zorva.vessa.type;

namespace game;

// What happens to it in every frame.
public partial class Human
{
	/// <summary>Frames of the glow until it begins anew.</summary>
	internal const int AURA_LENGTH = 20;

	protected override bool Step()
	{
		UpdateAura();
		return base.Step();
	}

	protected override void RunTasks()
	{
		base.RunTasks();
		if (type_ == TYPE_CUSTOMER && home_ != null && group_ != null && IsGroupOwner && IsDayOver() && !group_.CheckToSleep())
			Interrupt();
	}

	private void UpdateAura()
	{
		if (home_ == null || TopOwner != this || GetCharacter() is not { auraFrame_: > 0 } character)
			return;
		character.auraFrame_--;
		if (character.auraFrame_ == 0)
			character.auraFrame_ = AURA_LENGTH;
	}

	/// <summary>Is it high time to go to bed or to leave?</summary>
	private bool IsDayOver()
	{
		if (!IsCheckIn() && StayTime.IsNight)
			return !IsExit();
		if (state_ is not (STATE_HOME or STATE_SLEEP) && CheckSleepTime())
			return true;
		return IsCheckIn() && !IsExit() && !IsCheckOut() && S.Gametime >= GetTimeCheckOut();
	}

	/// <summary>The group stops whatever it does, so that it plans anew.</summary>
	private void Interrupt()
	{
		LeavePartner();
		DropItem();
		StopAll();
	}

	internal void StopAll()
	{
		ClearTask();
		ClearQueue();
		ClearVisit();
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
