using System;
using System.Linq;
using data;

namespace ui;

public partial class AppData
{
	// A finished game may name things that the tables no longer have; the new one does without them.
	public partial class Hikitsugi
	{
		/// <summary>Gives what the player chose to the game that has just begun.</summary>
		public void Apply()
		{
			S.Money += GetHikitsugiValue(ID_MONEY);
			for (int kind = 0; kind < KENKYUU_PT_EMD; kind++)
				GetInstance().AddKenkyuuPt(kind, GetHikitsugiValue(ID_KENKYUUPT), false);
			for (int i = 0; i < VALUES.Length; i++)
			{
				if (IsSelected(i) && VALUES[i].Item != -1)
					ItemData.data[VALUES[i].Item].AddStockNum(GetHikitsugiValue(i));
			}
			if (IsSelected(ID_SYOZIHIN))
				ApplyBelongings();
			if (IsSelected(ID_SYOUHINLV))
				ApplyGoods();
			chips_.ForEach(ApplyModel);
		}

		private void ApplyBelongings()
		{
			foreach ((int[] customer, int[] owned) in customers_.Zip(customersSyozihin_))
			{
				if (customer is [int id, ..] && owned != null && Character.Find(id) is { } chara)
					chara.syozi_ = [.. owned.Select(UrimonoData.Find).OfType<UrimonoData>()];
			}
		}

		private void ApplyGoods()
		{
			foreach (int[] entry in urimono_)
			{
				if (entry is [int id, _, int level, ..] && UrimonoData.Find(id) is { } goods)
					goods.Level = Math.Max(level, 1);
			}
		}

		private static void ApplyModel(int[] entry)
		{
			if (entry is not [int id, int state, int count, int level, int bonus0, int bonus1, int bonus2, int bonus3, ..]
				|| ChipModel.Find(id) is not { } model)
				return;
			if (IsSelected(ID_SHISETSULV))
				model.Level = Math.Clamp(level, 1, model.GetLevelMax());
			if (IsSelected(ID_SHISETSUITEM))
				(model.ItemBonusParam0, model.ItemBonusParam1, model.ItemBonusParam2, model.ItemBonusParam3) =
					(bonus0, bonus1, bonus2, bonus3);

			int row = Array.FindIndex(VALUES, offer => offer.Model == id);
			if (row == -1 || !IsSelected(row))
				return;
			model.stock_ = Math.Min(model.stock_ + count, model.haveMax_);
			// What is only built from stock shows in the lists once it is found.
			if (model.IsStock() && state == ChipModel.STATE_FINDED && count > 0)
				model.ChangeState(ChipModel.STATE_FINDED);
		}
	}
}
