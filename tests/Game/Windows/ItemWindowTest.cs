using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using Xunit;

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

	[Fact]
	public void WhatHeHasUsedIsNoLongerNew()
	{
		ItemData item = ItemData.data.First(static row => row is { type_: ItemData.TYPE_ITTEI_KIKAN, koukaType_: ItemData.KOUKATYPE_0 });
		item.AddStockNum(1);
		item.new_ = true;
		player_.Screen.Push(new SubForm(SubForm.TYPE_ITEM_LIST));
		player_.Wait(4);
		player_.Press(Key.Enter);
		Assert.Equal((0, false), (item.GetStockNum(), item.new_));
	}
}
