namespace zorva.framework.system.coin;

/// <summary>The player's wallet.</summary>
public class ZvCoin
{
}
