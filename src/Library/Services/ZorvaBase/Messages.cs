namespace zorva.vessa.system;

// Language packs and messages between friends, which need a service.
public abstract partial class ZorvaBase
{
	/// <summary>Does the maker want a template for language packs?</summary>
	/// <param name="hash">Of its text.</param>
	public bool ConnectLangPackCheck(string file, int ver, int hash) => false;

	/// <summary>Sends such a template.</summary>
	public void ConnectLangPackSet(string file, int ver, int hash, string data)
	{
	}

	/// <summary>Opens the page about such a template.</summary>
	/// <param name="copyFile">A second file that belongs to it, or null.</param>
	public void ConnectLangPackWeb(string file, string copyFile)
	{
	}

	/// <summary>Sends a message to a friend.</summary>
	/// <param name="key">A later message with the same one takes its place; null for none.</param>
	public void ConnectNotificationSend(string friendId, string text, string key)
	{
	}
}
