/*
 * Boots a small game whose form registers things to load and goes to the title once they are done.
 * Loading happens on another thread, so StepUntil runs frames until the awaited state appears. The
 * tests look at the order of loading, the progress, the wait after it, and the ways a boot ends
 * without a title.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Threading;
using Xunit;
using zorva.framework;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests;

/// <summary>A game of a few things to load.</summary>
public sealed class BootTest : GameTest
{
	/// <summary>
	/// Filled by Load in the order of loading; the tests compare it once StepUntil has returned.
	/// </summary>
	private readonly List<string> loaded_ = [];
	private readonly TestForm title_ = new(FormStyles.Title);
	private readonly TestForm boot_ = new(FormStyles.Boot);

	public BootTest()
	{
		boot_.Initializing = () =>
		{
			ZvBootFormEngine engine = Engine;
			// The last number is the stage: lower ones load first, and equal ones in the order
			// they were added. "late" is added second but loaded last.
			engine.AddLoading(Load, "a", 0);
			engine.AddLoading(Load, "late", 1);
			engine.AddLoading(Load, "b", 0);
			engine.OnLoadComplete = () => forms_.ChangeCurrentForm(title_, false);
		};
	}

	private ZvBootFormEngine Engine => boot_.GetEngine<ZvBootFormEngine>();

	[Fact]
	public void TheTitleComesWhenAllWasLoadedAndSeen()
	{
		Start(boot_);
		int version = ZvSystemData.Current.Version;
		StepUntil(() => forms_.GetTopForm() == title_);
		Assert.Equal(["a", "b", "late"], loaded_);
		Assert.True(version < ZvSystemData.Current.Version);
		Assert.True(ZvSaveManager.GetInstance().ExistsSystem());

		// The game can begin anew, and loads no more than before.
		loaded_.Clear();
		ZorvaEngine.GetInstance().Reboot();
		// The old title is still on top after Reboot, so without this frame the wait below could
		// end at once.
		machine_.Step();
		StepUntil(() => forms_.GetTopForm() == title_);
		Assert.Equal(["a", "b", "late"], loaded_);
	}

	[Fact]
	public void TheFormWaitsAsLongAsItWants()
	{
		const int WAIT = 7;
		int updates = 0;
		Start(boot_);
		Engine.AfterLoadWait = WAIT;
		// Counts the updates the form gets while progress already stands at 100; the wait of 7
		// must give it at least as many.
		boot_.Updating = () => updates += Engine.LoadingProgress == 100 ? 1 : 0;
		StepUntil(() => forms_.GetTopForm() == title_);
		Assert.True(updates >= WAIT);
	}

	/// <summary>Three things to load, of which one is done, and the service.</summary>
	[Theory]
	[InlineData(true, 25)]
	[InlineData(false, 16)]
	public void TheServiceTakesAsLongAsTheRestUnlessThereIsNone(bool offline, int progress)
	{
		using ManualResetEventSlim reached = new();
		using ManualResetEventSlim go = new();
		TestForm boot = new(FormStyles.Boot);
		boot.Initializing = () =>
		{
			ZorvaBase.OfflineMode = offline;
			ZvBootFormEngine engine = boot.GetEngine<ZvBootFormEngine>();
			engine.AddLoading(Load, "a", 0);
			engine.AddLoading(
				(string _) =>
				{
					reached.Set();
					// Holds the loading thread inside the second thing, so that exactly one is
					// done when the progress is read.
					go.Wait();
				},
				"b",
				0);
			engine.AddLoading(Load, "c", 0);
			engine.AddLoading(ZvBootFormEngine.SystemLoadings.ZorvaService, 1);
			// Adding the service twice counts once. Offline it weighs as one thing, 1 of 4 or 25
			// percent; online it weighs as much as the other three, 1 of 6 or 16 percent.
			engine.AddLoading(ZvBootFormEngine.SystemLoadings.ZorvaService, 1);
		};
		Start(boot);
		machine_.Step();
		// The time limit makes a loader that never gets here fail the test rather than hang it.
		Assert.True(reached.Wait(TimeSpan.FromSeconds(20)));
		Assert.Equal(progress, boot.GetEngine<ZvBootFormEngine>().LoadingProgress);
		// Nobody answers the service.
		machine_.Dialogs.Answer("了解");
		go.Set();
		// Offline the loading completes, while online the unanswered service ends the game.
		StepUntil(() => offline ? boot.GetEngine<ZvBootFormEngine>().LoadingProgress == 100 : IApplication.GetCurrentApp().IsTermination());
	}

	[Fact]
	public void WhatCantBeLoadedEndsTheGame()
	{
		Start(boot_);
		// Added behind the loadings of the constructor. "c" fails in stage 0 after "a" and "b", so
		// "late" of stage 1 never loads.
		boot_.Initializing += () => Engine.AddLoading((string _) => throw new ZorvaException("Buy a larger disk."), "c", 0);
		machine_.Dialogs.Answer("了解");
		StepUntil(() => IApplication.GetCurrentApp().IsTermination());
		Assert.Equal(["a", "b"], loaded_);
		Assert.Equal("Buy a larger disk.", Assert.Single(machine_.Dialogs.Shown).Text);
	}

	[Fact]
	public void WithoutAnythingToLoadTheTitleComesAtOnce()
	{
		// Replaces the callback of the constructor, so its three things are not added; the service
		// is then removed too, which leaves nothing.
		boot_.Initializing = () =>
		{
			Engine.RemoveLoading(ZvBootFormEngine.SystemLoadings.ZorvaService);
			Engine.OnLoadComplete = () => forms_.ChangeCurrentForm(title_, false);
		};
		Start(boot_);
		StepUntil(() => forms_.GetTopForm() == title_);
	}

	private void Load(string name) => loaded_.Add(name);

	/// <summary>Runs frames until something has happened, which another thread works on.</summary>
	private void StepUntil(Func<bool> done)
	{
		// The condition is tested before a frame runs, so one that already holds runs none. The
		// short sleep gives the loading thread time, and after 20 seconds the test fails.
		for (Stopwatch time = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
		{
			Assert.True(time.Elapsed < TimeSpan.FromSeconds(20));
			machine_.Step();
		}
	}
}
