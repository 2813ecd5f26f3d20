namespace form;

/// <summary>Tells of items that the player got.</summary>
internal sealed class ItemNotice : UnfinishedWindow;
