namespace zorva.vessa.panel;

/// <summary>A panel in which the player types a text.</summary>
public abstract class FepPanel
{
	/// <summary>The one that is open while the game goes on, or null.</summary>
	public static FepPanel Current => null;

	/// <returns>Has it just been closed?</returns>
	public bool Update() => false;
}
