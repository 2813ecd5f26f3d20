/*
 * Lets the player page through offers and buy the one shown. Update refuses, closes or calls Buy,
 * which takes the price and either starts the research or has Bring hand over the goods at once.
 * Buy also writes the offer's id to Form.result_; the next Update finds it there, closes the
 * window with it and shows news_ if there is any. Until then -1 stands for no purchase.
 */
using data;
using R;
using zorva.framework.component;
using zorva.framework.script;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>
/// What the player can have developed, one on a page. He pays at once; some take their time, others are there immediately. The answer
/// is the offer's id.
/// </summary>
internal sealed partial class ResearchConfirmWindow : GameWindow
{
	/// <summary>What the player is told when this window is gone; null for nothing.</summary>
	private string news_;

	public override bool ShowsResearchPoints => true;

	public override int CostlyKeys => Canvas.KEY_SELECT;

	/// <summary>
	/// Needs a list that is not empty and a page within it.
	/// </summary>
	private KenkyuuData Offer => Form.dataList_[Form.page_].Get<KenkyuuData>();

	public override void Init() => SetButton();

	public override WindowUpdate Update()
	{
		// What the offer brings has been shown above this window.
		if (Form.result_ != -1)
		{
			// Tested before any key, so nothing can be bought a second time while the answer
			// waits.
			Form.Pop(Form.result_);
			if (news_ != null)
				ToastComponent.Add(news_, ToastComponent.Colors.Blue);
			return WindowUpdate.Done;
		}
		Form.UpdateCommandSelect(Form.dataList_.Length, null);
		// Paging may just have changed the offer, and with it the word on the button.
		SetButton();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (Research.IsRunning(Offer))
			Form.Pop();
		else if (GetRefusal(Offer) is { } refusal)
			Form.Push(refusal);
		else
			Buy(Offer);
		return WindowUpdate.Done;
	}

	/// <returns>Null when the player can have it.</returns>
	private static string GetRefusal(KenkyuuData offer) =>
		offer.IsUrikire(false) ? LT("これ以上購入できません。")
		: offer.frameTimeLimit_ > 0 && KenkyuuData.GetExecKenkyuuList().Count >= Research.MOST_AT_ONCE
			? LT("同時に3個までしか\n研究できません。")
		: Research.CanPay(offer) ? null
		: offer.costMoney_ > 0 ? LT("お金が足りません")
		: LT("研究ポイントが足りません。");

	private void SetButton() => Form.Buttons = [Research.IsRunning(Offer) ? LT("戻る") : LT("研究する")];

	private void Buy(KenkyuuData offer)
	{
		// Does not check the means itself; GetRefusal must have returned null. The choice between
		// money and points has to match Research.CanPay, or something else would be taken than was
		// checked.
		if (offer.costMoney_ > 0)
			apdat_.SubMoney(offer.costMoney_);
		else
			foreach (int[] cost in offer.GetCostKenkyuuPoint())
				apdat_.SubKenkyuuPt(cost[0], cost[1], false);
		apdat_.PlaySe(Sound.SE_05_SHUKKIN);
		offer.Buy();
		Form.result_ = offer.id_;
		// No time limit means the offer is finished at once. Such offers can be bought even while
		// three others are running, as GetRefusal counts only for those with a limit.
		if (offer.frameTimeLimit_ == 0)
		{
			offer.ChangeState(KenkyuuData.STATE_FINISHED);
			Bring(offer);
			return;
		}
		offer.ChangeState(KenkyuuData.STATE_PURCHASED);
		offer.Start();
		EventData.data[EventData.ID_MAIKAI_KENKYU_KAISHI].Execute(null, null);
		if (offer.id_ == KenkyuuData.ID_SHOP)
			EventData.data[EventData.ID_SHOPKAITEN_KENKYUU_ZIKKOU_SHITA].CheckAndExecute(null, null);
	}

	/// <summary>Gives the player what he has bought.</summary>
	private void Bring(KenkyuuData offer)
	{
		// The first content found is brought, and the others are not looked at.
		if (offer.Item is { } item)
		{
			Form.Push(SubForm.MakeItem(item, 1));
			item.AddStockNum(1);
		}
		else if (offer.Model is { } model)
			BringFacility(model);
		else if (offer.Vehicle is { } vehicle)
			vehicle.ChangeState(VehicleData.STATE_FINDED);
		else if ((offer.Chara ?? offer.Animal) is { } guest)
		{
			guest.ChangeState(Character.STATE_FINDED);
			Form.Push(SubForm.MakeNewGuest(guest));
		}
		else if (offer.Kukaku is { } site)
		{
			site.ChangeState(KukakuData.STATE_FINDED);
			RunScript(offer);
		}
		else if (offer.Urimono is { } goods)
		{
			goods.ChangeState(UrimonoData.STATE_FINDED);
			RunScript(offer);
		}
		else
		{
			// The windows go before the script runs, so that none it opens is removed with them.
			apdat_.RemoveAllSubForms();
			RunScript(offer);
		}
	}

	private void BringFacility(ChipModel model)
	{
		// A new facility gets a window, a known one with stock only the message in news_. A known
		// one without stock changes nothing here.
		bool isNew = model.state_ != ChipModel.STATE_FINDED;
		if (isNew)
			Form.Push(SubForm.MakeNewFacility(model, 1));
		if (!model.IsStock())
			return;
		int stock = model.AddStockNum(1);
		model.new_ = true;
		if (!isNew)
			news_ = LT("あと<0>コ建てられます", stock);
	}

	private static void RunScript(KenkyuuData offer)
	{
		if (!ScriptData.CheckEmpty(offer.execScript_))
			ScriptEngine.Execute(offer.execScript_, null);
	}
}
