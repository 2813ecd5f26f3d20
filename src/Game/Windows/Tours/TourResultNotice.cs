namespace form;

/// <summary>Tells how an invited guest liked his stay.</summary>
internal sealed class TourResultNotice : UnfinishedWindow;
