namespace zorva.framework.savedata;

/// <summary>What is saved beside the games: settings, scores and the like.</summary>
public class ZvSystemData
{
}
