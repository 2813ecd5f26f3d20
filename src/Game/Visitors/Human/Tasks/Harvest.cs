/*
 * Sends guests to a cell with something to harvest and plays the harvest there. GoHarvesting takes
 * a group and Catch a single guest; both build the item hidden, keep it in the leader's
 * SyuukakuItem, and queue the ride before the walk that ends in the harvest task. DoSyuukakuItem
 * then runs frame by frame: helpers read the item through their group's owner, while the leader
 * shows it, pays, counts it and at last removes it from the map.
 */
using data;
using map;
using map.effect;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>Fruit, insects and the like. The leader harvests, and others of his group help.</summary>
internal static class Harvest
{
	/// <summary>Where one stands who fishes in the water of each direction.</summary>
	private static readonly int[] FISHING_PLACES =
		[MapChip.POS_TOP_CENTER, MapChip.POS_MIDDLE_RIGHT, MapChip.POS_BOTTOM_CENTER, MapChip.POS_MIDDLE_LEFT];

	private const int HARVEST_FRAME = 80;

	/// <summary>The group goes where there is something to harvest.</summary>
	public static bool GoHarvesting(Human guest)
	{
		if (guest.map_.GetRandomMapChipItem(guest, NONE, out ItemData item, out int seats) is not { } chip)
			return false;
		VisitAnimeData anime = item.VisitAmine;
		// Split before the loop below, so that Members is read from the group after the
		// separation.
		if (anime.max_ != NONE && guest.group_.GetHumanNum() > anime.max_)
			guest.group_.Separate(anime.max_);
		foreach (Human human in guest.Members)
		{
			human.Visit = (Building)chip.Building;
			human.VisitGroupIndex = seats;
		}
		guest.group_.GetGroupKoudouPosition(
			AppData.Random(Dir.END), anime.GetHumanTaskId(), chip, guest, out Point pos, out _, out int dir);
		// An item that is fished lies off the chosen cell by DIRECT1[dir], while others lie on the
		// cell itself.
		int[] offset = anime.GetHumanTaskId() == HumanTask.ID_TSURI ? DIRECT1[dir] : [0, 0];
		guest.SyuukakuItem = guest.map_.BuildItemObject(chip.Xi + offset[0], chip.Yi + offset[1], item);
		guest.SyuukakuItem.Building = (Building)chip.Building;
		// Stays hidden until frame 0 of the leader's harvest task, so that nothing shows during
		// the walk.
		guest.SyuukakuItem.ChangeState(ItemObject.STATE_HIDE);
		Riding.TaskRideVeheicle(guest, chip);
		Ways.TaskAddRoute(guest, pos, HumanTask.ID_SYUUKAKU_ITEM, null, true, 0, 10, dir);
		return true;
	}

	/// <summary>Goes off alone to catch something.</summary>
	public static void Catch(Human guest, ItemData item, MapChip chip)
	{
		Ways.GoAlone(guest);
		(MapChip place, int dir) = (chip, Dir.RIGHT);
		Point pos = chip.GetCellPos(MapChip.POS_BOTTOM_LEFT);
		if (item.VisitAmine.GetHumanTaskId() == HumanTask.ID_TSURI)
		{
			(place, dir) = FindWater(guest, chip);
			// FISHING_PLACES is indexed by direction, so its order must match the Dir values. The
			// guest stands in chip, but the item is built in place, the water cell.
			pos = chip.GetCellPos(FISHING_PLACES[dir]);
		}
		guest.SyuukakuItem = guest.map_.BuildItemObject(place.Xi, place.Yi, item);
		guest.SyuukakuItem.ChangeState(ItemObject.STATE_HIDE);
		Riding.TaskRideVeheicle(guest, chip);
		Ways.TaskAddRoute(guest, pos, HumanTask.ID_SYUUKAKU_ITEM, null, true, 0, Ways.PAUSE, dir);
	}

