using System;
using main;
using map;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;

namespace game;

// How it comes, walks and goes.
public abstract partial class Visitor
{
	/// <summary>Frames that somebody takes to appear or disappear.</summary>
	public const int FADE_LENGTH = 10;

	/// <summary>How near the exit somebody begins to disappear, in dots.</summary>
	private const int FADE_DISTANCE = 30;

	/// <summary>Whoever does the same for a whole day of the game won't get on any more.</summary>
	private const int PATIENCE = 24 * AppData.HOUR_SECOND * 20;

	/// <summary>From 1 up it appears, from -1 down it disappears.</summary>
	public int fade_;

	public override void OnUpdate()
	{
		if (MyConfig.UPDATE_HUMAN == 0)
			return;
		if (!Fade())
		{
			Vanish();
			return;
		}
		if (!Step())
			return;
		frame_++;
		moveFrame_ = IsMoving ? (moveFrame_ + 1) % int.MaxValue : 0;
	}

	/// <summary>The direction of the grid that a way on the screen goes.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetHumanDirect(float vx, float vy)
	{
		float column = vx + (float)GameMap.STEP_X / GameMap.STEP_Y * vy;
		float row = vy - (float)GameMap.STEP_Y / GameMap.STEP_X * vx;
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
			return (fade_ = (fade_ - 1) % FADE_LENGTH) != 0;
		if (fade_ > 0)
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
}
