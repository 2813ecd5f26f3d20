/*
 * Checks the boxes that ask the player something while the game stands still. Frames runs a small
 * program for two updates, and its Wait is called while a box is open, which is where the tests
 * look at the window and strike keys. Each test keeps the answer in a local that starts at -1, so
 * a box that never answered is noticed.
 */
using Host;
using Xunit;

namespace Tests;

public class BoxTest(Desktop desktop)
{
	private const int GREEN = unchecked((int)0xFF00FF00);
	private const int RED = unchecked((int)0xFFFF0000);
	private const int BLUE = unchecked((int)0xFF0000FF);

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ABoxStandsOverTheLastWholePictureAndLeavesTheNextOneAlone(bool whilePainting) => desktop.Do(machine =>
	{
		IDrawing drawing = machine.Drawing;
		int painted = 0;
		int waited = 0;
		int behind = 0;
		int answer = -1;

		int Look(int x, int y) => drawing.Read(new PixelRect(x, y, 1, 1)).Pixels[0];

		void Ask()
		{
			waited = 0;
			answer = machine.Dialogs.Ask("", "テント？", ["はい", "いいえ"], 1);
		}

		Frames program = new(machine, 2, update =>
		{
			if (update == 1 && !whilePainting)
				Ask();
		})
		{
			Paint = () =>
			{
				// The first picture is green and the second red. The box opens before the second
				// is complete, so green must show behind it.
				drawing.Clear(Buffers.All, painted++ == 0 ? GREEN : RED);
				if (painted != 2 || !whilePainting)
					return;
				using ITarget target = drawing.CreateTarget(8, 8);
				// The box is opened while a target is set, and must give it back afterwards.
				drawing.Target = target;
				Ask();
				Assert.Same(target, drawing.Target);
				// Back to the window, so that the blue corner shows whether painting goes on there
				// after the box.
				drawing.Target = null;
				drawing.Clear(Buffers.Colour, BLUE, area: new PixelRect(0, 0, 10, 10));
			},
			Wait = () =>
			{
				// Lets the box wait twice before looking, and strikes the keys only once.
				if (++waited != 3)
					return;
				behind = Look(0, 0);
				Assert.NotEqual(behind, Look(machine.Window.Width / 2, machine.Window.Height / 2));
				// The first answer is chosen at the start, so Right and Enter give answer 1.
				machine.Input.Strike(Key.Right);
				machine.Input.Strike(Key.Enter);
			},
		};
		machine.Run(program);

		Assert.Equal(1, answer);
		Assert.Equal((0, 0), (behind >> 16 & 0xFF, behind & 0xFF));
		// Green was 0xFF and is now darker but not gone: the box dims the picture behind it.
		Assert.InRange(behind >> 8 & 0xFF, 0x40, 0xC0);
		Assert.Equal((whilePainting ? BLUE : RED, RED), (Look(0, 0), Look(20, 20)));
	});

	[Theory]
	[InlineData(false, 0)]
	[InlineData(true, 1)]
	public void EnterIsNoAnswerToARiskyQuestion(bool careful, int expected) => desktop.Do(machine =>
	{
		int answer = -1;
		// Other updates keep the answer. Enter gives the first one, but in a careful box the one
		// passed as 1, which is also what closing gives.
		Frames program = new(machine, 2, update => answer = update == 1 ? machine.Dialogs.Ask("", "?", ["A", "B"], 1, careful) : answer)
		{
			Wait = () => machine.Input.Strike(Key.Enter),
		};
		machine.Run(program);
		Assert.Equal(expected, answer);
	});

	[Fact]
	public void TheCrossCancelsABoxAndNotTheGame() => desktop.Do(machine =>
	{
		using Player player = new(Desktop.TITLE);
		int waited = 0;
		int answer = -1;
		Frames program = new(machine, 2, update => answer = update == 1 ? machine.Dialogs.Ask("", "?", ["A", "B"], 1) : -1)
		{
			Wait = () =>
			{
				if (++waited == 3)
					player.Close();
			},
		};
		machine.Run(program);
		Assert.Equal(1, answer);
		Assert.DoesNotContain('C', program.Calls);
	});
}
