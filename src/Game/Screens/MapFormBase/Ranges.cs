using System;
using System.Collections.Generic;
using data;
using map;

namespace form;

// Ground is laid and removed all over a rectangle.
public partial class MapFormBase
{
	/// <summary>What it costs to build all over the chosen rectangle.</summary>
	public int GetBuildPrice(ChipModel model)
	{
		int price = 0;
		foreach (MapChip chip in GetBuildRange())
			price += GetModelFor(chip, model)?.GetBuildPrice() ?? 0;
		return price;
	}

	/// <summary>Removing ground costs nothing.</summary>
	[Obsolete("Nothing in the game calls this. ChipModel.GetRemovalPrice has the price.")]
	public int GetDestructPrice(int modelNo) => 0;

	/// <summary>What is built on a cell when the player wants a model there; null for nothing.</summary>
	protected virtual ChipModel GetModelFor(MapChip chip, ChipModel model)
	{
		bool isPossible = model.Check(ChipModel.FLAG_LARGE_BUILD)
			? _isBuildPossible(model, chip.Xi, chip.Yi)
			: IsBuildPossible(model, chip.Xi, chip.Yi, -1);
		return isPossible && chip.ModelId != model.id_ ? model : null;
	}

	/// <summary>Can a model be built all over the chosen rectangle? Else the player is told why, or asked.</summary>
	protected virtual bool CanLay(ChipModel model)
	{
		if (apdat_.CheckMoney(GetBuildPrice(model)))
			return true;
		Push(LT("資金が足りません"));
		return false;
	}

	/// <summary>Removes what gives way to that.</summary>
	protected virtual void MakeRoom(MapChip chip, ChipModel model)
	{
	}

	/// <summary>Builds a model on a cell.</summary>
	protected virtual void Lay(MapChip chip, ChipModel model) => map_.Build(model.id_, chip.Xi, chip.Yi, false);

	/// <summary>The player has built on these cells.</summary>
	protected virtual void OnLaid(ChipModel model, List<MapChip> cells)
	{
	}

	/// <summary>Removes a model from some cells.</summary>
	protected virtual void Dig(ChipModel model, List<MapChip> cells)
	{
		map_.BeginUpdate();
		foreach (MapChip chip in cells)
			if (chip.ModelId == model.id_)
				Dig(chip);
		map_.EndUpdate();
		EndRemoval();
	}

	/// <summary>Something was removed, and the next thing may be.</summary>
	protected void EndRemoval()
	{
		apdat_.PlaySe(R.Sound.TEKKYO);
		DestructMode();
		BuildAfter();
	}

	private void ConfirmRange()
	{
		if (state_ == STATE_DESTRUCT)
			Dig(Placed.Model, [.. GetBuildRange()]);
		else if (CanLay(Placed.Model))
			Lay(Placed.Model);
	}

	/// <summary>Builds a model all over the chosen rectangle.</summary>
	protected void Lay(ChipModel model)
	{
		int price = GetBuildPrice(model);
		BuildBefore();
		List<(MapChip Chip, ChipModel Model)> plan = [];
		foreach (MapChip chip in GetBuildRange())
			if (GetModelFor(chip, model) is { } found)
				plan.Add((chip, found));
		foreach ((MapChip chip, ChipModel found) in plan)
			MakeRoom(chip, found);
		map_.BeginUpdate();
		foreach ((MapChip chip, ChipModel found) in plan)
			Lay(chip, found);
		map_.EndUpdate();
		apdat_.SubMoney(price);
		apdat_.PlaySe(R.Sound.SECCHI);
		BuildMode(model, -1);
		BuildAfter();
		OnLaid(model, plan.ConvertAll(static step => step.Chip));
	}
}
