namespace form;

/// <summary>A facility before it is built.</summary>
internal sealed class FacilityConfirmWindow : UnfinishedWindow;
