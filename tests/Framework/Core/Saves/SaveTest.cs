/*
 * Checks saving and loading of whole games through TestSaves: the player's values, the rows of
 * goods, the shelf of packs, waiting scripts and the time settings. Record 0000 holds the system's
 * data and record n + 1 the game in slot n; next to them stand backups named with _backup. PlayAnn
 * makes a game that differs from a new one in all these parts, Game puts most of them into one
 * line to compare, and Restart starts the engine again over the same files. Failures are made by
 * replacing machine_.Files.Writing, which has to be set back to null before writes can succeed
 * again.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using data;
using Xunit;
using zorva.framework.savedata;
using zorva.framework.script;
using zorva.vessa.io;
using zorva.vessa.util;
using SaveData = Framework.Tests.Core.TestSaves.SaveData;
using SystemData = Framework.Tests.Core.TestSaves.SystemData;

namespace Framework.Tests.Core;

public sealed class SaveTest : GameTest
{
	/// <summary>
	/// Name, day, money, stock of soap and the shelf, as Game joins them. A pack with a Box shows
	/// the box's text, another its own name.
	/// </summary>
	private const string ANNS_GAME = "Ann 12 5 40 soap,old,old";
	/// <summary>
	/// The money is beyond int, the stock is the default of 3, and the blank at the end belongs to
	/// the empty shelf.
	/// </summary>
	private const string NEW_GAME = "Bob 1 3000000000 3 ";

	private static readonly TimeSpan PATIENCE = TimeSpan.FromMinutes(1);

	/// <summary>
	/// Shop.Open comes first, because it registers the types and loads the goods that the saves
	/// refer to. UseBackup is static and is changed by one test, so it is set each time.
	/// </summary>
	public SaveTest()
	{
		Shop.Open();
		Restart();
		ZvSaveManager.UseBackup = true;
	}

	/// <summary>
	/// Asked for at each use, so that no test holds on to an instance from before a restart.
	/// </summary>
	private static TestSaves Saves => TestSaves.GetInstance();

	private static string Game => string.Join(
		' ',
		Saves.Save.strs[SaveData.NAME],
		Saves.Save.ints[SaveData.DAY],
		Saves.Save.lngs[SaveData.MONEY],
		GoodsData.data[1].stock_,
		string.Join(',', Saves.Shelf.Select(pack => pack.Get<DataPackTest.Box>()?.Text ?? pack.Name)));

	[Fact]
	public void AGameComesBackAsItWas()
	{
		PlayAnn();
		Saves.SaveGame(false);
		Assert.Equal(ANNS_GAME, Game);
		Saves.NewGame(1, ["Bob"]);
		Assert.Equal(NEW_GAME, Game);
		// Ann's waiting script must not run in Bob's game: the engine has been updated and the log
		// is still empty.
		Assert.True(ScriptEngine.Update());
		Assert.Empty(Shop.Log);

		Restart();
		Saves.LoadGame(0);
		Assert.Equal(ANNS_GAME, Game);
		// Both packs were saved with the same box and must share one again, not hold two equal
		// copies.
		Assert.Same(Saves.Shelf[1].Data, Saves.Shelf[2].Data);
		Assert.Equal([1, 2], Saves.Save.bins[SaveData.NOTE]);
		Assert.Equal(("Europe/Paris", "Europe/Paris", 77), (Saves.Save.TimeZone, TimeUtil.TimeZone.GetID(), TimeUtil.TimeOffset));
		// The script was saved while it still had to wait, so it runs within two updates after
		// loading and says "late" once.
		ScriptEngine.Update();
		ScriptEngine.Update();
		Assert.Equal(["4(late)"], Shop.Log);
		Assert.Equal((0, "nobody", "Ann"), (Saves.System.LastSaveSlot, Saves.System.strs[SystemData.OWNER], Saves.System.strs[SystemData.NAMES]));
	}

	/// <summary>The power goes away before each write of a save in turn.</summary>
	[Fact]
	public void ASaveThatIsCutShortLeavesAWholeGame()
	{
		PlayAnn();
		Saves.SaveGame(false);
		// Counts the writes that succeed before the power fails: 0 loses the game's own record, 1
		// and 2 fail later or not at all.
		for (int writes = 0; writes < 3; writes++)
		{
			// A new variable in every round, counted down by the callback below.
			int left = writes;
			// One can do without a backup.
			machine_.Files.Writing = (name, bytes) => name.EndsWith("_backup", StringComparison.Ordinal) || left-- > 0 ? bytes : throw new IOException("No power");
			Saves.Save.strs[SaveData.NAME] = "Ann the " + writes;
			Saves.Calls.Clear();
			Exception? error = Record.Exception(() => Saves.SaveGame(false));
			// The game itself comes first.
			Assert.Equal(writes == 0, error is IOException);
			// Once the game's record is written, the save counts as done, even if a write after it
			// fails.
			Assert.Equal(["begin 0", writes == 0 ? "failed 0" : "saved 0"], Saves.Calls);

			machine_.Files.Writing = null;
			Restart();
			Saves.LoadGame(0);
			// In round 0 the former record is untouched and still says "Ann"; in the others the
			// new name is there.
			Assert.Equal(writes == 0 ? "Ann" : "Ann the " + writes, Saves.Save.strs[SaveData.NAME]);
			Assert.Equal(["soap", "", ""], Saves.Shelf.Select(pack => pack.Name));
		}
	}

	[Theory]
	[InlineData("はい")]
	[InlineData("いいえ")]
	[InlineData(null)]
	public void ADamagedGameCanGoBackToItsBackup(string? answer)
	{
		// Null stands for playing without backups; then no question is asked and loading simply
		// fails.
		ZvSaveManager.UseBackup = answer != null;
		PlayAnn();
		Saves.SaveGame(false);
		Saves.LoadGame(0);
		// Day 13 gets into the damaged record alone, so a loaded day of 12 proves that the backup
		// was used.
		Saves.Save.ints[SaveData.DAY] = 13;
		// Only the first half reaches the disk.
		machine_.Files.Writing = (name, bytes) => name.EndsWith("0001", StringComparison.Ordinal) ? bytes[..(bytes.Length / 2)] : bytes;
		Saves.SaveGame(false);
		machine_.Files.Writing = null;

		if (answer != null)
			machine_.Dialogs.Answer(answer);
		if (answer == "はい")
		{
			Saves.LoadGame(0);
			Assert.Equal(ANNS_GAME, Game);
			// A second load passes without another question, since a single dialog is counted at
			// the end: the backup has taken the place of the damaged record.
			Saves.LoadGame(0);
		}
		else
		{
			Assert.Contains("0001", Assert.Throws<SaveException>(() => Saves.LoadGame(0)).Message);
			// A failed load leaves no half-read game behind, neither the save nor its slot.
			Assert.Equal((null, -1, false), (Saves.Save, Saves.Slot, Saves.IsInitialized));
		}
		Assert.Equal(answer == null ? 0 : 1, machine_.Dialogs.Shown.Count);
	}

	[Theory]
	[InlineData("System.Int32", "System.Timer", "GoodsData", "No type System.Timer is registered")]
	[InlineData("DataPackTest+Box", "DataPackTest+Bag", "ZvDataPack", "No type Framework.Tests.Core.DataPackTest+Bag is registered")]
	public void ASaveMakesOnlyWhatIsRegistered(string type, string other, string part, string message)
	{
		PlayAnn();
		Saves.SaveGame(false);
		// Latin-1 maps each byte to one character and back, so the binary record survives being
		// edited as text. The names exchanged are equally long, which keeps the lengths stored in
		// the record right.
		string record = Encoding.Latin1.GetString(RecordStore.ReadRecord(0, 1));
		// Without this a renamed type would turn the replacement into nothing, and the test would
		// fail for a misleading reason.
		Assert.Contains(type, record);
		RecordStore.WriteRecord(0, 1, Encoding.Latin1.GetBytes(record.Replace(type, other)));
		SaveException error = Assert.Throws<SaveException>(() => Saves.LoadGame(0));
		Assert.Equal(($"0001: {part}: {message}", $"データが壊れています。<br>0001 ({part})"), (error.Message, error.DisplayMessage));
	}

	[Fact]
	public void TheSystemsRecordGoesBackByItself()
	{
		PlayAnn();
		Saves.SaveGame(false);
		Restart();
		Saves.System.strs[SystemData.OWNER] = "thief";
		Saves.SaveSystem();
		machine_.Dialogs.Answer("了解");
		Restart();
		// The changed owner isn't accepted at the start; after one message the backup is back,
		// with its last slot 0.
		Assert.Equal(("nobody", 0), (Saves.System.strs[SystemData.OWNER], Saves.System.LastSaveSlot));

		// Without a backup it begins anew, and the games stay.
		Saves.System.strs[SystemData.OWNER] = "thief";
		Saves.SaveSystem();
		// With the backup gone too, the system data fall back to their defaults, and the last slot
		// is -1. Slot 0 still loads, because games have records of their own.
		machine_.Files.Delete("rs/0000_backup");
		machine_.Dialogs.Answer("了解");
		Restart();
		Assert.Equal(("nobody", -1), (Saves.System.strs[SystemData.OWNER], Saves.System.LastSaveSlot));
		Saves.LoadGame(0);
		Assert.Equal(ANNS_GAME, Game);
	}

	[Fact]
	public void AFullDiskKeepsNobodyFromPlaying()
	{
		PlayAnn();
		Saves.SaveGame(false);
		// Loading and beginning a game must get by when no write succeeds. Saving passes the error
		// on to its caller and works again once there is room.
		machine_.Files.Writing = (_, _) => throw new IOException("The disk is full");
		Saves.LoadGame(0);
		Assert.Equal(ANNS_GAME, Game);
		Saves.NewGame(1, ["Bob"]);
		Assert.Throws<IOException>(() => Saves.SaveGame(false));
		machine_.Files.Writing = null;
		Saves.SaveGame(false);
	}

	[Fact]
	public void OnlyAGameIsSaved()
	{
		Saves.SaveSystem();
		byte[] system = RecordStore.ReadRecord(0, 0);
		Assert.Throws<InvalidOperationException>(() => Saves.SaveGame(false));
		Assert.Throws<InvalidOperationException>(() => Saves.LoadGame(-1));
		PlayAnn();
		// A game is running now but belongs to no slot, which is refused like having no game.
		Saves.Slot = -1;
		Assert.Throws<InvalidOperationException>(() => Saves.SaveGame(false));
		// The refusals come before anything is written: the system's record is still the sole one
		// and as long as before. No save was announced either.
		Assert.Equal((1, system.Length), (RecordStore.OpenRecordStore(0).GetNumRecords(), RecordStore.ReadRecord(0, 0).Length));
		Assert.Empty(Saves.Calls);
	}

	[Theory]
	[InlineData(false, 1)]
	[InlineData(true, 3)]
	public void AGameMayHaveASlotForAutomaticSaves(bool auto, int slot)
	{
		// Slots 2 and 3 are the automatic partners of 0 and 1, so an automatic save of slot 1 goes
		// to slot 3 while the game itself stays in slot 1.
		Saves.Slots = [new(0, false), new(1, false), new(0, true), new(1, true)];
		PlayAnn();
		Saves.Slot = 1;
		Saves.SaveGame(auto, false);
		// The save isn't waited for by SaveGame here; it completes while the game steps on, and
		// the second call noted is "saved".
		PlayUntil(() => Saves.Calls.Count == 2);
		Assert.Equal(["begin 1", "saved " + slot], Saves.Calls);
		Assert.Equal((1, "Ann"), (Saves.Slot, Saves.System.strs[SystemData.NAMES + slot]));
		Saves.LoadGame(slot);
		Assert.Equal(ANNS_GAME, Game);
	}

	[Fact]
	public void AnAutomaticSaveIsOfTheGameThatAskedForIt()
	{
		PlayAnn();
		Saves.AutoSave();
		// One step lets the save begin. NewGame then has to wait until it is finished, or parts of
		// Bob's game could get into Ann's record.
		machine_.Step();
		Saves.NewGame(1, ["Bob"]);
		Assert.Equal(["begin 0", "saved 0"], Saves.Calls);
		Assert.Equal(NEW_GAME, Game);
		Saves.LoadGame(0);
		Assert.Equal(ANNS_GAME, Game);

		// One that hasn't begun would find another game.
		Saves.Calls.Clear();
		Saves.AutoSave();
		// The request is dropped, as no step came between. Carried out later it would have stored
		// Bob's game as if Ann had asked for it.
		Saves.NewGame(0, ["Bob"]);
		machine_.Step();
		Assert.Empty(Saves.Calls);
	}

	/// <summary>Players keep their saves over all versions, so the form of the records never changes.</summary>
	[Fact]
	public void RecordsHaveTheirForm()
	{
		ZvSystemData system = new() { TimeZone = "UTC", CarriedInt = 9, SaveName = "x" };
		const string TEXT = "00000018E8A898E98CB2E3818CE38182E3828AE381BEE3819BE38293";
		// Numbers stand with their highest byte first. A text follows its length in bytes, "x" as
		// 0000000178 and "UTC" as 00000003555443. CarriedInt is the 00000009.
		string inner = "0000000000000000" + "00000000" + "00000000" + "00000000" + "00000003" + "00000003" + "00000009" + "00000000" + "00000000"
			+ "FFFFFFFF" + "00000000" + "00000000" + "FFFFFFFF" + "00000000" + "FFFFFFFF" + new string('0', 4 * 16) + TEXT + TEXT + "0000000178"
			+ "FFFFFFFF" + "FFFFFFFF" + "00000003555443" + "FFFFFFFF" + "FFFFFFFF" + "FFFFFFFF";
		// The bytes before this ending aren't compared.
		Assert.EndsWith("00000001" + "00000000" + inner, Convert.ToHexString(system.Save()));

		ZvSaveData game = new() { TimeZone = "UTC", sysBins = [[1], null, [2, 3]] };
		TimeUtil.TimeOffset = 5;
		ScriptEngine.NewGame();
		// Three blocks: one byte 01, a null written as FFFFFFFF in place of its length, and the
		// two bytes 02 03. A null must stay different from a length of 0.
		const string BLOCKS = "00000003" + "0000000101" + "FFFFFFFF" + "000000020203";
		Assert.EndsWith(
			BLOCKS + "0000000000000000" + "00000003555443" + "0000000000000005" + BLOCKS + "00000000", Convert.ToHexString(game.Save()));
	}

	/// <summary>
	/// Stands for closing the game and opening it again: memory is set up anew while the machine's
	/// files remain.
	/// </summary>
	private void Restart()
	{
		Start(new TestForm());
		machine_.Step();
	}

	/// <summary>Begins a game and changes all that it consists of.</summary>
	private static void PlayAnn()
	{
		// Has to come first, as a new game resets what the lines below change.
		Saves.NewGame(0, ["Ann"]);
		Saves.Save.ints[SaveData.DAY] = 12;
		Saves.Save.lngs[SaveData.MONEY] = 5;
		DataPackTest.Box box = new() { Text = "old" };
		// The same box goes into two packs on purpose, to see whether saving keeps them joined.
		Saves.Shelf.AddRange([DataPackTest.Pack.Make(GoodsData.data[1]), DataPackTest.Pack.Make(box), DataPackTest.Pack.Make(box)]);
		GoodsData.data[1].stock_ = 40;
		Saves.Save.TimeZone = "Europe/Paris";
		TimeUtil.TimeOffset = 77;
		// The last argument delays the script, so it is still waiting when the game is saved.
		ScriptEngine.Execute("[Say]late", null, null, 0, 1);
	}

	private void PlayUntil(Func<bool> condition)
	{
		// Steps the game until a save that runs beside it is through. The pause of a millisecond
		// gives that work time, and the limit turns a save that never ends into a failed test
		// instead of an endless one.
		for (Stopwatch time = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
		{
			Assert.True(time.Elapsed < PATIENCE, "It never came to that");
			machine_.Step();
		}
	}
}
