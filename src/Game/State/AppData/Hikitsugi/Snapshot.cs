/*
 * Turns the finished game's money, points and table rows into plain numbers, which Serialize
 * writes and from which Apply gives a new game what was chosen. Each list is built anew, so
 * another call replaces the earlier result. The order inside an entry must match the patterns in
 * Apply's helpers.
 */
using System.Collections.Generic;
using System.Linq;
using data;

namespace ui;

public partial class AppData
{
	public partial class Hikitsugi
	{
		/// <summary>Takes down what the game that was just finished leaves.</summary>
		public void MakeHikitsugiData()
		{
			money_ = S.Money;
			(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_) = (S.KenkyuuPt0, S.KenkyuuPt1, S.KenkyuuPt2, S.KenkyuuPt3);
			machi_ = [.. from town in Rows(MachiData.data) select (int[])[town.id_, town.state_, town.fan_, town.level_, town.exp_]];

			// Both lists below come from this one array, because ApplyBelongings pairs them by
			// position.
			Character[] people = [.. Rows(Character.data).Where(static chara => chara.type_ == Character.TYPE_CHARACTER)];
			customers_ = [.. from chara in people select (int[])[chara.id_, chara.state_, chara.manzokuNum_, chara.manzoku_]];
			customersSyozihin_ = [.. from chara in people select (int[])[.. chara.syozi_.Select(static goods => goods.id_)]];

			chips_ =
			[
				.. from model in Rows(ChipModel.data)
					where model.state_ == ChipModel.STATE_FINDED && model.Check(ChipModel.FLAG_BUILD_ENABLE)
					select (int[])
					[
						model.id_, model.state_, CountAll(model), model.Level,
						model.ItemBonusParam0, model.ItemBonusParam1, model.ItemBonusParam2, model.ItemBonusParam3,
					],
			];
			// The type pattern binds before &&, so items of either type need stock to be kept.
			items_ =
			[
				.. from item in Rows(ItemData.data)
					where item.type_ is ItemData.TYPE_SYOUHI or ItemData.TYPE_ITTEI_KIKAN && item.stock_ > 0
					select (int[])[item.id_, item.state_, item.stock_],
			];
			urimono_ = [.. from goods in Rows(UrimonoData.data) select (int[])[goods.id_, goods.state_, goods.Level, goods.Exp]];
		}

		private static IEnumerable<T> Rows<T>(T[] table) => table.Where(static row => row != null);

		/// <summary>How many there are of a model: in stock, on the camp and in the shop.</summary>
		private static int CountAll(ChipModel model)
		{
			AppData hub = GetInstance();
			// With 2 in stock, 3 on the camp and 1 in the shop this gives 6, which ApplyModel adds
			// to the new stock, up to haveMax_.
			return model.GetStockNum() + hub.map_.modelTable_[model.id_].Count + hub.mapShop_.modelTable_[model.id_].Count;
		}
	}
}
