namespace form;

/// <summary>Tells that the camp has reached a new rank.</summary>
internal sealed class PopularityNotice : UnfinishedWindow;
