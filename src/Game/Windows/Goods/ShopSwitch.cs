using zorva.framework.form;

namespace form;

/// <summary>Takes the player from the camp to the shop. Nothing is seen of it.</summary>
internal sealed class ShopSwitch : GameWindow
{
	// The shop's screen opens in the middle of a move, so that its customers stay, and the story waits for a second.
	private const int MOVE_FRAME = 10;
	private const int STORY_WAIT = 20;

	public override bool IsVisible => false;

	public override WindowUpdate Update()
	{
		Form.Pop();
		ShopForm shop = apdat_.frmShop_;
		FormManager.GetInstance().ChangeCurrentForm(shop, false);
		S.SelectMachi = 0;
		shop.ChangeMachi();
		(shop.frame_, shop.stopCheckEventFrame_) = (MOVE_FRAME, STORY_WAIT);
		return WindowUpdate.Done;
	}
}
