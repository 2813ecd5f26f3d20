namespace form;

/// <summary>A facility that stands on the map.</summary>
internal sealed class FacilityInfoWindow : UnfinishedWindow;
