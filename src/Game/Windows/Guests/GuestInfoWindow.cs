namespace form;

/// <summary>A kind of guest.</summary>
internal sealed class GuestInfoWindow : UnfinishedWindow;
