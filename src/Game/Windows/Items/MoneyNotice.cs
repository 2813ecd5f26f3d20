namespace form;

/// <summary>Tells of money that the player got.</summary>
internal sealed class MoneyNotice : UnfinishedWindow;
