namespace form;

/// <summary>What belongs to some goods.</summary>
internal sealed class GoodsContentsWindow : UnfinishedWindow;
