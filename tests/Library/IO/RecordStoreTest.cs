/*
 * Checks how RecordStore keeps numbered records as files below rs, and how it protects, restores
 * and transfers them. The tests write through RecordStore and then read, damage or replace the
 * files on the test machine directly to see how the next call reacts. Store 0 has the plain
 * records, while the numbers of store 1 can be mapped to packaged archives. The key and that
 * mapping are static, so Dispose resets both.
 */
using System;
using System.IO;
using System.Linq;
using java.io;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

public sealed class RecordStoreTest : ApplicationTest
{
	private static readonly byte[] OLD = [1, 2, 3];
	private static readonly byte[] NEW = [4, 5];

	public override void Dispose()
	{
		RecordStore.SetResourceFiles(null);
		Encrypter.SetEncryptionKey([0]);
		base.Dispose();
	}

	[Fact]
	public void ARecordIsAChecksumAndItsContentMixedWithTheKey()
	{
		Encrypter.SetEncryptionKey([1, 2, 3]);
		RecordStore.WriteRecord(0, 12, "abc"u8.ToArray());
		// Eight bytes of checksum precede the content, and the key is XORed over the whole file
		// without starting anew. The content begins at index 8, so 61 62 63 meets the key bytes 3
		// 1 2 and becomes 62 63 61.
		Assert.Equal("010203013799" + "66D2" + "626361", Convert.ToHexString(machine_.Files.Read("rs/0012")!));
		Assert.Equal("abc"u8, RecordStore.ReadRecord(0, 12));
		Assert.Equal(11, RecordStore.OpenRecordStore(0).GetRecordSize(12));
	}

	[Fact]
	public void GapsCountAsEmptyRecords()
	{
		// A name is one digit for the store and three for the record. Only 0000, 0001 and 0003
		// count for store 0, and the number of records is the highest number plus one, here 4.
		foreach (string name in new[] { "0000", "0001", "0003", "0001_backup", "2007", "0009.txt", "Game2/0008" })
			machine_.Files.Write("rs/" + name, []);
		RecordStore store = RecordStore.OpenRecordStore(0);
		Assert.Equal(4, store.GetNumRecords());
		Assert.False(store.ExistRecord(2));
		Assert.Empty(store.ReadRecord(2));
		// New records go behind the highest one. The gap at 2 isn't filled.
		Assert.Equal(4, store.AddRecord());
		Assert.Equal(5, store.AddRecord(NEW));
		Assert.Empty(store.ReadRecord(4));
		Assert.Equal(NEW, store.ReadRecord(5));
		store.RemoveLastRecord();
		// The size of a record that doesn't exist is -1.
		Assert.Equal((5, -1), (store.GetNumRecords(), store.GetRecordSize(5)));
		store.RemoveAllRecord();
		Assert.Empty(machine_.Files.List("rs"));
	}

	/// <summary>
	/// The file name has room for stores 0 to 9 and records 0 to 999 only.
	/// </summary>
	[Theory]
	[InlineData(0, 1000)]
	[InlineData(0, -1)]
	[InlineData(10, 0)]
	public void ARecordThatCouldNotBeFoundAgainIsRefused(int rsId, int rcId) =>
		Assert.Throws<ArgumentOutOfRangeException>(() => RecordStore.WriteRecord(rsId, rcId, OLD));

	[Fact]
	public void AnyDamageIsNoticed()
	{
		RecordStore.WriteRecord(0, 1, OLD);
		byte[] file = machine_.Files.Read("rs/0001")!;
		for (int i = 0; i < file.Length; i++)
		{
			byte[] damaged = [.. file];
			damaged[i] ^= 0x10;
			machine_.Files.Write("rs/0001", damaged);
			Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
			machine_.Files.Write("rs/0001", file.AsSpan(0, i));
			// A file cut down to nothing is left out, because only a partly written one has to be
			// reported as damaged.
			if (i > 0)
				Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
		}
	}

