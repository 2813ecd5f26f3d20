using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Album;

/// <summary>
/// Somebody with more money than taste. He buys all land and all rooms, builds one of every kind, turns and moves one, and takes some
/// away again, with the cursor and the key that confirms. In between he tells for how many updates to wait.
/// </summary>
/// <param name="save">Takes a picture.</param>
/// <param name="interval">He builds every so many kinds. Only if that is all, he buys all land, too.</param>
internal sealed class Builder(Action<string> save, int interval)
{
	/// <summary>Updates until land is cleared, and until a part of that can be seen.</summary>
	private const int SCENE = 42;
	private const int SMOKE = 30;

	/// <summary>There are about so many pictures of what he has built, and he takes as many things away.</summary>
	private const int PICTURES = 8;

	private static AppData Game => AppData.GetInstance();

	private static FormManager Forms => FormManager.GetInstance();

	public IEnumerable<int> Work()
	{
		Prepare();
		ChipModel[] models = [.. ChipModel.data.Where(static model => model?.IsBuildEnable() == true && !model.Check(ChipModel.FLAG_CONTINUE))];
		GameForm camp = Game.frmGame_;
		yield return 5;
		foreach (int wait in Grow(camp, "camp").Concat(LayGround(camp)))
			yield return wait;
		Action[] sites = [.. KukakuData.data.Where(static kind => kind != null).Select(kind => (Action)(() => camp.BuildKukakuMode(kind, true, -1)))];
		Action[] facilities = [.. models.Where(static model => model.category_ < ChipModel.CATEGORY_03).Select(model => (Action)(() => camp.BuildMode(model, -1)))];
		foreach (int wait in Furnish(camp, "camp", [.. sites, .. facilities]))
			yield return wait;

		ShopForm shop = Game.frmShop_;
		Forms.ChangeCurrentForm(shop, false);
		yield return 5;
		foreach (int wait in Grow(shop, "shop"))
			yield return wait;
		Action[] fittings = [.. models.Where(static model => model.category_ >= ChipModel.CATEGORY_03).Select(model => (Action)(() => shop.BuildMode(model, -1)))];
		foreach (int wait in Furnish(shop, "shop", fittings))
			yield return wait;
	}

	/// <summary>The whole story has been told, and everything that can be built is there.</summary>
	private static void Prepare()
	{
		S.Money = 100_000_000_000;
		foreach (EventData row in EventData.data.Where(static row => row != null))
			row.executed_ = true;
		foreach (ChipModel model in ChipModel.data.Where(static model => model?.IsBuildEnable() == true))
		{
			model.ChangeState(ChipModel.STATE_FINDED);
			model.AddStockNum(5);
		}
		foreach (KukakuData kind in KukakuData.data.Where(static kind => kind != null))
			kind.AddStockNum(5);
	}

	private IEnumerable<int> Grow(MapFormBase screen, string name)
	{
		do
		{
			screen.PurchaseLot();
			yield return SMOKE;
			save($"{name}-grows-{screen.map_.PurchaseLotCount}");
			yield return SCENE - SMOKE;
			CloseWindows(screen);
			yield return 2;
		}
		while (interval == 1 && screen.map_.PurchaseLotCount + 1 < screen.map_.LOT_INFO.Length);
	}

	/// <summary>A way, a river with a bridge and stepping stones, and a hill with stairs.</summary>
	private IEnumerable<int> LayGround(GameForm camp)
	{
		(int Model, Location From, Location To)[] works =
		[
			(ChipModel.ID_DANSA1, new(28, 22, 0), new(35, 27, 0)),
			(ChipModel.ID_KAWA_RANGE, new(24, 26, 0), new(25, 34, 0)),
			(ChipModel.ID_MICHI, new(26, 29, 0), new(37, 29, 0)),
			(ChipModel.ID_MICHI, new(32, 25, 0), new(32, 29, 0)),
		];
		foreach ((int model, Location from, Location to) in works)
		{
			camp.BuildMode(ChipModel.data[model], -1);
			CloseWindows(camp);
			yield return 2;
			foreach (Location corner in (Location[])[from, to])
			{
				PointAt(camp, corner);
				yield return 2;
				if (corner.Equals(to))
					save($"camp-lays-{model}");
				Confirm();
				yield return 2;
				// He wants the hill, whatever stands there.
				if (Forms.GetTopForm() is SubForm question)
					question.Pop(0);
				yield return 2;
				CloseWindows(camp);
				yield return 1;
			}
		}
		foreach (int wait in LookAt(camp, new Location(31, 25, 0)))
			yield return wait;
		save("camp-ground");
	}

