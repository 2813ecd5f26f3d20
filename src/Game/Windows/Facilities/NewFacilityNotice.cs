namespace form;

/// <summary>Tells that a kind of facility was found.</summary>
internal sealed class NewFacilityNotice : UnfinishedWindow;
