namespace form;

/// <summary>Tells that a kind of facility was strengthened.</summary>
internal sealed class FacilityLevelUpNotice : UnfinishedWindow;