	[Fact]
	public void AStoreMayHaveItsOwnKey()
	{
		RecordStore.OpenRecordStore(0, "Game2", [7, 8]).WriteRecord(0, OLD);
		Assert.Equal(OLD, RecordStore.OpenRecordStore(0, "Game2", [7, 8]).ReadRecord(0));
		// With another key the checksum no longer fits, so the caller gets an exception instead of
		// garbage.
		Assert.Throws<IllegalFileException>(() => RecordStore.OpenRecordStore(0, "Game2", [7]).ReadRecord(0));
		Assert.Equal(0, RecordStore.OpenRecordStore(0).GetNumRecords());
	}

	[Fact]
	public void AFailedWriteKeepsTheOldRecord()
	{
		RecordStore.WriteRecord(0, 1, OLD);
		machine_.Files.Writing = (_, _) => throw new System.IO.IOException("The disk is full");
		Assert.Throws<System.IO.IOException>(() => RecordStore.WriteRecord(0, 1, NEW));
		// WriteRecord must not remove or shorten the old file before the new bytes are written.
		Assert.Equal(OLD, RecordStore.ReadRecord(0, 1));
	}

	[Fact]
	public void OnlyWholeRecordsGoToAndFromBackups()
	{
		Assert.False(RecordStore.Backup(0, 1));
		RecordStore.WriteRecord(0, 1, OLD);
		Assert.True(RecordStore.Backup(0, 1));
		Assert.Equal(machine_.Files.Read("rs/0001"), machine_.Files.Read("rs/0001_backup"));
		Damage("0001");
		// A damaged record must not overwrite the good backup, which is the only way back.
		Assert.False(RecordStore.Backup(0, 1));
		Assert.True(RecordStore.Restore(0, 1));
		Assert.Equal(OLD, RecordStore.ReadRecord(0, 1));
		// Restoring uses up the backup.
		Assert.False(RecordStore.ExistBackup(0, 1));

		RecordStore.Backup(0, 1);
		Damage("0001_backup");
		// A damaged backup is refused before it can replace the intact record.
		Assert.False(RecordStore.Restore(0, 1));
		Assert.Equal(OLD, RecordStore.ReadRecord(0, 1));
		Config.APPLI_TYPE = Config.APPLITYPE_STEAM;
		Assert.False(RecordStore.ExistBackup(0, 1));
	}

	[Fact]
	public void ADamagedRecordFallsBackToItsBackupAndSaysSo()
	{
		RecordStore.WriteRecord(0, 0, OLD);
		RecordStore.Backup(0, 0);
		RecordStore.WriteRecord(0, 0, NEW);
		Assert.Equal(NEW, Load(false));
		Assert.Empty(machine_.Dialogs.Shown);

		Damage("0000");
		machine_.Dialogs.Answer("了解");
		Assert.Equal(OLD, Load(false));
		Assert.Equal("セーブデータが壊れていたため\n１つ前のデータに戻しました", Assert.Single(machine_.Dialogs.Shown).Text);

		// The first fallback has used up the backup, so a second damage leaves nothing to return
		// to and the error reaches the caller.
		Damage("0000");
		Assert.Throws<IllegalFileException>(() => Load(false));
	}

