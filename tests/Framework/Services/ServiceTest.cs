/*
 * Checks the one service of a game: how it is replaced, how its state gets into the system's
 * record and the player's save, and how it ends an old version. The constructor starts a game and
 * holds on to its service in service_; CreateInstance makes another, so tests that go on with the
 * new one must ask GetInstance again. Init has to come before the state or the version is used.
 */
using System;
using System.Linq;
using System.Text;
using Framework.Tests.Core;
using Xunit;
using zorva.common.cfg;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.vessa.system;
using zorva.vessa.system.notification.ui;
using zorva.vessa.ui;

namespace Framework.Tests.Services;

public sealed class ServiceTest : GameTest
{
	private readonly ZvZorvaService service_;

	public ServiceTest()
	{
		Shop.Open();
		Start(new TestForm());
		machine_.Step();
		service_ = ZvZorvaService.GetInstance();
	}

	[Fact]
	public void AGameHasOneService()
	{
		Assert.Same(service_, ZorvaBase.GetInstance());
		Assert.Same(service_.notify, NotifyManager.GetInstance());
		Assert.False(service_.IsInit());
		ZvZorvaService.CreateInstance();
		// The new service takes the place of the old one for both ways of asking.
		Assert.NotSame(service_, ZvZorvaService.GetInstance());
		Assert.Same(ZvZorvaService.GetInstance(), ZorvaBase.GetInstance());
	}

	[Fact]
	public void TheSystemsRecordHasTheServicesPresentState()
	{
		Init(100);
		service_.On(1);
		service_.Save();
		Start(new TestForm());
		byte[] state = ZvSystemData.Current.sysBins[ZvSystemData.SYSBIN_ZORVA_SERVICE];
		// The record is made by the service on Save, and must match what the held service still
		// writes after the second start.
		Assert.Equal(service_.Write(), state);
		ZvZorvaService.GetInstance().Init(100, "", "", state, 0);
		Assert.True(ZvZorvaService.GetInstance().Check(1));
	}

	[Fact]
	public void WhatIsForThePlayerWaitsInHisGame()
	{
		TestSaves saves = TestSaves.GetInstance();
		saves.NewGame(0, ["Ann"]);
		service_.notify.AddPushGift("medal_5");
		service_.AddGift(Gift.Creators.Compensation, "ticket", "@12,3");
		service_.SaveAll();
		byte[] kept = service_.WriteGame();
		Assert.All(["medal_5", "ticket", "@12,3"], gift => Assert.Contains(gift, Encoding.UTF8.GetString(kept)));
		// A new service has none of the gifts, so the bytes compared next can only come from the
		// save in slot 0.
		ZvZorvaService.CreateInstance();
		saves.LoadGame(0);
		Assert.Equal(kept, ZvZorvaService.GetInstance().WriteGame());
	}

	/// <summary>First a part that there no longer is, then the one that now comes last.</summary>
	[Fact]
	public void PartsFindTheirStateByTheirNames()
	{
		byte[] kept = service_.WriteGame();
		const string WALLET = "00000004434F494E" + "00000014" + "0000000000000000000000000000000000000000";
		const string NOTIFY = "000000064E4F54494659";
		string none = Convert.ToHexString(kept);
		// Makes sure that both texts are there, since Replace would change nothing without a word
		// if one of them were missing.
		Assert.Contains("00000002" + WALLET + NOTIFY + "00000004" + "00000000" + "00000000", none);
		string changed = none.Replace(WALLET, "00000003" + "4F4C44" + "00000002" + "0102")
			.Replace(NOTIFY + "00000004" + "00000000", NOTIFY + "00000009" + "00000001" + "00000001" + "78");
		service_.LoadGame(Convert.FromHexString(changed));
		// What stood before NOTIFY now has another name and length, yet its state must come back
		// unchanged: records are matched by name, not by position.
		Assert.Contains(NOTIFY + "00000009" + "00000001" + "00000001" + "78", Convert.ToHexString(service_.WriteGame()));
	}

	/// <summary>Where there is no store to get it from, the old one goes on.</summary>
	[Theory]
	[InlineData(100, "example.org", null, false)]
	[InlineData(99, "example.org", "0.99 => 1.0", true)]
	[InlineData(99, "", "0.99 => 1.0", false)]
	public void AnOldVersionEndsWithAWordAboutTheNewOne(int version, string store, string? title, bool ends)
	{
		(Config.STORE_HOST, Config.APP_ID) = (store, "camp");
		Init(version);
		// Version 99 is shown as 0.99 and 100 as 1.0, which is why only the cases with 99 have a
		// title.
		service_.ConnectVersion();
		// Answered in advance, as Start already shows the dialog. Where none is expected, no
		// answer is set either.
		if (title != null)
			machine_.Dialogs.Answer("了解");
		service_.Start();
		// SingleOrDefault also fails if the dialog was shown twice.
		Assert.Equal(title, machine_.Dialogs.Shown.SingleOrDefault()?.Title);
		machine_.Step(3);
		// An empty store host still brings the dialog, but the game isn't ended by it.
		Assert.Equal(ends, IApplication.GetCurrentApp().IsTermination());
	}

	/// <summary>
	/// Passes null for the state, so the service begins without a saved one.
	/// </summary>
	private void Init(int version) => service_.Init(version, "", "", null, ZorvaBase.NETLEVEL_HIGH);
}
