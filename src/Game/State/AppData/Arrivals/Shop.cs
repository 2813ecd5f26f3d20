/*
 * Brings people to the shop map: customers who come in, and others who only walk past. Arrive
 * calls ArriveAtShop at intervals while the shop is open. Each call decides on the two separately,
 * so both, one or neither may come. Both enter through EnterShop; PassShop then marks its walker
 * as leaving and queues his whole way.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using main;
using map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace ui;

// The customers of the shop, and those who only pass it.
public partial class AppData
{
	private const int LAST_SHOPPING_HOUR = 16;
	private const int PASSING_SPEED = 100;

	// How probable it is that somebody passes, in percent, and the hours in which that begins to change.
	private const int QUIET = 5;
	private const int BUSY = 60;
	private const int MORNING_HOUR = 5;
	private const int AFTERNOON_HOUR = 17;

	private void ArriveAtShop()
	{
		if (MyConfig.UPDATE_UPDATE60 == 0)
			return;
		List<Building> entrances = mapShop_.GetBuildingList(ChipModel.ID_DEIRIGUCHI);
		List<Character> people = MachiData.data[S.SelectMachi].GetFindCustomerList2();
		// Draw gives null for an empty list, and nobody can be placed at a null entrance.
		if (entrances.Count == 0 || people.Count == 0)
			return;
		int hour = GetGameCalendar().Hour;
		if (!StayTime.IsNight && !StayTime.IsYuugata && hour <= LAST_SHOPPING_HOUR && HasRoomInShop())
		{
			// The camp's guests raise this counter too; those who only pass don't.
			CountUp(ref S.CusetmerCounter);
			GreetSometimes(EnterShop(Draw(entrances), Draw(people)));
		}
		int chance = hour < MORNING_HOUR ? BUSY
			: hour < AFTERNOON_HOUR ? Graph.Easing(QUIET, BUSY, 4, hour - MORNING_HOUR, 0)
			: Graph.Easing(BUSY, QUIET, 4, hour - AFTERNOON_HOUR, 0);
		if (Random(100) < chance)
			PassShop(entrances, Draw(entrances), Draw(people));
	}

	private bool HasRoomInShop()
	{
		// Whoever is leaving or has finished at the till takes no room, nor do passers-by, who
		// bear FLAG_EXIT from the start.
		int inside = worldShop_.GetObjects<Human2>().Count(
			static human => human.IsCustomer() && (human.flag_ & (Human2.FLAG_EXIT | Human2.FLAG_REZI_FINISH)) == 0);
		int max = GetShopMaxNum();
		// The item effect is a percentage on top: with 10 places and an effect of 20, a customer
		// may enter while fewer than 12 are inside.
		return inside < max + max * ItemData.GetItemKouka(ItemData.KOUKATYPE_1) / 100;
	}

	private Human2 EnterShop(Building entrance, Character chara)
	{
		Human2 human = new(mapShop_, Human2.TYPE_CUSTOMER, chara.id_);
		Enter(human, entrance);
		return human;
	}

	/// <summary>Somebody walks along the streets from one end of the map to another.</summary>
	private void PassShop(List<Building> entrances, Building start, Character chara)
	{
		bool leftHalf = start.xi_ < mapShop_.Width / 2;
		Human2 human = EnterShop(start, chara);
		human.flag_ |= Human2.FLAG_EXIT;

		// Null if every other entrance shares the start's column or row; then only the straight
		// way is left.
		Building end = entrances.Where(other => other.xi_ != start.xi_ && other.yi_ != start.yi_).MinBy(other => other.xi_ + other.yi_);
		if (Random(2) == 1 || end == null)
			WalkTo(leftHalf ? (mapShop_.Width - 3, start.yi_) : (start.xi_, mapShop_.Height - 3));
		else
		{
			// The corner keeps each leg on one row or column: from (2, 10) in the left half to
			// (14, 3), he turns at (14, 10).
			WalkTo(leftHalf ? (end.xi_, start.yi_) : (start.xi_, end.yi_));
			WalkTo((end.xi_, end.yi_));
		}
		// Queued after the moves, so that he vanishes only at the end of his way.
		human.task_.AddRemove();

		void WalkTo((int Xi, int Yi) cell)
		{
			Point center = mapShop_.Mapchips[cell.Yi][cell.Xi].GetCenter();
			human.task_.AddMove(center.X, center.Y, PASSING_SPEED);
		}
	}
}
