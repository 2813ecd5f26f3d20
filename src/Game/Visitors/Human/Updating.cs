using data;
using ui;

namespace game;

// What happens to it in every frame.
public partial class Human
{
	/// <summary>Frames of the glow until it begins anew.</summary>
	internal const int AURA_LENGTH = 20;

	/// <summary>Does it glow? The row alone can't tell, as several guests at a time may stand for the same one.</summary>
	public bool IsAura => (flag_ & FLAG_AURA) != 0 && GetCharacter()?.IsAura() == true;

	protected override bool Step()
	{
		UpdateAura();
		return base.Step();
	}

	protected override void RunTasks()
	{
		base.RunTasks();
		if (type_ == TYPE_CUSTOMER && home_ != null && group_ != null && IsGroupOwner && IsDayOver() && !group_.CheckToSleep())
			Stop();
	}

	private void UpdateAura()
	{
		if (!IsAura)
			return;
		Character character = GetCharacter();
		character.auraFrame_--;
		if (character.auraFrame_ == 0)
			character.auraFrame_ = AURA_LENGTH;
	}

	internal void EndAura()
	{
		if (IsAura)
			GetCharacter().auraFrame_ = 0;
		flag_ &= ~FLAG_AURA;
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
}
