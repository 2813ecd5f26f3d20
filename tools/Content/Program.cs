namespace Content;

/// <summary>Content.</summary>
internal static class Program
{
	private static int Main() => 0;
}