	/// <summary>The water beside a cell, and its direction. Without any the cell itself.</summary>
	public static (MapChip Water, int Dir) FindWater(Human guest, MapChip chip)
	{
		for (int dir = 0; dir < Dir.END; dir++)
			if (chip.GetTonari(dir) is { Model.type_: ChipModel.TYPE_MIZU } water)
				return (water, dir);
		return (chip, guest.dir_);
	}

	public static bool DoSyuukakuItem(Human guest, Task task)
	{
		// Helpers hold no item themselves. Once the leader has let go of his, they find none and
		// end at once.
		if ((guest.SyuukakuItem ?? guest.group_?.Owner?.SyuukakuItem) is not { } item)
		{
			Paint(task);
			return guest.EndAfter(task, 0);
		}
		guest.Pose(task, item.data_.VisitAmine.sebChara_);
		// Runs before TakeAway, so a task that lasts exactly HARVEST_FRAME frames still counts its
		// harvest.
		if (guest.IsGroupOwner)
			LeadHarvest(guest, task, item);
		int time = new TimedTask(task).Time;
		if (task.Frame >= time)
			TakeAway(guest);
		return guest.EndAfter(task, time);
	}

	private static void LeadHarvest(Human guest, Task task, ItemObject item)
	{
		switch (task.Frame)
		{
			case 0:
				item.ChangeState(ItemObject.STATE_APPEAR);
				break;
			case 10:
				guest.SayPerhaps(Fukidashi.WAKUWAKU, 30, 0);
				if (guest.GetBuilding() is Building place)
					guest.PayMoney(place.GetRyoukin(guest, 0), place.GetRyoukinBonus(guest), 1, 0);
				break;
			case HARVEST_FRAME:
				item.SyuukakuNum = 1;
				item.data_.CountUp(1);
				item.ChangeState(ItemObject.STATE_DISPOSE_WAIT);
				// Height above the ground is taken off Y: with Y 200, height 0, floor 16 and offY_
				// -4 the picture starts at 180.
				float h = guest.Position.H + item.Mapchip.GetFloorHeight();
				int top = (int)(item.Position.Y - h) + item.data_.offY_;
				int wait = MyEffect.AddSyuukakuItem((int)item.Position.X, top, item.data_, 1, 1, 0);
				// EnjoyHarvest is evaluated first, and the frame it returns delays the research
				// points until its picture is over.
				if (guest.IsCustomer())
					LearnFromHarvest(guest, item, EnjoyHarvest(guest, item, guest.GetBuilding() as Building, wait));
				break;
		}
	}

	/// <returns>The frame in which the picture of that ends.</returns>
	private static int EnjoyHarvest(Human guest, ItemObject item, Building place, int wait)
	{
		// Without a building on both sides the guest gains 1 to 3 points by chance. A building may
		// give none, and then its comfort is tried.
		int manzoku = item.Building != null && place != null ? place.GetBonusManzokuPt(guest) : AppData.Random(3) + 1;
		if (manzoku > 0)
			return MyEffect.AddManzokuGet2(0, guest, guest.AddFever(manzoku), wait);
		int comfort = place == null ? 0 : GetComfort(place);
		return comfort > 0 ? guest.EnjoyNearby(place, comfort) : wait;
	}

	private static void LearnFromHarvest(Human guest, ItemObject item, int wait)
	{
		(int type, int value) = (NONE, 0);
		if (item.Building != null)
			item.Building.GetRandomKenkyuuPt(guest, out type, out value);
		else if (item.data_.VisitAmine.GetKenkyuuPt() is { Count: > 0 } points)
		{
			// One pair is drawn at random: entry 0 is the type and entry 1 the amount.
			int[] drawn = points[AppData.Random(points.Count)];
			(type, value) = (drawn[0], drawn[1]);
		}
		if (type != NONE)
			MyEffect.AddGetKenkyuuPt(guest, type, value, wait);
	}

	private static void TakeAway(Human guest)
	{
		if (guest.SyuukakuItem == null)
			return;
		// The map and the item let go of each other before the last reference to the item is
		// dropped here.
		guest.map_.RemoveItemObject(guest.SyuukakuItem);
		guest.SyuukakuItem.UseHuman = null;
		guest.SyuukakuItem = null;
	}
}
