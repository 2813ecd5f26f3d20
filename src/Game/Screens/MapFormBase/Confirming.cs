using System;
using data;
using map;
using ui;
using zorva.framework.map.data;
using zorva.vessa.type;

namespace form;

// The player confirms what he builds, moves or removes. What is refused costs nothing.
public partial class MapFormBase
{
	/// <summary>What it costs to put down what the player has in his hand, as far as he knows.</summary>
	private int knownPrice_;

	/// <summary>Builds the model at the cursor, or puts down there what is carried.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void BuildRun() => BuildRun(GetCursorLocation());

	/// <param name="submoney">Does the player pay for it?</param>
	/// <inheritdoc cref="BuildRun()"/>
	public void BuildRun(Location loc, bool submoney = true)
	{
		BuildBefore();
		int price = Placed.Price;
		if (Placed.Facility is { } carried)
			Move(carried, loc, Placed.Frame);
		else
			PutUp(Placed.Model, loc, Placed.Frame);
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
		if (Placed.Model is { } model)
			model.new_ = false;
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
	protected void Confirm()
	{
		// Clicks on what was just built do nothing, but each of them makes the rest longer: none of the next ones means the cells behind it.
		if (update_ < restEnd_ && !buildEffectWait_)
			return;
		// Whoever builds a row with keys needn't wait for the next one.
		restEnd_ = canvas_.KeysUsedLast && IsPlacing ? 0 : update_ + CLICK_REST;
		if (buildEffectWait_)
			return;
		if (!Placed.Corner.IsEmpty)
			ConfirmRange();
		else if (GetCursorChip() is { } chip)
			Confirm(chip);
	}

	/// <summary>Says why what is being placed can't go to a cell, or can't be paid. When it has become much dearer, the player is asked.</summary>
	/// <returns>May it be done?</returns>
	protected bool Check(MapChip chip)
	{
		int price = Placed.Price;
		if (Placed.GetRefusal(chip) is { } refusal)
			Push(LT(refusal));
		// Each site is dearer than the last one. Nobody wants to be asked about all of them.
		else if (price > knownPrice_ * 3 / 2)
			Ask(LT(TIMES_THE_PRICE, price / Placed.UsualPrice) + "\n" + LT("設置しますか？"), () =>
			{
				knownPrice_ = price;
				Confirm(chip);
			});
		else
			return true;
		return false;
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
		ReplaceMode(chip);
		Hold();
	}

	/// <summary>What is carried stays where it stood, wherever the player has taken hold of it. The cursor goes to its last cell.</summary>
	protected void Hold()
	{
		Placed.MoveTo(Placed.From);
		if (IsKeyMode())
			StartCatch3(world_.Cursor);
	}

	/// <summary>Does on a cell what the player has chosen.</summary>
	protected virtual void Confirm(MapChip chip)
	{
		if (state_ == STATE_BUILD)
			Build(chip);
		else if (state_ == STATE_BUILD_RANGE)
			Placed.Corner = new Location(chip.Xi, chip.Yi, 0);
		else if (state_ == STATE_REPLACE && Placed.IsEmpty)
			PickUp(chip);
		else if (state_ == STATE_REPLACE)
			PutDown(chip);
		else if (Placed.Permissions[chip.Yi][chip.Xi] && chip.Check(ChipModel.FLAG_CONTINUE))
		{
			Placed.Begin(chip.Model, null, 0, Location.Null);
			Placed.Corner = new Location(chip.Xi, chip.Yi, 0);
		}
		else if (Placed.Permissions[chip.Yi][chip.Xi])
			Remove(chip);
	}

	private void Build(MapChip chip)
	{
		ChipModel model = Placed.Model;
		if (!Check(chip))
			return;
		BuildRun(new Location(chip.Xi, chip.Yi, 0));
		RememberBuilt(chip);
		if (model.IsStock() && model.SubStockNum(1, false) == 0)
			EndEdit();
		OnBuilt((Building)chip.Building);
	}

	/// <summary>What is placed next lies on what was just built.</summary>
	protected void RememberBuilt(MapChip chip) => (buildEffectX_, buildEffectY_, buildEffectWait_) = (chip.Xi, chip.Yi, true);

	/// <summary>Where it stood, it only costs something when it was turned.</summary>
	private void PutDown(MapChip chip)
	{
		ModelCore core = Placed.Model.Core;
		bool isBack = (chip.Xi, chip.Yi) == (Placed.From.Xi, Placed.From.Yi) && core.GetRotation(chip.Frame) == core.GetRotation(Placed.Frame);
		if (!isBack)
		{
			if (!Check(chip))
				return;
			BuildRun(new Location(chip.Xi, chip.Yi, 0));
		}
		else
			apdat_.PlaySe(R.Sound.SECCHI);
		ReplaceMode(null);
	}
}
