namespace Paint;

/// <summary>Paint.</summary>
internal static class Program
{
	private static int Main() => 0;
}
