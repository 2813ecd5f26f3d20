namespace form;

/// <summary>Tells that the shop can sell new goods.</summary>
internal sealed class NewGoodsNotice : UnfinishedWindow;
