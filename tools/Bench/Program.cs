namespace Bench;

/// <summary>Bench.</summary>
internal static class Program
{
	private static int Main() => 0;
}
