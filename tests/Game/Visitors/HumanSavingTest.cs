/*
 * Checks the binary records of visitors: their length, what comes back from them, and what is
 * dropped when it no longer exists. Save collects the bytes that a serializer writes. Load reads
 * them into a second Human on the same map, so references can be compared with the living objects.
 * Reading leaves references open until StreamUtil.ExecuteFinalDeserialize has run.
 */
using System;
using data;
using game;
using java.io;
using ui;
using Xunit;
using zorva.vessa.util;

namespace Game.Tests.Visitors;

public sealed class HumanSavingTest
{
	private readonly Crowd crowd_ = new();

	/// <summary>Whoever saves more raises <c>SaveData.SAVEDATA_VERSION</c>, and reads it only from games that have it.</summary>
	[Fact]
	public void RecordsKeepTheirForm()
	{
		Human human = crowd_.Add();
		// A field that is added, removed or widened changes these byte counts, and older saves
		// would then be read out of step.
		Assert.Equal(127, Save(human.OnSerialize).Length);
		Assert.Equal(56, Save(crowd_.Map.CreateHome(human).Serialize).Length);
		Assert.Equal(12, Save(new Syouhin(SyouhinData.data[1], 1).Serialize).Length);
	}

	[Fact]
	public void AVisitorComesBackWithAllThatIsHis()
	{
		Human human = crowd_.AddGroup(2).Owner;
		Human partner = human.group_.Humans[1];
		// The home has to come from the map, because loading looks for it in the map's HomeList.
		human.home_ = crowd_.Map.CreateHome(human);
		(human.target_, human.flag_, human.state_) = (partner, Human.FLAG_HIRU_MESHI, Human.STATE_SLEEP);
		(human.timeCheckIn_, human.actionNum_, human.lastActionType_) = (399_600_000, 3, Human.CustomerActionTypes.YOZORA_MIAGERU);
		human.syouhin_ = [new Syouhin(SyouhinData.data[3], 2) { state_ = Syouhin.STATE_USED }];
		human.soubi_ = [ChipModel.data[ChipModel.ID_TAKIBI]];

		Human loaded = Load(Save(human.OnSerialize));
		Assert.Equal((Human.FLAG_HIRU_MESHI, Human.STATE_SLEEP), (loaded.flag_, loaded.state_));
		Assert.Equal((399_600_000, 3, Human.CustomerActionTypes.YOZORA_MIAGERU),
			(loaded.timeCheckIn_, loaded.actionNum_, loaded.lastActionType_));
		// Home, group and partner must be the very objects that are on the map, not equal copies.
		Assert.Same(human.home_, loaded.home_);
		Assert.Same(human.group_, loaded.group_);
		Assert.Same(partner, loaded.target_);
		// A reference that was never set has to come back as null and not as some other object.
		Assert.Null(loaded.rideTarget_);
		Assert.Equal(human.soubi_, loaded.soubi_);
		Syouhin goods = Assert.Single(loaded.syouhin_);
		Assert.Equal((SyouhinData.data[3], 2, Syouhin.STATE_USED), (goods.data_, goods.num_, goods.state_));
		Assert.NotNull(loaded.boushi_);
	}

	[Fact]
	public void WhatNoLongerExistsIsLeftOut()
	{
		Human human = crowd_.AddGroup(2).Owner;
		human.target_ = human.group_.Humans[1];
		human.home_ = crowd_.Map.CreateHome(human);
		// The tables have no rows with id 9999, so these entries must vanish on loading while the
		// known one beside them stays.
		human.syouhin_ = [new Syouhin(new SyouhinData { id_ = 9999 }, 1)];
		human.soubi_ = [new ChipModel { id_ = 9999 }, ChipModel.data[ChipModel.ID_TAKIBI]];
		// The record is written while home, group and partner still exist. It goes on naming them
		// after they are removed below.
		byte[] record = Save(human.OnSerialize);
		crowd_.Map.HomeList.Clear();
		crowd_.Map.HumanGroupList.Clear();
		human.target_.Dispose();

		Human loaded = Load(record);
		Assert.Equal((null, null, null), (loaded.home_, loaded.group_, loaded.target_));
		Assert.Empty(loaded.syouhin_);
		Assert.Equal([ChipModel.data[ChipModel.ID_TAKIBI]], loaded.soubi_);
	}

	private static byte[] Save(Action<OutputStream> write)
	{
		using ByteArrayOutputStream stream = new();
		write(stream);
		return stream.ToByteArray();
	}

	private Human Load(byte[] record)
	{
		// The new human joins the world before his record is read, and the final pass comes last,
		// as it fills in his references.
		Human loaded = AppData.GetInstance().world_.Add(new Human(crowd_.Map));
		loaded.OnDeserialize(new ByteArrayInputStream(record));
		StreamUtil.ExecuteFinalDeserialize();
		return loaded;
	}
}
