using map;
using map.effect;
using R;
using ui;
using zorva.vessa.util;

namespace game;

// Fruit, insects and the like. The leader harvests, and others of his group help.
public partial class Human
{
	private const int HARVEST_FRAME = 80;

	private bool DoSyuukakuItem(Task task)
	{
		if ((SyuukakuItem ?? group_?.Owner?.SyuukakuItem) is not { } item)
		{
			Paint(task);
			return EndAfter(task, 0);
		}
		int seb = item.data_.VisitAmine.sebChara_;
		if (seb == Body.MUSHITORI_R)
			PoseFromSide(task, seb);
		else
			Pose(task, seb);
		if (IsGroupOwner)
			LeadHarvest(task, item);
		if (task.Frame >= task[0])
			TakeAway();
		return EndAfter(task, task[0]);
	}

	private void LeadHarvest(Task task, ItemObject item)
	{
		switch (task.Frame)
		{
			case 0:
				item.ChangeState(ItemObject.STATE_APPEAR);
				break;
			case 10:
				SayPerhaps(Fukidashi.WAKUWAKU, 30, 0);
				if (GetBuilding() is Building place)
					PayMoney(place.GetRyoukin(this, 0), place.GetRyoukinBonus(this), 1, 0);
				break;
			case HARVEST_FRAME:
				item.SyuukakuNum = 1;
				item.ChangeState(ItemObject.STATE_DISPOSE_WAIT);
				float h = Position.H + item.Mapchip.GetFloorHeight();
				int wait = MyEffect.AddSyuukakuItem((int)item.Position.X, (int)(item.Position.Y - h) + item.data_.offY_, item.data_, 1, 1, 0);
				if (IsCustomer())
					LearnFromHarvest(item, EnjoyHarvest(item, GetBuilding() as Building, wait));
				break;
		}
	}

	/// <returns>The frame in which the picture of that ends.</returns>
	private int EnjoyHarvest(ItemObject item, Building place, int wait)
	{
		int manzoku = item.Building != null && place != null ? place.GetBonusManzokuPt(this) : AppData.Random(3) + 1;
		if (manzoku > 0)
			return MyEffect.AddManzokuGet2(0, this, AddFever(manzoku), wait);
		int comfort = place == null ? 0 : GetComfort(place);
		return comfort > 0 ? EnjoyNearby(place, comfort) : wait;
	}

	private void LearnFromHarvest(ItemObject item, int wait)
	{
		(int type, int value) = (NONE, 0);
		if (item.Building != null)
			item.Building.GetRandomKenkyuuPt(this, out type, out value);
		else if (item.data_.VisitAmine.GetKenkyuuPt() is { Count: > 0 } points)
		{
			int[] drawn = points[AppData.Random(points.Count)];
			(type, value) = (drawn[0], drawn[1]);
		}
		if (type != NONE)
			MyEffect.AddGetKenkyuuPt(this, type, value, wait);
	}

	private void TakeAway()
	{
		if (SyuukakuItem == null)
			return;
		map_.RemoveItemObject(SyuukakuItem);
		SyuukakuItem.UseHuman = null;
		SyuukakuItem = null;
	}
}
