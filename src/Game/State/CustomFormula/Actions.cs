using System;
using System.Linq;
using data;
using form;
using zorva.framework.formula;
using zorva.framework.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui.formula;

// What the words do to the game.
public partial class CustomFormula
{
	public override void CallProperty(int id, FormulaValue[] values, CustomArgs args)
	{
		switch (id)
		{
			case SPECIAL:
				break;
			case EVENT:
				Hub.ExecEvent(values[0], args?.Replace, ScriptEngine.Current.Argi);
				break;
			case DELAY:
				ScriptEngine.Controller.Pause(values[0]);
				break;
			case TALK:
				Hub.Push(SubForm.MakeTalkForm(TalkData.data[values[0]], GetText(values, args) ?? "", args));
				break;
			case EVTMSG:
				Hub.Push(SubForm.MakeEvent(EventMessageData.data[values[0]], GetText(values, args)));
				break;
			case NEWS:
				Hub.Push(SubForm.MakeDialog(Language.LT("キャンプ通信最新号\nが発行されました")));
				Hub.Push(SubForm.MakeNews(values[0], args?.Replace ?? ""));
				// A script only waits for the first window that a line opens. What comes with an issue comes after it.
				ScriptEngine.Controller.Pause();
				break;
			case SHOP_GAMEN:
				Hub.Push(new SubForm(SubForm.TYPE_SHOP_GAMEN));
				break;
			case MONEY when values[0] < 0:
				Hub.SubMoney(-values[0].ToLong());
				break;
			case MONEY:
				Hub.Push(SubForm.MakeMoney(values[0]));
				break;
			case ZOUCHIKU when values[0] == 0:
				Hub.frmGame_.PurchaseLot();
				break;
			case ZOUCHIKU:
				Hub.frmShop_.PurchaseLot();
				break;
			case NINNKI_KAKUDUKE:
				Hub.Push(SubForm.MakePopularity(values[0]));
				break;
			case MAPCHIP:
				GiveModel(ChipModel.data[values[0]], GetNumber(values));
				break;
			case RANDOM_CHIP:
				GiveAnyPlant();
				break;
			case ITEM:
				GiveItem(ItemData.data[values[0]], GetNumber(values));
				break;
			case FIND_KUKAKU:
				GiveSite(KukakuData.data[values[0]], GetNumber(values));
				break;
			case FIND_CHARACTER or FIND_ANIMAL:
				Find(Character.data[values[0]]);
				Hub.Push(SubForm.MakeNewGuest(Character.data[values[0]]));
				break;
			case URIMONO:
				Find(UrimonoData.data[values[0]]);
				Hub.Push(SubForm.MakeNewGoods(UrimonoData.data[values[0]]));
				break;
			case FIND_BOUSHI:
				Find(BoushiData.data[values[0]]);
				break;
			case FIND_KABAN:
				Find(KabanData.data[values[0]]);
				break;
			case FIND_MACHI:
				Find(MachiData.data[values[0]]);
				break;
			case FIND_VEHICLE:
				Find(VehicleData.data[values[0]]);
				Array.Find(KenkyuuData.data, offer => offer?.Vehicle?.id_ == values[0])?.ChangeState(KenkyuuData.STATE_PURCHASED);
				break;
			default:
				base.CallProperty(id, values, args);
				break;
		}
	}

	/// <summary>How many of something a call gives: one, unless it says so.</summary>
	private static int GetNumber(FormulaValue[] values) => values.Length > 1 ? values[1] : 1;

	/// <summary>The texts behind the first value, with their slots filled; without any, what the slots would have got.</summary>
	private static string GetText(FormulaValue[] values, CustomArgs args)
	{
		if (args == null)
			return null;
		string text = string.Join('\t', values.Skip(1).Select(id => StringUtil.Replace(TextTable.Get(id), args.Replace)));
		return text.Length > 0 ? text : args.Replace;
	}

	private static void Find<T>(FindableData<T> row)
		where T : FindableData<T>, new() => row.ChangeState(FindableData<T>.STATE_FINDED);

	/// <summary>Of most models there is no stock: whoever has found one can build it. The notice finds it.</summary>
	private static void GiveModel(ChipModel model, int number)
	{
		if (!model.IsStock())
			number = 0;
		if (number > 0)
		{
			model.AddStockNum(number);
			model.new_ = true;
		}
		Hub.Push(SubForm.MakeNewFacility(model, number));
	}

	/// <summary>One more of those that please campers, if any was found yet.</summary>
	private static void GiveAnyPlant()
	{
		ChipModel[] plants = Array.FindAll(
			ChipModel.data,
			static model => model is { state_: ChipModel.STATE_FINDED, category_: ChipModel.CATEGORY_00 }
				&& model.IsStock() && model.Check(ChipModel.FLAG_TENT_NI_BOUNUS));
		if (plants.Length == 0)
			return;
		ChipModel plant = plants[AppData.Random(plants.Length)];
		Hub.Push(SubForm.MakeNewFacility(plant, 1));
		plant.AddStockNum(1);
	}

	private static void GiveItem(ItemData item, int number)
	{
		Find(item);
		if (number > 0)
			item.AddStockNum(number);
		Hub.Push(SubForm.MakeItem(item, number));
	}

	private static void GiveSite(KukakuData site, int number)
	{
		Find(site);
		if (number > 0)
		{
			site.AddStockNum(number);
			site.new_ = true;
		}
		Hub.Push(SubForm.MakeNewSite(site, number));
	}
}
