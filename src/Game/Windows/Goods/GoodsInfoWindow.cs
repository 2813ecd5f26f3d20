namespace form;

/// <summary>All that is known of some goods.</summary>
internal sealed class GoodsInfoWindow : UnfinishedWindow;
