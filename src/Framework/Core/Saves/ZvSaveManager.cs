using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>Makes, loads and saves the system's record and the games.</summary>
public class ZvSaveManager : SaveRecorderBase
{
	/// <summary>Is a copy kept of each record that could be loaded?</summary>
	public static bool UseBackup { get; set; }

	protected override PropertyBase SaveProperty => null;

	public static new ZvSaveManager GetInstance() => (ZvSaveManager)SaveRecorderBase.GetInstance();

	/// <summary>Is there a record of the system?</summary>
	public virtual bool ExistsSystem() => false;

	public virtual void NewSystem()
	{
	}

	public virtual void LoadSystem()
	{
	}

	public virtual void SaveSystem()
	{
	}

	public virtual void NewGame(int slot, object[] args)
	{
	}

	public virtual void LoadGame(int slot)
	{
	}

	/// <param name="waitForUpdated">Save at the end of the loop's update instead of now?</param>
	public void SaveGame(bool waitForUpdated) => RequestSave(false, waitForUpdated);

	public void AutoSave() => RequestSave(true, false);

	protected override void OnSaveGame(bool auto)
	{
	}

	protected override void BeginSave()
	{
	}

	protected override void PrePack()
	{
	}

	protected override byte[] Pack(int id) => [];

	protected override void PostPack(byte[][] blocks)
	{
	}

	protected override void WriteSaveGame(byte[] data)
	{
	}

	protected override void EndSave(bool saved)
	{
	}
}
