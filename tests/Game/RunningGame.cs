using System;
using System.IO;
using System.Numerics;
using System.Threading;
using Host;
using Host.Headless;
using main;
using savedata;
using Xunit;
using zorva.framework;
using zorva.framework.form;
using zorva.framework.script;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace Game.Tests;

/// <summary>
/// The whole game with its content, on a machine in memory and in Japanese. A process can start it only once, so all tests share it,
/// and leave it on the title screen.
/// </summary>
public sealed class RunningGame
{
	/// <summary>Much longer than a slow machine takes: only a game that hangs ends it.</summary>
	private static readonly TimeSpan PATIENCE = TimeSpan.FromMinutes(5);

	private RunningGame()
	{
		Machine.Files.AddContent(Path.Join(AppContext.BaseDirectory, "content"));
		Host.Machine.Current = Machine;
		Registration.Run();
		Machine.Start(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }));
		Until<form.TitleForm>();
	}

	public static RunningGame Instance => field ??= new RunningGame();

	public HeadlessMachine Machine { get; } = new();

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
		// Guests of other tests may have had something to tell, which opens with the next frame.
		Machine.Step(2);
		if (FormManager.GetInstance().GetTopForm() is not form.TitleForm)
			ReturnToTitle();
		// While the game's name still falls, the first press only hurries it.
		Machine.Step(60);
		Strike(Key.Enter);
		Until<form.SaveForm>();
	}

	/// <summary>Hears what is told at the beginning, and plays on until nothing lies over the camp.</summary>
	public void BeginPlaying()
	{
		Until<form.SubForm>();
		for (int words = 0; FormManager.GetInstance().GetTopForm() is not form.GameForm && words < 100; words++)
			Strike(Key.Enter);
		Until<form.GameForm>();
	}

	/// <summary>Leaves whatever is open. Automatic saves go with it.</summary>
	public void ReturnToTitle()
	{
		FormManager forms = FormManager.GetInstance();
		Machine.Dialogs.Forget();
		SaveManager.GetInstance().CancelAutoSave();
		// Windows that were opened just now have to be there before they can close.
		Machine.Step();
		// A talk would go on over the title.
		ScriptEngine.NewGame();
		forms.RemoveAllDialogs();
		// What windows tell when they close would, too.
		Machine.Step();
		ScriptEngine.NewGame();
		forms.RemoveAllDialogs();
		for (int slot = SystemData.SAVESLOT_AUTO1; slot <= SystemData.SAVESLOT_AUTO2; slot++)
		{
			RecordStore.WriteRecord(ui.AppData.RS_SYSTEM, ui.AppData.RSSYS_SAVE1 + slot, []);
			RecordStore.DeleteBackup(ui.AppData.RS_SYSTEM, ui.AppData.RSSYS_SAVE1 + slot);
			S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot] = -1;
		}
		if (forms.GetCurrentForm() is not form.TitleForm)
		{
			R.Title.Load(null, null);
			forms.ChangeCurrentForm(ui.AppData.GetInstance().frmTitle_, false);
		}
		Until<form.TitleForm>();
	}

	/// <summary>Plays on until a screen is on top.</summary>
	public void Until<TForm>()
		where TForm : FormBase
	{
		Until(static () => FormManager.GetInstance().GetTopForm() is TForm, typeof(TForm).Name);
		Machine.Step(4);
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
