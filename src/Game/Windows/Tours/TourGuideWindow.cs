namespace form;

/// <summary>The guide for an invited animal.</summary>
internal sealed class TourGuideWindow : UnfinishedWindow;
