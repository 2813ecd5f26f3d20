namespace form;

/// <summary>The items in stock.</summary>
internal sealed class ItemListWindow : UnfinishedWindow;
