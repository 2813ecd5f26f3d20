/*
 * Checks the window in which a tour is prepared, from the shop's screen. The constructor makes a
 * guest available, hands out points, builds a site and presses Enter twice, so each test begins at
 * the choices for a chosen guest. Points sums up all kinds, which shows what a choice costs and
 * what comes back.
 */
using System;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>The player prepares a tour while he is in the shop.</summary>
public sealed class TourWindowTest
{
	private const int POINTS = 500;

	private readonly Player player_ = new(static hub => hub.frmShop_);
	private readonly SyoutaiData tour_ = SyoutaiData.data.First(static row => row?.Chara?.type_ == Character.TYPE_CHARACTER);

	/// <summary>What he had before he chose a guest.</summary>
	private readonly int all_;

	public TourWindowTest()
	{
		tour_.ChangeState(SyoutaiData.STATE_FINDED);
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			Player.Hub.AddKenkyuuPt(kind, POINTS, false);
		// Taken after the points are handed out but before a guest is chosen, because that choice
		// already costs some.
		all_ = Points;
		Player.Hub.map_.BuildKukaku(26, 30, KukakuData.data.First(static row => row != null), 0, false);
		player_.Screen.Push(new SubForm(SubForm.TYPE_SYOUTAI_LIST));
		player_.Wait(4);
		player_.Press(Key.Enter);
		player_.Wait(10);
		player_.Press(Key.Enter);
		Assert.Equal(SubForm.TYPE_SYOUTAI_SENTAKUSHI, ((SubForm)Top).type_);
	}

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	private static int Points => Enumerable.Range(0, AppData.KENKYUU_PT_EMD).Sum(Player.Hub.GetKenkyuuPt);

	[Fact]
	public void ThePlayerIsToldToChooseASiteBeforeHeDoes()
	{
		player_.Click("次へ");
		Assert.Contains("じゃあ", player_.Text, StringComparison.Ordinal);
		Assert.True(Player.Hub.ExistForm(player_.Screen));
		// Enter is pressed four times at most, and no more once the map's screen is on top, where
		// it would act on the map.
		for (int i = 0; i < 4 && Top != Player.Hub.frmGame_; i++)
			player_.Press(Key.Enter);
		Assert.Equal((Player.Hub.frmGame_, GameForm.STATE_SELECT_SYOUTAIKYAKU), (Top, Player.Hub.frmGame_.state_));
	}

	/// <summary>The second click doesn't put the present back. A later one does.</summary>
	[Fact]
	public void ADoubleClickChoosesAPresent()
	{
		int before = Points;
		GameView view = GameView.GetInstance();
		Rect row = view.GetComponent(ZvGameView.ID_SLIST, ZvGameView.VALUE_SELECT).drawn;
		// The place is worked out once, so all three clicks hit the same spot even if the list
		// changes.
		Point place = view.LocalTouchToScreen(row.Center.X, row.Center.Y);
		Click(4);
		Click(10);
		// Had the second click counted, the present would be put back and the points would equal
		// those before.
		Assert.True(Points < before);
		Click(10);
		Assert.Equal(before, Points);

		void Click(int wait)
		{
			RunningGame.Instance.Machine.Input.Click(place.X, place.Y);
			player_.Wait(wait);
		}
	}

	[Fact]
	public void WhoGoesBackGetsAllHisPointsBack()
	{
		Assert.True(Points < all_);
		player_.Press(Key.Escape);
		Assert.Equal(all_, Points);
	}
}
