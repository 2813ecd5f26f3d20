namespace form;

/// <summary>The kinds of facilities that can be strengthened.</summary>
internal sealed class StrengthenListWindow : UnfinishedWindow;
