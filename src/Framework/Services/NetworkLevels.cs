namespace zorva.framework.system;

/// <summary>How much a game depends on the network.</summary>
public enum NetworkLevels
{
	Low = 0,
	Middle = 1,
	High = 2,
}
