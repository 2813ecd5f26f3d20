using System;
using System.Threading;
using zorva.framework.component;
using zorva.framework.data;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>
/// Makes, loads and saves the system's record and the games. The game's own class packs what only the game knows: it derives from
/// <see cref="ZvSaveManager{SystemData, SaveData}"/>.
/// </summary>
public abstract partial class ZvSaveManager : SaveRecorderBase
{
	protected const int STORE = 0;
	protected const int SYSTEM_RECORD = 0;

	/// <summary>Held while the system's record is written.</summary>
	private readonly Lock systemLock_ = new();

	/// <summary>How often that record was packed.</summary>
	private int systemStates_;

	/// <summary>Is a copy kept of each record that could be loaded?</summary>
	public static bool UseBackup { get; set; }

	/// <summary>Is there a game that was begun or loaded?</summary>
	public bool IsInitialized { get; protected set; }

	/// <summary>Where the game is saved; -1 without one.</summary>
	public int Slot { get; set; } = -1;

	/// <summary>The system's record; null before it was loaded or made.</summary>
	public abstract ZvSystemData system { get; set; }

	/// <summary>The game that is being played; null without one.</summary>
	public abstract ZvSaveData save { get; set; }

	public static new ZvSaveManager GetInstance() => (ZvSaveManager)SaveRecorderBase.GetInstance();

	/// <summary>Has anything been saved yet?</summary>
	public bool ExistsSystem() => RecordStore.OpenRecordStore(STORE).GetNumRecords() > 0;

	/// <summary>Never true: the system's record tells which slots hold a game.</summary>
	public bool ExistsGame(int slot) => false;

	public abstract void NewSystem();

	public abstract void LoadSystem();

	public void SaveSystem() => IApplication.GetCurrentApp().RunOnUiThread(() => WriteSystem(PackSystem()), true);

	/// <summary>Writes what the game can do without: a full disk must not keep anybody from playing.</summary>
	internal static void TryWrite(string name, Action write)
	{
		try
		{
			write();
		}
		catch (Exception e) when (Storage.IsRefused(e))
		{
			Log.Error(name, e);
		}
	}

	/// <summary>Writes a record. What stood there becomes its backup.</summary>
	protected static void Write(int record, byte[] data)
	{
		KeepBackup(record);
		RecordStore.WriteRecord(STORE, record, data);
	}

	/// <summary>Copies a record that is whole, if this game keeps backups.</summary>
	protected static void KeepBackup(int record)
	{
		if (UseBackup)
			TryWrite(RecordStore.GetBackupFileName(STORE, record), () => RecordStore.Backup(STORE, record));
	}

	/// <summary>Packs the system's record as it is now. Main thread only.</summary>
	private (int Number, byte[] Data) PackSystem()
	{
		OnSaveSystem();
		return (++systemStates_, system.Save());
	}

	/// <summary>Writes the system's record, unless it was packed again since: an automatic save may come late.</summary>
	private void WriteSystem((int Number, byte[] Data) state)
	{
		lock (systemLock_)
		{
			if (state.Number == systemStates_)
				Write(SYSTEM_RECORD, state.Data);
		}
	}

	/// <summary>Begins a game. It isn't saved yet.</summary>
	/// <param name="slot">Where it will be saved.</param>
	/// <param name="args">Whatever <see cref="OnNewGame"/> wants to know.</param>
	public abstract void NewGame(int slot, object[] args);

	public abstract void LoadGame(int slot);

	/// <summary>Sets all tables back to the beginning of a game.</summary>
	public void InitGame()
	{
		DataManager.NewGame();
		OnInitGame();
		ZvPopupMessageComponent.messages_.Clear();
	}

	/// <param name="waitForUpdated">Save at the end of the loop's update instead of now? An automatic save always does.</param>
	public void SaveGame(bool waitForUpdated) => SaveGame(false, waitForUpdated);

	/// <inheritdoc cref="SaveGame(bool)"/>
	/// <param name="auto">Write it while the game goes on?</param>
	public void SaveGame(bool auto, bool waitForUpdated) => RequestSave(auto, waitForUpdated);

	public void AutoSave() => SaveGame(true, false);

	/// <summary>The slot that a save goes to: the one in use, or another that belongs to the same game.</summary>
	public int GetSaveSlot(bool auto)
	{
		SaveSlotInfo[] slots = GetSaveSlotInfo();
		if (slots == null || (uint)Slot >= slots.Length)
			return Slot;
		int slot = Array.FindIndex(slots, info => info.Index == slots[Slot].Index && info.Auto == auto);
		return slot < 0 ? Slot : slot;
	}

	protected abstract void OnNewSystem();

	/// <summary>The system's record was read. An error here means that it is damaged.</summary>
	protected abstract void OnLoadSystem();

	/// <summary>The game puts into the system's record what belongs there.</summary>
	protected abstract void OnSaveSystem();

	/// <summary>The tables were set back, for a new game or for one that is being loaded.</summary>
	protected abstract void OnInitGame();

	protected abstract void OnNewGame(object[] args);

	/// <summary>Reads what <see cref="OnPack"/> has packed. All else of the game is there. An error means that it is damaged.</summary>
	protected abstract void OnLoadGame();

	/// <summary>A save begins.</summary>
	protected abstract void OnPreSaveGame();

	/// <summary>Ends each save that began, on the main thread. <see cref="Slot"/> is the one that the save was for.</summary>
	/// <param name="saved">False when it failed: then the slot holds what it held before.</param>
	protected abstract void OnPostSaveGame(bool saved);

	/// <summary>Comes before the blocks are packed.</summary>
	protected abstract void OnPrePack();

	/// <summary>Packs a block that is no table's.</summary>
	/// <returns>Never null.</returns>
	protected abstract byte[] OnPack(int id);

	/// <summary>Comes after the blocks were packed and may change them.</summary>
	/// <param name="bins">What is saved, in the place of the game's own <see cref="SaveDataBase.bins"/>.</param>
	protected abstract void OnPostPack(byte[][] bins);

	/// <summary>The slots of games that have one for automatic saves beside their own; null if none has.</summary>
	protected virtual SaveSlotInfo[] GetSaveSlotInfo() => null;

	protected static int GetRecord(int slot) =>
		slot >= 0 ? slot + 1 : throw new InvalidOperationException("There is no game to load or save");

	/// <param name="Index">The game that the slot belongs to.</param>
	/// <param name="Auto">Is it for automatic saves?</param>
	public sealed record SaveSlotInfo(int Index, bool Auto);
}
