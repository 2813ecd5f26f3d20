using System;
using System.Linq;
using java.io;
using zorva.common.cfg;
using zorva.framework.data;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.savedata;

// How a game is packed and written.
public abstract partial class ZvSaveManager
{
	/// <summary>Marks the texts that only this save needs.</summary>
	private const string TEXT_TAG = "save";

	/// <summary>The record for the next save. One that runs goes on with its own.</summary>
	private volatile int nextRecord_;
	private int record_;

	protected sealed override PropertyBase SaveProperty => save.Values;

	protected sealed override void OnSaveGame(bool auto)
	{
		if (!IsInitialized)
			throw new InvalidOperationException("There is no game to save");
		CheckTables();
		nextRecord_ = GetRecord(GetSaveSlot(auto));
		StartSave(auto, Config.DEBUG && !Config.PTW);
	}

	protected sealed override void BeginSave()
	{
		record_ = nextRecord_;
		ZorvaBase.GetInstance().OnSaveGameBegin();
		OnPreSaveGame();
	}

	protected sealed override void PrePack()
	{
		TextTable.SetTag(TEXT_TAG);
		TextTable.Clear();
		ZvDataPack.BeginSerialize();
		OnPrePack();
	}

	protected sealed override byte[] Pack(int id) =>
		DataManager.Tables.FirstOrDefault(table => table.Format.BinId == id)?.SerializeAll()
		?? OnPack(id)
		?? throw new InvalidOperationException($"OnPack で null が返されました。ID : {id}");

	protected sealed override void PostPack(byte[][] blocks)
	{
		save.sysBins[ZvSaveData.SYSBIN_DATAPACK] = ZvDataPack.EndSerialize();
		// The table of data packs has texts, too.
		ByteArrayOutputStream texts = new();
		TextTable.Serialize(texts);
		save.sysBins[ZvSaveData.SYSBIN_TEXTTABLE] = texts.ToByteArray();
		save.sysBins[ZvSaveData.SYSBIN_ZORVA_SERVICE] = ZorvaBase.GetInstance().WriteGame();
		OnPostPack(blocks);
	}

	protected sealed override void WriteSaveGame(byte[] data)
	{
		ByteArrayOutputStream stream = new();
		save.Serialize(stream, data);
		Write(record_, stream.ToByteArray());
	}

	protected sealed override void EndSave(bool saved)
	{
		TextTable.SetTag("");
		// The game may choose another slot at any time, but only on the main thread.
		IApplication.GetCurrentApp().RunOnUiThread(() => PostSaveGame(saved), true);
	}

	private void PostSaveGame(bool saved)
	{
		int slot = Slot;
		Slot = record_ - 1;
		try
		{
			OnPostSaveGame(saved);
		}
		finally
		{
			Slot = slot;
			ZorvaBase.GetInstance().OnSaveGameEnd();
		}
		// The game is on the disk, so without this the save hasn't failed. The next one writes it again.
		if (saved)
			TryWrite(nameof(SaveSystem), SaveSystem);
	}

	/// <summary>Refuses to save a game of which a part would be missing.</summary>
	private static void CheckTables()
	{
		foreach (DataTable table in DataManager.Tables)
		{
			if (table.Format.BinId == -1 && table.Format.Fields is { Length: > 0 })
				throw new InvalidOperationException(
					$"{table.RowType.Name} に SerializeField が登録されていますが、保存先の binId が未設定です。");
		}
	}
}
