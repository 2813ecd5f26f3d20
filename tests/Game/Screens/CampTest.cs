using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Screens;

public sealed class CampTest : IDisposable
{
	private readonly Player player_ = new(static game => game.frmGame_);

	private GameForm Screen => (GameForm)player_.Screen;

	public void Dispose() => player_.Dispose();

	[Fact]
	public void EverythingCanBeBuiltTurnedMovedAndRemoved()
	{
		ChipModel[] models = [.. ChipModel.data.OfType<ChipModel>()
			.Where(static model => model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && model.IsBuildEnable()
				&& !model.Check(ChipModel.FLAG_CONTINUE))];
		Assert.True(models.Length > 50);
		List<string> faults = [];
		foreach (ChipModel model in models)
		{
			(long money, int stock) = (S.Money, model.GetStockNum());
			int price = model.GetBuildPrice();
			Screen.BuildMode(model, -1);
			Location place = player_.FindPlace();
			string[] before = Draw();
			player_.Choose(place);
			Expect((model.id_, money - price, model.IsStock() ? stock - 1 : stock), (player_[place].ModelId, S.Money, model.GetStockNum()), "built");

			money = S.Money;
			Screen.ReplaceMode(null);
			player_.Choose(place);
			Screen.Rotate();
			Location next = player_.FindPlace(place);
			int frame = Screen.buildFrame_;
			price = model.GetReplacePrice();
			player_.Choose(next);
			Expect((model.id_, frame, money - price), (player_[next].ModelId, player_[next].Building?.Frame ?? -1, S.Money), "moved");

			money = S.Money;
			Screen.DestructMode();
			player_.Choose(next);
			Expect((true, money - model.GetRemovalPrice(), stock), (before.SequenceEqual(Draw()), S.Money, model.GetStockNum()), "removed");
			Screen.ChangeState(MapFormBase.STATE_MAIN);

			void Expect<T>(T expected, T actual, string step)
			{
				if (!Equals(expected, actual))
					faults.Add($"{model.name_} {model.id_} {step}: {actual} instead of {expected}");
			}
		}
		Assert.Empty(faults);
	}

	/// <summary>Every kind of ground costs what is shown, and all of it can be taken away again.</summary>
	[Theory]
	[InlineData(ChipModel.ID_MICHI, 1, 4)]
	[InlineData(ChipModel.ID_KAWA_RANGE, 3, 4)]
	[InlineData(ChipModel.ID_DANSA1, 4, 4)]
	public void GroundIsLaidAndRemovedAllOverARectangle(int id, int width, int height)
	{
		ChipModel model = ChipModel.data[id];
		string[] before = Draw();
		Screen.BuildMode(model, -1);
		Location from = FindMeadow(6);
		Location to = new(from.Xi + width - 1, from.Yi + height - 1, 0);
		player_.Choose(from);
		player_.Point(to);
		int price = Screen.GetBuildPrice(model);
		Assert.Equal(width * height * model.GetBuildPrice(), price);
		player_.Choose(to);
		Assert.Equal(Player.MONEY - price, S.Money);
		for (int yi = from.Yi; yi <= to.Yi; yi++)
			for (int xi = from.Xi; xi <= to.Xi; xi++)
				Assert.Equal(id, player_.Map.Mapchips[yi][xi].ModelId);

		Screen.DestructMode();
		player_.Choose(from);
		player_.Choose(to);
		for (int yi = from.Yi - 1; yi < from.Yi + 6; yi++)
			Assert.Equal(before, Draw());
		Assert.Equal(Player.MONEY - price, S.Money);
	}

	[Fact]
	public void SitesAreLaidOutTurnedMovedAndRemoved()
	{
		foreach (KukakuData site in KukakuData.data.OfType<KukakuData>())
		{
			string[] before = Draw();
			int stock = site.GetStockNum();
			(long money, int price) = (S.Money, site.GetBuildPrice());
			Screen.BuildKukakuMode(site, true, -1);
			Location place = player_.FindPlace();
			player_.Choose(place);
			Assert.Same(site, player_[place].GetKukaku()?.data_);
			Assert.Equal(money - price, S.Money);

			Screen.ReplaceMode(null);
			player_.Choose(place);
			Assert.Equal(GameForm.STATE_REPLACE_KUKAKU, Screen.state_);
			Screen.Rotate();
			KukakuData turned = Screen.buildKukaku_;
			Location next = player_.FindPlace(place);
			player_.Choose(next);
			Assert.Same(turned, player_[next].GetKukaku()?.data_);
			Assert.Single(player_.Map.KukakuList);

			Screen.DestructMode();
			player_.Choose(next);
			Assert.Empty(player_.Map.KukakuList);
			Assert.Equal(before, Draw());
			Screen.ChangeState(MapFormBase.STATE_MAIN);
			Assert.Equal(stock, site.GetStockNum());
		}
	}

	[Fact]
	public void TheLandGrowsUntilAllIsBought()
	{
		int pieces = player_.Map.LOT_INFO.Length - 1;
		for (int purchase = 1; purchase <= pieces + 1; purchase++)
		{
			Screen.PurchaseLot();
			player_.Wait(60);
			Assert.Equal((Math.Min(purchase, pieces), MapFormBase.STATE_MAIN), (player_.Map.PurchaseLotCount, Screen.state_));
		}
	}

	/// <summary>The first cell of a square meadow.</summary>
	private Location FindMeadow(int size)
	{
		for (int yi = 0; yi < player_.Map.Height - size; yi += 2)
			for (int xi = 0; xi < player_.Map.Width - size; xi += 2)
				if (Enumerable.Range(0, size * size).All(i => player_.Map.CheckLot2(xi + i % size, yi + i / size)
					&& player_.Map.Mapchips[yi + i / size][xi + i % size].ModelId == ChipModel.ID_GRASS))
					return new Location(xi, yi, 0);
		throw new InvalidOperationException("There is no meadow");
	}

	/// <summary>What lies on each cell.</summary>
	private string[] Draw() => [.. player_.Map.Mapchips.Select(static row => string.Join(' ', row.Select(static chip => chip.ModelId)))];
}
