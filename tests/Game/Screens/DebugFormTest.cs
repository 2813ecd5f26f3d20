/*
 * Drives the developers' menu with key strokes in a running game and checks what its entries do to
 * the game's state. The constructor begins a rich game, puts the camp's map on top and makes the
 * test the listener of the log, so a message logged while an entry is used lands in a list that
 * must stay empty. Each test reaches its row through Open or Find, which bring the menu back from
 * whatever the previous key has left on top.
 */
using System.Collections.Generic;
using System.Linq;
using Album;
using data;
using form;
using Host;
using main;
using ui;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests.Screens;

/// <summary>The developers' menu over a camp that has much.</summary>
public sealed class DebugFormTest : LogListener
{
	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly List<string> errors_ = [];

	/// <summary>What is being done.</summary>
	private string step_ = "";

	public DebugFormTest()
	{
		RichGame.Begin();
		(Hub.frmGame_, Hub.frmShop_) = (new GameForm(), new ShopForm());
		Forms.ChangeCurrentForm(Hub.frmGame_, false);
		game_.Machine.Step(4);
		// Set only after the screens have been built and stepped, so what they log until then
		// isn't counted.
		Log.SetListener(this);
		Config.DEBUG = true;
	}

	private static AppData Hub => AppData.GetInstance();

	private static FormManager Forms => FormManager.GetInstance();

	/// <summary>
	/// Fails the test when something other than the menu is on top, so Open has to come first.
	/// </summary>
	private static ZvDebugFormEngine Menu => Assert.IsType<DebugForm>(Forms.GetTopForm()).GetEngine<ZvDebugFormEngine>();

	void LogListener.OnRecvLog(string log) => errors_.Add($"{step_}: {log}");

	[Fact]
	public void OnlyDevelopersCanOpenIt()
	{
		Config.DEBUG = false;
		game_.Strike(Key.D0);
		Assert.IsNotType<DebugForm>(Forms.GetTopForm());
		Config.DEBUG = true;
		Open(DebugForm.STATE_MAIN, 0);
		game_.Click("戻る");
		Assert.IsNotType<DebugForm>(Forms.GetTopForm());
	}

	[Fact]
	public void EveryEntryWorks()
	{
		foreach (Id page in DebugForm.STATES)
		{
			Open(page, 0);
			// Up from row 0 wraps round to the last row, whose index bounds the loop below.
			game_.Strike(Key.Up);
			int last = Menu.CurrentIndex;
			for (int row = 1; row <= last; row++)
			{
				// Entries of tables and lists are tried at both ends.
				foreach (Key key in new[] { Key.Enter, Key.Left, Key.Enter, Key.Right })
				{
					// The key before may have closed the menu or opened a window, so the way to
					// the row is made anew.
					Open(page, row);
					step_ = $"{page.Name}, {Menu.Current}, {key}";
					game_.Strike(key);
				}
			}
		}
		Assert.Empty(errors_);
	}

	[Fact]
	public void EverythingCanBeSeen()
	{
		foreach (Id page in DebugForm.STATES[4..])
		{
			Open(page, 1);
			string first = game_.Machine.DrawnText;
			int entries = 0;
			do
			{
				step_ = $"{page.Name}, {++entries}";
				game_.Strike(Key.Right);
			}
			while (entries < 1_000 && game_.Machine.DrawnText != first);
		}
		Assert.Empty(errors_);
	}

	[Fact]
	public void AmountsGoUpAndDown()
	{
		Find("資金");
		S.Money = 0;
		S.KenkyuuPt2 = 7;
		// One below the limit, so an unchecked addition would turn negative.
		S.KenkyuuPt0 = int.MaxValue - 1;
		S.Gametime = new GameCalender(1, 12, 23, 5, 0, 0).time_;
		game_.Strike(Key.Left);
		Assert.Equal(0, S.Money);
		game_.Strike(Key.Right);
		Assert.Equal(1_000_000, S.Money);
		game_.Strike(Key.Down, Key.Right);
		Assert.Equal((int.MaxValue, int.MaxValue), (S.KenkyuuPt0, S.KenkyuuPt2));
		// Left keeps year 1, the lowest, so Right ends in year 2.
		game_.Strike(Key.Down, Key.Left, Key.Right);
		Assert.Equal(new GameCalender(2, 12, 23, 5, 0, 0).time_, S.Gametime);
		// Right carries month 12 of year 2 into month 1 of year 3, and Left stays there instead of
		// borrowing a year.
		game_.Strike(Key.Down, Key.Right, Key.Left);
		Assert.Equal(new GameCalender(3, 1, 23, 5, 0, 0).time_, S.Gametime);
		// Days count from 0, so the one after 23 is day 0 of the next month.
		game_.Strike(Key.Down, Key.Right);
		Assert.Equal(new GameCalender(3, 2, 0, 5, 0, 0).time_, S.Gametime);
	}

	[Fact]
	public void UnlockingStaysWithinWhatTheGameKnows()
	{
		Find("ｲﾍﾞﾝﾄALLｵﾌ");
		game_.Strike(Key.Enter);
		Assert.All(EventData.data.Where(static row => row != null), static row => Assert.True(row.executed_));
		Assert.All(UrimonoData.data.Where(static row => row != null), static row => Assert.Equal(UrimonoData.STATE_FINDED, row.state_));
		Assert.All(ChipModel.data.Where(static row => row != null), static row => Assert.InRange(row.Level, 0, row.GetLevelMax()));
	}

	[Fact]
	public void PagesGoRound()
	{
		Open(DebugForm.STATE_MAIN, 0);
		game_.Strike(Key.Left);
		Assert.Contains("ｲﾒｰｼﾞｱﾄﾗｽ", game_.Machine.DrawnText);
		game_.Strike(Key.Right);
		Assert.Contains("フキダシ", game_.Machine.DrawnText);
	}

	/// <summary>Closes whatever the last entry has opened, opens the menu if that has closed it, and goes to a row.</summary>
	private void Open(Id page, int row)
	{
		// Enter answers what is open, and a window still on top after that is popped.
		while (Forms.GetTopForm() is not (DebugForm or MapFormBase))
		{
			game_.Strike(Key.Enter);
			if (Forms.GetTopForm() is SubForm window)
				window.Pop();
			game_.Machine.Step();
		}
		if (Forms.GetTopForm() is MapFormBase)
			game_.Strike(Key.D0);
		((DebugForm)Forms.GetTopForm()).ChangeState(page);
		game_.Machine.Step();
		// The row must exist on the page, or this never ends.
		while (Menu.CurrentIndex != row)
			game_.Strike(Menu.CurrentIndex < row ? Key.Down : Key.Up);
	}

	private void Find(string name)
	{
		Open(DebugForm.STATE_MAIN, 0);
		// The name must match a row of the main page exactly, for the same reason.
		while (Menu.Current != name)
			game_.Strike(Key.Down);
	}
}
