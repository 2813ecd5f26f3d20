/*
 * Checks what OpenBrowser makes of an address: web pages get the language in front of the last #
 * sign, market addresses become pages of STORE_HOST with a referrer, and file addresses are
 * refused.
 */
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class BrowserTest : CanvasTest
{
	[Theory]
	[InlineData("https://a.example/", "https://a.example/?_lh=ja-JP")]
	[InlineData("https://a.example/?x=1#y#z", "https://a.example/?x=1#y&_lh=ja-JP#z")]
	[InlineData("market://details?id=com.example.camp&hl=ja", "https://store.example/store/apps/"
		+ "details?id=com.example.camp&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_campaign%3Dgm0")]
	[InlineData("file:///bin/sh", null)]
	public void AddressesGetTheLanguageAndStorePagesAreWebPages(string url, string? opened)
	{
		Config.STORE_HOST = "store.example";
		Assert.Equal(opened != null, Canvas.OpenBrowser(url));
		// A refused address opens nothing, yet the form hears the event.
		Assert.Equal(opened == null ? [] : [opened], machine_.Surroundings.Opened);
		Assert.Equal(["Browser"], form_.Heard);
	}
}
