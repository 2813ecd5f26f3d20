namespace form;

/// <summary>A town before the shop moves there.</summary>
internal sealed class TownConfirmWindow : UnfinishedWindow;
