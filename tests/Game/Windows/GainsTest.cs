/*
 * Checks that the gains a window shows in digits match what the game's own figures then gain. The
 * constructor puts a bath beside four maples, so that the surroundings count. Each test notes the
 * figures from GetWorth or GetParam, opens a window, lets some frames run and compares what Read
 * finds with the differences. Read works on the draws recorded last, so it has to come before the
 * window closes.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using data;
using form;
using Game.Tests.Screens;
using Host;
using Host.Headless;
using map;
using R;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>What windows say that something will bring is what it then brings, to the last coin. Trees stand around it.</summary>
public sealed class GainsTest
{
	private const int BATH = 73;
	private const int MAPLE = 140;
	private const int AQUARIUM = 383;

	private readonly Player player_ = new(static hub => hub.frmGame_);
	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;
	private readonly ChipModel model_ = ChipModel.data[BATH];
	private readonly Building bath_;

	public GainsTest()
	{
		// The rectangle spans columns 22 to 31 and rows 20 to 29, which holds the bath at 27, 25
		// and the maples in column 28, rows 21 to 24.
		Map.Camp.Mow(player_.Map, new Rect(22, 20, 10, 10));
		bath_ = (Building)player_.Map.Build(BATH, 27, 25, true).Building;
		for (int yi = 21; yi < 25; yi++)
			player_.Map.Build(MAPLE, 28, yi, true);
		// Without this bonus, a window that forgets the surroundings would pass as well.
		Assert.True(bath_.GetRyoukinKankyouBonus() > 0);
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void ALevelBringsWhatWasPromised(bool fromMap)
	{
		(int popularity, int environment, int fee) = GetWorth();
		player_.Screen.Push(SubForm.MakeStrengthenConfirm(model_, fromMap ? (MapChip)bath_.Mapchip : null));
		player_.Wait(10);
		int[] promised = Read(Num.NumUp);
		player_.Press(Key.Enter);
		player_.CloseWindows();
		model_.time_ = 1;
		RunningGame.Instance.Until<SubForm>();
		player_.Wait(80);
		Assert.Equal(promised, Read(Num.NumUp));
		int[] told = Read(Num.Num06A);
		player_.CloseWindows();
		(int Popularity, int Environment, int Fee) now = GetWorth();
		int[] gains = [now.Popularity - popularity, now.Environment - environment, now.Fee - fee];
		// A gain of zero has no line in the window: gains of 5, 0 and 20 have to be promised as 5
		// and 20, in this order.
		Assert.Equal(gains.Where(static gain => gain > 0), promised);
		Assert.Equal([model_.Level, now.Popularity, now.Environment], told);
	}

	[Fact]
	public void AnItemBringsWhatItsWindowShows()
	{
		int fee = GetWorth().Fee;
		ItemData item = ItemData.data.First(static row => row is { powerupParam2_: > 0, powerupParam0_: 0 });
		item.AddStockNum(1);
		player_.Screen.Push(SubForm.MakeFacilityPowerUp(model_, item));
		player_.Wait(80);
		int[] told = Read(Num.NumUp);
		player_.CloseWindows();
		Assert.Equal([GetWorth().Fee - fee], told);
	}

	[Fact]
	public void BetterGoodsBringWhatIsTold()
	{
		GameMap shop = Player.Hub.mapShop_;
		Building shelf = shop.buildings_.First(static b => b.urimono_ != null);
		foreach (Building other in shop.buildings_.Where(b => b != shelf))
			other.urimono_ = null;
		// Both distances are below 2, so a diagonal neighbour will do as well.
		MapChip beside = shop.Mapchips.SelectMany(static row => row).First(cell =>
			cell.Building == null && shop.CheckLot2(cell.Xi, cell.Yi) && Math.Abs(cell.Xi - shelf.xi_) < 2 && Math.Abs(cell.Yi - shelf.yi_) < 2);
		shop.Build(AQUARIUM, beside.Xi, beside.Yi, true);
		int price = shelf.GetParam(ChipModel.PARAM2, false, true);
		int own = shelf.urimono_.GetMoney();
		shelf.urimono_.AddLv(1);
		// The cache is cleared between the two readings, or the second could still give the price
		// of the old level.
		shop.ClearCacheValue();
		int gain = shelf.GetParam(ChipModel.PARAM2, false, true) - price;
		// The shelf has to gain more than its goods do by themselves. Otherwise a window that only
		// compares the goods would pass too.
		Assert.True(gain > shelf.urimono_.GetMoney() - own);
		player_.Screen.Push(SubForm.MakeGoodsLevelUp(shelf.urimono_));
		player_.Wait(60);
		Assert.Equal([gain], Read(Num.NumUp));
	}

	/// <summary>The fee is what somebody pays who likes it no more than others do.</summary>
	private (int Popularity, int Environment, int Fee) GetWorth() =>
		(bath_.GetParam(ChipModel.PARAM0, false, true), bath_.GetParam(ChipModel.PARAM1, false, true), bath_.GetRyoukin(null, 0));

	/// <summary>Reads the numbers of one kind of digits, from top to bottom.</summary>
	private int[] Read(Seb digits)
	{
		// Copied first, because the loop below clears the recorded draws.
		RecordedDraw[] seen = [.. drawing_.Draws];
		List<Vector2> looks = [];
		for (int digit = 0; digit < 10; digit++)
		{
			drawing_.Forget();
			Graphics g = new();
			digits.Draw(g, 0, 0, digit, -1);
			g.EndGLRender(true);
			// Each digit is drawn alone, and its first corner's place in the texture becomes its
			// mark. The index in this list is the digit.
			looks.Add(drawing_.Draws[0].Corners[0].Uv);
		}
		SortedDictionary<float, int> lines = [];
		ITexture? texture = drawing_.Draws[0].Texture;
		// A quad has six corners. Digits at the same height form one number in the order they are
		// drawn: 1, 2, 5 grow from 1 to 12 to 125.
		foreach (Vertex[] quad in seen.Where(draw => draw.Texture == texture).SelectMany(static draw => draw.Corners.Chunk(6)))
			if (looks.IndexOf(quad[0].Uv) is not -1 and var digit)
				lines[quad[0].Position.Y] = lines.GetValueOrDefault(quad[0].Position.Y) * 10 + digit;
		// The window's draws are put back, so that another kind of digits can be read from the
		// same frame.
		drawing_.Forget();
		drawing_.Draws.AddRange(seen);
		return [.. lines.Values];
	}
}
