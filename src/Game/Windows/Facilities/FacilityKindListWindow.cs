namespace form;

/// <summary>The kinds of facilities and sites that stand in the camp.</summary>
internal sealed class FacilityKindListWindow : UnfinishedWindow;
