namespace R;

/// <summary>Atlases that were packed with the game.</summary>
[Package("atlas", IsFolder = true)]
public static partial class Atlas;
