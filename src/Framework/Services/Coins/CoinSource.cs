namespace zorva.framework.system.coin.ui;

/// <summary>What the player got coins by.</summary>
/// <param name="Id">Of the item.</param>
/// <param name="OrderId">Null if it wasn't bought.</param>
/// <param name="Name">What the log says.</param>
/// <param name="Expires">Do the coins run out?</param>
public sealed record CoinSource(int Id, string OrderId, string Name, bool Expires);
