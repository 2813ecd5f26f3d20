namespace form;

/// <summary>A kind of site before it is laid out.</summary>
internal sealed class SiteConfirmWindow : UnfinishedWindow;
