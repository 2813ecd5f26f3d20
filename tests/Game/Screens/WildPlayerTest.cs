/*
 * Plays at random from a fixed seed and fails if anything throws. The test begins a rich game,
 * opens the main or the shop form and calls Act 1500 times; Act answers open dialogs, does one
 * deed and returns its description. The last ten descriptions are kept and become the message of
 * the error, so a failure tells what led to it.
 */
using System;
using System.Collections.Generic;
using Album;
using form;
using Host;
using ui;
using Xunit;
using zorva.framework.form;

namespace Game.Tests.Screens;

/// <summary>
/// Somebody presses, clicks and drags whatever there is, the window's edges too, in a game in which much has been found. Nothing may
/// come of it but play.
/// </summary>
public sealed class WildPlayerTest
{
	private const int DEEDS = 1500;

	/// <summary>
	/// Keys that stand here more often are pressed more often: of 20 entries, Enter has 4 and the
	/// arrows 8.
	/// </summary>
	private static readonly Key[] keys_ =
	[
		Key.Up, Key.Down, Key.Left, Key.Right, Key.Up, Key.Down, Key.Left, Key.Right, Key.Enter, Key.Enter, Key.Enter, Key.Enter,
		Key.Escape, Key.Backspace, Key.Backspace, Key.Z, Key.X, Key.M, Key.Q, Key.E,
	];

	private readonly RunningGame game_ = RunningGame.Instance;

	[Theory]
	[InlineData(1)]
	[InlineData(2)]
	public void NothingThatIsPressedEndsTheGame(int seed)
	{
		Random random = new(seed);
		RichGame.Begin();
		AppData game = AppData.GetInstance();
		FormManager.GetInstance().ChangeCurrentForm(seed % 2 == 0 ? game.frmShop_ : game.frmGame_, false);
		game_.Machine.Step(4);
		game_.Machine.Drawing.Recording = false;
		Queue<string> deeds = [];
		try
		{
			for (int i = 0; i < DEEDS; i++)
			{
				// Act runs first, so the form named is the one on top after the deed. A deed that
				// throws isn't in the queue; the last entry is the one before it.
				deeds.Enqueue($"{Act(random)} {FormManager.GetInstance().GetTopForm()}");
				if (deeds.Count > 10)
					deeds.Dequeue();
			}
		}
		catch (Exception error)
		{
			throw new InvalidOperationException(string.Join('\n', deeds), error);
		}
	}

	/// <summary>What the next frame shows. All others are drawn, too, but nobody looks.</summary>
	private string Read()
	{
		// Recording is on for this one frame only, so reading costs a step of the game.
		game_.Machine.Drawing.Recording = true;
		game_.Machine.Step();
		game_.Machine.Drawing.Recording = false;
		return game_.Machine.DrawnText;
	}

	/// <returns>What was done.</returns>
	private string Act(Random random)
	{
		// Boxes are called off, and the game isn't left.
		while (game_.Machine.Dialogs.Unused < 2)
			game_.Machine.Dialogs.Answer(1);
		// The window that asks about ending the game is taken away before a random Enter could say
		// yes.
		if (FormManager.GetInstance().GetTopForm() is SubForm window && Read().Contains("ゲームを終了", StringComparison.Ordinal))
			FormManager.GetInstance().Pop(window);
		LatchedInput input = game_.Machine.Input;
		// Of 11 numbers, 5 press a key, 3 use the pointer and 1 turns the wheel. A 9 resizes the
		// window one time in four and otherwise falls to the default, which waits.
		switch (random.Next(11))
		{
			case < 5:
				Key key = keys_[random.Next(keys_.Length)];
				input.Press(key);
				game_.Machine.Step(random.Next(1, 4));
				input.Release(key);
				game_.Machine.Step();
				return key.ToString();
			case < 8:
				(float x, float y) = (random.Next(game_.Machine.Window.Width), random.Next(game_.Machine.Window.Height));
				input.Move(x, y);
				game_.Machine.Step();
				input.Press(PointerButton.Left);
				game_.Machine.Step();
				// The draw runs from -10 to 4, so 11 of 15 are plain clicks and the others drag
				// for 1 to 4 steps.
				int steps = Math.Max(random.Next(-10, 5), 0);
				for (int i = 0; i < steps; i++)
				{
					// Nothing holds the pointer inside the window, so a drag may end beyond its
					// edges.
					input.Move(x += random.Next(-80, 80), y += random.Next(-80, 80));
					game_.Machine.Step();
				}
				input.Release(PointerButton.Left);
				game_.Machine.Step();
				return $"{steps} steps to {x},{y}";
			case 8:
				input.Turn(random.Next(-5, 6));
				game_.Machine.Step();
				return "wheel";
			case 9 when random.Next(4) == 0:
				game_.Machine.Window.Resize(random.Next(320, 2600), random.Next(240, 1600));
				game_.Machine.Step();
				return $"{game_.Machine.Window.Width} x {game_.Machine.Window.Height}";
			default:
				int frames = random.Next(1, 60);
				game_.Machine.Step(frames);
				return $"{frames} frames";
		}
	}
}
