/*
 * Plays the real game to make saves, then damages or locks them and starts it again to see what
 * the player is told; one test keeps it from saving at all. The script constants build on
 * OPEN_SLOT, which leads from the title to a slot. One Installation lasts through a test, so each
 * Play finds the records that the one before it left.
 */
using System;
using System.IO;
using Xunit;

namespace Tests;

public sealed class DamagedSavesTest : IDisposable
{
	private const string SYSTEM = "data/rs/0000";
	private const string SLOT = "data/rs/0001";

	/// <summary>
	/// The empty last line makes the text end with a newline, so that further steps can be joined
	/// to it.
	/// </summary>
	private const string OPEN_SLOT = """
		until TitleForm 600
		wait 60
		key enter
		until SaveForm 40
		wait 4
		key enter

		""";

	private const string CONTINUE = OPEN_SLOT + """
		until SubForm 20
		wait 4
		key enter

		""";

	/// <summary>Hears the story, whose words each want a key, and saves by the menu.</summary>
	private const string BEGIN_AND_SAVE = OPEN_SLOT + """
		answer 1
		until SubForm 200
		wait 30
		key enter
		wait 10
		key enter
		wait 10
		key enter
		wait 10
		key enter
		wait 10
		key enter
		until GameForm 200
		wait 10
		tap 594 330
		until SubForm 20
		wait 10
		tap 46 330
		wait 10
		""";

	private readonly Installation game_ = new();

	[Fact]
	public void ACampIsFoundWithoutTheSystemRecord()
	{
		game_.Play(BEGIN_AND_SAVE);
		// With the backup gone and the record changed, nothing is left to restore the settings
		// from. The camp has a record of its own and must still open.
		game_.Do(Harm.Lost, SYSTEM + "_backup");
		game_.Do(Harm.Changed, SYSTEM);
		game_.Play($"""
			expect Your settings and scores were damaged, so they were reset.
			answer OK
			{CONTINUE}
			until GameForm 200
			""");
	}

	[Fact]
	public void DamagedRecordsGiveWayToTheirBackups()
	{
		game_.Play(BEGIN_AND_SAVE);
		game_.Play(CONTINUE + "until GameForm 200");
		game_.Do(Harm.CutShort, SYSTEM);
		game_.Do(Harm.Changed, SLOT);
		// The system record is restored without a question, but the slot's backup is loaded after
		// the player agrees.
		game_.Play($"""
			expect Your save data was damaged, so the save before it was restored.
			answer OK
			{CONTINUE}
			expect Couldn't load the game. Load the backup instead?
			answer Yes
			until GameForm 200
			""");
	}

	/// <summary>A virus scanner doesn't let go of a record. That is no reason to replace it.</summary>
	[Fact]
	public void ARecordThatIsHeldStaysAsItIs()
	{
		game_.Play(BEGIN_AND_SAVE);
		game_.Play(CONTINUE + "until GameForm 200");
		using (Hold(SLOT))
			game_.Play(OPEN_SLOT + "until SubForm 20");
		string[] files = Directory.GetFiles(game_.PathOf("data/rs"));
		// This has to be read before Hold, which would shut out the test as well.
		byte[] system = File.ReadAllBytes(game_.PathOf(SYSTEM));
		using (Hold(SYSTEM))
			game_.EndsWith(
				"Another program is using your settings and scores. Please wait a moment and start the game again. " + game_.PathOf("data"));
		Assert.Equal(system, File.ReadAllBytes(game_.PathOf(SYSTEM)));
		Assert.Equal(files, Directory.GetFiles(game_.PathOf("data/rs")));
	}

	/// <summary>As with a full disk or a folder that only somebody else may write to.</summary>
	[Fact]
	public void WhoeverCantSaveCanPlay()
	{
		// A file in the place of the data folder makes any write below it fail.
		File.WriteAllText(game_.PathOf("data"), "This is no folder.");
		game_.Play(BEGIN_AND_SAVE + """

			until SubForm 0
			key enter
			until GameForm 20
			""");
	}

	public void Dispose() => game_.Dispose();

	/// <summary>
	/// The file can't be opened elsewhere until the caller disposes the stream.
	/// </summary>
	private FileStream Hold(string file) => new(game_.PathOf(file), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
}
