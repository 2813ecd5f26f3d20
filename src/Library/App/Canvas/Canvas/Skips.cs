namespace zorva.vessa.ui;

// How developers hurry the game.
public partial class Canvas
{
	/// <summary>Shall the game run ahead?</summary>
	public bool IsGameSkip() => false;

	/// <summary>Is the clock being wound forward?</summary>
	public bool IsTimeSkip() => false;

	public bool IsMessageSkip() => false;
}
