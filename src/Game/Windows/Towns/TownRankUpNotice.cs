namespace form;

/// <summary>Tells that a town likes the shop better.</summary>
internal sealed class TownRankUpNotice : UnfinishedWindow;
