namespace zorva.framework.savedata;

/// <summary>A saved game.</summary>
public class ZvSaveData
{
}
