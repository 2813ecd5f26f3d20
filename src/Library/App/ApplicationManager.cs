namespace zorva.vessa.ui;

/// <summary>Tears the running application down.</summary>
public static class ApplicationManager
{
	/// <summary>Stops all sounds and drops every package and picture. Whoever still refers to one must load it anew.</summary>
	public static void ReleaseAllResource()
	{
		SoundPlayer.GetInstance().StopAll();
		foreach (ResourceManager resource in ResourceManager.All.ToArray())
			resource.Dispose();
		foreach (Image image in Image.All)
			image.Dispose();
	}
}
