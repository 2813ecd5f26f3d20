/*
 * Checks the boxes that show web pages, which on this machine hand their address to the browser.
 * It covers which addresses open, what messages from a page do, where a box lies on the screen and
 * how the back key closes boxes. Boxes from Make note their callbacks in one list, so a test can
 * compare them in order.
 */
using System.Collections.Generic;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Library.Tests.Platform;

public sealed class WebBoxTest : TouchTest
{
	private readonly List<string> heard_ = [];

	public override void Dispose()
	{
		// The list of open boxes is static and would carry over into other tests.
		WebBox.WebList.Clear();
		base.Dispose();
	}

	[Fact]
	public void PagesOpenInTheBrowserOverSafeConnections()
	{
		WebBox box = Make(false);
		box.InvisibleLoading = true;
		// Every http in the address becomes https, even the one in the query. The load is over at
		// once, so the two reports after it change nothing and aren't heard.
		box.LoadUrl("http://example.com/?next=http://b");
		box.OnLoaded("again");
		box.OnError("too late");
		Assert.Equal((WebBox.LoadingStates.Success, true), (box.LoadingState, box.Visible()));
		// Other schemes fail without reaching the browser.
		box.LoadUrl("file:///bin/sh");
		Assert.Equal((WebBox.LoadingStates.Failure, false), (box.LoadingState, box.Visible()));
		Assert.Equal(["loaded https://example.com/?next=https://b", "failed file:///bin/sh"], heard_);
		Assert.StartsWith("https://example.com/", Assert.Single(machine_.Surroundings.Opened));
	}

	/// <summary>
	/// Only a message that begins with jump@, in any case, is taken as a link, and the page's owner
	/// doesn't hear of it even if the address is refused. The rest is passed on whole.
	/// </summary>
	[Theory]
	[InlineData("JUMP@https://example.com/", 1, false)]
	[InlineData("jump@file:///bin/sh", 0, false)]
	[InlineData("jump", 0, true)]
	[InlineData("run@jump@https://example.com/", 0, true)]
	public void APageMayLeadToAnotherOrSaySomething(string message, int opened, bool heard)
	{
		Make(false).OnJS(message);
		Assert.Equal(opened, machine_.Surroundings.Opened.Count);
		Assert.Equal(heard ? ["said " + message] : [], heard_);
	}

	[Fact]
	public void APageLiesInPixelsOfTheScreen()
	{
		lower_.SetLocation(10, 20);
		lower_.SetScaleRatio(150);
		Canvas.GetInstance().SetSurfaceManager(surfaces_);
		WebBox box = new(null, WebBoxFlags.None);
		Assert.Equal(new Rect(10, 20, 200, 200), box.DisplayRect);
		box.SetViewRect(lower_, 3, 5, 101, 7);
		// Offsets and sizes are scaled by 1.5 and rounded down: 10 + 4, 20 + 7, 151 and 10.
		Assert.Equal(new Rect(14, 27, 151, 10), box.DisplayRect);
		g_.PushOrigin(1, 2, false);
		box.SetViewRect(g_, null, 3, 5, 101, 7);
		// The context adds its origin, 3 + 1 and 5 + 2, and scales nothing.
		Assert.Equal(new Rect(4, 7, 101, 7), box.DisplayRect);
	}

	[Fact]
	public void TheBackKeyClosesPagesThatFillTheScreenTheLastFirst()
	{
		Start();
		(WebBox first, WebBox second, WebBox small) = (Make(true), Make(true), Make(false));
		foreach (WebBox box in (WebBox[])[second, first, second, small])
			box.LoadUrl("https://example.com/");
		// The second box was loaded last of the two full ones, so it goes first, and one press
		// closes it although it was loaded twice. The small box doesn't count; once the full ones
		// are gone, the key asks about quitting.
		Assert.Equal((false, true, false), GoBack());
		Assert.Equal((true, true, false), GoBack());
		Assert.Equal((true, true, true), GoBack());
		Assert.Same(small, Assert.Single(WebBox.WebList));

		(bool First, bool Second, bool Quits) GoBack()
		{
			app_.GetFormManager().ProcessBackKey();
			return (first.IsDispose(), second.IsDispose(), app_.GetFormManager().CheckShowTerminationDialog());
		}
	}

	private WebBox Make(bool fullscreen) => new(null, WebBoxFlags.Embedded)
	{
		Fullscreen = fullscreen,
		OnLoadSuccess = url => heard_.Add("loaded " + url),
		OnLoadFailure = url => heard_.Add("failed " + url),
		OnMessage = message => heard_.Add("said " + message),
	};
}
