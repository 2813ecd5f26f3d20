/*
 * Runs small programs in a real window and checks the order and pace of their updates, their
 * input, focus, sizes and fullscreen. Frames calls back with the number of each update and notes
 * what happens as letters in Calls; Player acts on the window from outside through its own X
 * connection. What a callback sends during one update is usually seen in a later one, so the
 * expected numbers lie behind those of the action. The window belongs to the Desktop that is
 * passed in.
 */
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Threading;
using Host;
using Host.Raylib;
using Xunit;

namespace Tests;

public class WindowTest(Desktop desktop)
{
	private const int ESCAPE = 0xFF1B;
	private const int ENTER = 0xFF0D;
	private const int ALT = 0xFFE9;

	[Fact]
	public void EachUpdateIsFollowedByOneRepaintAtTheFrameRate() => desktop.Do(machine =>
	{
		var times = new List<double>();
		var clock = Stopwatch.StartNew();
		var program = new Frames(machine, 22, number =>
		{
			times.Add(clock.Elapsed.TotalMilliseconds);
			// The interval grows midway from 10 to 50 ms. The check below wants more than 63 ms
			// for nine of the short ones and more than 392 ms for ten of the long ones.
			machine.Window.FrameRate = number < 10 ? 100 : 20;
		});
		machine.Run(program);
		Assert.Equal("S" + string.Concat(Enumerable.Repeat("ur", 22)) + "E", program.Calls);
		// Other programs may hold frames up for any time. Only two of a row can then come sooner.
		Assert.True(times[10] - times[1] > 7 * 9 && times[21] - times[11] > 8 * 49, string.Join(' ', times));
	});

	/// <summary>How many they are is up to the computer. A busy one has none for a while.</summary>
	[Fact]
	public void AProgramMayGetPicturesBetweenItsUpdates() => desktop.Do(machine =>
	{
		const int PATIENCE = 1000;
		// Declared ahead of its creation because the callback reads its Calls while it runs.
		Frames? program = null;
		var times = new List<double>();
		var clock = Stopwatch.StartNew();
		program = new Frames(machine, PATIENCE, _ =>
		{
			times.Add(clock.Elapsed.TotalMilliseconds);
			(machine.Window.FrameRate, machine.Window.PictureRate) = (20, 60);
			// Ends the run once there are enough times and one extra picture. On a computer that
			// never gets to one, 1000 updates at 20 a second end it after some 50 seconds.
			if (times.Count >= 20 && program!.Calls.Contains('g'))
				machine.Quit();
		});
		machine.Run(program);
		machine.Window.PictureRate = 20;
		// 60 pictures to 20 updates make three for each update. One is the repaint, so at most two
		// extra ones follow it.
		Assert.Matches("^S(urg{0,2})+E$", program.Calls);
		Assert.Contains('g', program.Calls);
		// Two intervals are forgiven: 20 times have 18 intervals after the first update, and more
		// than 16 * 49 = 784 ms are wanted.
		Assert.True(times[^1] - times[1] > (times.Count - 4) * 49, string.Join(' ', times));
	});

