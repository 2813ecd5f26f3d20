using System;
using System.Threading;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Saves the game, one save after the other. A save that the player asks for is made at once; an automatic one is packed on a
/// thread of its own while the game goes on. What a game consists of, and where it is written, is up to the subclass.
/// </summary>
public abstract partial class SaveRecorderBase
{
	private static SaveRecorderBase objectInstance_;

	private readonly object lock_ = new();

	/// <summary>Saves that were put off until the end of an update: the player's own, and an automatic one.</summary>
	private readonly bool[] saveReserve_ = new bool[2];

	protected SaveRecorderBase() => objectInstance_ = this;

	/// <summary>The game's values. The packed blocks take the places in its <c>bins</c>, by their ids.</summary>
	protected abstract PropertyBase SaveProperty { get; }

	/// <summary>Null before there is one.</summary>
	public static SaveRecorderBase GetInstance() => objectInstance_;

	/// <summary>
	/// Keeps the game as it is: the form loop has this lock during each of its updates, and every save while it begins. Its
	/// owner may take it again.
	/// </summary>
	public void Lock() => Monitor.Enter(lock_);

	public void Unlock()
	{
		if (Monitor.IsEntered(lock_))
			Monitor.Exit(lock_);
	}

	/// <param name="forced">Give the lock up however often it was taken, and make the saves that were put off?</param>
	public void Unlock(bool forced)
	{
		Unlock();
		if (!forced)
			return;
		while (Monitor.IsEntered(lock_))
			Unlock();
		for (int i = 0; i < saveReserve_.Length; i++)
		{
			if (saveReserve_[i])
				SaveReserved(i == 1);
		}
	}

	/// <summary>Saves the game on the main thread, while the caller waits.</summary>
	/// <param name="auto">An automatic save only begins meanwhile.</param>
	/// <param name="afterUpdate">Wait for the end of the loop's update instead? Then errors go to the player.</param>
	protected void RequestSave(bool auto, bool afterUpdate) =>
		IApplication.GetCurrentApp().RunOnUiThread(
			() =>
			{
				if (afterUpdate)
				{
					saveReserve_[auto ? 1 : 0] = true;
					return;
				}
				Lock();
				try
				{
					OnSaveGame(auto);
				}
				finally
				{
					Unlock();
				}
			},
			true);

	/// <summary>Makes ready for a save and calls <see cref="StartSave"/>.</summary>
	protected abstract void OnSaveGame(bool auto);

	/// <param name="auto">While the application ends, an automatic save is made at once too.</param>
	/// <param name="log">Show developers how an automatic save went?</param>
	protected void StartSave(bool auto, bool log)
	{
		if (auto && !IApplication.GetCurrentApp().IsTermination())
		{
			StartAutoSave(log);
			return;
		}
		CancelAutoSave(true);
		Save(() =>
		{
			byte[][] blocks = new byte[SaveProperty.bins.Length][];
			PrePack();
			for (int id = 0; id < blocks.Length; id++)
				blocks[id] = Pack(id);
			PostPack(blocks);
			Property data = SaveProperty.ToProperty();
			data.bins = blocks;
			WriteSaveGame(data.ToByteArray());
		});
	}

	/// <summary>A save begins. An automatic one calls this and all that follows on its own thread.</summary>
	protected abstract void BeginSave();

	/// <summary>Comes before the blocks are packed, which may be done several times in a save.</summary>
	protected abstract void PrePack();

	protected abstract byte[] Pack(int id);

	/// <summary>Comes after the blocks were packed and may change them.</summary>
	protected abstract void PostPack(byte[][] blocks);

	/// <summary>Writes the values with their blocks.</summary>
	protected abstract void WriteSaveGame(byte[] data);

	/// <summary>Ends each save that began.</summary>
	/// <param name="saved">False when it failed or was cancelled: then nothing was written.</param>
	protected abstract void EndSave(bool saved);

	/// <summary>Tells the player, without waiting for him, that the game was not saved.</summary>
	protected virtual void OnNotSaved(string message) =>
		IApplication.GetCurrentApp().RunOnUiThread(() => Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", message), false);

	/// <summary>Why a game wasn't saved, for the player.</summary>
	private static string Explain(Exception e) => Storage.IsRefused(e)
		? Language.LT("ゲームのフォルダに書き込めません。<br>権限とディスクの空き容量をご確認ください。")
		: ZorvaException.GetDisplayMessage(e);

	private void SaveReserved(bool auto)
	{
		saveReserve_[auto ? 1 : 0] = false;
		try
		{
			RequestSave(auto, false);
		}
		catch (Exception e)
		{
			Log.Error("SaveGame", e);
			OnNotSaved(Language.LT("セーブに失敗しました<br>前のセーブデータは残っています<br><0>", Explain(e)));
		}
	}

	private void Save(Action save)
	{
		try
		{
			BeginSave();
			save();
		}
		catch
		{
			EndSave(false);
			throw;
		}
		EndSave(true);
		IApplication.GetCurrentApp().StartAsyncConnectThread();
	}
}
