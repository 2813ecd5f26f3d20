/*
 * Checks what the service keeps over a start and in a save. StartWith puts the given blocks behind
 * the first HEAD bytes of the state taken before the test, and reboots and starts the service with
 * them; Saved returns what then stands in the system's record. Most tests compare whole blocks as
 * hex text, so a change of the written form shows up here. The others look at the shared
 * instances, at the moment of saving and at the login request.
 */
using System;
using System.Text;
using Library.Tests;
using system;
using system.friend.ui;
using ui;
using Xunit;
using zorva.common.cfg;
using zorva.framework.component;
using zorva.framework.savedata;
using zorva.vessa.system;
using zorva.vessa.system.lineup.ui;
using zorva.vessa.system.notification.ui;

namespace Game.Tests.Services;

public sealed class ServiceTest
{
	/// <summary>Bytes of the system's block that come before the game's own, as long as there is no server.</summary>
	private const int HEAD = 78;

	/// <summary>
	/// The block of a player without friends. The first four bytes give the length of what follows:
	/// 0x58, or 88 bytes.
	/// </summary>
	private const string NO_FRIENDS = "00000058" + "00000005" + "0000000000000000" + "0000000100000006" + "000000000000000000000000000000000000000000000000"
		+ "0000000200000000" + "0000000300000001" + "00000000" + "0000000400000002" + "0000000400000000" + "0000000400000000";

	private const string NO_LINEUP = "00000002" + "0000";

	/// <summary>The framework's own parts, which the game's saves once had in the place of its own.</summary>
	private const string PARTS = "564552" + "00000000" + "00000002" + "00000004434F494E" + "00000000" + "000000064E4F54494659";

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly ZorvaService service_ = ZorvaService.GetInstance();
	/// <summary>
	/// Taken when the test's class is made, so before the test can change the service.
	/// </summary>
	private readonly byte[] before_ = ZorvaService.GetInstance().Write();

	[Fact]
	public void TheGameStartsOnceAndOffline()
	{
		Assert.Same(service_, ZorvaBase.GetInstance());
		Assert.Same(ZorvaService.friend_, FriendData.GetInstance());
		Assert.Same(ZorvaService.lineup_, LineupManager.GetInstance());
		Assert.All<NotifyManager>([service_.notify, NotifyManager.GetInstance()], notify => Assert.Same(ZorvaService.notify_, notify));
		Assert.Equal(22, Window.DefaultFooter);
		Assert.Equal((true, false, false), (ZorvaBase.OfflineMode, ZorvaBase.IsUpdateAppList, ZorvaBase.IsUpdateLineup));
	}

	[Fact]
	public void ANewPlayersBlocksHaveTheirForm()
	{
		Assert.Equal(NO_FRIENDS + NO_LINEUP, Convert.ToHexString(before_[HEAD..]));
		// The two bytes ABCD in the middle block aren't kept: writing gives an empty block in
		// their place, while the first four bytes come back as they were.
		service_.LoadGame(Convert.FromHexString("00030000" + "00000002ABCD" + "00000000"));
		Assert.Equal("00030000" + "00000000" + "00000000", Convert.ToHexString(service_.WriteGame()));
		service_.NewGame(false);
		Assert.Equal(new byte[12], service_.WriteGame());
	}

	/// <summary>The player is "B". His friend "a" is called "K" and has played 150 minutes; one game was shown 200 times.</summary>
	[Fact]
	public void FriendsAndCountsOutlastAStart()
	{
		StartWith(Blocks(previous: "00000000"));
		Assert.Equal("B", ZorvaService.friend_.GetFriendName());
		// The only change is the field called previous, which takes over the 150 minutes (0x96)
		// that stand two fields later as the sum.
		Assert.Equal(Blocks(previous: "00000096"), Saved());

		static string Blocks(string previous) =>
			"0000007D" + "00000005" + "0000000000000000" + "0000000100000006" + "0000000100000002" + previous + "0000001E0000009600000000"
			+ "0000000200000000" + "0000000300000001" + "0000000142" + "0000000400000002"
			+ "00000011" + "00000001" + "0000000161" + "00000096" + "00000003"
			+ "0000001B" + "00000001" + "0000000161" + "00000003" + "00000078" + "00000007" + "000000024B08"
			+ "00000005" + "0003" + "00C801";
	}

