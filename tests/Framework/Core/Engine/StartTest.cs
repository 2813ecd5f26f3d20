/*
 * Checks what the engine takes from packaged files and from the record store while it starts:
 * saves, the archive key, settings and the classes a game registers. Each test prepares files or
 * records first and then calls Start, since they are read during the start. Results are read from
 * static state such as Config and ZvSystemData.Current, or from the store through Saved.
 */
using System.Text;
using Xunit;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests;

public class StartTest : GameTest
{
	[Fact]
	public void PackagedSavesAreForPlayersWithoutTheirOwn()
	{
		// The store makes a well-formed record, which then moves into the package, so the start
		// can find version 7 there alone.
		RecordStore.WriteRecord(0, 0, new ZvSystemData { Version = 7 }.Save());
		machine_.Files.Content["save/0000.dat"] = Storage.Read(Storage.MEDIA_RECORDSTORE, "0000");
		Storage.Delete(Storage.MEDIA_RECORDSTORE, "0000");
		Pack("save/0001.dat", "b");
		Pack("save/0003.dat", "d");
		Storage.Write(Storage.MEDIA_RECORDSTORE, "0001", "own"u8.ToArray());
		Start(new TestForm());
		// The player's own 0001 wins over the packaged one. Record 0003 isn't taken over although
		// it is packaged, as 0002 before it is missing.
		Assert.Equal((7, "own", null, null), (ZvSystemData.Current.Version, Saved("0001"), Saved("0002"), Saved("0003")));
	}

	[Fact]
	public void ADamagedRecordOfTheSystemBeginsAnew()
	{
		// These bytes are no record. The start tells the player once, resets the system data and
		// goes on.
		Storage.Write(Storage.MEDIA_RECORDSTORE, "0000", "no record"u8.ToArray());
		machine_.Dialogs.Answer("了解");
		Start(new TestForm());
		Assert.Contains("初めの状態に戻しました", Assert.Single(machine_.Dialogs.Shown).Text);
		Assert.False(IApplication.GetCurrentApp().IsTermination());
	}

	[Fact]
	public void TheKeyOfTheArchivesComesFromAFile()
	{
		// A byte order mark before the text and a line end after it must not disturb the two
		// hexadecimal numbers.
		Pack("encrypt_key.inf", "\uFEFF1,a0b0c0d0\r\n");
		Start(new TestForm());
		try
		{
			byte[] nothing = new byte[8];
			Encrypter.Encode(nothing);
			// The array is encoded in place and shows both numbers with their lowest byte first:
			// 1, then a0b0c0d0.
			Assert.Equal([1, 0, 0, 0, 0xd0, 0xc0, 0xb0, 0xa0], nothing);
		}
		finally
		{
			// The key is static and would stay for later tests if an assertion failed before this.
			Encrypter.SetEncryptionKey([0]);
		}
	}

	[Fact]
	public void SettingsComeFromPackagedFiles()
	{
		// A line is split at its first "=", so the title is "x=y", and blanks around the sign
		// don't matter. Unknown names are ignored, and a pid that is no number leaves PID at 1.
		Pack("SerializedObjects/ZorvaEngineInterface", """
			viewport = (x:0.00, y:0.00, width:320.00, height:480.00)
			version=123
			rotation=TRUE
			labelColor=-2
			backLabels=a,,b=c
			appliTitle=x=y
			nonsense=1
			pid=many

			""");
		Pack("SerializedObjects/ZorvaGameInterface", "frameRate=30\r\n");
		Pack("SerializedObjects/ZorvaServiceInterface", "offlineMode=true\nnetworkLevel=Middle\nadmobLocation=Left\n");
		Start(new TestForm(), new Settings());
		Assert.Equal(NetworkLevels.Middle, ZvZorvaService.DefaultNetworkLevel);
		Assert.Equal([320, 480], IApplication.GetCurrentApp().GetViewport());
		// The file says version 123, but Settings.Override has the last word with 500.
		Assert.Equal((500, true, 1, "x=y"), (Config.APPLI_VERSION, Config.SCREEN_ROTATION, Config.PID, Config.APPLI_TITLE));
		Assert.Equal((-2, 30), (ZvSoftLabel.LabelColor, forms_.FrameRate));
		Canvas canvas = Canvas.GetInstance();
		// "b=c" is the third entry of backLabels, after an empty one, and so the label on the
		// first key counts as a back key.
		canvas.SetSoftLabel(0, "b=c");
		Assert.Equal(Canvas.KEY_SOFT1, canvas.GetShowBackSoftKey());
	}

	[Fact]
	public void TheGamesClassesTakeTheFrameworksPlaces()
	{
		// RedPen is registered first and is what a request for Tool creates, while a request for
		// Chalk gives Chalk itself.
		Registration.Add<RedPen>();
		Registration.Add<BluePen>();
		Registration.Add<Pen>();
		Registration.Add<Chalk>();
		Assert.IsType<RedPen>(new ZorvaEngine.TypeWrapper(typeof(Tool)).Create());
		Assert.IsType<Chalk>(new ZorvaEngine.TypeWrapper(typeof(Chalk)).Create());
		Assert.Same(typeof(Pen[][]), ZorvaEngine.GetType(typeof(Pen).FullName + "[][]"));
		// A name that isn't registered gives null, even for a type of the platform.
		Assert.Null(ZorvaEngine.GetType("System.Diagnostics.Process"));
	}

	private void Pack(string name, string text) => machine_.Files.Content[name] = Encoding.UTF8.GetBytes(text);

	/// <summary>
	/// Null means that there is no record, which an empty text couldn't tell.
	/// </summary>
	private static string? Saved(string name) =>
		Storage.Read(Storage.MEDIA_RECORDSTORE, name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

	private sealed class Settings : Config
	{
		protected override void Override() => Set(ref APPLI_VERSION, 500);
	}

	private class Tool;

	private class Pen : Tool;

	private sealed class RedPen : Pen;

	private sealed class BluePen : Pen;

	private sealed class Chalk : Tool;
}
