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

/// <summary>The player has achieved two things for which he gets money.</summary>
public sealed class AchievementsWindowTest
{
	private readonly Player player_ = new(static hub => hub.frmGame_);
	private readonly ZissekiData[] done_ = [.. ZissekiData.data.Where(static row => row?.money_ > 0).Take(2)];

	public AchievementsWindowTest()
	{
		foreach (ZissekiData row in done_)
			row.ChangeState(ZissekiData.STATE_CLEAR);
		Open();
	}

	private static FormBase Top => FormManager.GetInstance().GetTopForm();

	/// <param name="leave">However he leaves after he was told, he gets the money once.</param>
	[Theory]
	[InlineData(Key.Enter)]
	[InlineData(Key.Escape)]
	public void RewardsAreGivenOnce(Key leave)
	{
		player_.Press(Key.Enter);
		Assert.Equal(Player.MONEY, S.Money);
		player_.Press(leave);
		Assert.Equal(player_.Screen, Top);
		Assert.Equal(Player.MONEY + done_.Sum(static row => row.money_), S.Money);

		Open();
		player_.Press(Key.Enter);
		Assert.IsType<SubForm>(Top);
		player_.Click("閉じる");
		Assert.Equal(player_.Screen, Top);
		Assert.Equal(Player.MONEY + done_.Sum(static row => row.money_), S.Money);
	}

	/// <summary>Who taps twice has to read first that he gets something.</summary>
	[Fact]
	public void ATapTooManyDoesNotCloseTheNotice()
	{
		player_.Click("報酬を受け取る");
		player_.ClickAgain();
		Assert.IsType<SubForm>(Top);
		Assert.Contains("報酬を受け取りました", player_.Text, StringComparison.Ordinal);
		player_.ClickAgain();
		Assert.Equal(player_.Screen, Top);
	}

	private void Open()
	{
		player_.Screen.Push(new SubForm(SubForm.TYPE_ZISSEKI));
		player_.Wait(4);
	}
}