	[Theory]
	[InlineData("はい")]
	[InlineData("いいえ")]
	public void ThePlayerMayDecideWhetherToGoBack(string answer)
	{
		RecordStore.WriteRecord(0, 1, OLD);
		RecordStore.Backup(0, 1);
		RecordStore.WriteRecord(0, 1, NEW);
		byte[]? replaced = machine_.Files.Read("rs/0001");
		machine_.Dialogs.Answer(answer);
		byte[]? loaded = null;
		// The callback judges the content: NEW has a valid checksum but is still refused. Load
		// then asks the player, and after a yes (はい) it passes the backup to the same callback.
		Exception? error = Record.Exception(() => RecordStore.Load(
			0, 1, data => loaded = data.SequenceEqual(NEW) ? throw new InvalidDataException() : data, true));
		Assert.Equal(answer == "はい" ? OLD : null, loaded);
		Assert.Equal(answer == "はい" ? null : typeof(InvalidDataException), error?.GetType());
		Assert.Equal(answer == "いいえ", RecordStore.ExistBackup(0, 1));
		// What he has gone back from is still there, until the slot is emptied.
		Assert.Equal(answer == "はい" ? replaced : null, machine_.Files.Read("rs/0001_replaced"));
		// After a yes the replaced copy is left over, after a no the backup. DeleteBackup has to
		// remove either.
		RecordStore.DeleteBackup(0, 1);
		Assert.Equal(["rs/0001"], machine_.Files.List(""));
	}

