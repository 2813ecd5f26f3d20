namespace zorva.vessa.type;

/// <summary>What a number means wherever nothing else is said of it. The projects of the game know these names without the class.</summary>
public static class Numbers
{
	/// <summary>In the place of an id, an index or a choice: there is none.</summary>
	public const int NONE = -1;
}
