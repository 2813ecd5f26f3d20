namespace zorva.framework.map;

/// <summary>How the light of the map colours a model.</summary>
public enum ShadeStyles
{
	None = 0,

	/// <summary>The whole of it in the colour of its cell.</summary>
	Surface = 1,

	/// <summary>Each corner in its own colour.</summary>
	Point = 2,
}