	/// <summary>A record of a newer version isn't damaged, and nobody is asked to give it up.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WhereTheBackupIsNoHelpNothingChanges(bool isNewer)
	{
		RecordStore.WriteRecord(0, 1, OLD);
		RecordStore.Backup(0, 1);
		RecordStore.WriteRecord(0, 1, NEW);
		byte[]?[] before = ReadFiles();
		if (!isNewer)
			machine_.Dialogs.Answer("はい");
		Exception error = isNewer ? new NewerRecordException() : new InvalidDataException();
		// This callback refuses the backup as well. Even after a yes, Load must throw the error
		// and leave the contents of all files as they were, and for a newer record it must not ask
		// at all.
		Assert.Same(error, Record.Exception(() => RecordStore.Load(0, 1, _ => throw error, true)));
		Assert.Equal(isNewer ? 0 : 1, machine_.Dialogs.Shown.Count);
		Assert.Equal(before, ReadFiles());

		byte[]?[] ReadFiles() => [.. machine_.Files.List("").Select(machine_.Files.Read)];
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void AllRecordsTravelInOneBlock(bool compress)
	{
		RecordStore.WriteRecord(0, 0, OLD);
		RecordStore.WriteRecord(0, 1, NEW);
		RecordStore.WriteRecord(0, 2, []);
		// The argument [1] leaves record 1 out. After a leading byte, each record has its number,
		// its length and its content, so the empty record 2 is 00000002 00000000.
		byte[] block = RecordStore.ReadAllRecords([1], compress);
		if (!compress)
			Assert.Equal("00" + "00000000" + "00000003" + "010203" + "00000002" + "00000000", Convert.ToHexString(block));
		RecordStore.WriteRecord(0, 0, NEW);
		RecordStore.WriteAllRecords(block);
		// Record 0 is overwritten from the block, while record 1 isn't in it and keeps its
		// content.
		Assert.Equal([OLD, NEW, []], Enumerable.Range(0, 3).Select(i => RecordStore.ReadRecord(0, i)));
	}

	[Fact]
	public void TheRecordsBeforeALoneOneAreEmpty()
	{
		// The block holds only record 2 with the single byte 9. Records 0 and 1 are created empty
		// so that no gap arises.
		RecordStore.WriteAllRecords([0, 0, 0, 0, 2, 0, 0, 0, 1, 9]);
		Assert.Equal(["rs/0000", "rs/0001", "rs/0002"], machine_.Files.List(""));
		Assert.Equal([9], RecordStore.ReadRecord(0, 2));
	}

	/// <summary>
	/// The entries have a number of 1000 or -1, a negative length, a length of 5 with one byte
	/// left, or half a number.
	/// </summary>
	[Theory]
	[InlineData("000003E8" + "00000000")]
	[InlineData("FFFFFFFF" + "00000000")]
	[InlineData("00000001" + "FFFFFFFF")]
	[InlineData("00000001" + "FFFFFFFE")]
	[InlineData("00000001" + "00000005" + "00")]
	[InlineData("0000")]
	public void ADamagedBlockWritesNothing(string entry)
	{
		// A valid record 0 comes before the bad entry. Since no file may appear, the whole block
		// has to be checked before the first write.
		byte[] block = Convert.FromHexString("00" + "00000000" + "00000001" + "07" + entry);
		Assert.ThrowsAny<Exception>(() => RecordStore.WriteAllRecords(block));
		Assert.ThrowsAny<Exception>(() => RecordStore.WriteAllRecords([]));
		Assert.Empty(machine_.Files.List(""));
	}

	[Fact]
	public void PackagedArchivesAreReadByNumber()
	{
		RecordStore.WriteRecord(1, 0, OLD);
		machine_.Files.Content["xls.dat"] = NEW;
		// CreateResource adds .dat where it is missing and returns the next number.
		Assert.Equal((0, 1), (RecordStore.CreateResource("xls"), RecordStore.CreateResource("map.dat")));
		RecordStore.RegistResource(3, "img");
		// The mapping hides the file written for record 0 of store 1, which is readable again once
		// the mapping is removed.
		Assert.Equal(NEW, RecordStore.ReadRecord(1, 0));
		Assert.Equal(("xls.dat", "map.dat"), (RecordStore.GetFileName(1, 0), RecordStore.GetFileName(1, 1)));
		Assert.Equal(("img", null, null), (RecordStore.GetResourceFile(3), RecordStore.GetResourceFile(2), RecordStore.GetResourceFile(4)));
		// Number 1 has a name but no file, 2 is a gap and 4 lies beyond the end. Each gives null
		// and no exception.
		foreach (int missing in new[] { 1, 2, 4 })
			Assert.Null(RecordStore.ReadRecord(1, missing));
		RecordStore store = RecordStore.OpenRecordStore(1);
		// A mapped store doesn't describe its archives: it reports no records and a size of 0,
		// refuses additions with -1, and claims that even record 9 exists.
		Assert.Equal((0, -1, 0, true), (store.GetNumRecords(), store.AddRecord(OLD), store.GetRecordSize(0), store.ExistRecord(9)));
		RecordStore.SetResourceFiles(null);
		Assert.Equal(OLD, RecordStore.ReadRecord(1, 0));
	}

	[Fact]
	public void ADevelopmentBuildOffersItsTestDataToWhoHasNone()
	{
		Config.DEBUG = true;
		machine_.Files.Content["save.bin"] = [.. "TEST"u8, .. TestData("0001")];
		machine_.Dialogs.Answer("はい");
		RecordStore.OfferTestData();
		// The second offer finds records and must not ask again.
		RecordStore.OfferTestData();
		Assert.Equal(2, RecordStore.OpenRecordStore(0).GetNumRecords());
		Assert.Equal("テストデータを使いますか？", Assert.Single(machine_.Dialogs.Shown).Text);
	}

	[Fact]
	public void TestDataStaysAmongTheRecords()
	{
		// The first entry is valid, yet nothing is written, so the names have to be checked before
		// any file is created.
		Assert.Throws<ArgumentException>(() => RecordStore.WriteTestData(TestData("../files/a")));
		Assert.Empty(machine_.Files.List(""));
	}

	private static byte[] Load(bool ask)
	{
		byte[] loaded = [];
		RecordStore.Load(0, 0, data => loaded = data, ask);
		return loaded;
	}

	/// <summary>Two files, the first of which is record 0.</summary>
	private static byte[] TestData(string second)
	{
		ByteArrayOutputStream stream = new();
		StreamUtil.WriteInt(stream, 2);
		foreach (string name in new[] { "0000", second })
		{
			StreamUtil.WriteString(stream, name);
			StreamUtil.Write(stream, OLD, true);
		}
		return stream.ToByteArray();
	}

	private void Damage(string name)
	{
		byte[] file = machine_.Files.Read("rs/" + name)!;
		// The last byte belongs to the content, so the checksum at the front no longer fits.
		file[^1]++;
		machine_.Files.Write("rs/" + name, file);
	}
}
