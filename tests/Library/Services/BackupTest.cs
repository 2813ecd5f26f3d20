/*
 * Checks the hourly copy of a save to a server: when it is due, how a failed one is repeated, what
 * is sent and to which hosts. The constructor starts the application and logs a service in against
 * a local server whose answers are looked up by request name. Tests then move the machine's clock
 * with Pass and count the copies that arrived. Service, clock and settings are shared statics, so
 * Dispose has to undo them.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>A game has its saves copied to a server every hour.</summary>
public sealed class BackupTest : ApplicationTest
{
	private const int MINUTE = 60_000;
	private const int HOUR = 60 * MINUTE;

	private readonly LoopbackServer server_ = new();
	private readonly TestService service_ = new();

	/// <summary>What the servers answer, by the names of the requests.</summary>
	private readonly Dictionary<string, string> answers_ = [];
	/// <summary>
	/// Read anew at each copy, so a test can swap it; null means that there is no save yet.
	/// </summary>
	private byte[]? save_ = new byte[100];

	public BackupTest()
	{
		(Config.DEBUG, Config.PRINT, Config.POST_MARK, Config.QUERY_KEY) = (false, false, false, []);
		Config.SAVE_PUB = server_.Url;
		// Requests without an entry are answered with success.
		server_.Answering = request => Encoding.UTF8.GetBytes(answers_.GetValueOrDefault(GetName(request), "OK\n"));
		answers_["login.php"] = "OK\n100\n5000\n77\n88\n9";
		app_.RunsForms = true;
		Start();
		ZorvaBase.OfflineMode = false;
		service_.Init(100, "", server_.Url, null, ZorvaBase.NETLEVEL_LOW);
		service_.Start();
		service_.SetBackupMethod(() => save_, HOUR);
		while (server_.Requests.TryTake(out _))
		{
		}
	}

	/// <summary>
	/// Requests stay in the collection, so the count covers the whole test.
	/// </summary>
	private LoopbackServer.Request[] Copies => [.. server_.Requests.Where(request => GetName(request) == "savedata.php")];

	public override void Dispose()
	{
		// First the timer loses its method, so that no copy starts while the server closes.
		service_.SetBackupMethod(null, 0);
		server_.Dispose();
		ZorvaBase.instance_ = null;
		ClockTime.Destroy();
		base.Dispose();
	}

	[Fact]
	public void ACopyIsMadeWhenItIsTime()
	{
		Assert.Equal(0, service_.GetLastBackupTime());
		Pass(0, 0);
		Pass(HOUR - MINUTE, 0);
		Pass(2 * MINUTE, 1);
		// A save that shrinks goes compressed, behind a mark of three letters.
		Assert.Equal([.. "ZIP"u8, .. Compressor.Compress(save_)], Copies[0].Body);
		Assert.InRange(service_.GetLastBackupTime(), HOUR, HOUR + 2 * MINUTE);
		// The hour runs from the last copy, so 59 minutes more aren't enough.
		Pass(HOUR - MINUTE, 1);
		service_.IsAutoBackup = false;
		Pass(9 * HOUR, 1);
		// A reserved copy goes at once, even with the automatic ones off.
		service_.BackupUploadReserve();
		Pass(0, 2);
	}

	/// <summary>How many requests there were when minutes have passed since the first failed.</summary>
	[Theory]
	[InlineData(4, 1)]
	[InlineData(6, 2)]
	[InlineData(14, 2)]
	[InlineData(17, 3)]
	public void AFailedCopyIsTriedAgain(int minutes, int attempts)
	{
		answers_["savedata.php"] = "NG\n9";
		service_.BackupUploadReserve();
		Pass(0, 1);
		// Minute by minute, since a single jump would leave time for only one attempt. The second
		// comes between minutes 4 and 6, the third between 14 and 17, so the wait grows from at
		// most 6 to at least 8.
		for (int minute = 0; minute < minutes; minute++)
			Pass(MINUTE, null);
		Assert.Equal(attempts, Copies.Length);
	}

	[Fact]
	public void WithoutASaveThereIsNothingToCopyYet()
	{
		save_ = null;
		service_.BackupUploadReserve();
		Pass(0, 0);
		save_ = [1, 2, 3];
		// The reservation outlives the missing save: nothing is sent after 20 seconds, but after
		// 40 the game has looked again.
		Pass(20_000, 0);
		Pass(20_000, 1);
		// Three bytes are sent as they are, without the mark.
		Assert.Equal(save_, Copies[0].Body);
	}

	/// <summary>The save may go only to our own servers; of these none runs here.</summary>
	[Theory]
	[InlineData("evil.example.com", typeof(ZorvaException))]
	[InlineData("evil.example.com/x.saves.invalid", typeof(ZorvaException))]
	[InlineData("evilsaves.invalid", typeof(ZorvaException))]
	[InlineData("a.saves.invalid", typeof(IOException))]
	public void ASaveGoesToOurServers(string host, Type error)
	{
		// The host must end with a dot and this domain. The domain in a path or at the end of a
		// longer word is refused, while the last host passes and fails only because .invalid names
		// never resolve.
		Config.SAVE_DOMAIN = "saves.invalid";
		answers_["server.php"] = "OK\n" + host;
		Assert.IsType(error, Record.Exception(() => service_.BackupUpload()));
		Assert.Empty(Copies);
	}

	[Fact]
	public void WithoutAServerNothingHappens()
	{
		Config.SAVE_PUB = "";
		service_.BackupUploadReserve();
		Pass(9 * HOUR, 0);
		// The reservation is kept for later.
		Assert.Equal(1, PlayerPrefs.GetInt("BACKUP_RESERVE"));
	}

	/// <summary>
	/// Drops the query and keeps the last part of the path.
	/// </summary>
	private static string GetName(LoopbackServer.Request request) => request.Address.Split('?')[0].Split('/')[^1];

	/// <summary>Lets time pass, and runs frames while a copy may be on its way.</summary>
	/// <param name="copies">How many there are then; null doesn't matter.</param>
	private void Pass(int millis, int? copies)
	{
		machine_.Clock.Advance(millis);
		// These frames let the service notice the new time; only then does waiting for the end of
		// a copy mean anything.
		machine_.Step(2);
		SpinWait.SpinUntil(
			() =>
			{
				machine_.Step();
				return !service_.IsMakingBackup;
			},
			30_000);
		if (copies != null)
			Assert.Equal(copies, Copies.Length);
	}
}
