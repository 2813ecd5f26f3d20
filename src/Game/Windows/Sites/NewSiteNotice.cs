namespace form;

/// <summary>Tells that there is a new kind of site, or that there can be more of one.</summary>
internal sealed class NewSiteNotice : UnfinishedWindow;
