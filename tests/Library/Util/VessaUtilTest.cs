/*
 * Checks the comparison of versions, screenshots, and pictures that go through PNG. The screenshot
 * test steps an application by hand and reads the file back from the machine's files.
 */
using Host;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class VessaUtilTest : ApplicationTest
{
	/// <summary>
	/// As strings, "10.0" would come before "9.0.0" and "8.10" after "8.9"; number by number they
	/// don't.
	/// </summary>
	[Theory]
	[InlineData("9.0.0", true)]
	[InlineData(" 8.10.2f1", true)]
	[InlineData("9", true)]
	[InlineData("9.0.1", false)]
	[InlineData("10.0", false)]
	public void VersionsCompareByTheirNumbers(string version, bool reached) =>
		Assert.Equal(reached, VessaUtil.CheckVessaVersion(version));

	[Fact]
	public void AScreenshotIsTakenOfTheNextWholePicture()
	{
		Start();
		// Asked for during the update, before anything is drawn, the screenshot must still show
		// the colour that this step paints.
		app_.Updating = () => VessaUtil.CaptureScreenshot("shots/1.png");
		app_.Drawing = () => machine_.Drawing.Clear(Buffers.Colour, unchecked((int)0xFF102030));
		machine_.Step();
		Picture screen = machine_.Pictures.Decode(machine_.Files.Read("shots/1.png"))!;
		Assert.Equal((machine_.Window.Width, machine_.Window.Height), (screen.Width, screen.Height));
		Assert.Equal(unchecked((int)0xFF102030), screen.Pixels[0]);
	}

	[Fact]
	public void APictureSurvivesItsFile()
	{
		// The second pixel is partly transparent, so alpha has to survive too.
		Picture picture = new(2, 1, [unchecked((int)0xFF102030), 0x40FFFFFF]);
		byte[] png = VessaUtil.EncodeToPNG(Machine.Current.Drawing.CreateTexture(picture));
		Assert.True(VessaUtil.LoadImage(out ITexture texture, png));
		Assert.Equal(picture.Pixels, texture.Read().Pixels);
		Assert.False(VessaUtil.LoadImage(out _, [1, 2, 3]));
	}
}
