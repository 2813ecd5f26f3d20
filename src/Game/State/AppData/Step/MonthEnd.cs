using System;
using data;
using form;
using game;
using map;
using map.effect;

namespace ui;

// Shortly before midnight the accounts of the month are closed.
public partial class AppData
{
	private void EndMonth(int month)
	{
		if (IsOpenShop)
		{
			SendGuestsToBed();
			EmptyShop();
			RemoveEffects();
		}
		S.NennkanUriageShop += mapShop_.GetSalesMoney();
		(S.MonthRaijyousuuPre, S.MonthRaijyousuu) = (S.MonthRaijyousuu, 0);
		(S.MonthUriagePre, S.MonthUriage) = (S.MonthUriage, 0);
		monthlySales_[month] = S.MonthUriagePre;
		PayGoods();
		PayUpkeep();
		if (IsOpenShop)
			Push(new SubForm(SubForm.TYPE_GETSUMATSU_GAMEN));
	}

	/// <summary>Guests without a place for the night leave.</summary>
	private void SendGuestsToBed()
	{
		Human[] humans = world_.GetObjects<Human>();
		for (int i = humans.Length - 1; i >= 0; i--)
		{
			Human owner = humans[i];
			if (owner.type_ != Human.TYPE_CUSTOMER || owner.group_?.Owner != owner)
				continue;
			Building bed = (owner.flag_ & Human.FLAG_HIGAERI) == 0 ? owner.MyHome?.Building : null;
			owner.Stop();
			owner.ClearSyouhin(true);
			foreach (Human member in owner.group_.Humans)
			{
				if (bed == null)
					member.task_.AddRemove();
				else
					GoToBed(member, bed);
			}
		}
	}

	private static void GoToBed(Human human, Building bed)
	{
		human.Visit = bed;
		human.VisitAnime = null;
		human.VisitGroupIndex = 0;
		human.Position = bed.GetUsagePosition(0, 0);
		human.ChangeState(Human.STATE_HOME);
	}

	/// <summary>Whoever is still in the shop pays for what he has, and goes.</summary>
	private void EmptyShop()
	{
		Human2[] customers = worldShop_.GetObjects<Human2>();
		for (int i = customers.Length - 1; i >= 0; i--)
		{
			Human2 customer = customers[i];
			foreach (Character.Kounyuu purchase in customer.kago_)
			{
				long price = (long)purchase.money_ * purchase.num_;
				AddMoney(price);
				AddUriage(price);
			}
			customer.Stop();
			customer.ClearSyouhin();
			customer.task_.AddRemove();
		}
	}

	/// <summary>What they were to add is lost.</summary>
	private void RemoveEffects()
	{
		foreach (MyEffect effect in world_.GetObjects<MyEffect>())
			world_.Remove(effect);
		foreach (MyEffectShop effect in worldShop_.GetObjects<MyEffectShop>())
			worldShop_.Remove(effect);
	}

	/// <summary>Fills the shelves of which more was ordered, and all of them every three months.</summary>
	private void PayGoods()
	{
		bool all = IsShiireMonth();
		int cost = 0;
		foreach (Building building in mapShop_.buildings_)
		{
			ResetRegister(building);
			if (!IsStocked(building) || !all && !building.shiire_)
				continue;
			building.shiire_ &= all;
			int room = Math.Max(0, building.GetZaikoMax() - building.zaikoNum);
			building.SetZaiko(building.GetZaikoMax());
			// What lies there before the shop opens is a present.
			if (IsOpenShop)
				cost += building.GetShiireMoney() * room;
		}
		SubMoney(cost);
		S.NennkanShiire += cost;
		S.LastShiire = cost;
	}

	private void PayUpkeep()
	{
		int upkeep = GetTotalIzihi();
		if (upkeep > 0)
		{
			SubMoney(upkeep);
			S.NennkanIzihi += upkeep;
			popup_.Add(PopupMessage.ID_GETSUMATSU, "", Secretary, null, [S.MonthRaijyousuuPre, upkeep], null);
		}
		S.LastIzihi = upkeep;
	}

	/// <summary>Is it a shelf with goods?</summary>
	private static bool IsStocked(Building building) =>
		building.Model.category_ == ChipModel.CATEGORY_03 && building.urimono_ != null;

	private static void ResetRegister(Building building)
	{
		if (building.Model.type_ == ChipModel.TYPE_REZI && building.FindObject(building.reziId_) is { } part)
			part.Frame = 0;
	}
}
