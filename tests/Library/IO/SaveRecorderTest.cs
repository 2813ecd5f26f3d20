using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

public sealed class SaveRecorderTest : ApplicationTest
{
	/// <summary>What takes longer never comes.</summary>
	private static readonly TimeSpan LIMIT = TimeSpan.FromMinutes(1);

	private readonly FormManagerBase forms_;
	private readonly TestRecorder recorder_ = new();

	/// <summary>What the game does in each update.</summary>
	private Action playing_ = () => { };
	private volatile int updates_;

	public SaveRecorderTest()
	{
		Config.PRINT = false;
		forms_ = app_.GetFormManager();
		form_.Updating = () => playing_();
		app_.RunsForms = true;
		Start();
	}

	public override void Dispose()
	{
		// Its thread would go on in the next test.
		recorder_.CancelAutoSave();
		base.Dispose();
	}

	[Fact]
	public void APlayersSaveIsWrittenAtOnce()
	{
		recorder_.SetGame(7);
		recorder_.SaveGame(false, true);
		Assert.Equal([7, 7, 7, 7], recorder_.LastWritten);
		Assert.Equal(["begin", "write", "end"], recorder_.Calls);
		Assert.All(recorder_.Game.bins, Assert.Null);
	}

	[Fact]
	public void ASaveCanWaitForTheEndOfTheUpdate()
	{
		playing_ = () =>
		{
			playing_ = () => { };
			recorder_.SaveGame(false, false);
			recorder_.SaveGame(false, false);
			recorder_.SetGame(8);
			Assert.Empty(recorder_.Written);
		};
		machine_.Step(3);
		Assert.Equal([8, 8, 8, 8], Assert.Single(recorder_.Written));
	}

	[Fact]
	public void AFailedSaveEndsItsHooksAndReachesWhoAskedForIt()
	{
		recorder_.Writing = () => throw new IOException("The disk is full");
		Assert.Throws<IOException>(() => recorder_.SaveGame(false, true));
		Assert.Equal(["begin", "end"], recorder_.Calls);

		machine_.Dialogs.Answer("了解");
		recorder_.SaveGame(false, false);
		machine_.Step();
		Assert.Equal(
			"セーブに失敗しました\n前のセーブデータは残っています\nゲームのフォルダに書き込めません。\n権限とディスクの空き容量をご確認ください。",
			Assert.Single(machine_.Dialogs.Shown).Text);
	}

	[Fact]
	public void AnAutomaticSaveFitsBetweenTwoUpdates()
	{
		recorder_.SetGame(3);
		recorder_.SaveGame(true, true);
		// The save needs the end of an update, and then has all the time until the next.
		Assert.True(SpinWait.SpinUntil(() => !recorder_.Calls.IsEmpty, LIMIT));
		Thread.Sleep(10);
		machine_.Step();
		PlayUntil(() => SpinWait.SpinUntil(() => recorder_.IsIdle, 5000), 0);
		Assert.Equal([3, 3, 3, 3], Assert.Single(recorder_.Written));
		Assert.Equal(["begin", "write", "end"], recorder_.Calls);
		Assert.Equal(3, recorder_.Packed);
	}

	[Theory]
	[InlineData(1)]
	[InlineData(3)]
	public void AnAutomaticSaveBelongsToOneMoment(int changing)
	{
		int updates = 0;
		playing_ = () =>
		{
			updates++;
			recorder_.Game.ints[0] = updates;
			for (int id = 0; id < changing; id++)
				recorder_.Blocks[id] = updates;
		};
		// The game goes on while a block is packed, unless it is held up. Even then, the main thread does what others ask for.
		recorder_.Packing = _ =>
		{
			int before = updates;
			for (int i = 0; i < 10 && updates == before; i++)
			{
				app_.RunOnUiThread(() => { }, true);
				// Else the main thread might find the next request at once, and never get round to its update.
				Thread.Sleep(1);
			}
		};
		recorder_.SaveGame(true, true);
		PlayUntil(() => recorder_.IsIdle, 1);
		int[] written = Assert.Single(recorder_.Written);
		Assert.True(written[0] > 3, "The game stood still from the start");
		Assert.All(written[..(changing + 1)], value => Assert.Equal(written[0], value));
	}

