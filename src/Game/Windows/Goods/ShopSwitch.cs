namespace form;

/// <summary>Takes the player from the camp to the shop. Nothing is seen of it.</summary>
internal sealed class ShopSwitch : UnfinishedWindow;
