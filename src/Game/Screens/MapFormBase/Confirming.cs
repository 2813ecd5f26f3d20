using data;
using map;
using ui;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace form;

// The player confirms what he builds, moves or removes. What is refused costs nothing.
public partial class MapFormBase
{
	private const string NO_PLACE = "そこには建てられません";
	protected const string NO_MONEY = "お金が足りません";

	/// <summary>For how long the price isn't shown again where something was just built.</summary>
	private const int BUILD_EFFECT_TIME = 40;

	/// <summary>Builds the model at the cursor, or puts down there what is carried.</summary>
	public void BuildRun() => BuildRun(GetCursorLocation());

	/// <param name="submoney">Does the player pay for it?</param>
	/// <inheritdoc cref="BuildRun()"/>
	public void BuildRun(Location loc, bool submoney = true)
	{
		BuildBefore();
		int price = replaceFrom_.IsEmpty ? buildModel_.GetBuildPrice() : buildModel_.GetReplacePrice();
		if (replaceFrom_.IsEmpty)
			PutUp(buildModel_, loc, buildFrame_);
		else
			Move(Carried, loc, buildFrame_);
		if (submoney)
			apdat_.SubMoney(price);
		apdat_.PlaySe(R.Sound.SECCHI);
		BuildAfter();
	}

	/// <summary>Comes before each change that the player makes.</summary>
	public void BuildBefore() => AppData.oldNinki_ = apdat_.map_.GetNinnki();

	/// <summary>Comes after each change that the player has made.</summary>
	public void BuildAfter()
	{
		if (buildModel_ != null)
			buildModel_.new_ = false;
		map_.Clean();
		map_.UpdateBrightness();
		map_.UpdateWay();
		map_.ClearCacheValue();
		world_.Refresh();
		UpdateBuildPermission();
		constructBlinkWait_ = BLINK_TIME;
		if (AppData.oldNinki_ < apdat_.map_.GetNinnki())
			AppData.ninkiUPEffectFrame_ = 0;
	}

	/// <summary>Does what the player has chosen.</summary>
	protected virtual void Confirm()
	{
		if (!buildRoadStart_.IsEmpty)
			ConfirmRange();
		else if (GetCursorChip() is { } chip)
			Confirm(chip);
	}

	/// <summary>Says why something can't go to a cell, or can't be paid.</summary>
	/// <returns>May it be done?</returns>
	protected bool Check(MapChip chip, int price)
	{
		string refusal = !buildPermissions_[chip.Yi][chip.Xi] ? NO_PLACE : !apdat_.CheckMoney(price) ? NO_MONEY : null;
		if (refusal != null)
			Push(LT(refusal));
		return refusal == null;
	}

	/// <summary>The player has built a facility.</summary>
	protected abstract void OnBuilt(Building facility);

	/// <summary>Removes what is on a cell.</summary>
	protected abstract void Remove(MapChip chip);

	/// <summary>Takes up what is on a cell, to be moved.</summary>
	protected virtual void PickUp(MapChip chip)
	{
		if (!CanReplace(chip))
			return;
		Hold((MapChip)chip.Building.Mapchip);
		ReplaceMode(chip);
	}

	/// <summary>What is carried stays where it stood, wherever the player has taken hold of it.</summary>
	/// <param name="anchor">Its last cell.</param>
	protected void Hold(MapChip anchor)
	{
		Point center = anchor.GetCenter();
		replaceOffset_ = new Point(center.X - world_.Cursor.X, center.Y - anchor.GetFloorHeight() - world_.Cursor.Y, 0);
	}

	private void Confirm(MapChip chip)
	{
		if (state_ == STATE_BUILD)
			Build(chip);
		else if (state_ == STATE_BUILD_RANGE)
			buildRoadStart_ = new Location(chip.Xi, chip.Yi, 0);
		else if (state_ == STATE_REPLACE && buildModel_ == null)
			PickUp(chip);
		else if (state_ == STATE_REPLACE)
			PutDown(chip);
		else if (buildPermissions_[chip.Yi][chip.Xi] && chip.Check(ChipModel.FLAG_CONTINUE))
			(destructRoadModel_, buildRoadStart_) = (chip.ModelId, new Location(chip.Xi, chip.Yi, 0));
		else if (buildPermissions_[chip.Yi][chip.Xi])
			Remove(chip);
	}

	private void Build(MapChip chip)
	{
		ChipModel model = buildModel_;
		if (!Check(chip, model.GetBuildPrice()))
			return;
		BuildRun(new Location(chip.Xi, chip.Yi, 0));
		RememberBuilt(chip);
		if (model.IsStock() && model.SubStockNum(1, false) == 0)
			EndEdit();
		OnBuilt((Building)chip.Building);
	}

	/// <summary>For a moment the bar doesn't say that nothing else can go there.</summary>
	protected void RememberBuilt(MapChip chip) => (buildEffectX_, buildEffectY_, buildEffectWait_) = (chip.Xi, chip.Yi, BUILD_EFFECT_TIME);

	/// <summary>Where it stood, it only costs something when it was turned.</summary>
	private void PutDown(MapChip chip)
	{
		ModelCore core = buildModel_.Core;
		bool isBack = (chip.Xi, chip.Yi) == (replaceFrom_.Xi, replaceFrom_.Yi) && core.GetRotation(chip.Frame) == core.GetRotation(buildFrame_);
		if (!isBack)
		{
			if (!Check(chip, buildModel_.GetReplacePrice()))
				return;
			BuildRun(new Location(chip.Xi, chip.Yi, 0));
		}
		else
			apdat_.PlaySe(R.Sound.SECCHI);
		PutBack();
	}
}
