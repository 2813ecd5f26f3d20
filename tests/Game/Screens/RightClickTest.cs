/*
 * Compares the right mouse button with Escape in many situations, and checks that it leaves the
 * map and the title screen open. DOINGS maps a name to the action that brings the player into a
 * situation, and the theories pass only the names. Play enters one, goes back and describes the
 * screen before and after. It then closes all windows and returns to the main state, because one
 * test plays the same situation twice with the same player.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using Host;
using Xunit;
using zorva.framework.form;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>The right button goes back as Escape does, but never out of the game.</summary>
public sealed class RightClickTest
{
	private const int HOUSE = 50;
	private static readonly Location PLACE = new(27, 25, 0);

	/// <summary>What the player may be doing.</summary>
	private static readonly Dictionary<string, Action<Player>> DOINGS = new()
	{
		["lays a path"] = static player => player.Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1),
		["is at a path's end"] = static player =>
		{
			player.Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
			// This confirms the path's start where the cursor is, so the other end is being chosen
			// when he goes back.
			player.Press(Key.Enter);
		},
		["lays out a site"] = static player => ((GameForm)player.Screen).BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1),
		["builds"] = static player => player.Screen.BuildMode(ChipModel.data[HOUSE], -1),
		["looks for what to move"] = static player => player.Screen.ReplaceMode(null),
		["moves a house"] = static player => player.Screen.ReplaceMode(player[PLACE]),
		["removes"] = static player => player.Screen.DestructMode(),
		["has marked what to remove"] = static player =>
		{
			player.Screen.DestructMode();
			// He only points and doesn't confirm, so the house still stands.
			player.PointAt(PLACE);
		},
		["reads a list"] = static player => player.Screen.Push(new SubForm(SubForm.TYPE_BUILD_GROUP_LIST)),
		["reads a window above another"] = static player =>
		{
			player.Screen.Push(new SubForm(SubForm.TYPE_BUILD_GROUP_LIST));
			player.Wait(4);
			player.Screen.Push(SubForm.MakeFacilityInfo(player[PLACE]));
		},
		["is asked"] = static player => player.Screen.Ask("？", static () => { }),
		["is told something"] = static player => player.Screen.Push("！"),
		["listens"] = static player => EventData.data[EventData.ID_TOUR_FINISH1].Execute("A", null),
	};

	private readonly Player player_ = new(static game => game.frmGame_);

	public RightClickTest()
	{
		// The house has to stand before a doing looks it up by its cell.
		Map.Camp.Mow(player_.Map, new Rect(22, 20, 10, 10));
		player_.Map.Build(HOUSE, PLACE.Xi, PLACE.Yi, true);
	}

	public static TheoryData<string> Doings => [.. DOINGS.Keys];

	[Theory]
	[MemberData(nameof(Doings))]
	public void ItDoesWhatEscapeDoes(string doing)
	{
		string[] byKey = Play(doing, () => player_.Press(Key.Escape));
		string[] byMouse = Play(doing, () => player_.ClickAgain(PointerButton.Right));
		Assert.Equal(byKey, byMouse);
		// Two buttons that do nothing would be equal as well, so going back must also have changed
		// something.
		Assert.NotEqual(byMouse[0], byMouse[1]);
	}

	[Fact]
	public void WhereThereIsNothingToGoBackFromItDoesNothing()
	{
		player_.ClickAgain(PointerButton.Right);
		Assert.True(player_.Screen.IsTop());
		// The title is the other place without a way back; a right click there must not close it.
		RunningGame.Instance.ReturnToTitle();
		RunningGame.Instance.Until<TitleForm>();
		player_.ClickAgain(PointerButton.Right);
		Assert.IsType<TitleForm>(FormManager.GetInstance().GetTopForm());
	}

	/// <summary>Whatever the left button holds is dropped where it was, and the button only comes up then.</summary>
	[Theory]
	[InlineData("builds")]
	[InlineData("moves a house")]
	public void ItEndsADrag(string doing)
	{
		(long money, string[] map) = (S.Money, player_.ReadMap());
		DOINGS[doing](player_);
		player_.Wait(4);
		PointF point = player_.Map.GetCellCenter(player_.Screen.Placed.Cell);
		player_.MouseTo(point);
		player_.Hold(true);
		player_.MouseTo(point + new PointF(40, 20, 0));
		// Three clicks leave room for a doing that takes several steps back. One too many does
		// nothing on the bare map.
		for (int steps = 0; steps < 3; steps++)
			player_.ClickAgain(PointerButton.Right);
		// The left button comes up over the map after all is cancelled, and this must neither
		// build nor cost anything.
		player_.Hold(false);
		player_.Wait(10);
		Assert.Equal((true, MapFormBase.STATE_MAIN, money), (player_.Screen.IsTop(), player_.Screen.state_, S.Money));
		Assert.Equal(map, player_.ReadMap());
	}

	/// <returns>What is seen before and after he has gone back.</returns>
	private string[] Play(string doing, Action back)
	{
		DOINGS[doing](player_);
		player_.Wait(20);
		string before = Describe();
		back();
		player_.Wait(10);
		string after = Describe();
		player_.CloseWindows();
		player_.Screen.ChangeState(MapFormBase.STATE_MAIN);
		player_.Wait(4);
		return [before, after];
	}

	private string Describe()
	{
		FormManager forms = FormManager.GetInstance();
		MapFormBase screen = player_.Screen;
		// The state alone may not show a step within a mode, so something carried or a corner that
		// is set counts, too. In the main state, what Placed still holds is ignored.
		bool isHeld = screen.state_ != MapFormBase.STATE_MAIN && (screen.Placed.IsCarried || !screen.Placed.Corner.IsEmpty);
		// A form that isn't a SubForm gives an empty text but still its space: one such form below
		// a SubForm of type T reads "[ T]".
		string windows = string.Join(' ', Enumerable.Range(0, forms.Count).Select(i => forms.GetForm(i)).Select(static form => $"{(form as SubForm)?.type_}"));
		return $"{screen.state_} {isHeld} [{windows}] {S.Money}";
	}
}
