/*
 * Plays a script against the real window through DrivenMachine. The script resizes the window,
 * takes pictures of the game and of an open dialog and answers the dialog, while a Frames program
 * paints plain green and asks the question. Both pictures are then read from disk and compared.
 */
using System.IO;
using Host;
using Host.Driving;
using Xunit;

namespace Tests;

public class DrivingTest(Desktop desktop)
{
	private const int GREEN = unchecked((int)0xFF00FF00);

	[Fact]
	public void AScriptSizesTheWindowAndShootsTheGameAndItsDialogs() => desktop.Do(machine =>
	{
		using TemporaryFolder folder = new();
		string script = $"""
			size 600x450
			wait 2
			shot {folder.Path}/game.png
			until Dialog 100
			wait 3
			shot {folder.Path}/dialog.png
			answer いいえ
			wait 400
			size 640x480
			""";
		DrivenMachine driven = new(machine, "play", script);
		int answer = -1;
		// The count is never reached in practice, so the run ends by the script and not by the
		// program.
		driven.Run(new Frames(driven, int.MaxValue, number =>
		{
			// Asks once, and only when the picture of the bare game exists, so the dialog can't
			// get into it.
			if (answer < 0 && File.Exists(Path.Combine(folder.Path, "game.png")))
				answer = driven.Dialogs.Ask("", "テント？", ["はい", "いいえ"], 0);
		})
		{
			Paint = () => driven.Drawing.Clear(Buffers.All, GREEN),
		});

		// The script chose いいえ, the second answer, which has index 1.
		Assert.Equal(1, answer);
		// Nothing holds the frames up.
		Assert.True(machine.Window.FrameRate > 1000);
		Picture game = machine.Pictures.Decode(File.ReadAllBytes(Path.Combine(folder.Path, "game.png")))!;
		Picture dialog = machine.Pictures.Decode(File.ReadAllBytes(Path.Combine(folder.Path, "dialog.png")))!;
		Assert.Equal((600, 450), (game.Width, game.Height));
		Assert.Equal(-1, System.MemoryExtensions.IndexOfAnyExcept(game.Pixels, GREEN));
		Assert.DoesNotContain(GREEN, dialog.Pixels);
		Assert.NotEqual(dialog.Pixels[0], dialog.Pixels[dialog.Pixels.Length / 2 + 300]);
	});
}
