using System.Collections.Generic;
using data;
using game;
using main;
using map;

namespace ui;

// Guests who stay overnight. One of them may be on a tour, to which the camp has invited him.
public partial class AppData
{
	// What the guide wears.
	private const int GUIDE_HAT = 2;
	private const int GUIDE_BAG = 1;

	/// <summary>Is the guest of a tour to come? He isn't there before the month after, and while nobody can reach his site others come.</summary>
	private bool IsTourDue =>
		map_.syoutai_ != null && map_.syoutaiHuman_ == null && map_.syoutaiManth_ != GetGameCalendar().Month
		&& map_.GetSyukuhakuKukaku2(map_.syoutai_.Chara).Count > 0;

	private void AddLodgers(List<Building> entrances)
	{
		if (MyConfig.UPDATE_UPDATE63 == 0)
			return;
		bool tour = IsTourDue;
		Character guest = tour ? map_.syoutai_.Chara : null;
		List<Character> candidates = tour ? [GetTourLeader(guest), guest] : GetLodgers();
		if (candidates.Count == 0)
			return;
		int index = tour ? 0 : S.CusetmerAppearCounter % candidates.Count;
		CountUp(ref S.CusetmerAppearCounter);
		Character leader = candidates[index];
		List<Kukaku> sites = map_.GetSyukuhakuKukaku2(guest);
		Kukaku site = sites.Count > 0 ? sites[S.SyukuhakuCounter % sites.Count] : null;
		if (site != null && !CanStay(leader, site, tour))
			site = null;
		// Other guests come all the same, and ask at the reception.
		if (tour && site == null)
			return;
		CountUp(ref S.SyukuhakuCounter);
		CountUp(ref S.CusetmerCounter);

		Building entrance = Draw(entrances);
		Human owner = EnterCamp(leader, entrance, tour);
		owner.MyHome = map_.CreateHome(owner);
		if (leader.id_ == Character.ID_GUIDE)
			(owner.boushi_, owner.kaban_) = (BoushiData.data[GUIDE_HAT], KabanData.data[GUIDE_BAG]);
		leader.Randomize();
		owner.UpdateBoushi();
		HumanGroup group = map_.CreateHumanGroup(owner, HumanGroup.TYPE_SYUUDAN);
		if (site != null)
			site.ReserveGroup = group;

		List<Character> others = tour ? candidates : Character.GetFindCustomerList();
		others.Remove(leader);
		int size = tour ? 2 : site?.data_.syukuhakusuu_ ?? 1;
		for (int i = 1; i < size && i <= others.Count; i++)
		{
			Human companion = EnterCamp(others[(index + i) % others.Count], entrance, tour);
			companion.MyHome = owner.MyHome;
			companion.UpdateBoushi();
			group.AddHuman(companion);
		}
		group.Humans.ForEach(CountVisit);
		// Nobody should miss the very first guest.
		if (S.CusetmerCounter == 1 && world_.Camera.FollowTarget == null)
			world_.Camera.SetFollowTarget(owner, 1, 6, 0);
		if (tour)
			WelcomeTour(group.Humans.Find(human => human.GetCharacter() == guest));
	}

	/// <summary>A guide, or for an animal whoever was chosen.</summary>
	private Character GetTourLeader(Character guest) =>
		(guest.type_ == Character.TYPE_ANIMAL && map_.syoutaiSentakushi_ is [var guide, ..] ? guide.Chara : null)
		?? Character.data[Character.ID_GUIDE];

	/// <summary>Whoever has booked comes first, and alone.</summary>
	private List<Character> GetLodgers()
	{
		if (yoyakuKyakuQueue_.Count == 0)
			return Character.GetFindTentCustomerList();
		Character booked = yoyakuKyakuQueue_[0];
		yoyakuKyakuQueue_.RemoveAt(0);
		return [booked];
	}

	/// <summary>A site has a lodging, or else its guests bring a tent. On a tour they get one.</summary>
	private static bool CanStay(Character leader, Kukaku site, bool tour) =>
		site.data_.buildingModel_ != -1 ? site.GetSyukuhakuBuilding() != null : tour || leader.GetTentList().Count > 0;

	private Human EnterCamp(Character chara, Building entrance, bool tour)
	{
		int type = chara.type_ == Character.TYPE_CHARACTER ? Human.TYPE_CUSTOMER : Human.TYPE_ANIMAL;
		Human human = new(map_, type, chara.id_, tour);
		Enter(human, entrance);
		return human;
	}

	private void WelcomeTour(Human guest)
	{
		map_.syoutaiHuman_ = guest;
		world_.Camera.SetFollowTarget(guest, 1, 6, 0);
		Greet(guest);
		ExecEvent(EventData.ID_MAIKAI_SYOUTAI_RAIJYOU, null, null);
	}
}
