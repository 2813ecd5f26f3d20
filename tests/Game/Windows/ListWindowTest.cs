/*
 * Checks how arrow keys, the wheel and Enter move through SubForm lists with several pages. Open
 * pushes a window onto the player's screen and waits until it takes input; the tests then read
 * page_ and select_ from that same object, both counted from 0.
 */
using System;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>Windows with several lists, one on each page.</summary>
public sealed class ListWindowTest
{
	private readonly Player player_ = new(static hub => hub.frmGame_);

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	[Fact]
	public void AnotherPageBeginsWithItsFirstRow()
	{
		// Each guest gets a page, and with more than one belonging there is a second row for the
		// Down key.
		Character[] guests = [.. Character.data.Where(static row => row is { type_: Character.TYPE_CHARACTER, syozi_.Count: > 1 }).Take(2)];
		SubForm list = Open(SubForm.MakeBelongings(guests));
		player_.Press(Key.Down);
		Assert.Equal((0, 1), (list.page_, list.select_));
		player_.Press(Key.Right);
		Assert.Equal((1, 0), (list.page_, list.select_));
		Assert.Contains(guests[1].name_, player_.Text, StringComparison.Ordinal);
	}

	/// <summary>His fingers overlap.</summary>
	[Fact]
	public void WhoIsQuickPressesTheNextArrowBeforeHeLetsGoOfTheLast()
	{
		foreach (UrimonoData goods in UrimonoData.data.OfType<UrimonoData>())
			goods.ChangeState(UrimonoData.STATE_FINDED);
		SubForm list = Open(new SubForm(SubForm.TYPE_URIMONO_LIST));
		LatchedInput input = RunningGame.Instance.Machine.Input;
		input.Press(Key.Down);
		player_.Wait(2);
		input.Press(Key.Right);
		player_.Wait(1);
		input.Release(Key.Down);
		player_.Wait(1);
		input.Release(Key.Right);
		player_.Wait(2);
		// Both keys count although they overlap. Unlike in the belongings window, row 1 is
		// expected after the change of page, not row 0.
		Assert.Equal((1, 1), (list.page_, list.select_));
	}

	[Fact]
	public void TheWheelMovesThreeRowsAndStaysAtTheEnd()
	{
		foreach (UrimonoData goods in UrimonoData.data.OfType<UrimonoData>())
			goods.ChangeState(UrimonoData.STATE_FINDED);
		SubForm list = Open(new SubForm(SubForm.TYPE_URIMONO_LIST));
		int[] rows = new int[4];
		for (int i = 0; i < rows.Length; i++)
		{
			// Two turns down and two up, three rows each: 0, 3, 6, 3, 0. The further turn below
			// must not leave row 0.
			player_.Turn(i < 2 ? -1 : 1);
			rows[i] = list.select_;
		}
		Assert.Equal([3, 6, 3, 0], rows);
		player_.Turn(1);
		Assert.Equal(0, list.select_);
	}

	/// <summary>A new camp has scenery, but no facilities.</summary>
	[Fact]
	public void WhoWantsSomethingOfAnEmptyPageGetsOut()
	{
		SubForm list = Open(new SubForm(SubForm.TYPE_BUILD_GROUP_LIST));
		player_.Press(Key.Right, Key.Right);
		Assert.Equal((list, 2), (Top, list.page_));
		player_.Press(Key.Enter);
		// Enter finds no row to choose here, so it has to close the window.
		Assert.Equal(player_.Screen, Top);
	}

	private SubForm Open(SubForm window)
	{
		player_.Screen.Push(window);
		player_.Wait(4);
		return window;
	}
}