	[Theory]
	[InlineData(PARTS + "00000000")]
	[InlineData("")]
	[InlineData("FFFFFFFF" + NO_LINEUP)]
	// A name, and then a history that is cut off.
	[InlineData("00000021" + "00000002" + "0000000300000001" + "0000000142" + "0000000400000001" + "0000000400000009" + NO_LINEUP)]
	[InlineData(NO_FRIENDS + "00000002" + "FFFF")]
	public void BlocksThatCantBeReadDontStopTheStart(string blocks)
	{
		// Read before the restart, which must count as one more start even with broken blocks.
		int starts = service_.GetStartCount();
		StartWith(blocks);
		Assert.Equal((true, starts + 1), (service_.IsInit(), service_.GetStartCount()));
		// Whichever of the two blocks is broken, both end up as a new player's.
		Assert.Equal(NO_FRIENDS + NO_LINEUP, Saved());
	}

	[Fact]
	public void AGameWithTheFrameworksPartsLoads()
	{
		// Cleared first, so that the true below can only come from loading.
		service_.SetGameState(false);
		// The old parts are read past and not kept, so the game writes the same 12 zero bytes as a
		// new one.
		service_.LoadGame(Convert.FromHexString("00000000" + PARTS + "00000004" + "00000000" + "00000000"));
		Assert.True(service_.IsGamePlaying());
		Assert.Equal(new byte[12], service_.WriteGame());
	}

	[Fact]
	public void ASaveOfAllHasWhatTheFrameStillChanges()
	{
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["湖の家", 1L]);
		S.Money = 1;
		service_.SaveAll();
		// The system's record has the money at once, as it was when SaveAll was called.
		Assert.Equal("1", S.System.strs[savedata.SystemData.SYSSAVES_SAVE1_MONEY]);
		S.Money = 2;
		// The save itself is made in these steps, after the money became 2, so loading gives 2 and
		// not 1.
		game_.Machine.Step(2);
		game.LoadGame(0);
		Assert.Equal(2, S.Money);
	}

	[Fact]
	public void ALoginNamesTheDevice()
	{
		using LoopbackServer server = new();
		Config.HTTPS = false;
		service_.Reboot();
		service_.Init(Config.APPLI_VERSION, "", server.Url, before_, ZorvaBase.NETLEVEL_LOW);
		service_.SetOfflineMode(false);
		service_.CgiLogin("", "", "", "0");
		string mixed = Assert.Single(server.Requests).Address.Split("_1=")[1].Split('&')[0];
		// The device's parameter is there, though empty. Only the outer percent-coding was undone,
		// so the 0 of r still reads %30.
		Assert.StartsWith("r=%30&deviceid=&pid=", Encoding.UTF8.GetString(Convert.FromBase64String(Uri.UnescapeDataString(mixed))));
	}

	/// <summary>The game's blocks, as the system's record has them.</summary>
	private static string Saved() => Convert.ToHexString(ZvSystemData.Current.sysBins[ZvSystemData.SYSBIN_ZORVA_SERVICE][HEAD..]);

	private void StartWith(string blocks) => StartWith([.. before_[..HEAD], .. Convert.FromHexString(blocks)]);

	private void StartWith(byte[] state)
	{
		// The reboot comes before Init, which then reads the state as at a start of the program.
		service_.Reboot();
		service_.Init(Config.APPLI_VERSION, "", "", state, ZorvaBase.NETLEVEL_HIGH);
	}
}
