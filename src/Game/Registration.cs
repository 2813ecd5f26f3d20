namespace Game;

/// <summary>The game's types, in the order in which the framework shall find them.</summary>
public static class Registration
{
	/// <summary>Comes before the application is made.</summary>
	public static void Run()
	{
	}
}