	[Fact]
	public void ALaterRequestStartsTheSaveOver()
	{
		recorder_.SetGame(1);
		recorder_.SaveGame(true, true);
		PlayUntilItIsPacked();
		playing_ = () =>
		{
			playing_ = () => { };
			recorder_.SetGame(2);
			recorder_.SaveGame(true, true);
		};
		PlayUntil(() => !recorder_.Written.IsEmpty && recorder_.IsIdle, 1);
		Assert.Equal([2, 2, 2, 2], Assert.Single(recorder_.Written));
		Assert.Equal(["begin", "end", "begin", "write", "end"], recorder_.Calls);
		Assert.Empty(machine_.Dialogs.Shown);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void ACancelledSaveWritesNothing(bool replaced)
	{
		recorder_.SaveGame(true, true);
		PlayUntilItIsPacked();
		if (replaced)
		{
			playing_ = () =>
			{
				recorder_.SetGame(5);
				recorder_.SaveGame(false, true);
			};
			machine_.Step();
			Assert.Equal([5, 5, 5, 5], Assert.Single(recorder_.Written));
			Assert.Equal(["begin", "end", "begin", "write", "end"], recorder_.Calls);
		}
		else
		{
			machine_.Dialogs.Answer("了解");
			recorder_.CancelAutoSave();
			machine_.Step();
			Assert.Equal("オートセーブを中止しました\n前のセーブデータは残っています", Assert.Single(machine_.Dialogs.Shown).Text);
			Assert.Equal(["begin", "end"], recorder_.Calls);
		}
		Assert.True(recorder_.IsIdle);
	}

	[Fact]
	public void ASaveWaitsWhileSomethingCoversTheGame()
	{
		recorder_.SaveGame(true, true);
		forms_.Push(new TestForm());
		PlayUntil(() => machine_.Clock.Monotonic > 2000, 1);
		Assert.Empty(recorder_.Written);
		Assert.False(recorder_.IsAutoSaving());

		machine_.Dialogs.Answer("了解");
		forms_.RemoveAllForms();
		forms_.Push(new TestForm());
		PlayUntil(() => machine_.Dialogs.Shown.Count > 0, 1);
		Assert.Contains("serialize failure (changed form)", Assert.Single(machine_.Dialogs.Shown).Text);
		PlayUntil(() => recorder_.IsIdle, 1);
		Assert.Equal(["begin", "end"], recorder_.Calls);
	}

	[Fact]
	public void ABlockThatCannotBePackedEndsTheSave()
	{
		recorder_.Packing = id => Assert.NotEqual(1, id);
		machine_.Dialogs.Answer("了解");
		recorder_.SaveGame(true, true);
		PlayUntil(() => machine_.Dialogs.Shown.Count > 0, 1);
		Assert.StartsWith("オートセーブに失敗しました\n前のセーブデータは残っています\nNotEqual:", Assert.Single(machine_.Dialogs.Shown).Text);
		Assert.Equal(["begin", "end"], recorder_.Calls);
	}

	[Fact]
	public void WhatFailsOnlyWhileTheGameGoesOnIsPackedWhileItStandsStill()
	{
		bool updating = false;
		playing_ = () =>
		{
			updating = true;
			Thread.Sleep(10);
			updating = false;
		};
		recorder_.Packing = _ =>
		{
			Thread.Sleep(5);
			Assert.False(updating);
		};
		recorder_.SetGame(6);
		recorder_.SaveGame(true, true);
		PlayUntil(() => recorder_.IsIdle, 0);
		Assert.Equal([6, 6, 6, 6], Assert.Single(recorder_.Written));
	}

	/// <summary>Whichever it is, the game stands still for that block in the next try, and for no other.</summary>
	[Theory]
	[InlineData(0)]
	[InlineData(2)]
	public void ABlockThatFailsIsTheOneThatTheGameWaitsFor(int failing)
	{
		int passes = 0;
		List<int> held = [];
		recorder_.Packing = id =>
		{
			passes += id == failing ? 1 : 0;
			// Only whoever packs while the game stands still can't get the main thread to go on.
			int before = updates_;
			SpinWait.SpinUntil(() => updates_ > before + 1, 100);
			if (updates_ <= before + 1)
				held.Add(id);
			else if (id == failing)
				throw new InvalidOperationException("It changes");
		};
		playing_ = () => updates_++;
		recorder_.SaveGame(true, true);
		PlayUntil(() => recorder_.IsIdle, 1);
		Assert.Single(recorder_.Written);
		Assert.Equal([failing], held.Distinct());
		Assert.Equal(2, passes);
	}

	[Fact]
	public void AnEndingApplicationSavesAtOnce()
	{
		app_.Terminate();
		recorder_.SetGame(4);
		recorder_.SaveGame(true, true);
		Assert.Equal([4, 4, 4, 4], recorder_.LastWritten);
	}

	/// <summary>Runs frames until the first block is being packed. That takes until the save is no longer wanted.</summary>
	private void PlayUntilItIsPacked()
	{
		using ManualResetEventSlim packing = new();
		recorder_.Packing = _ =>
		{
			recorder_.Packing = _ => { };
			packing.Set();
			SpinWait.SpinUntil(recorder_.IsBreak, LIMIT);
		};
		PlayUntil(() => packing.IsSet, 1);
	}

	/// <summary>Runs frames, with a pause after each.</summary>
	private void PlayUntil(Func<bool> condition, int pause)
	{
		for (Stopwatch time = Stopwatch.StartNew(); !condition(); Thread.Sleep(pause))
		{
			Assert.True(time.Elapsed < LIMIT, "It never came to that");
			machine_.Step();
		}
	}

	/// <summary>Saves a game of one value and three blocks.</summary>
	private sealed class TestRecorder : SaveRecorderBase
	{
		public Property Game { get; } = new(null, [0], null, null, new byte[3][]);
		public int[] Blocks { get; } = new int[3];
		public ConcurrentQueue<string> Calls { get; } = [];

		/// <summary>The value and the blocks of each save.</summary>
		public ConcurrentQueue<int[]> Written { get; } = [];
		public int[] LastWritten => Written.Last();
		public Action<int> Packing { get; set; } = _ => { };
		public Action Writing { get; set; } = () => { };

		public int Packed { get; private set; }
		public bool IsIdle => Calls.Count > 0 && Calls.Last() == "end" && Calls.Count(call => call == "begin") == Calls.Count(call => call == "end");

		public void SetGame(int value)
		{
			Game.ints[0] = value;
			Array.Fill(Blocks, value);
		}

		protected override PropertyBase SaveProperty => Game;

		/// <param name="immediate">Now, or at the end of the loop's update?</param>
		public void SaveGame(bool auto, bool immediate) => RequestSave(auto, !immediate);

		protected override void OnSaveGame(bool auto) => StartSave(auto, false);

		protected override void BeginSave() => Calls.Enqueue("begin");

		protected override void EndSave(bool saved) => Calls.Enqueue("end");

		protected override void PrePack()
		{
		}

		protected override void PostPack(byte[][] blocks)
		{
		}

		protected override byte[] Pack(int id)
		{
			Packed++;
			Packing(id);
			return BitConverter.GetBytes(Blocks[id]);
		}

		protected override void WriteSaveGame(byte[] data)
		{
			Writing();
			Property saved = new();
			saved.Load(data);
			Calls.Enqueue("write");
			Written.Enqueue([saved.ints[0], .. saved.bins.Select(block => BitConverter.ToInt32(block))]);
		}
	}
}
