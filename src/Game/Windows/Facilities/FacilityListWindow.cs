namespace form;

/// <summary>All facilities of one kind.</summary>
internal sealed class FacilityListWindow : UnfinishedWindow;
