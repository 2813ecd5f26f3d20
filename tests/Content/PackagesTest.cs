/*
 * Loads through the game's ResourceManager what the commands have packed, both as a folder with
 * plain lists and as one archive. The constructor puts a HeadlessMachine in the static
 * Machine.Current, so Dispose has to put the former machine back for other tests. A test makes the
 * content first, then adds its folder to the machine's files, and then loads the package by name.
 */
using System.IO;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

namespace Content.Tests;

/// <summary>What the tools pack, the game loads.</summary>
public sealed class PackagesTest : CommandTest
{
	/// <summary>
	/// Read before the constructor's body replaces the current machine.
	/// </summary>
	private readonly IMachine before_ = Machine.Current;
	private readonly HeadlessMachine machine_ = new();

	public PackagesTest()
	{
		// The process asks only once, and other tests need English.
		machine_.Surroundings.Language = "en";
		Machine.Current = machine_;
	}

	public override void Dispose()
	{
		Language.InitStaticFields();
		Machine.Current = before_;
		base.Dispose();
	}

	[Theory]
	[InlineData("camp", ".txt")]
	[InlineData("camp.dat", ".inf")]
	public void APictureASpriteAndASoundComeBack(string pack, string list)
	{
		Write("art/things.tsv", "name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\ndog\t1\t0\t8\t6\t4\t6\t\n");
		File.WriteAllBytes(At("art/things.png"), Png.Encode(new Picture(16, 16)));
		Write("camp.txt", "art things\npicture 2 things\nsprite 3 DOG\n\tdog x2 | - x2");
		Assert.Equal(0, Run("sprites", At("camp.txt"), At("art"), At(pack)));
		string folder = At("game/camp");
		// The sound is added by hand afterwards. An archive has to be unpacked for that and packed
		// again, while a folder is only moved to where the game will look.
		if (list == ".inf")
			Assert.Equal(0, Run("unpack", At(pack), folder));
		else
			Directory.Move(At(pack), Directory.CreateDirectory(At("game")).FullName + "/camp");
		Write("game/camp/snd" + list, "5\tbark.ogg");
		WriteSound("game/camp/bark.ogg");
		if (list == ".inf")
		{
			// The folder is deleted once it is packed, so that only the archive is left to load
			// from.
			Assert.Equal(0, Run("pack", folder, At("game/camp.dat")));
			Directory.Delete(folder, true);
		}

		machine_.Files.AddContent(At("game"));
		ResourceManager package = new();
		package.Load("camp", 3);
		// "dog x2 | - x2" makes 2 + 2 frames, and the sound has the length given to Silence. The
		// rectangle below begins at -4, because the dog's anchor is 4 from its left side.
		Assert.Equal((16, 4, 2f), (package.img[2].Width, package.seb[3].Length, package.sound[5].GetData().Length));
		Assert.Equal((-4, 8), (package.seb[3].GetBRect(0).X, package.seb[3].GetBRect(0).Width));
		package.Dispose();
	}

	[Fact]
	public void SoundsAreShippedAsAFolder()
	{
		Write("content/sounds/snd.txt", "5\tbark.ogg");
		Assert.Equal(1, Run("build", At("content"), At("game"), "sounds"));
		Assert.Equal($"{At("content/sounds/snd.txt")}:1: there is no bark.ogg", output_.ToString().Trim());
		WriteSound("content/sounds/bark.ogg");
		Assert.Equal(0, Run("build", At("content"), At("game"), "sounds"));

		// The texts lie in content/sounds, but the package that comes of them is loaded as
		// "sound".
		machine_.Files.AddContent(At("game"));
		ResourceManager package = new();
		package.Load("sound", 3);
		Assert.Equal(2, package.sound[5].GetData().Length);
		package.Dispose();
	}
}
