using System.Collections.Generic;
using data;
using map;
using map.effect;
using zorva.vessa.type;

namespace form;

// Removing things. What was in stock returns there.
public partial class GameForm
{
	protected override void Remove(MapChip chip)
	{
		int price = GetRemovalPrice(chip);
		if (GetRefusal(chip, price) is { } refusal)
		{
			Push(LT(refusal));
			return;
		}
		// One of them may cost more than all that stands on the camp.
		if (chip.Model.type_ == ChipModel.TYPE_JAMAMONO)
		{
			AskToClear(chip);
			return;
		}
		BuildBefore();
		if (GetPlot(chip) is { } plot)
			RemovePlot(plot);
		else if (chip.Building is Building facility)
			RemoveFacility(facility);
		else
			Dig(chip);
		apdat_.SubMoney(price);
		EndRemoval();
	}

	/// <summary>Bridges and waterfalls go with the river, and terraces with what stands on them.</summary>
	protected override void Dig(ChipModel model, List<MapChip> cells)
	{
		BuildBefore();
		if (model.type_ == ChipModel.TYPE_SAKA)
		{
			LevelOut(map_.TraverseDestructSakaChip(cells, model));
			return;
		}
		if (model.type_ == ChipModel.TYPE_MIZU)
		{
			foreach (MapChip chip in cells)
			{
				if (chip is { ModelId: ChipModel.ID_HASHI or ChipModel.ID_IWABA, Building: Building bridge })
					TakeDown(bridge);
				else if (chip.Model.type_ == ChipModel.TYPE_TAKI)
					Dig(chip);
			}
		}
		base.Dig(model, cells);
	}

	/// <summary>Opens the window about an obstacle, which tells what it costs to clear it.</summary>
	private void AskToClear(MapChip chip) => Push(SubForm.MakeFacilityInfo(chip), answer =>
	{
		if (answer.result_ != -1)
			ClearObstacle(chip);
	});

	/// <summary>Clears an obstacle, for which the window about it was asked.</summary>
	private void ClearObstacle(MapChip chip)
	{
		int price = GetRemovalPrice(chip);
		if (!apdat_.CheckMoney(price))
		{
			Push(LT(Placement.NO_MONEY));
			return;
		}
		BuildBefore();
		RemoveFacility((Building)chip.Building);
		apdat_.SubMoney(price);
		if (state_ == STATE_DESTRUCT)
			DestructMode();
		apdat_.PlaySe(R.Sound.TEKKYO);
		BuildAfter();
	}

	protected override int GetRemovalPrice(MapChip chip) => GetPlot(chip)?.data_.GetRemovalPrice()
		?? (chip.Building is Building obstacle && obstacle.IsJamamono() ? obstacle.GetRemovalCost() : base.GetRemovalPrice(chip));

	/// <returns>Null when it may be removed.</returns>
	private string GetRefusal(MapChip chip, int price) =>
		!apdat_.CheckMoney(price) ? Placement.NO_MONEY
		: map_.IsSyoutaiKukaku(chip) ? "ツアー予定地のため\n撤去できません。"
		: chip.Model.type_ == ChipModel.TYPE_KANRIGOYA && map_.GetBuildingList2(ChipModel.TYPE_KANRIGOYA).Count == 1
			? "管理小屋は1個以上設置されていなくてはいけません。"
			: null;

	/// <summary>What grew under it comes to light.</summary>
	private void RemoveFacility(Building facility)
	{
		ShowSmoke((MapChip)facility.Mapchip);
		TakeDown(facility);
		if (ChipModel.Find(facility.syokubutsuId_) is not { } plant)
			return;
		map_.Build(plant.id_, facility.xi_, facility.yi_, false);
		if (plant.state_ == ChipModel.STATE_FINDED)
			apdat_.AddHistory(Replace(LT("<co=255,255,84><0></co>がありました!!"), LT(plant.name_)), null, 0, 0);
		else
			Push(SubForm.MakeNewFacility(plant, 1));
	}

	protected override void ShowSmoke(MapChip chip, int wait = 0)
	{
		Point center = chip.GetCenter();
		MyEffect.AddSmoke(center.X, center.Y, chip.GetGroundHeight(), wait);
	}
}
