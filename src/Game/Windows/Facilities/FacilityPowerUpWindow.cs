namespace form;

/// <summary>An item makes a kind of facility better.</summary>
internal sealed class FacilityPowerUpWindow : UnfinishedWindow;