	[Fact]
	public void AClickDuringALongFrameIsAPressAndARelease() => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		var seen = new List<(bool Pressed, bool Held, bool Released, Vector2 Pointer)>();
		var input = machine.Input;
		machine.Run(new Frames(machine, 6, number =>
		{
			if (number == 1)
			{
				player.Press(3, 100, 50);
				// Press and release both arrive before the next update looks at the input.
				Thread.Sleep(10);
				player.Release(3, 102, 50);
			}
			var button = PointerButton.Right;
			if (input.IsHeld(button) || input.IsReleased(button))
				seen.Add((input.IsPressed(button), input.IsHeld(button), input.IsReleased(button), input.Pointer));
		}));
		// The press must not be swallowed by the release, and each is seen with the pointer where
		// it was at that moment.
		Assert.Equal([(true, true, false, new Vector2(100, 50)), (false, false, true, new Vector2(102, 50))], seen);
	});

	[Fact]
	public void KeysTappedDuringALongFrameAreAllHeard() => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		var pressed = new List<(int Update, Key Key)>();
		var typed = "";
		var input = machine.Input;
		var program = new Frames(machine, 8, number =>
		{
			if (number == 1)
				foreach (var symbol in new[] { 'a', 'a', 'b', ESCAPE })
					player.Tap(symbol);
			typed += input.Typed.ToString();
			pressed.AddRange(new[] { Key.A, Key.B, Key.Escape }.Where(input.IsPressed).Select(key => (number, key)));
		});
		machine.Run(program);
		Assert.Equal("aab", typed);
		// The second A needs an update of its own, with one in between for the key to go up: down
		// in 2, down again in 4. B and Escape needn't wait for it. The typed text keeps both
		// letters in either case.
		Assert.Equal([(2, Key.A), (2, Key.B), (2, Key.Escape), (4, Key.A)], pressed);
		// Escape is a key like others and must not count as a wish to close.
		Assert.DoesNotContain('C', program.Calls);
		Assert.False(input.AnyHeld);
	});

	[Fact]
	public void TheProgramHearsOfFocusAndOfTheCross() => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		// The window has the focus from the start, so that losing it in update 2 is a change to
		// report.
		player.Focus(true);
		var program = new Frames(machine, 12, number =>
		{
			if (number is 2 or 5)
				player.Focus(number == 5);
			if (number == 8)
				player.Close();
		});
		machine.Run(program);
		// Only whole pairs are taken out. A notice between an update and its repaint would leave
		// letters behind and fail.
		Assert.Equal("SfFCE", program.Calls.Replace("ur", ""));
	});

	[Fact]
	public void TheWindowShowsTheScreenUprightInEverySize() => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		var window = machine.Window;
		foreach (var (width, height) in new[] { (500, 400), (640, 480) })
		{
			window.Resize(width, height);
			machine.Run(new Frames(machine, 10, _ => { })
			{
				Paint = () =>
				{
					machine.Drawing.Clear(Buffers.Colour, 0x0000FF);
					// The red strip lies at the top and leaves five columns free on the right, so
					// a picture that is flipped, shifted or stretched shows. In a width of 500,
					// column 494 is the last red one and 495 the first blue one.
					machine.Drawing.Clear(Buffers.Colour, 0xFF0000, area: new PixelRect(0, 0, window.Width - 5, 10));
				},
			});
			Assert.Equal((width, height), (window.Width, window.Height));
			Assert.Equal((0xFF0000, 0xFF0000), (player.Look(0, 0), player.Look(width - 6, 9)));
			Assert.Equal((0x0000FF, 0x0000FF), (player.Look(width - 5, 0), player.Look(0, height - 1)));
		}
	});

	/// <summary>
	/// The wanted size is multiplied by the scale and each side is then limited on its own. At 1.5
	/// it would be 1920 by 1080, too much for 1280 by 800 both ways; on 1366 by 768 only the height
	/// shrinks, though 720 would just fit.
	/// </summary>
	[Theory]
	[InlineData(1, 1920, 1080, 1280, 720)]
	[InlineData(2, 3840, 2160, 2560, 1440)]
	[InlineData(1, 1366, 768, 1280, 652)]
	[InlineData(1.5f, 1280, 800, 1254, 680)]
	public void ANewWindowSuitsTheMonitor(float scale, int monitorWidth, int monitorHeight, int width, int height) =>
		Assert.Equal((width, height), DesktopWindow.Fit(1280, 720, scale, monitorWidth, monitorHeight));

	[Fact]
	public void FullscreenGivesTheWindowItsSizeBack() => desktop.Do(machine =>
	{
		var window = machine.Window;
		var sizes = new List<(int Width, int Height)>();
		machine.Run(new Frames(machine, 30, number =>
		{
			if (number is 9 or 19)
				window.Fullscreen = !window.Fullscreen;
			// Taken right after the switch in the same update, a size is still the one from before
			// it: window, full screen, window.
			if (number % 10 == 9)
				sizes.Add((window.Width, window.Height));
		}));
		Assert.Equal(sizes[0], sizes[2]);
		Assert.True(sizes[1].Width > sizes[0].Width && sizes[1].Height > sizes[0].Height);
		Assert.False(window.Fullscreen);
	});

	/// <param name="held">In how many frames Alt is seen to be held before a long one in which both keys go up.</param>
	[Theory]
	[InlineData(0)]
	[InlineData(2)]
	public void AltAndEnterFillTheScreenUnheard(int held) => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		var filled = new List<bool>();
		machine.Run(new Frames(machine, 30, number =>
		{
			Assert.False(machine.Input.IsHeld(Key.Enter));
			// With 2 held, Alt goes down in updates 3 and 13, two before Enter; with 0, in the
			// same update as Enter.
			if (number + held is 5 or 15)
				player.Turn(ALT, true);
			if (number is 5 or 15)
			{
				player.Tap(ENTER);
				player.Turn(ALT, false);
			}
			if (number % 10 == 4)
				filled.Add(machine.Window.Fullscreen);
		}));
		// Seen in updates 4, 14 and 24: before the first use, after it and after the second, which
		// leaves fullscreen again.
		Assert.Equal([false, true, false], filled);
	});

	/// <summary>Some systems never tell that Alt went up when it was used to close the window or to leave it.</summary>
	[Theory]
	[InlineData("close", 8)]
	[InlineData("leave", 8)]
	[InlineData("", 32)]
	public void AnAltThatNeverWentUpLeavesEnterAlone(string use, int enter) => desktop.Do(machine =>
	{
		using var player = new Player(Desktop.TITLE);
		machine.Window.FrameRate = 20;
		player.Focus(true);
		var heard = false;
		machine.Run(new Frames(machine, 40, number =>
		{
			// Alt goes down in update 5 and up only in 36, long after Enter in each case. With no
			// other use, Enter comes 27 updates later, about 1.35 seconds at 20 a second, and by
			// then the held Alt must no longer count.
			if (number is 5 or 36)
				player.Turn(ALT, number == 5);
			if (number == 6 && use == "close")
				player.Close();
			if (number is 6 or 7 && use == "leave")
				player.Focus(number == 7);
			if (number == enter)
				player.Tap(ENTER);
			heard |= machine.Input.IsPressed(Key.Enter);
			Assert.False(machine.Window.Fullscreen);
		}));
		Assert.True(heard);
	});

	/// <summary>
	/// A place left of the screen is kept. Too few numbers, a width of zero, a word that is no
	/// number and a last value of 7 are refused.
	/// </summary>
	[Theory]
	[InlineData("-40 12 800 600 1", true)]
	[InlineData("", false)]
	[InlineData("0 0 800 600", false)]
	[InlineData("0 0 0 600 0", false)]
	[InlineData("0 x 800 600 0", false)]
	[InlineData("0 0 800 600 7", false)]
	public void AWindowsPlaceIsKeptAsText(string text, bool isPlace) => Assert.Equal(isPlace ? text : null, WindowPlace.Read(text)?.ToString());
}
