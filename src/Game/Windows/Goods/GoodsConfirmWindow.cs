namespace form;

/// <summary>Goods before they come on a shelf.</summary>
internal sealed class GoodsConfirmWindow : UnfinishedWindow;
