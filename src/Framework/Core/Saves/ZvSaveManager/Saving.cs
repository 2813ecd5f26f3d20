using System;
using System.Linq;
using java.io;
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

	/// <summary>Where the present save goes.</summary>
	private int record_;

	protected sealed override void OnSaveGame(bool auto)
	{
		if (!IsInitialized)
			throw new InvalidOperationException("There is no game to save");
		CheckTables();
		record_ = GetRecord(GetSaveSlot(auto));
	}

	protected sealed override void BeginSave()
	{
		ZorvaBase.GetInstance().OnSaveGameBegin();
		OnPreSaveGame();
	}

	protected sealed override byte[] PackGame()
	{
		TextTable.SetTag(TEXT_TAG);
		try
		{
			TextTable.Clear();
			ZvDataPack.BeginSerialize();
			OnPrePack();
			byte[][] blocks = new byte[save.bins.Length][];
			for (int id = 0; id < blocks.Length; id++)
				blocks[id] = Pack(id);
			PackShared();
			OnPostPack(blocks);
			Property values = save.Values.ToProperty();
			values.bins = blocks;
			ByteArrayOutputStream stream = new();
			save.Serialize(stream, values.ToByteArray());
			return stream.ToByteArray();
		}
		finally
		{
			TextTable.SetTag("");
		}
	}

	protected sealed override void WriteGame(byte[] data) => Write(record_, data);

	protected sealed override void EndSave(bool saved)
	{
		(int Number, byte[] Data) state = default;
		IApplication.GetCurrentApp().RunOnUiThread(
			() =>
			{
				PostSaveGame(saved);
				if (saved)
					state = PackSystem();
			},
			true);
		// The game is on the disk, so without this the save hasn't failed. The next one writes it again.
		if (saved)
			TryWrite(nameof(SaveSystem), () => WriteSystem(state));
	}

	private byte[] Pack(int id) =>
		DataManager.Tables.FirstOrDefault(table => table.Format.BinId == id)?.SerializeAll()
		?? OnPack(id)
		?? throw new InvalidOperationException($"OnPack で null が返されました。ID : {id}");

	/// <summary>Packs what several blocks have in common.</summary>
	private void PackShared()
	{
		save.sysBins[ZvSaveData.SYSBIN_DATAPACK] = ZvDataPack.EndSerialize();
		// The table of data packs has texts, too.
		ByteArrayOutputStream texts = new();
		TextTable.Serialize(texts);
		save.sysBins[ZvSaveData.SYSBIN_TEXTTABLE] = texts.ToByteArray();
		save.sysBins[ZvSaveData.SYSBIN_ZORVA_SERVICE] = ZorvaBase.GetInstance().WriteGame();
	}

	/// <summary>The game may have chosen another slot since the save began.</summary>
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
