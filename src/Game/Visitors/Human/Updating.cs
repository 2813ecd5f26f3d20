using System;
using main;
using map.effect;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;

namespace game;

// What happens to it in every frame.
public partial class Human
{
	/// <summary>How near the exit somebody begins to disappear, in dots.</summary>
	private const int FADE_DISTANCE = 30;

	/// <summary>Frames of the glow until it begins anew.</summary>
	private const int AURA_LENGTH = 20;

	/// <summary>Whoever does the same for a whole day of the game won't get on any more.</summary>
	private const int PATIENCE = 24 * AppData.HOUR_SECOND * 20;

	public override void OnUpdate()
	{
		if (MyConfig.UPDATE_HUMAN == 0 || !Fade())
			return;
		UpdateAura();
		if (!task_.Empty && !DoTasks())
			return;
		frame_++;
		moveFrame_ = MoveDistance > 0 ? (moveFrame_ + 1) % int.MaxValue : 0;
	}

	/// <summary>The direction of the grid that a way on the screen goes.</summary>
	public int GetHumanDirect(float vx, float vy)
	{
		float column = vx + (float)map.GameMap.STEP_X / map.GameMap.STEP_Y * vy;
		float row = vy - (float)map.GameMap.STEP_Y / map.GameMap.STEP_X * vx;
		return MathF.Abs(column).CompareTo(MathF.Abs(row)) switch
		{
			> 0 => column >= 0 ? Dir.RIGHT : Dir.LEFT,
			< 0 => row >= 0 ? Dir.DOWN : Dir.UP,
			_ => Dir.UP,
		};
	}

	/// <summary>Appears or disappears by a frame. Is it still there?</summary>
	private bool Fade()
	{
		if (fade_ < 0)
		{
			fade_ = (fade_ - 1) % FADE_LENGTH;
			if (fade_ == 0)
			{
				Vanish();
				return false;
			}
		}
		else if (fade_ > 0)
			fade_ = (fade_ + 1) % FADE_LENGTH;
		if (fade_ == 0 && IsAtExit())
			fade_ = -1;
		return true;
	}

	private bool IsAtExit()
	{
		if (task_.First is not { F: [var x, var y, ..] } move || move.Id != WorldTaskController.ID_MOVE
			|| move.Next?.Id != WorldTaskController.ID_REMOVE)
			return false;
		float dx = x - Position.X;
		float dy = y - Position.Y;
		return dx * dx + dy * dy < FADE_DISTANCE * FADE_DISTANCE;
	}

	private void UpdateAura()
	{
		if (home_ == null || TopOwner != this || GetCharacter() is not { auraFrame_: > 0 } character)
			return;
		character.auraFrame_--;
		if (character.auraFrame_ == 0)
			character.auraFrame_ = AURA_LENGTH;
	}

	/// <summary>One frame of what it has to do. False if that failed.</summary>
	private bool DoTasks()
	{
		int taskId = NONE;
		try
		{
			taskId = task_.FirstId;
			if (task_.First.Count > PATIENCE)
				throw new TimeoutException($"{task_.First}");
			task_.Update();
			if (type_ == TYPE_CUSTOMER && home_ != null && group_ != null && IsGroupOwner && IsDayOver() && !group_.CheckToSleep())
				Interrupt();
			return true;
		}
		catch (Exception e)
		{
			GiveUp(e, taskId);
			return false;
		}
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

	private void StopAll()
	{
		ClearTask();
		ClearQueue();
		ClearVisit();
	}

	/// <summary>Parts from whom it talks to.</summary>
	private void LeavePartner()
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
