using System.Linq;
using System.Numerics;
using data;
using form;
using Game.Tests.Screens;
using Host;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

public sealed class ItemWindowTest
{
	private readonly Player player_ = new(static game => game.frmGame_);

	[Fact]
	public void AFacilityThatHasAllThatItCanTakesNoMoreItems()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_SYOUHI, powerupParam0_: > 0, powerupParam1_: 0 });
		item.AddStockNum(2);
		int stock = item.GetStockNum();
		player_.Screen.Push(SubForm.MakePowerUpList(item));
		player_.Wait(4);
		foreach (ChipModel model in ChipModel.data.OfType<ChipModel>())
			model.AddItemBonusParam(ChipModel.PARAM0, 1000);
		player_.Press(Key.Enter);
		Assert.Equal(stock, item.GetStockNum());
	}

	/// <summary>The first tap only marks a row, whose text he has to see. Nothing brings an item back.</summary>
	[Theory]
	[InlineData(ItemData.TYPE_ITTEI_KIKAN)]
	[InlineData(ItemData.TYPE_SYOUHI)]
	public void TwoQuickTapsUseNothing(int type)
	{
		ItemData item = ItemData.data.First(row => row?.type_ == type && (row.powerupParam0_ > 0 || row.koukaType_ == ItemData.KOUKATYPE_0));
		item.AddStockNum(1);
		player_.Screen.Push(type == ItemData.TYPE_SYOUHI ? SubForm.MakePowerUpList(item) : new SubForm(SubForm.TYPE_ITEM_LIST));
		player_.Wait(10);
		ZvGameView.ClearMarker();
		(FormBase list, Vector2 row) = (FormManager.GetInstance().GetTopForm(), FindFirstRow());
		int stock = item.GetStockNum();
		Tap(2);
		Tap(12);
		Assert.Equal((list, stock), (FormManager.GetInstance().GetTopForm(), item.GetStockNum()));
		Tap(2);
		Assert.Equal(stock - 1, item.GetStockNum());

		void Tap(int wait)
		{
			RunningGame.Instance.Machine.Input.Touch(0, row.X, row.Y);
			RunningGame.Instance.Machine.Input.Lift(0);
			player_.Wait(2 + wait);
		}
	}

	/// <summary>His first click comes before he could read anything, and the next ones are quick, too. One of them has to count.</summary>
	[Fact]
	public void WhoGoesOnClickingUsesAnItem()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_ITTEI_KIKAN, koukaType_: ItemData.KOUKATYPE_0 });
		item.AddStockNum(1);
		player_.Screen.Push(new SubForm(SubForm.TYPE_ITEM_LIST));
		player_.Wait(3);
		Vector2 row = FindFirstRow();
		for (int i = 0; i < 3; i++)
		{
			RunningGame.Instance.Machine.Input.Click(row.X, row.Y);
			player_.Wait(6);
		}
		Assert.Equal(0, item.GetStockNum());
	}

	/// <summary>Somebody tells what the item does, and then the list is there again. Whoever has pressed a key through that goes on for a moment.</summary>
	[Fact]
	public void NobodyUsesTheNextItemByAccident()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_ITTEI_KIKAN, koukaType_: ItemData.KOUKATYPE_0 });
		item.AddStockNum(2);
		player_.Screen.Push(new SubForm(SubForm.TYPE_ITEM_LIST));
		FormBase list = FormManager.GetInstance().GetTopForm();
		player_.Wait(12);
		player_.Press(Key.Enter);
		Assert.NotSame(list, FormManager.GetInstance().GetTopForm());
		while (FormManager.GetInstance().GetTopForm() != list)
			player_.Press(Key.Enter);
		player_.Press(Key.Enter);
		Assert.Equal(1, item.GetStockNum());
		player_.Wait(6);
		player_.Press(Key.Enter);
		Assert.Equal(0, item.GetStockNum());
	}

	/// <summary>The wheel brings other rows to where the mouse is. He has to see which one he clicks on, and in a new window no sooner than without it.</summary>
	[Theory]
	[InlineData(12, 1)]
	[InlineData(1, 6)]
	public void AClickRightAfterTheWheelUsesNothing(int before, int after)
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_SYOUHI, powerupParam0_: > 0 });
		item.AddStockNum(1);
		int stock = item.GetStockNum();
		player_.Screen.Push(SubForm.MakePowerUpList(item));
		player_.Wait(before);
		Vector2 row = FindFirstRow();
		RunningGame.Instance.Machine.Input.Turn(-3);
		player_.Wait(after);
		Click();
		Assert.Equal(stock, item.GetStockNum());
		Click();
		Assert.Equal(stock - 1, item.GetStockNum());

		void Click()
		{
			RunningGame.Instance.Machine.Input.Click(row.X, row.Y);
			player_.Wait(10);
		}
	}

	/// <summary>Nobody has to watch it to the end, nor to hit the button.</summary>
	[Fact]
	public void AClickAnywhereHurriesItsWork()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_SYOUHI, powerupParam0_: > 0 });
		item.AddStockNum(2);
		player_.Screen.Push(SubForm.MakePowerUpList(item));
		player_.Wait(10);
		FormBase list = FormManager.GetInstance().GetTopForm();
		player_.Press(Key.Enter);
		player_.Wait(10);
		Assert.NotSame(list, FormManager.GetInstance().GetTopForm());
		for (int i = 0; i < 2; i++)
		{
			RunningGame.Instance.Machine.Input.Click(640, 360);
			player_.Wait(12);
		}
		Assert.Same(list, FormManager.GetInstance().GetTopForm());
	}

	[Fact]
	public void WhatHeHasUsedIsNoLongerNew()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_ITTEI_KIKAN, koukaType_: ItemData.KOUKATYPE_0 });
		item.AddStockNum(1);
		item.new_ = true;
		player_.Screen.Push(new SubForm(SubForm.TYPE_ITEM_LIST));
		player_.Wait(10);
		player_.Press(Key.Enter);
		Assert.Equal((0, false), (item.GetStockNum(), item.new_));
	}

	private static Vector2 FindFirstRow()
	{
		GameView view = GameView.GetInstance();
		TouchComponent row = view.GetComponent(ZvGameView.ID_SLIST, ZvGameView.VALUE_SELECT);
		Point middle = view.LocalTouchToScreen(row.x + row.width / 2, row.y + row.height / 2);
		return new Vector2(middle.X, middle.Y);
	}
}
