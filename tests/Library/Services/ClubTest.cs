/*
 * Checks what a ZivuManager writes for the club's application, and in which countries its page
 * opens when that application is missing. The nested Club supplies fixed scores and the global
 * flag.
 */
using System;
using System.Linq;
using java.util;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system;

namespace Library.Tests.Services;

public sealed class ClubTest : ApplicationTest
{
	private readonly TestService service_ = new();

	public ClubTest()
	{
		(Config.PID, Config.PORTAL_HOST) = (7, "example.org");
		Start();
	}

	public override void Dispose()
	{
		ZorvaBase.instance_ = null;
		JLocale.defaultLocale = null;
		base.Dispose();
	}

	/// <summary>
	/// The chat gets the game's number 7 in four bytes and the given number in eight. A ranking
	/// adds the scores: 2 rows, then 2 values, 5 and -2, then a row of length 0.
	/// </summary>
	[Theory]
	[InlineData(ZivuManager.TYPE_CHAT, 7, "000000070000000000000007")]
	[InlineData(ZivuManager.TYPE_RANKING, -1, "00000007FFFFFFFFFFFFFFFF" + "00000002" + "00000002" + "0000000000000005" + "FFFFFFFFFFFFFFFE" + "00000000")]
	public void TheClubIsToldWhoComes(int type, int number, string expected) =>
		Assert.Equal(expected, Convert.ToHexString(new Club(false).WriteSendData(type, number)));

	/// <summary>Without the club's application its page opens.</summary>
	[Theory]
	[InlineData("JP", false, true)]
	[InlineData("US", false, false)]
	[InlineData("US", true, true)]
	public void TheClubIsOpenWhereTheGameOffersIt(string country, bool global, bool opened)
	{
		machine_.Surroundings.Country = country;
		// The default locale is static, so it is cleared to make the country set above count.
		JLocale.defaultLocale = null;
		service_.Init(100, "", "", null, ZorvaBase.NETLEVEL_LOW);
		new Club(global).Open(ZivuManager.TYPE_CHAT, 0);
		Assert.Equal(opened ? 1 : 0, machine_.Surroundings.Opened.Count(page => page.StartsWith("https://example.org/android/zorvacircle/guide", StringComparison.Ordinal)));
	}

	private sealed class Club(bool global) : ZivuManager
	{
		public override long[][] GetScoreList() => [[5, -2], []];

		public override bool IsGlobal() => global;
	}
}
