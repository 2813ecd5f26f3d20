namespace form;

/// <summary>The shelves of the shop, with their sales and what is left.</summary>
internal sealed class StockListWindow : UnfinishedWindow;
