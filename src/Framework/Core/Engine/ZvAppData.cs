using zorva.framework.component;
using zorva.framework.savedata;

namespace zorva.framework;

/// <summary>The centre of a game's state. There is one, made by <see cref="ZorvaEngine"/> of the game's own class.</summary>
public abstract class ZvAppData
{
	private static ZvAppData instance_;

	public readonly ZvTouchGuide touchGuide_ = (ZvTouchGuide)ZorvaEngine.Types.TouchGuide.Create();

	protected ZvAppData() => instance_ = this;

	public static ZvAppData GetInstance() => instance_;

	/// <summary>The version times 100.</summary>
	public virtual int GetAppliVersion() => 100;

	/// <param name="slot">Where it will be saved.</param>
	/// <param name="args">Whatever the game's save manager wants to know of the new game.</param>
	public void NewGame(int slot, object[] args) => ZvSaveManager.GetInstance().NewGame(slot, args);

	public void LoadGame(int slot) => ZvSaveManager.GetInstance().LoadGame(slot);

	/// <param name="waitForUpdated">Save at the end of the loop's update instead of now?</param>
	public void SaveGame(bool waitForUpdated) => ZvSaveManager.GetInstance().SaveGame(waitForUpdated);

	public void AutoSave() => ZvSaveManager.GetInstance().AutoSave();

	public void SaveSystem() => ZvSaveManager.GetInstance().SaveSystem();
}
