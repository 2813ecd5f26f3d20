using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using data;
using form;
using Host;
using map;
using savedata;
using Xunit;
using ui;
using zorva.framework.form;
using zorva.vessa.io;
using zorva.vessa.type;

namespace Game.Tests.FrontEnd;

public sealed class SavesTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	private string Screen => game_.Machine.DrawnText;

	[Fact]
	public void ASlotThatCantBeDeletedStays()
	{
		Save("山の家");
		game_.OpenSlots();
		Assert.Contains("山の家", Screen);
		game_.Strike(Key.Enter, Key.Up, Key.Enter);
		Assert.Contains("消えてしまいます", Screen);
		// A hasty player keeps his camp.
		game_.Machine.Step(10);
		game_.Strike(Key.Enter);
		Assert.Contains("山の家", Screen);
		game_.Strike(Key.Enter);
		game_.Machine.Step(10);
		game_.Strike(Key.Left);

		game_.Machine.Files.Writing = (_, _) => throw new IOException("The disk is full");
		game_.Strike(Key.Enter);
		game_.Machine.Files.Writing = null;
		Assert.Contains("セーブに失敗しました", Screen);
		game_.Strike(Key.Enter);
		Assert.Contains("山の家", Screen);
	}

	/// <summary>The next start finds it again, and then it can be deleted.</summary>
	[Fact]
	public void ASlotWhoseRecordStaysOnlyLooksEmpty()
	{
		Save("海の家");
		game_.OpenSlots();
		game_.Strike(Key.Enter, Key.Up, Key.Enter);
		game_.Machine.Step(10);
		game_.Strike(Key.Left);

		game_.Machine.Files.Writing = (name, bytes) => name == "rs/0001" ? throw new IOException("The disk is full") : bytes;
		game_.Strike(Key.Enter);
		game_.Machine.Files.Writing = null;
		Assert.Contains("空きスロット", Screen);
		SaveManager.GetInstance().LoadSystem();
		Assert.NotEqual(-1, S.System.Save1Date);
	}

	/// <summary>The disk is full by then. What the slots say of the camp is still true at the next start.</summary>
	[Fact]
	public void ACampIsSavedEvenIfTheListOfSlotsIsnt()
	{
		Save("昨日の家");
		game_.Machine.Files.Writing = (name, bytes) => name == "rs/0000" ? throw new IOException("The disk is full") : bytes;
		Save("今日の家");
		game_.Machine.Files.Writing = null;
		SaveManager.GetInstance().LoadSystem();
		game_.OpenSlots();
		Assert.Contains("今日の家", Screen);
	}

	[Fact]
	public void TheTitleGoesOnWhenASaveIsDamaged()
	{
		Save("川の家");
		game_.Machine.Files.Write("rs/0001", new byte[40]);
		game_.OpenSlots();
		game_.Strike(Key.Enter, Key.Enter);
		game_.Until<SubForm>();
		Assert.Contains("ゲームの読み込みに失敗しました", Screen);
		game_.Strike(Key.Enter);
		Assert.Contains("スタート", Screen);
	}

	/// <summary>Only a slot without any trace of a camp is free for a new one.</summary>
	/// <param name="record">What is left of the record: its share of the bytes, or null if it is missing.</param>
	/// <param name="backup">The same for its backup.</param>
	[Theory]
	[InlineData(null, 1.0, "古い家", "１つ前のデータ")]
	[InlineData(0.0, 1.0, "古い家", "１つ前のデータ")]
	[InlineData(0.5, 1.0, "古い家", "１つ前のデータ")]
	[InlineData(0.0, null, "新しい家", "データが壊れています。")]
	[InlineData(0.5, 0.5, "新しい家", "データが壊れています。")]
	[InlineData(null, 0.0, "新しい家", "データが壊れています。")]
	[InlineData(null, null, "空きスロット", "")]
	public void ADamagedCampIsNoEmptySlot(double? record, double? backup, string name, string state)
	{
		Save("古い家");
		Save("新しい家");
		Cut("rs/0001", record);
		Cut("rs/0001_backup", backup);
		SaveManager.GetInstance().LoadSystem();
		game_.OpenSlots();
		Assert.Contains(name, Screen);
		Assert.Contains(state, Screen);
		if (state != "１つ前のデータ")
			return;
		game_.Strike(Key.Escape);
		game_.Machine.Dialogs.Answer("はい");
		AppData.GetInstance().LoadGame(0);
		Assert.Equal("古い家", S.strName);
		game_.OpenSlots();
		Assert.DoesNotContain(state, Screen);
	}

	/// <summary>A virus scanner holds it, for one.</summary>
	[Theory]
	[InlineData(false, "川の家")]
	[InlineData(true, "データが壊れています。")]
	public void ACampThatCantBeReadNowIsStillThere(bool isForgotten, string shown)
	{
		Save("川の家");
		if (isForgotten)
			S.System.Save1Date = -1;
		SaveManager.GetInstance().SaveSystem();
		game_.Machine.Files.Reading = static name =>
		{
			if (name.StartsWith("rs/0001"))
				throw new IOException("Another program uses it");
		};
		SaveManager.GetInstance().LoadSystem();
		game_.Machine.Files.Reading = null;
		game_.OpenSlots();
		Assert.Contains(shown, Screen);
	}

	/// <summary>Going back to an older save wouldn't help, and would cost the player what he did since.</summary>
	[Fact]
	public void AMissingPackageIsNoDamagedSave()
	{
		Dictionary<string, byte[]> content = game_.Machine.Files.Content;
		KeyValuePair<string, byte[]>[] pictures = [.. content.Where(static file => file.Key.StartsWith("chip/spring-"))];
		Save("古い家");
		Save("新しい家");
		game_.OpenSlots();
		foreach ((string name, _) in pictures)
			content[name] = [];
		Resource.loadedChipResourceSeason_ = -1;
		game_.Strike(Key.Enter, Key.Enter);
		game_.Until<SubForm>();
		foreach ((string name, byte[] whole) in pictures)
			content[name] = whole;
		Assert.Contains("インストールし直して下さい", Screen);
		game_.Strike(Key.Enter);

		AppData.GetInstance().LoadGame(0);
		Assert.Equal("新しい家", S.strName);
		GameMap camp = AppData.GetInstance().map_;
		var reception = (MapChip)camp.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0].Mapchip;
		PointF floor = camp.GetCellCenter(reception.Xi, reception.Yi);
		// Its roof is drawn again.
		Assert.Same(reception, camp.FindForemost(floor.X, floor.Y - 40, out _));
	}

	/// <summary>Whoever starts an older copy of the game by mistake loses nothing.</summary>
	[Fact]
	public void ACampOfANewerVersionIsLeftAlone()
	{
		Save("古い家");
		Save("新しい家");
		SaveData newer = new();
		newer.ints[SaveData.SAVEI_SAVEDATA_VERSION] = SaveData.SAVEDATA_VERSION + 1;
		// What lies behind the values may be of another form by then.
		byte[] record = newer.Save();
		RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1, record[..^8]);
		byte[][] files = ReadFiles();
		game_.OpenSlots();
		game_.Strike(Key.Enter, Key.Enter);
		game_.Until<SubForm>();
		Assert.Contains("未来から来たデータ", Screen);
		Assert.Equal(files, ReadFiles());
		game_.Strike(Key.Enter);

		byte[][] ReadFiles() => [game_.Machine.Files.Read("rs/0001")!, game_.Machine.Files.Read("rs/0001_backup")!];
	}

	/// <summary>There is nothing to do with an empty automatic save.</summary>
	[Fact]
	public void TheCursorLeavesAnEmptyAutomaticSave()
	{
		game_.OpenSlots();
		game_.Strike(Key.Up);
		Assert.Equal(SaveForm.MANUAL, ((SaveForm)FormManager.GetInstance().GetTopForm()).select_);
		game_.Strike(Key.Escape);
		game_.Until<TitleForm>();
	}

	/// <summary>A new game would replace the camp in the same month.</summary>
	[Fact]
	public void ACampThatOnlyTheGameSavedIsGoneOnWith()
	{
		S.System.Save1Date = -1;
		(S.System.Auto1Date, S.System.strAuto1Name) = (10_506, "森の家");
		game_.OpenSlots();
		Assert.Equal(SaveForm.AUTO, ((SaveForm)FormManager.GetInstance().GetTopForm()).select_);
		game_.Strike(Key.Down, Key.Enter);
		Assert.Contains("上書きされます", Screen);
		game_.Machine.Step(10);
		game_.Strike(Key.Enter);
		Assert.Contains("森の家", Screen);
	}

	private static void Save(string name)
	{
		AppData.GetInstance().NewGame(0, [name, 1L]);
		AppData.GetInstance().SaveGame(false);
	}

	private void Cut(string file, double? share)
	{
		byte[] bytes = game_.Machine.Files.Read(file)!;
		if (share == null)
			game_.Machine.Files.Delete(file);
		else
			game_.Machine.Files.Write(file, bytes.AsSpan(0, (int)(bytes.Length * share)));
	}
}
