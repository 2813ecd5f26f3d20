namespace form;

/// <summary>The towns to which the shop can move.</summary>
internal sealed class TownListWindow : UnfinishedWindow;
