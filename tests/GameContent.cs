using System.Linq;
using System.Reflection;

/// <summary>What the game loads, as the build made it.</summary>
internal static class GameContent
{
	public static string Folder { get; } = typeof(GameContent).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
		.First(entry => entry.Key == "content").Value!;
}
