using System;
using System.Linq;
using Framework;
using Host;
using java.io;
using zorva.framework.data;
using zorva.vessa.io;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>Has records of the game's own classes.</summary>
public abstract class ZvSaveManager<SystemData, SaveData> : ZvSaveManager
	where SystemData : ZvSystemData, new()
	where SaveData : ZvSaveData, new()
{
	/// <summary>What is being read of a record, for the message if it is damaged there.</summary>
	private string part_;

	protected ZvSaveManager()
	{
		// They register their values, which must come before the first record.
		Registration.Force(typeof(SystemData));
		Registration.Force(typeof(SaveData));
	}

	public SystemData System
	{
		get => (SystemData)ZvSystemData.Current;
		set => ZvSystemData.Current = value;
	}

	public SaveData Save
	{
		get => (SaveData)ZvSaveData.Current;
		set => ZvSaveData.Current = value;
	}

	public sealed override ZvSystemData system
	{
		get => System;
		set => System = (SystemData)value;
	}

	public sealed override ZvSaveData save
	{
		get => Save;
		set => Save = (SaveData)value;
	}

	public sealed override void NewSystem() => StartSystem(() =>
	{
		System = new SystemData();
		OnNewSystem();
	});

	/// <summary>One that is damaged beyond repair begins anew: it only has settings and scores, and the games may well be whole.</summary>
	public sealed override void LoadSystem()
	{
		try
		{
			StartSystem(() => Read(SYSTEM_RECORD, ReadSystem, ask: false));
		}
		catch (SaveException e)
		{
			Log.Error("LoadSystem", e);
			NewSystem();
			Dialog.Show(Dialog.DIALOG_WARNING, "ｴﾗｰ", "設定と記録が壊れていたため<br>初めの状態に戻しました");
		}
		catch (Exception e) when (Storage.IsRefused(e))
		{
			// They may be whole, and whoever went on without them would soon overwrite them.
			throw new ZorvaException(
				e.Message,
				Language.LT(
					"設定と記録のファイルが使用中のため読み込めません。<br>少し待ってからもう一度起動してください。<br><0>",
					Machine.Current.Files.Folder + Language.CONTROL_MARK),
				e);
		}
	}

	public sealed override void NewGame(int slot, object[] args) => StartGame(slot, () =>
	{
		Save = new SaveData();
		ZorvaEngine.GetInstance().NewGame();
		InitGame();
		ZorvaBase.GetInstance().NewGame(false);
		OnNewGame(args);
	});

	public sealed override void LoadGame(int slot) => StartGame(slot, () => Read(GetRecord(slot), ReadGame, ask: true));

	private void StartSystem(Action start)
	{
		try
		{
			start();
		}
		catch
		{
			System = null;
			throw;
		}
	}

	/// <summary>Puts a game in the place of the one that was played. After an error there is none.</summary>
	private void StartGame(int slot, Action start)
	{
		// It would save the new game in the slot of the old one.
		CancelAutoSave();
		IsInitialized = false;
		Slot = slot;
		try
		{
			start();
			System.LastSaveSlot = slot;
			TryWrite(nameof(SaveSystem), SaveSystem);
		}
		catch
		{
			Save = null;
			Slot = -1;
			// What was read of it must not come into the next one.
			StreamUtil.ClearFinalDeserialize();
			throw;
		}
		IsInitialized = true;
	}

	/// <summary>Reads a record, or its backup if the record is damaged. One that can be read becomes the next backup.</summary>
	/// <param name="ask">Does the player decide whether to go back to the backup?</param>
	private void Read(int record, Action<byte[]> read, bool ask)
	{
		part_ = "record";
		try
		{
			if (UseBackup)
				RecordStore.Load(STORE, record, ReadParts, ask);
			else
				ReadParts(RecordStore.ReadRecord(STORE, record));
		}
		catch (IllegalFileException e)
		{
			throw new SaveException(RecordStore.GetFileName(STORE, record), part_, e);
		}
		KeepBackup(record);

		void ReadParts(byte[] data)
		{
			try
			{
				read(data);
			}
			catch (Exception e) when (RecordStore.IsDamage(e))
			{
				throw new SaveException(RecordStore.GetFileName(STORE, record), part_, e);
			}
		}
	}

	private void ReadSystem(byte[] data)
	{
		part_ = nameof(SystemData);
		SystemData loaded = new();
		loaded.Load(data);
		System = loaded;
		part_ = nameof(OnLoadSystem);
		OnLoadSystem();
	}

	private void ReadGame(byte[] data)
	{
		part_ = nameof(SaveData);
		SaveData loaded = new();
		loaded.Load(data);
		Save = loaded;
		StreamUtil.ClearFinalDeserialize();

		part_ = nameof(TextTable);
		using ByteArrayInputStream texts = new(loaded.sysBins[ZvSaveData.SYSBIN_TEXTTABLE]);
		TextTable.Deserialize(texts);
		part_ = nameof(ZvDataPack);
		ZvDataPack.BeginDeserialize(loaded.sysBins[ZvSaveData.SYSBIN_DATAPACK]);
		part_ = nameof(ZorvaBase);
		ZorvaBase.GetInstance().LoadGame(loaded.sysBins[ZvSaveData.SYSBIN_ZORVA_SERVICE]);

		InitGame();
		foreach (DataTable table in DataManager.Tables.Where(table => table.Format.BinId != -1))
		{
			part_ = table.RowType.Name;
			table.DeserializeAll(loaded.bins[table.Format.BinId]);
		}
		part_ = nameof(OnLoadGame);
		OnLoadGame();
		ZvDataPack.EndDeserialize();
		StreamUtil.ExecuteFinalDeserialize();
	}
}
