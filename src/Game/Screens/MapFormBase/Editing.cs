using System;
using data;
using map;
using zorva.framework.form;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What the player is about to build, move or remove.
public partial class MapFormBase
{
	// The buttons below what he builds.
	public const int BUILDCMD_OK = 0;
	public const int BUILDCMD_ROT = 1;
	public const int BUILDCMD_BACK = 2;

	public static readonly int[] GetBuildCommand2 = [BUILDCMD_OK, BUILDCMD_BACK];
	public static readonly int[] GetBuildCommand3 = [BUILDCMD_OK, BUILDCMD_ROT, BUILDCMD_BACK];

	/// <summary>Half of the time in which what is placed shows itself, and then its cells.</summary>
	private const int BLINK_TIME = 10;

	/// <summary>How many cells further away a place is proposed, rather than one that lies across a path.</summary>
	private const int PATH_DETOUR = 8;

	/// <summary>What the player builds, moves or removes, and where. At other times it is only the cell that he points at.</summary>
	public Placement Placed { get; private set; }

	/// <summary>Runs from 0 to 19 while something is placed: in the first half it shows itself, in the second its cells.</summary>
	public int constructBlinkWait_;

	// The cell that was built on last, and whether the cursor is still there. Then nobody has to hear that nothing else can go there.
	public int buildEffectX_;
	public int buildEffectY_;
	public bool buildEffectWait_;

	/// <summary>Can what is being placed be turned?</summary>
	private bool CanRotate => IsPlacing && Placed.CanTurn;

	/// <summary>Begins to build a model.</summary>
	/// <param name="buildFrame">-1 for its own.</param>
	public bool BuildMode(ChipModel model, int buildFrame) => BeginEdit(
		model.Check(ChipModel.FLAG_CONTINUE) ? STATE_BUILD_RANGE : STATE_BUILD, model, buildFrame == -1 ? model.frame_ : buildFrame, Location.Null);

	/// <summary>Begins to move things.</summary>
	/// <param name="from">The first one; null to let the player choose.</param>
	public bool ReplaceMode(MapChip from)
	{
		ZvMapChip anchor = from?.Building?.Mapchip ?? from;
		return anchor == null
			? BeginPick(STATE_REPLACE)
			: BeginEdit(STATE_REPLACE, from.Model, from.Frame, new Location(anchor.Xi, anchor.Yi, 0));
	}

	/// <summary>Begins to remove things.</summary>
	public bool DestructMode() => BeginPick(STATE_DESTRUCT);

	/// <summary>Turns what is being placed.</summary>
	public void Rotate()
	{
		if (!CanRotate)
			return;
		Placed.Turn();
		constructBlinkWait_ = 0;
		UpdateBuildPermission();
	}

	/// <summary>The buttons below what is being placed or chosen; null before something is, and for those who play with keys.</summary>
	public int[] GetBuildCommand() =>
		pad_.IsKeyMode() || IsPicking && GetCursorChip() == null ? null
		: IsPlacing && state_ != STATE_REPLACE || CanRotate ? GetBuildCommand3
		: GetBuildCommand2;

	[Obsolete("Nothing in the game calls this. ChipModel.GetSize has it.")]
	public Size GetSize(ChipModel model, int frame) => model.GetSize(frame);

	/// <summary>Forgets what was being edited, and begins with something else.</summary>
	/// <param name="model">What is placed, or null.</param>
	/// <param name="from">Where it was taken from; empty when it is new.</param>
	/// <param name="plot">The kind of a site, or null.</param>
	protected bool BeginEdit(Id state, ChipModel model, int frame, Location from, KukakuData plot = null)
	{
		bool isFirst = state_ == STATE_MAIN;
		if (isFirst)
			world_.ResetCursor();
		Placed.Begin(model, plot, frame, from);
		knownPrice_ = model == null ? 0 : Placed.Price;
		catchHuman_ = null;
		constructBlinkWait_ = 0;
		buildEffectWait_ = false;
		// What was clicked before meant something else.
		press_ = new Press(Press.Aims.Nothing, Point.Null, 0, 0);
		restEnd_ = update_ + CLICK_REST;
		ChangeState(state);
		UpdateBuildPermission();
		if (isFirst && model != null)
			SeekPlace();
		world_.Refresh();
		return true;
	}

	/// <summary>Lets the player choose something. Without a cursor nothing is chosen at first: in the middle mostly stands what is newest.</summary>
	private bool BeginPick(Id state)
	{
		BeginEdit(state, null, 0, Location.Null);
		Placed.Seek(IsKeyMode());
		return true;
	}

	/// <summary>Leaves the map as it is and lets time pass again.</summary>
	protected void EndEdit()
	{
		Placed.Begin(null, null, 0, Location.Null);
		Placed.Seek(true);
		editedFrame_ = frame_;
		ChangeState(STATE_MAIN);
		world_.Refresh();
		apdat_.CheckHints();
	}

	/// <summary>What is placed first appears on the nearest place where it may stand, and rather somewhat further away than across a path.</summary>
	private void SeekPlace()
	{
		Location from = GetCursorLocation();
		Location nearest = Location.Null;
		int best = int.MaxValue;
		for (int yi = 0; yi < Placed.Permissions.Length; yi++)
		{
			for (int xi = 0; xi < Placed.Permissions[yi].Length; xi++)
			{
				(int dx, int dy) = (xi - from.Xi, yi - from.Yi);
				int distance = dx * dx + dy * dy;
				if (!Placed.Permissions[yi][xi] || distance >= best)
					continue;
				if (IsAcrossPath(Placed.GetCells(xi, yi)))
					distance += PATH_DETOUR * PATH_DETOUR;
				if (distance < best)
					(nearest, best) = (new Location(xi, yi, 0), distance);
			}
		}
		if (best is 0 or int.MaxValue)
			return;
		Placed.MoveTo(nearest);
		// The player goes where he saw room before he opened the list, if he saw any.
		if (IsKeyMode() || !IsEditedInView())
			world_.Camera.Center = world_.Cursor;
		else
			BringIntoView();
	}

	private bool IsAcrossPath(Rect cells)
	{
		for (int yi = cells.Y; yi < cells.Bottom; yi++)
			for (int xi = cells.X; xi < cells.Right; xi++)
				if (map_.Mapchips[yi][xi].Model?.id_ == ChipModel.ID_MICHI)
					return true;
		return false;
	}

	/// <summary>Reads what the player does in these states.</summary>
	private void UpdateEdit()
	{
		Location cursor = GetCursorLocation();
		buildEffectWait_ &= (cursor.Xi, cursor.Yi) == (buildEffectX_, buildEffectY_);
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Confirm();
		else if (ZvSoftLabel.CANCEL.IsPush())
			ForgetCorner();
		else if (ZvSoftLabel.MODORU.IsPush())
			GoBack();
	}

	/// <summary>Puts back what is carried, or leaves editing.</summary>
	private void GoBack()
	{
		if (Placed.IsCarried)
			ReplaceMode(null);
		else
			EndEdit();
	}

	/// <summary>The player begins a rectangle anew, if he wants one at all.</summary>
	private void ForgetCorner()
	{
		if (state_ == STATE_DESTRUCT)
			DestructMode();
		else
			Placed.Corner = Location.Null;
	}
}
