/*
 * Checks on one entry of the character table what finding, saving and loading do to it. The tables
 * are static, so the constructor starts a new game in slot 0 before each test. The tests then
 * change the entry and read the same object again.
 */
using System.Linq;
using data;
using java.io;
using ui;
using Xunit;

namespace Game.Tests.Data;

public sealed class CharacterTest
{
	private const int FOX = 205;

	public CharacterTest() => AppData.GetInstance().NewGame(0, ["森", 1L]);

	[Fact]
	public void WhoeverIsFoundBringsHisOutfit()
	{
		Character fox = Character.data[FOX];
		(fox.boushi_, fox.kaban_) = (BoushiData.data[3], KabanData.data[4]);
		fox.ChangeState(Character.STATE_FINDED);
		Assert.Equal((true, true, true), (fox.new_, BoushiData.data[3].new_, KabanData.data[4].new_));
		Assert.Equal((BoushiData.STATE_FINDED, false), (BoushiData.data[0].state_, BoushiData.data[0].new_));

		// Being found a second time must not mark him as new again.
		fox.new_ = false;
		fox.ChangeState(Character.STATE_FINDED);
		Assert.False(fox.new_);
	}

	[Fact]
	public void AGameKeepsWhatWasLearntAndANewOneForgetsIt()
	{
		// Reads the fields anew at each call, so loading has to fill this same object.
		Character fox = Character.data[FOX];
		(int, int, int, int, int, int) Known() => (fox.state_, fox.boushi_.id_, fox.RaijyouNum, fox.manzokuNum_, fox.manzoku_, fox.tensyon_);
		fox.ChangeState(Character.STATE_FINDED);
		(fox.boushi_, fox.RaijyouNum, fox.manzokuNum_, fox.manzoku_, fox.tensyon_) = (BoushiData.data[3], 12, 2, 19, 40);
		AppData.GetInstance().SaveGame(false);

		AppData.GetInstance().NewGame(1, ["川", 1L]);
		Assert.Equal((0, 0, 0, 0, 0, 0), Known());
		AppData.GetInstance().LoadGame(0);
		Assert.Equal((1, 3, 12, 2, 19, 40), Known());
	}

	[Fact]
	public void HeDoesWithoutWhatTheTablesNoLongerHave()
	{
		Character fox = Character.data[FOX];
		ByteArrayOutputStream saved = new();
		// No table has the id 5000: the hat falls back to entry 0, and the goods are dropped.
		new Character { boushi_ = new BoushiData { id_ = 5000 }, syozi_ = [new UrimonoData { id_ = 5000 }] }.OnSerialize(saved);
		fox.OnDeserialize(new ByteArrayInputStream(saved.ToByteArray()));
		Assert.Equal((0, 0, false), (fox.boushi_.id_, fox.kaban_.id_, fox.syozi_.Any()));
	}

	[Theory]
	[InlineData(1, 0)]
	[InlineData(999, 1)]
	[InlineData(1000, 2)]
	[InlineData(int.MaxValue, 5)]
	public void AScoreHasAGrade(int score, int grade) => Assert.Equal(grade, SuuchiTableData.GetClearPoint(score));
}