	private IEnumerable<int> Furnish(MapFormBase screen, string name, Action[] kinds)
	{
		List<Location> places = [];
		for (int i = 0; i < kinds.Length; i += interval)
		{
			kinds[i]();
			if (FindPlace(screen) is not { } place)
				continue;
			places.Add(place);
			CloseWindows(screen);
			PointAt(screen, place);
			screen.constructBlinkWait_ = 0;
			yield return 2;
			if (i == 0)
				save($"{name}-builds");
			Confirm();
			yield return 2;
			CloseWindows(screen);
			yield return 1;
		}
		for (int i = 0; i < places.Count; i += Math.Max(places.Count / PICTURES, 1))
		{
			foreach (int wait in LookAt(screen, places[i]))
				yield return wait;
			save($"{name}-has-{i}");
		}
		foreach (int wait in Move(screen, name, places[0]).Concat(Clear(screen, name, [.. places.Take(PICTURES)])))
			yield return wait;
	}

	/// <summary>Moves one thing and turns it.</summary>
	private IEnumerable<int> Move(MapFormBase screen, string name, Location place)
	{
		screen.ReplaceMode(null);
		PointAt(screen, place);
		yield return 2;
		save($"{name}-moves-from");
		Confirm();
		yield return 2;
		screen.Rotate();
		screen.constructBlinkWait_ = 0;
		yield return 2;
		save($"{name}-turns");
		if (FindPlace(screen) is { } next)
			PointAt(screen, next);
		screen.constructBlinkWait_ = 0;
		yield return 2;
		save($"{name}-moves-to");
		Confirm();
		yield return 3;
	}

	private IEnumerable<int> Clear(MapFormBase screen, string name, List<Location> places)
	{
		screen.DestructMode();
		yield return 1;
		foreach (Location place in places)
		{
			PointAt(screen, place);
			yield return 1;
			Confirm();
			yield return 1;
			if (place.Equals(places[0]))
				save($"{name}-removes");
			CloseWindows(screen);
			yield return 1;
		}
		foreach (int wait in LookAt(screen, places[0]))
			yield return wait;
		save($"{name}-emptier");
	}

	/// <summary>He can't be interrupted while the view glides.</summary>
	private static IEnumerable<int> LookAt(MapFormBase screen, Location cell)
	{
		screen.ChangeState(MapFormBase.STATE_MAIN);
		screen.StartCatch(screen.map_.Mapchips[cell.Yi][cell.Xi]);
		yield return 4;
	}

	private static void Confirm() => Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);

	private static void PointAt(MapFormBase screen, Location cell)
	{
		GameMap map = screen.map_;
		Point center = map.GetCellCenter(cell);
		screen.world_.SetCursor(center.X, center.Y - map.GetCellHeight(cell.Xi, cell.Yi));
	}

	/// <summary>The first place for what he holds that leaves room around it; null without any.</summary>
	private static Location? FindPlace(MapFormBase screen)
	{
		bool[][] places = screen.Placed.Permissions;
		for (int yi = places.Length - 1; yi > 0; yi--)
			for (int xi = places[yi].Length - 1; xi > 0; xi--)
				if (places[yi][xi])
					return new Location(xi, yi, 0);
		return null;
	}

	private static void CloseWindows(MapFormBase screen)
	{
		for (int i = Forms.Count - 1; i > Forms.GetFormIndex(screen); i--)
			Forms.Pop(Forms.GetForm(i));
	}
}
