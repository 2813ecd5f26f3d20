using data;
using game;
using map;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The shop from inside. While it is open, the camp goes on, too.</summary>
public partial class ShopForm : MapFormBase
{
	/// <summary>The player watches how the shop comes to another town.</summary>
	public static readonly Id STATE_CHANGE_MACHI = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	// The frames of a move in which the customers go, and in which it is over.
	private const int MOVING_OUT = 10;
	private const int MOVED = 20;

	private static int nakigoeInterval_ = 120;

	/// <summary>For how many frames the story waits.</summary>
	public int stopCheckEventFrame_;

	protected override ref int Silence => ref nakigoeInterval_;

	protected override bool IsWatching => base.IsWatching || state_ == STATE_CHANGE_MACHI;

	public override bool Init()
	{
		base.Init();
		// It may open because the shop moves.
		if (state_ != STATE_CHANGE_MACHI)
			ChangeState(STATE_MAIN);
		Open(apdat_.worldShop_, apdat_.mapShop_);
		PlaceCursor();
		EventData.data[EventData.ID_NEWGAME].CheckAndExecute(null, null);
		map_.UpdateBrightness();
		autoPick_ = false;
		TakeLand();
		return true;
	}

	/// <summary>Shows how the shop comes to another town.</summary>
	public void ChangeMachi()
	{
		catchHuman_ = null;
		frame_ = 0;
		ChangeState(STATE_CHANGE_MACHI);
	}

	/// <summary>While the player builds, he sees over the flowers.</summary>
	protected override void OnChangeState(int before)
	{
		base.OnChangeState(before);
		world_?.Refresh();
	}

	protected override void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
		base.OnUpdateSoftLabel(ref softL, ref softR);
		if (state_ == STATE_MAIN)
			softL = Soft.CAMP;
	}

	protected override void UpdateState(int pass)
	{
		if (state_ == STATE_CHANGE_MACHI)
			MoveOn();
		if (autoPick_)
			SweepTips();
		base.UpdateState(pass);
		apdat_.lastCursorPosShop_ = world_.Cursor;
	}

	protected override bool HoldStory()
	{
		if (stopCheckEventFrame_ <= 0)
			return false;
		stopCheckEventFrame_--;
		return true;
	}

	protected override void ReadScreenKeys()
	{
		if (!Soft.CAMP.IsPush())
			return;
		StopFollowing();
		formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
	}

	/// <summary>The customers stay behind.</summary>
	private void MoveOn()
	{
		if (frame_ == MOVING_OUT)
			foreach (Human2 customer in world_.GetObjects<Human2>())
				customer.Dispose();
		if (frame_ >= MOVED)
			ChangeState(STATE_MAIN);
	}

	/// <summary>The cursor is where the player left it, and at first in the middle of the room that he can use.</summary>
	private void PlaceCursor()
	{
		Point last = apdat_.lastCursorPosShop_;
		if (!last.IsEmpty && map_.GetMapChip(last.X, last.Y) != null)
		{
			world_.SetCursor(last.X, last.Y);
			return;
		}
		Rect room = map_.GetRezidentRect();
		Point middle = (map_.GetCellCenter(room.Left, room.Top) + map_.GetCellCenter(room.Right - 1, room.Bottom - 1)) / 2;
		// What stands at the back is as high as a cell or more.
		world_.SetCursor(middle.X, middle.Y - GameMap.SIZE_H);
	}
}
