namespace Desktop;

/// <summary>Picks the machine and starts the game on it.</summary>
internal static class Program
{
	private static int Main() => 0;
}
