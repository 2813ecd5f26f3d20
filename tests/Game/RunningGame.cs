using System;
using System.IO;
using System.Numerics;
using System.Threading;
using form;
using Host;
using Host.Headless;
using main;
using savedata;
using ui;
using Xunit;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests;

/// <summary>
/// The whole game with its content, on a machine in memory and in Japanese. A process can start it only once, so all tests share it.
/// </summary>
public sealed class RunningGame
{
	/// <summary>Much longer than a slow machine takes: only a game that hangs ends it.</summary>
	private static readonly TimeSpan PATIENCE = TimeSpan.FromMinutes(5);

	private readonly Beginning beginning_;

	private RunningGame()
	{
		Machine.Files.AddContent(Path.Join(AppContext.BaseDirectory, "content"));
		Host.Machine.Current = Machine;
		Registration.Run();
		Machine.Start(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }));
		Until<TitleForm>();
		beginning_ = new Beginning(Machine);
	}

	public static RunningGame Instance => field ??= new RunningGame();

	private static FormManager Forms => FormManager.GetInstance();

	public HeadlessMachine Machine { get; } = new();

	/// <summary>Ends whatever came of the last test. The game is on its title again, and as it was when that first came.</summary>
	internal void BeginAnew()
	{
		Log.SetListener(null);
		LetGo();
		beginning_.PutBackMachine();
		SaveManager.GetInstance().CancelAutoSave();
		Until(ComeToRest, nameof(TitleForm));
		if (beginning_.IsOver)
		{
			ZorvaEngine.GetInstance().Reboot();
			Until<TitleForm>();
			beginning_.NoteContent();
		}
		beginning_.PutBackGame();
	}

	/// <summary>Presses keys, one after the other, and gives the game time to follow.</summary>
	public void Strike(params Key[] keys)
	{
		foreach (Key key in keys)
		{
			Machine.Input.Strike(key);
			Machine.Step(4);
		}
	}

	/// <summary>Clicks on a text of the screen, or so many pixels of the window beside it.</summary>
	public void Click(string text, float right = 0)
	{
		Vector2 place = Machine.Find(text);
		Machine.Input.Click(place.X + right, place.Y);
		Machine.Step(4);
	}

	/// <summary>Goes from the title to the list of saves.</summary>
	public void OpenSlots()
	{
		// While the game's name still falls, the first press only hurries it.
		Machine.Step(60);
		Strike(Key.Enter);
		Until<SaveForm>();
	}

	/// <summary>Hears what is told at the beginning, and plays on until nothing lies over the camp.</summary>
	public void BeginPlaying()
	{
		Until<SubForm>();
		for (int words = 0; Forms.GetTopForm() is not GameForm && words < 100; words++)
			Strike(Key.Enter);
		Until<GameForm>();
	}

	/// <summary>Leaves the game, as the player does by his menu.</summary>
	public void ReturnToTitle()
	{
		Forms.ChangeCurrentForm(AppData.GetInstance().frmTitle_, false);
		Machine.Step();
	}

	/// <summary>Plays on until a screen is on top.</summary>
	public void Until<TForm>()
		where TForm : FormBase
	{
		Until(static () => Forms.GetTopForm() is TForm, typeof(TForm).Name);
		Machine.Step(4);
	}

	/// <summary>Windows may tell something when they close, and a game may be about to begin.</summary>
	/// <returns>Is there nothing but the title?</returns>
	private bool ComeToRest()
	{
		ReturnToTitle();
		// The player's hand lies on the mouse, not on the keys.
		Machine.Input.Move(Machine.Window.Width, Machine.Window.Height);
		Machine.Step();
		Machine.Input.Move(0, 0);
		Machine.Step();
		return Forms.Count == 1 && Forms.GetTopForm() is TitleForm { ThreadState: ThreadController.States.None };
	}

	private void LetGo()
	{
		foreach (Key key in Enum.GetValues<Key>())
			Machine.Input.Release(key);
		foreach (PointerButton button in Enum.GetValues<PointerButton>())
			Machine.Input.Release(button);
		// Long enough that no click is the second of two.
		Machine.Clock.Advance(60_000);
	}

	private void Until(Func<bool> isThere, string what)
	{
		DateTime end = DateTime.Now + PATIENCE;
		while (!isThere())
		{
			Assert.True(DateTime.Now < end, $"{what} doesn't come: {Machine.DrawnText}");
			Machine.Step();
			// Some work has a thread of its own.
			Thread.Sleep(1);
		}
	}
}
