namespace form;

/// <summary>A guest before he is invited.</summary>
internal sealed class TourConfirmWindow : UnfinishedWindow;
