namespace form;

/// <summary>All sites of one kind.</summary>
internal sealed class SiteListWindow : UnfinishedWindow;
