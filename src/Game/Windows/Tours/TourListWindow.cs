namespace form;

/// <summary>Those who would like to try camping.</summary>
internal sealed class TourListWindow : UnfinishedWindow;
