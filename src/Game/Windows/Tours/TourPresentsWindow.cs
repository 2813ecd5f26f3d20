namespace form;

/// <summary>The presents for an invited guest.</summary>
internal sealed class TourPresentsWindow : UnfinishedWindow;
