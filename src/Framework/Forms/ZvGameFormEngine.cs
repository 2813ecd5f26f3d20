using zorva.framework.system;

namespace zorva.framework.form;

/// <summary>The screens that are played on. There the player gets what came with messages while he was away.</summary>
public class ZvGameFormEngine : FormEngine
{
	public override void PostUpdate()
	{
		if (!IsEventExecutable())
			return;
		ZvZorvaService service = ZvZorvaService.GetInstance();
		ZvNotify notify = service.notify;
		for (int i = notify.GetValuesNum() - 1; i >= 0; i--)
		{
			string gift = Gift.FromMessage(notify.GetValue(i));
			notify.RemoveValues(i);
			if (gift != null)
				notify.AddPushGift(gift);
		}
		if (service.HasGifts)
			ZvNoticeFormEngine.ShowGifts();
	}

	/// <summary>May something happen now that interrupts the player?</summary>
	protected virtual bool IsEventExecutable() => true;
}
