namespace zorva.vessa.ui;

/// <summary>A package of pictures, sprites and sounds, each found by its number.</summary>
public class ResourceManager
{
	public Image[] img = [];

	/// <summary>Loads the packaged archive of that name.</summary>
	public void Load(string directory)
	{
	}
}
