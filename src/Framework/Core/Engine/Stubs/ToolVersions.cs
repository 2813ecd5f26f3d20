namespace zorva.common.ver;

/// <summary>The versions of the files that tools write.</summary>
public static class ToolVersions
{
	public static readonly VersionCode MapEditor = new(3);
}
