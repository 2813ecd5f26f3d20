namespace form;

/// <summary>A site in the camp.</summary>
internal sealed class SiteInfoWindow : UnfinishedWindow;
