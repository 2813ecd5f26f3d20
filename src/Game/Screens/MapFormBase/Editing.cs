using zorva.framework.form;
using System;
using data;
using map;
using zorva.framework.map;
using zorva.framework.map.data;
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

	/// <summary>What is being built or carried, or null.</summary>
	public ChipModel buildModel_;
	public int buildFrame_;

	/// <summary>Where it was taken from when it is carried; else empty.</summary>
	public Location replaceFrom_ = Location.Null;

	/// <summary>The first corner of the rectangle that is being chosen; empty without one.</summary>
	public Location buildRoadStart_ = Location.Null;

	/// <summary>The model that is removed from that rectangle.</summary>
	public int destructRoadModel_;

	/// <summary>Runs from 0 to 19 while something is placed: in the first half it shows itself, in the second its cells.</summary>
	public int constructBlinkWait_;

	// The cell that was built on last, and for how many frames its price isn't shown again as long as the cursor stays there.
	public int buildEffectX_;
	public int buildEffectY_;
	public int buildEffectWait_;

	/// <summary>Can what is being placed be turned?</summary>
	protected virtual bool CanRotate => (state_ == STATE_BUILD || state_ == STATE_REPLACE) && buildModel_?.Core.CheckRotate() == true;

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
			? BeginEdit(STATE_REPLACE, null, 0, Location.Null)
			: BeginEdit(STATE_REPLACE, from.Model, GetCarriedFrame(from), new Location(anchor.Xi, anchor.Yi, 0));
	}

	/// <summary>Begins to remove things.</summary>
	public bool DestructMode() => BeginEdit(STATE_DESTRUCT, null, 0, Location.Null);

	/// <summary>Turns what is being placed.</summary>
	public virtual void Rotate()
	{
		if (CanRotate)
			Turn(GetNextFrame(buildModel_.Core, buildFrame_));
	}

	/// <summary>The buttons below what is being placed; null for those who play with keys.</summary>
	public int[] GetBuildCommand() =>
		pad_.IsKeyMode() ? null : IsPlacing && state_ != STATE_REPLACE || CanRotate ? GetBuildCommand3 : GetBuildCommand2;

	public Size GetSize(ChipModel model, int frame) => model.GetSize(frame);

	/// <summary>How it looks while it is carried.</summary>
	protected virtual int GetCarriedFrame(MapChip from) => from.Frame;

	/// <summary>Forgets what was being edited, and begins with something else.</summary>
	/// <param name="model">What is placed, or null.</param>
	/// <param name="from">Where it was taken from; empty when it is new.</param>
	protected virtual bool BeginEdit(Id state, ChipModel model, int frame, Location from)
	{
		bool isFirst = state_ == STATE_MAIN;
		if (isFirst)
			world_.ResetCursor();
		(buildModel_, buildFrame_) = (model, frame);
		(replaceFrom_, buildRoadStart_) = (from, Location.Null);
		(onTouchChip_, catchHuman_, lastTap_) = (null, null, Point.Null);
		(constructBlinkWait_, isBuildTrack_) = (0, false);
		ChangeState(state);
		UpdateBuildPermission();
		if (isFirst && model != null)
			SeekPlace();
		world_.Refresh();
		return true;
	}

	/// <summary>Shows what is being placed in another frame.</summary>
	protected virtual void Turn(int frame)
	{
		buildFrame_ = frame;
		constructBlinkWait_ = 0;
		UpdateBuildPermission();
	}

	/// <summary>The frame that faces the next direction that a model has.</summary>
	protected static int GetNextFrame(ModelCore core, int frame)
	{
		int direction = core.GetRotation(frame);
		for (int i = 1; direction != -1 && i <= Dir.END; i++)
		{
			int next = core.GetRotationFrame((direction + i) % Dir.END);
			if (next != -1)
				return next;
		}
		return frame;
	}

	/// <summary>Leaves the map as it is and lets time pass again.</summary>
	protected virtual void EndEdit()
	{
		replaceOffset_ = default;
		buildRoadStart_ = Location.Null;
		ChangeState(STATE_MAIN);
		world_.Refresh();
	}

	/// <summary>What is placed first appears on the nearest place where it may stand, and rather somewhat further away than across a path.</summary>
	private void SeekPlace()
	{
		Location from = GetCursorLocation();
		Location nearest = Location.Null;
		int best = int.MaxValue;
		for (int yi = 0; yi < buildPermissions_.Length; yi++)
		{
			for (int xi = 0; xi < buildPermissions_[yi].Length; xi++)
			{
				(int dx, int dy) = (xi - from.Xi, yi - from.Yi);
				int distance = dx * dx + dy * dy;
				if (!buildPermissions_[yi][xi] || distance >= best)
					continue;
				if (IsAcrossPath(GetPlacedCells(xi, yi)))
					distance += PATH_DETOUR * PATH_DETOUR;
				if (distance < best)
					(nearest, best) = (new Location(xi, yi, 0), distance);
			}
		}
		if (best is 0 or int.MaxValue)
			return;
		Point center = map_.GetCellCenter(nearest);
		world_.SetCursor(center.X, center.Y - map_.GetCellHeight(nearest.Xi, nearest.Yi));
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
		buildEffectWait_ = (cursor.Xi, cursor.Yi) == (buildEffectX_, buildEffectY_) ? Math.Max(buildEffectWait_ - 1, 0) : 0;
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Confirm();
		else if (ZvSoftLabel.CANCEL.IsPush())
			buildRoadStart_ = Location.Null;
		else if (ZvSoftLabel.MODORU.IsPush())
			GoBack();
	}

	/// <summary>Puts back what is carried, or leaves editing.</summary>
	protected virtual void GoBack()
	{
		if (replaceFrom_.IsEmpty)
			EndEdit();
		else
			PutBack();
	}

	protected void PutBack()
	{
		replaceOffset_ = default;
		ReplaceMode(null);
	}
}
