using zorva.vessa.ui;

namespace zorva.framework.savedata;

/// <summary>Makes, loads and saves the system's record and the games.</summary>
public abstract class ZvSaveManager : SaveRecorderBase
{
	/// <summary>Is a copy kept of each record that could be loaded?</summary>
	public static bool UseBackup { get; set; }

	public static new ZvSaveManager GetInstance() => (ZvSaveManager)SaveRecorderBase.GetInstance();

	/// <summary>Is there a record of the system?</summary>
	public abstract bool ExistsSystem();

	public abstract void NewSystem();

	public abstract void LoadSystem();

	public abstract void SaveSystem();

	public abstract void NewGame(int slot, object[] args);

	public abstract void LoadGame(int slot);

	/// <param name="waitForUpdated">Save at the end of the loop's update instead of now?</param>
	public void SaveGame(bool waitForUpdated) => RequestSave(false, waitForUpdated);

	public void AutoSave() => RequestSave(true, false);
}
