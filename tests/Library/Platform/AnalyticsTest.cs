/*
 * Checks that page views reach a local server, and that those which can't be sent are kept in the
 * preferences. A test prepares the stored text, starts the application and then steps frames until
 * a request arrives or the stored text changes. The tracker's state is static, so the constructor
 * sets it anew for each test.
 */
using System;
using System.Diagnostics;
using System.Threading;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.analytics;

namespace Library.Tests.Platform;

/// <summary>Which pages were seen is told to a server, now or in another run.</summary>
public sealed class AnalyticsTest : ApplicationTest
{
	/// <summary>
	/// The entry holds "1" once the first start is dealt with, followed by a line for each waiting
	/// request: address, failed attempts and a further number, parted by tabs.
	/// </summary>
	private const string STORED = "_AnalyticsTracker";

	private readonly LoopbackServer server_ = new();

	public AnalyticsTest()
	{
		Config.URL_ANALYTICS = server_.Url + "collect";
		Config.PORTAL_HOST = "portal.example";
		Config.APP_ID = "example.games.camp";
		Config.DEBUG = false;
		AnalyticsTracker.InstallPropertyId = "install";
		// Without this, a later test's Setup would take the work for done.
		AnalyticsTracker.isSetup_ = false;
	}

	private string? Stored => machine_.Preferences.GetText(STORED);

	public override void Dispose()
	{
		server_.Dispose();
		AnalyticsTracker.InstallPropertyId = "";
		base.Dispose();
	}

	[Fact]
	public void TheFirstStartIsCountedOnce()
	{
		Start();
		Assert.EndsWith("&dp=%2Fexample.games.camp%2Fnoreferrer%2Fja-JP", GetPage(Next()));
		StepUntil(() => Stored == "1");

		// Stands for another run: the stored "1" keeps Setup from queueing the page again.
		AnalyticsTracker.isSetup_ = false;
		AnalyticsTracker.Setup();
		Assert.Equal("1", Stored);
	}

	/// <summary>
	/// Parts are joined by single slashes, whether or not they bring one, then escaped. With the
	/// package, the application's id comes first.
	/// </summary>
	[Theory]
	[InlineData(false, new string[0], "%2F")]
	[InlineData(false, new[] { "/a", "b" }, "%2Fa%2Fb")]
	[InlineData(true, new[] { "a b" }, "%2Fexample.games.camp%2Fa%20b")]
	public void APageIsARequest(bool package, string[] path, string page)
	{
		// Otherwise the page of the first start would be the request that Next gets.
		machine_.Preferences.Set(STORED, "1");
		Start();
		AnalyticsTracker.TrackPageView(package, "pages", path);
		AnalyticsTracker.DispatchPageView();
		string request = Next();
		Assert.Matches(
			@"^/collect\?&v=1&tid=pages&cid=[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[0-9a-f]{4}-[0-9a-f]{12}&t=pageview"
				+ @"&dl=https%3A%2F%2Fportal\.example&an=camp&dp=[^&]*&z=\d+",
			request);
		Assert.EndsWith("&dp=" + page, GetPage(request));
		StepUntil(() => Stored == "1");
	}

	[Fact]
	public void WhatCantBeSentWaitsInItsOrder()
	{
		// The row without tabs is dropped. After a failure the first row's attempts go from 2 to 3
		// and the second isn't tried, so the order holds.
		machine_.Preferences.Set(STORED, $"1{server_.Url}first\t2\t5\nbroken\n{server_.Url}second\t0\t6");
		server_.Status = 500;
		Start();
		Assert.StartsWith("/first", Next());
		StepUntil(() => Stored == $"1{server_.Url}first\t3\t5\n{server_.Url}second\t0\t6");

		server_.Status = 200;
		StepUntil(() =>
		{
			AnalyticsTracker.DispatchPageView();
			return Stored == "1";
		});
		Assert.StartsWith("/first", Next());
		Assert.StartsWith("/second", Next());
	}

	/// <summary>
	/// Either one missing is enough: the start is marked as dealt with and no page is queued.
	/// </summary>
	[Theory]
	[InlineData("", "pages")]
	[InlineData("http://localhost/", "")]
	public void WithoutAServerNothingIsCounted(string server, string id)
	{
		Config.URL_ANALYTICS = server;
		AnalyticsTracker.InstallPropertyId = "";
		Start();
		AnalyticsTracker.TrackPageView(true, id, "a");
		Assert.Equal("1", Stored);
	}

	[Theory]
	[InlineData(true, false, Config.APPLITYPE_ANDROID)]
	[InlineData(false, true, Config.APPLITYPE_ANDROID)]
	[InlineData(false, false, Config.APPLITYPE_STEAM)]
	public void TheFirstStartOfOtherBuildsIsNot(bool debug, bool developer, int type)
	{
		(Config.DEBUG, Config.VESSA_EDITOR, Config.APPLI_TYPE) = (debug, developer, type);
		// Before Setup there is nothing to save, so no entry appears.
		AnalyticsTracker.Save();
		Assert.Null(Stored);
		AnalyticsTracker.Setup();
		Assert.Equal("1", Stored);
	}

	/// <summary>
	/// Cuts off the number at the end, which the tests can't foresee.
	/// </summary>
	private static string GetPage(string request) => request[..request.IndexOf("&z=", StringComparison.Ordinal)];

	/// <summary>What the server is asked next. The frames go on, since who sends waits for the main thread.</summary>
	private string Next()
	{
		LoopbackServer.Request? request = null;
		StepUntil(() => server_.Requests.TryTake(out request));
		return request!.Address;
	}

	private void StepUntil(Func<bool> done)
	{
		// Time is measured by the real clock, since the server answers on its own threads; the
		// pause leaves them room.
		for (Stopwatch time = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
		{
			Assert.True(time.Elapsed < TimeSpan.FromSeconds(20));
			machine_.Step();
		}
	}
}
