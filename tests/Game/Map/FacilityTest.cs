/*
 * Checks the life of single facilities in the camp and its shop: tents going up and down, effects,
 * speech balloons, the register's clerk, visitors at a demolition, and the stock of shelves. Each
 * test places or picks a building, changes its state and calls OnUpdate itself, since no game loop
 * runs here. CountUpdates measures how many such calls a process takes.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Map;

public sealed class FacilityTest
{
	private const int FOUNTAIN = 60;

	private readonly Camp camp_ = new();

	/// <summary>
	/// An ordinary tent with a time of 10 needs 11 updates. The tarp is done after 73, although its
	/// time is 200.
	/// </summary>
	[Theory]
	[InlineData(false, 10, 11)]
	[InlineData(true, 200, 73)]
	public void ATentTakesItsTimeToGoUpAndDown(bool isTarp, int time, int updates)
	{
		Building tent = camp_.Place(ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_TENT && model.IsTarp() == isTarp).id_, 30, 25);
		Human owner = camp_.Visit(31, 25);
		tent.TentBuild(owner, time);
		// The tuple is evaluated from left to right, so the tent is updated to the end before
		// IsTentBuildEnd is asked.
		Assert.Equal((updates, true), (CountUpdates(tent, tent.IsTentBuild), tent.IsTentBuildEnd()));
		Assert.Same(owner, tent.Owner);
		tent.TentRemove(time);
		// The owner is let go as soon as the removal starts, not when it ends.
		Assert.Null(tent.Owner);
		Assert.Equal((time + 1, Building.TENT_STATE.NONE), (CountUpdates(tent, tent.IsTentRemove), tent.TentState));
	}

	[Fact]
	public void TheLastPictureOfARemovalStays()
	{
		Building b = camp_.Place(FOUNTAIN, 30, 25);
		b.StartBuildEffect();
		b.StartRemoveEffect();
		// One update more than the effect's time, so that it surely runs out. The build effect
		// then stands at 0, but the removal stops at 1.
		for (int i = 0; i <= b.GetBuildEffectTime(); i++)
			b.OnUpdate();
		Assert.Equal((0, 1), (b.BuildEffectTime, b.RemoveEffectTime));
	}

	[Fact]
	public void AFacilityTellsThatNoRoadLeadsToIt()
	{
		Building b = camp_.Place(FOUNTAIN, 30, 25);
		// Blocks all four sides of the fountain's cell.
		foreach ((int xi, int yi) in ((int, int)[])[(29, 25), (31, 25), (30, 24), (30, 26)])
			camp_.Map.Build(ChipModel.ID_SYOUGAIBUTSU, xi, yi, true);
		// The ways must be worked out anew before OnUpdate can notice that the road is gone, and
		// again below once one side is open.
		camp_.Map.UpdateWay();
		b.OnUpdate();
		Assert.True(b.michiganai_);
		Assert.NotNull(b.FukidashiObject);
		// However it loses its words, it finds them again.
		b.FukidashiObject = null;
		b.OnUpdate();
		Assert.NotNull(b.FukidashiObject);
		camp_.Map.Destruct(camp_[29, 25]);
		camp_.Map.UpdateWay();
		b.OnUpdate();
		Assert.Equal((false, null), (b.michiganai_, b.FukidashiObject));
		// Whatever else it says, it says to the end.
		b.SetFukidashi(Fukidashi.MANSHITSU, 40, 0, null);
		// A road leads here again, so this update would clear the complaint about it; the other
		// balloon must survive.
		b.OnUpdate();
		Assert.Equal(Fukidashi.MANSHITSU, b.FukidashiObject?.balloonId_);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ARegisterThatIsTurnedKeepsItsClerk(bool isClosed)
	{
		Building register = camp_.Shop.GetBuildingList(ChipModel.ID_REGI)[0];
		// Chooses a direction that differs from the present one, so the register really turns.
		int frame = register.Core.GetRotationFrame(register.GetRotation() == Dir.LEFT ? Dir.UP : Dir.LEFT);
		camp_.Game.closeShop_ = isClosed;
		// Source and target are the same cell, so only the frame changes.
		camp_.Shop.Replace(register.xi_, register.yi_, register.xi_, register.yi_, frame);
		// The clerk is looked up by the id held after the turn and is shown only while the shop is
		// open.
		Assert.Equal(!isClosed, register.FindObject(register.reziId_).Show);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhoeverIsThereLeavesWhenItGoes(bool inABatch)
	{
		Building b = camp_.Place(FOUNTAIN, 30, 25);
		Human guest = camp_.Visit(31, 25);
		Human other = camp_.Visit(32, 25);
		camp_.Map.CreateHumanGroup(guest, HumanGroup.TYPE_SYUUDAN);
		camp_.Map.CreateHumanGroup(other, HumanGroup.TYPE_SYUUDAN);
		guest.Visit = b;
		if (inABatch)
			camp_.Map.BeginUpdate();
		camp_.Map.Destruct(camp_[30, 25]);
		// Outside a batch the guest who visits the fountain leaves at once. Between BeginUpdate
		// and EndUpdate a demolition sends nobody away. The other guest has a group too but
		// doesn't visit it, so he stays in both cases.
		Assert.Equal((!inABatch, false), (guest.IsExit(), other.IsExit()));
		Assert.DoesNotContain(b, camp_.Map.buildings_);
	}

	[Fact]
	public void AGroupGoesOnWithoutItsLastPieceOfGear()
	{
		Building table = camp_.Place(ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_TABLE).id_, 30, 25);
		Human guest = camp_.Visit(31, 25);
		camp_.Map.CreateHumanGroup(guest, HumanGroup.TYPE_SYUUDAN);
		guest.MyHome = camp_.Map.CreateHome(guest);
		// The table is the home's only equipment. Its loss empties the list and sets
		// EQUIP_STATE_DONT_CONSTRUCT, but the guest stays, though he was visiting it.
		guest.MyHome.Equipments.Add(table);
		guest.Visit = table;
		camp_.Map.Destruct(camp_[30, 25]);
		Assert.Empty(guest.MyHome.Equipments);
		Assert.Equal((Home.EQUIP_STATE_DONT_CONSTRUCT, false), (guest.MyHome.EquipState, guest.IsExit()));
	}

	[Fact]
	public void AShelfHoldsAsMuchAsItsGoodsAndTheStoreRoomAllow()
	{
		Building shelf = camp_.Shop.buildings_.First(b => b.Model.Check(ChipModel.FLAG_TANA));
		shelf.SetZaiko(5);
		// Without goods the limit is 0, so neither SetZaiko nor AddZaiko puts anything on the
		// shelf.
		Assert.Equal((0, 0, 0), (shelf.zaikoNum, shelf.GetZaikoMax(), shelf.AddZaiko(3)));
		shelf.urimono_ = UrimonoData.data.First(goods => goods?.GetZaikoMax() > 2);
		int max = shelf.urimono_.GetZaikoMax();
		// Both calls return the new stock. Adding 1000 stops at the limit, and taking 1 from there
		// leaves max - 1.
		Assert.Equal((max, max - 1), (shelf.AddZaiko(1000), shelf.SubZaiko(1)));
		ChipModel room = ChipModel.data.First(model => model?.type_ == ChipModel.TYPE_ZAIKOUP);
		camp_.Shop.Build(room.id_, 21, 17, true);
		// Values kept from before the store room was built must be dropped, or the limit might not
		// show its extra 2.
		camp_.Shop.ClearCacheValue();
		Assert.Equal(max + 2, shelf.GetZaikoMax());
	}

	[Fact]
	public void ASoldOutShelfLooksEmpty()
	{
		Building shelf = camp_.Shop.buildings_.First(b => b.Model.Check(ChipModel.FLAG_TANA));
		shelf.OnUpdate();
		// The frame without goods is the reference; a stocked shelf shows the frame before it.
		int empty = shelf.Frame;
		shelf.urimono_ = UrimonoData.data.First(goods => goods?.GetZaikoMax() > 2);
		shelf.zaikoNum = 1000;
		// The update also cuts the stock of 1000 down to the limit.
		shelf.OnUpdate();
		Assert.Equal((empty - 1, shelf.GetZaikoMax()), (shelf.Frame, shelf.zaikoNum));
	}

	private static int CountUpdates(Building b, Func<bool> isBusy)
	{
		int updates = 0;
		// The cap of 1000 makes a process that never ends fail the comparison instead of hanging
		// the test.
		for (; isBusy() && updates < 1000; updates++)
			b.OnUpdate();
		return updates;
	}
}
