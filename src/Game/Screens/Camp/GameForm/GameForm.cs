using data;
using game;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The camp. While it is open, the whole game goes on.</summary>
public partial class GameForm : MapFormBase
{
	public static readonly Id STATE_BUILD_KUKAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id STATE_REPLACE_KUKAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>The player says where the guest of a tour shall stay.</summary>
	public static readonly Id STATE_SELECT_SYOUTAIKYAKU = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>Is it shown what all sites offer?</summary>
	public bool showBuildInfo_;

	internal override bool IsEditing => base.IsEditing || IsEditingPlot;

	public override bool Init()
	{
		base.Init();
		ChangeState(STATE_MAIN);
		Open(apdat_.world_, apdat_.map_);
		PlaceCursor();
		EventData.data[EventData.ID_NEWGAME].CheckAndExecute(null, null);
		map_.UpdateBrightness();
		AppData.oldNinki_ = map_.GetNinnki();
		TakeRequests();
		apdat_.map_.Clean();
		apdat_.mapShop_.Clean();
		return true;
	}

	public override bool Update()
	{
		Human.DRAW_COUNTER = 0;
		(S.CursorX, S.CursorY) = (world_.Cursor.X, world_.Cursor.Y);
		base.Update();
		UpdateFish();
		return true;
	}

	protected override void OnChangeState(int before)
	{
		base.OnChangeState(before);
		showBuildInfo_ = false;
	}

	/// <summary>While the player builds, a key tells more about the sites.</summary>
	protected override void OnUpdateSoftLabel(ref int softL, ref int softR, ref int softM)
	{
		if (state_ == STATE_MAIN && apdat_.IsOpenShop)
			softL = Soft.SHOP;
		else if (IsEditing && IsKeyMode())
			softM = Soft.INFO;
		else if (IsEditing)
			softL = Soft.INFO;
	}

	protected override void UpdateState(int pass)
	{
		if (Soft.INFO.IsPush())
			showBuildInfo_ = !showBuildInfo_;
		if (state_ == STATE_SELECT_SYOUTAIKYAKU)
			UpdateTour();
		else
			base.UpdateState(pass);
		apdat_.lastCursorPos_ = world_.Cursor;
	}

	protected override void ReadScreenKeys()
	{
		if (Soft.SHOP.IsPush())
			formMan_.ChangeCurrentForm(apdat_.frmShop_, false);
	}

	/// <summary>Glides to a cell, and opens the screen first if it isn't open.</summary>
	public void StartCatchChip(MapChip chip)
	{
		FormManager forms = FormManager.GetInstance();
		if (forms.GetFormIndex(this) >= 0)
		{
			StartCatch(chip);
			return;
		}
		AppData.to_catch_mapchip_ = chip;
		forms.ChangeCurrentForm(this, false);
	}

	/// <summary>The cursor is where the player left it, and in a new game below the reception.</summary>
	private void PlaceCursor()
	{
		Point last = apdat_.lastCursorPos_;
		if (!last.IsEmpty && map_.GetMapChip(last.X, last.Y) != null)
			world_.SetCursor(last.X, last.Y);
		else if ((S.CursorX, S.CursorY) != (0, 0))
			world_.SetCursor(S.CursorX, S.CursorY);
		else if (map_.GetBuildingList2(ChipModel.TYPE_KANRIGOYA) is [Building reception, ..])
		{
			Point center = reception.Mapchip.GetCenter();
			world_.SetCursor(center.X, center.Y + GameMap.SIZE_H);
		}
	}

	/// <summary>Does what other screens have left to be done here.</summary>
	private void TakeRequests()
	{
		TakeLand();
		if (AppData.to_syoutai_sentaku_)
			SyoutaiMode(AppData.tmpSyoutaiData_, AppData.tmpSyoutaiSentakushi_);
		if (AppData.to_catch_mapchip_ is { } chip)
			StartCatch(chip);
		(AppData.to_syoutai_sentaku_, AppData.to_catch_mapchip_) = (false, null);
	}
}
