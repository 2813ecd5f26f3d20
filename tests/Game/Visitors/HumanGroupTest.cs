/*
 * Checks how a party splits, joins again, waits for its members and survives a save. A party is a
 * first group whose child_ list holds the parts that split off, and the map's HumanGroupList holds
 * the first group and its parts side by side. Separate keeps the given number of people and moves
 * the rest to a new part, while MergeGroupAll brings them back. Crowd supplies the map and the
 * people.
 */
using System.Linq;
using game;
using java.io;
using Xunit;
using zorva.vessa.util;

namespace Game.Tests.Visitors;

public sealed class HumanGroupTest
{
	private readonly Crowd crowd_ = new();

	[Fact]
	public void ThoseForWhomThereIsNoRoomGoOnWithThePet()
	{
		HumanGroup group = crowd_.AddGroup(4, pet: true);
		Human[] all = [.. group.Humans];
		// Index 4 is the pet, behind the four people. It is at home, and splitting must set it
		// back to the normal state.
		all[4].state_ = Human.STATE_HOME;
		group.Separate(3);
		HumanGroup rest = Assert.Single(group.child_);
		Assert.Equal(all[..3], group.Humans);
		Assert.Equal(all[3..], rest.Humans);
		Assert.All(all[3..], human => Assert.Same(rest, human.group_));
		Assert.All(all, human => Assert.Equal(Human.STATE_NORMAL, human.state_));
		Assert.Equal([group, rest], crowd_.Map.HumanGroupList);
		// The total covers the whole party even when a part is asked: three who stay, one who goes
		// on and the pet.
		Assert.Equal((5, all[0]), (rest.GetTotalNum(), rest.GetTopGroupOwner()));

		// What splits off again hangs from the first group, too.
		rest.Separate(1);
		// Only one person and the pet are left here, and a pet does not split off alone, so both
		// stay.
		Assert.Equal(2, rest.Num);
		rest.AddHuman(crowd_.Add());
		// This puts the newcomer before the pet. Splitting after the first then moves both of
		// them, which is allowed.
		rest.Humans.Reverse(1, 2);
		rest.Separate(1);
		Assert.Equal([rest, group.child_[1]], group.child_);
		// Indexes run on through the parts: 0 to 2 in the first group, 3 in the second, 4 and 5 in
		// the third.
		Assert.Equal([0, 1, 2, 3, 4, 5], group.GetAllHuman().Select(human => human.group_.GetIndex(human)));
	}

	[Fact]
	public void APartyJoinsFromItsLastPartOn()
	{
		HumanGroup group = crowd_.AddGroup(4);
		Human[] all = [.. group.Humans];
		group.Separate(2);
		group.Separate(1);
		// The first split moves 2 and 3, the second moves 1. Joining from the last part on
		// therefore restores the order 0, 1, 2, 3.
		Assert.Equal([all[2], all[3], all[1]], group.child_.SelectMany(part => part.Humans));
		group.child_[0].MergeGroupAll();
		Assert.Equal([all[0], all[1], all[2], all[3]], group.Humans);
		Assert.Equal([group], crowd_.Map.HumanGroupList);
		// Those who rejoin count as having arrived and finished their visit; the leader's own
		// flags stay unset.
		Assert.Equal([false, true, true, true], all.Select(human => human.Reach && human.VisitFinish));
		Assert.False(group.IsSeparate());
	}

	[Fact]
	public void APartyDoesNotWaitForAPartThatHasLeft()
	{
		HumanGroup group = crowd_.AddGroup(2);
		group.Separate(1);
		HumanGroup part = group.child_[0];
		part.RemoveHuman(part.Owner);
		Assert.False(group.IsSeparate());

		group.AddHuman(crowd_.Add());
		group.Separate(1);
		part = group.child_[0];
		// With its first group empty, the part must become a group of its own and its owner the
		// head of the party.
		group.RemoveHuman(group.Owner);
		Assert.False(part.IsChild());
		Assert.Same(part.Owner, part.GetTopGroupOwner());
		Assert.Equal([part], crowd_.Map.HumanGroupList);
	}

	[Fact]
	public void NumbersPassThoseThatAreTaken()
	{
		HumanGroup first = crowd_.AddGroup(1);
		HumanGroup second = crowd_.AddGroup(1);
		(first.Id, second.Id, S.HumanGroupCount) = (5, 6, 4);
		// Number 4 is free and is given out. The counter then skips 5 and 6, which are taken, and
		// stops at 7.
		Assert.Equal((4, 7), (crowd_.AddGroup(1).Id, S.HumanGroupCount));
		S.HumanGroupCount = int.MaxValue - 1;
		// The counter starts again at 0 before it reaches int.MaxValue.
		Assert.Equal((int.MaxValue - 1, 0), (crowd_.AddGroup(1).Id, S.HumanGroupCount));
	}

	[Fact]
	public void WhoeverIsUpHasToComeToTheMeetingPoint()
	{
		HumanGroup group = crowd_.AddGroup(3);
		Human[] all = [.. group.Humans];
		foreach (Human human in all)
			human.Tasks.AddGroupWait();
		// A sleeper is not waited for, so the two others are enough to end the wait.
		all[2].state_ = Human.STATE_SLEEP;
		Step(all[0]);
		Assert.False(all[0].task_.Empty);
		Step(all[1]);
		Step(all[0]);
		Assert.True(all[0].task_.Empty && all[1].task_.Empty);
		Assert.True(group.ExistGroupWaiting());

		static void Step(Human human) => human.task_.Update();
	}

	[Theory]
	[InlineData(false, false, false)]
	[InlineData(true, false, true)]
	[InlineData(true, true, true)]
	public void ALeaderOnHisWayToBedIsLeftAlone(bool sleep, bool fire, bool expected)
	{
		Human owner = crowd_.AddGroup(1).Owner;
		owner.timeCheckIn_ = 0;
		owner.Tasks.AddState(Human.STATE_NORMAL);
		if (sleep)
			owner.Tasks.AddState(Human.STATE_SLEEP);
		if (fire)
			owner.Tasks.AddTakibiBuild(0, 0);
		Assert.Equal(expected, owner.group_.CheckToSleep());
	}

	[Fact]
	public void APartyThatHasSplitStaysSoInASave()
	{
		HumanGroup group = crowd_.AddGroup(3);
		Human[] all = [.. group.Humans];
		group.Separate(1);
		group.queueIndex_ = 2;
		byte[][] records = [.. crowd_.Map.HumanGroupList.Select(Save)];
		Assert.Equal(44, records[0].Length);

		crowd_.Map.HumanGroupList = [.. records.Select(Load)];
		// Nobody of the last group is left.
		all[1].Dispose();
		all[2].Dispose();
		// References to people are resolved only here, after the two were disposed of. The loaded
		// part thus finds nobody and drops out of the list.
		StreamUtil.ExecuteFinalDeserialize();
		HumanGroup loaded = Assert.Single(crowd_.Map.HumanGroupList);
		Assert.Equal((group.Id, 2), (loaded.Id, loaded.queueIndex_));
		Assert.Equal([all[0]], loaded.Humans);
		Assert.False(loaded.IsSeparate());
	}

	private static byte[] Save(HumanGroup group)
	{
		using ByteArrayOutputStream stream = new();
		group.Serialize(stream);
		return stream.ToByteArray();
	}

	private static HumanGroup Load(byte[] record)
	{
		HumanGroup group = new();
		group.Deserialize(new ByteArrayInputStream(record));
		return group;
	}
}
