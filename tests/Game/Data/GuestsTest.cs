/*
 * Checks how a guest gains fans, goods and an outfit, and what of it a saved game keeps. The
 * constructor starts a new game, since fans, events and effects are shared static state, and then
 * makes a guest who isn't in the character table. He wishes for goods 3 and 7, on which the test
 * of purchases relies.
 */
using System.Linq;
using data;
using java.io;
using ui;
using Xunit;

namespace Game.Tests.Data;

/// <summary>What guests own and how they become fans.</summary>
public sealed class GuestsTest
{
	private readonly Character guest_;

	public GuestsTest()
	{
		AppData.GetInstance().NewGame(0, ["客", 1L]);
		guest_ = new Character { id_ = 10, machi_ = 0, juyou_ = [3, 7] };
	}

	[Fact]
	public void PleasureMakesFans()
	{
		// A first fan has a story of its own.
		EventData first = EventData.data[EventData.ID_HAZIMETE_FAN_HUETA];
		first.executed_ = true;
		int fans = MachiData.GetFunTotal();
		// The tuple is evaluated from left to right, so the pleasure is added before the rest is
		// read. Of 120, two fans use up 101 and 19 stay; the old total is then one behind the new
		// one.
		Assert.Equal((19, 2, fans + 2, fans + 1), (guest_.AddManzoku(120), guest_.manzokuNum_, MachiData.GetFunTotal(), AppData.oldFun_));
		guest_.manzokuNum_ = 999;
		// The 19 left over and 236 more make 255, which is used up, while the count stays at 999.
		Assert.Equal((0, 999), (guest_.AddManzoku(255 - 19), guest_.manzokuNum_));
	}

	[Fact]
	public void GoodsAreOwnedOnceAndInTheirOrder()
	{
		// Goods 3 are bought twice but owned once, and the order is by id, not by purchase.
		foreach (int id in new[] { 9, 3, 7, 3 })
			guest_.AddKounyuu(new Character.Kounyuu(UrimonoData.data[id], 100, 1, null));
		Assert.Equal([3, 7, 9], guest_.syozi_.Select(goods => goods.id_));
		Assert.Equal((2, true), (guest_.GetHoshiimonoCompleteNum(), guest_.hosiimonoCheck_));
		// Two wishes came true, of which the screens tell at once.
		Assert.Equal([guest_], AppData.GetInstance().effCharacter_);
		Assert.Equal(1, guest_.EffectFrame);
	}

	[Fact]
	public void AVisitHasOneOutfit()
	{
		UrimonoData tents = new() { chipModel_ = [201, 202, 231, 203], boushi_ = [], kaban_ = [4], vehicle_ = [0], syouhin_ = [3, 4], visitAnim_ = [] };
		// Who owns nothing has no tent, but gets hat and bag 0.
		Assert.Equal((null, 0, 0), (guest_.GetRandomTent(), guest_.GetRandomBoushiData().id_, guest_.GetRandomKabanData().id_));
		guest_.syozi_ = [tents];
		// A set seed makes the pick among the three tents repeatable; 231 is a tarp and isn't
		// among them.
		guest_.randomSeed_ = 250;
		Assert.Equal((203, 231, null, 4), (guest_.GetRandomTent().id_, guest_.GetRandomTarp().id_, guest_.GetRandomBoushiData(), guest_.GetRandomKabanData().id_));
		Assert.Equal([201, 202, 203], guest_.GetTentList().Select(tent => tent.id_));
		Assert.Equal((VehicleData.data[0], true, false), (guest_.GetZitensya(), guest_.CheckUrimono(SyouhinData.data[4]), guest_.CheckUrimono(SyouhinData.data[1])));
	}

	[Theory]
	[InlineData(0)]
	[InlineData(30)]
	public void ALanternGivesLightHoweverMuchSomebodyOwns(int before)
	{
		// The lantern comes last, so with 30 things before it the search has to go through all 31.
		guest_.syozi_ = [.. Enumerable.Range(0, before).Select(_ => new UrimonoData()), new() { flag_ = UrimonoData.FLAG_RANTAN }];
		Assert.Equal((true, false), (guest_.ExistRantan(), guest_.ExistKaityuuDentou()));
	}

	[Fact]
	public void PurchasesAreSaved()
	{
		// The second purchase is of goods that no table has, so only the first comes back.
		guest_.kounyuuRireki_ = [new(UrimonoData.data[3], 250, 2, null), new(new UrimonoData { id_ = 5000 }, 1, 1, null)];
		guest_.randomSeed_ = 77;
		ByteArrayOutputStream stream = new();
		guest_.OnSerialize(stream);
		Character loaded = new();
		// The version is static, so it is set before reading and not left to what ran earlier.
		S.SavedataVersion = savedata.SaveData.SAVEDATA_VERSION;
		loaded.OnDeserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Character.Kounyuu purchase = Assert.Single(loaded.kounyuuRireki_);
		Assert.Equal((UrimonoData.data[3], 250, 2, 77), (purchase.urimono_, purchase.money_, purchase.num_, loaded.randomSeed_));
	}
}
