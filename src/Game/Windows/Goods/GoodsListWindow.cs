namespace form;

/// <summary>The goods of the shop, or those that fit on a shelf.</summary>
internal sealed class GoodsListWindow : UnfinishedWindow;
