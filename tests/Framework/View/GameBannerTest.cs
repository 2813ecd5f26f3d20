/*
 * Runs the advert strip on picture archives built in memory. Each test hands its archive to the
 * private Start, which stores it as banner.dat before showing the form and switches the adverts on
 * afterwards.
 */
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.framework.view;
using zorva.vessa.util;

namespace Framework.Tests;

public class GameBannerTest : ViewTest
{
	[Fact]
	public void FriendsAreInvitedFirstThenTheOthersTakeTurns()
	{
		JarWriter archive = new();
		archive.Add("friend_banner.txt", "Come and camp!"u8.ToArray());
		foreach (string picture in (string[])["friend_banner_00.png", "portal_banner_01.png", "portal_banner_04.png"])
			archive.Add(picture, Png.Encode(new Picture(320, 50)));
		Start(archive);
		Assert.Equal(0, GetShown());
		machine_.Step(390);
		Assert.Equal(0, GetShown());
		int before = 0;
		for (int i = 0; i < 8; i++)
		{
			machine_.Step(401);
			Assert.NotEqual(before, GetShown());
			before = GetShown();
		}
		// The friend banner has value 0. If it is showing, one more turn brings another banner, so
		// that the tap opens an address of the site.
		machine_.Step(before == 0 ? 401 : 0);
		// Taps count in half pixels here: (120, 380) is pixel (240, 760), inside the strip at the
		// lower edge.
		Tap(120, 380);
		Assert.StartsWith("https://portal.example/", Assert.Single(machine_.Surroundings.Opened));
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void WithoutPicturesTheStripStaysBlack(bool broken)
	{
		JarWriter archive = new();
		if (broken)
		{
			// The invitation has no text and the picture's three bytes are no PNG.
			archive.Add("friend_banner.txt", []);
			archive.Add("friend_banner_00.png", [1, 2, 3]);
		}
		Start(archive);
		Assert.Equal(0, ZvGameBanner.GetInstance().GetComponentLength());
	}

	private static int GetShown() => ZvGameBanner.GetInstance().GetComponent(0).value;

	private void Start(JarWriter archive)
	{
		machine_.Files.Content["banner.dat"] = archive.ToByteArray();
		Show();
		(Config.ADMOB_ENABLE, Config.AD_LOCATION) = (true, 1);
		Config.URL_SITE = "https://portal.example/camp";
		machine_.Step(2);
	}
}
