/*
 * Drives a save recorder through whole updates of the application and compares the order in which
 * its hooks run. TestRecorder logs begin, write, end or failed in Calls, and its Disk event can
 * hold a write back while the game goes on. What a test puts into playing_ runs inside the next
 * update, so a request can come from within an update or from outside. Calls is shared with the
 * thread that writes, so a test waits for the save before it reads the complete log.
 */
using System;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO;
using System.Threading;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class SaveRecorderTest : ApplicationTest
{
	/// <summary>What takes longer never comes.</summary>
	private static readonly TimeSpan LIMIT = TimeSpan.FromMinutes(1);

	private readonly TestRecorder recorder_ = new();

	/// <summary>What the game does in the next update.</summary>
	private Action playing_ = () => { };

	public SaveRecorderTest()
	{
		Config.PRINT = false;
		form_.Updating = () =>
		{
			// The field is emptied before the action runs, so an action runs in one update however
			// many steps follow.
			Action playing = playing_;
			playing_ = () => { };
			playing();
		};
		app_.RunsForms = true;
		Start();
	}

	public override void Dispose()
	{
		// Its thread would go on in the next test.
		recorder_.Disk.Set();
		// Cancelling waits for a save that has begun. Were the disk still closed, this would block
		// for up to LIMIT.
		recorder_.CancelAutoSave();
		base.Dispose();
	}

	[Fact]
	public void APlayersSaveIsWrittenAtOnce()
	{
		recorder_.Game = 7;
		recorder_.SaveGame(false, false);
		Assert.Equal(["begin", "write 7", "end"], recorder_.Calls);
	}

	[Theory]
	[InlineData(false, true)]
	[InlineData(true, false)]
	[InlineData(true, true)]
	public void ASaveIsOfTheEndOfTheUpdate(bool auto, bool afterUpdate)
	{
		playing_ = () =>
		{
			recorder_.SaveGame(auto, afterUpdate);
			recorder_.SaveGame(auto, afterUpdate);
			recorder_.Game = 8;
			Assert.Empty(recorder_.Calls);
		};
		// Both requests end in one save, and it holds 8, not 7 or 0: the game is packed after the
		// update's action, not when it is asked for.
		machine_.Step();
		recorder_.FinishAutoSave();
		machine_.Step(3);
		Assert.Equal(["begin", "write 8", "end"], recorder_.Calls);
	}

	[Fact]
	public void TheGameGoesOnWhileAnAutomaticSaveIsWritten()
	{
		SaveSlowly(3);
		recorder_.Game = 4;
		// Whatever lies over the game, it is saved.
		app_.GetFormManager().Push(new TestForm());
		machine_.Step(5);
		Assert.True(recorder_.IsAutoSaving());
		Assert.Equal(["begin"], recorder_.Calls);

		using Timer disk = LetTheDiskFinish();
		// Blocks until the timer opens the disk. The save under way ends with the 3 it packed at
		// its beginning, and only then does the one with 4 begin.
		recorder_.SaveGame(false, false);
		Assert.False(recorder_.IsAutoSaving());
		Assert.Equal(["begin", "write 3", "end", "begin", "write 4", "end"], recorder_.Calls);
	}

	[Fact]
	public void AFailedSaveEndsItsHooksAndReachesWhoAskedForIt()
	{
		recorder_.Writing = () => throw new IOException("The disk is full");
		Assert.Throws<IOException>(() => recorder_.SaveGame(false, false));
		// EndSave runs with false although the exception goes on to the caller.
		Assert.Equal(["begin", "failed"], recorder_.Calls);
	}

	[Theory]
	[InlineData(false, "セーブ")]
	[InlineData(true, "オートセーブ")]
	public void ThePlayerHearsOfASaveThatFailsLater(bool auto, string what)
	{
		recorder_.Writing = () => throw new IOException("The disk is full");
		machine_.Dialogs.Answer("了解");
		recorder_.SaveGame(auto, true);
		// The write fails on its own time, so the number of steps until the dialog is unknown.
		// LIMIT ends the loop if none comes.
		for (Stopwatch time = Stopwatch.StartNew(); machine_.Dialogs.Shown.Count == 0 && time.Elapsed < LIMIT;)
			machine_.Step();
		Assert.Equal(
			what + "に失敗しました\n前のセーブデータは残っています\nゲームのフォルダに書き込めません。\n権限とディスクの空き容量をご確認ください。\n/camp",
			Assert.Single(machine_.Dialogs.Shown).Text);
		Assert.Equal(["begin", "failed"], recorder_.Calls);
	}

	[Fact]
	public void OnlyASaveThatHasntBegunIsCancelled()
	{
		playing_ = () =>
		{
			recorder_.SaveGame(true, false);
			recorder_.CancelAutoSave();
		};
		machine_.Step();
		Assert.Empty(recorder_.Calls);

		SaveSlowly(5);
		using Timer disk = LetTheDiskFinish();
		// This save has begun, so cancelling waits for it instead of dropping it.
		recorder_.CancelAutoSave();
		Assert.Equal(["begin", "write 5", "end"], recorder_.Calls);
	}

	[Fact]
	public void QuittingWaitsForTheWriting()
	{
		SaveSlowly(6);
		app_.Terminate();
		// Comes after packing, so 6 must still be what is written.
		recorder_.Game = 7;
		using Timer disk = LetTheDiskFinish();
		machine_.Step();
		machine_.End();
		Assert.Equal(["begin", "write 6", "end"], recorder_.Calls);
	}

	[Fact]
	public void AnEndingApplicationSavesAtOnce()
	{
		app_.Terminate();
		recorder_.Game = 4;
		// After Terminate even an automatic save is complete when the call returns, without a
		// further step.
		recorder_.SaveGame(true, false);
		Assert.Equal(["begin", "write 4", "end"], recorder_.Calls);
	}

	/// <summary>An automatic save begins, and the disk takes its time.</summary>
	private void SaveSlowly(int game)
	{
		// The disk must be closed before the step, or the write could be over before the test
		// looks.
		recorder_.Disk.Reset();
		recorder_.Game = game;
		playing_ = () => recorder_.SaveGame(true, false);
		machine_.Step();
	}

	/// <summary>
	/// Fires once, after 50 ms, so that the caller is normally already waiting by then.
	/// </summary>
	private Timer LetTheDiskFinish() => new(_ => recorder_.Disk.Set(), null, 50, Timeout.Infinite);

	/// <summary>Saves a game that is a number.</summary>
	private sealed class TestRecorder : SaveRecorderBase
	{
		public int Game { get; set; }
		public ConcurrentQueue<string> Calls { get; } = [];
		public ManualResetEventSlim Disk { get; } = new(true);
		public Action Writing { get; set; } = () => { };

		public void SaveGame(bool auto, bool afterUpdate) => RequestSave(auto, afterUpdate);

		protected override void OnSaveGame(bool auto)
		{
		}

		protected override void BeginSave() => Calls.Enqueue("begin");

		/// <summary>
		/// Keeps the lowest byte, so a test's number must stay below 256.
		/// </summary>
		protected override byte[] PackGame() => [(byte)Game];

		protected override void WriteGame(byte[] data)
		{
			Disk.Wait(LIMIT);
			// Runs before the entry is logged, so a write that throws leaves no "write" in Calls.
			Writing();
			Calls.Enqueue($"write {data[0]}");
		}

		protected override void EndSave(bool saved) => Calls.Enqueue(saved ? "end" : "failed");
	}
}
