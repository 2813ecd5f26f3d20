using System;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Saves the game, one save after the other. The main thread packs it whole between two updates, so all of it belongs to one
/// moment. A save that the player asks for is written at once, an automatic one by a thread of its own while the game goes on.
/// What a game consists of, and where it is written, is up to the subclass.
/// </summary>
public abstract class SaveRecorderBase
{
	private static SaveRecorderBase objectInstance_;

	/// <summary>Saves that come at the end of the update: the player's own, and an automatic one.</summary>
	private readonly bool[] saveReserve_ = new bool[2];

	/// <summary>Writes an automatic save; null without one.</summary>
	private volatile JThread asThread_;

	protected SaveRecorderBase() => objectInstance_ = this;

	/// <summary>Null before there is one.</summary>
	public static SaveRecorderBase GetInstance() => objectInstance_;

	/// <summary>Is an automatic save being written while the player plays?</summary>
	public bool IsAutoSaving() => asThread_ is not null;

	/// <summary>Drops an automatic save that hasn't begun yet, and waits for one that has.</summary>
	public void CancelAutoSave()
	{
		saveReserve_[1] = false;
		FinishAutoSave();
	}

	/// <summary>Waits until an automatic save is written.</summary>
	public void FinishAutoSave() => IApplication.GetCurrentApp().Wait(() => asThread_ is null, 1, 0);

	/// <summary>Makes the saves that were put off until now, the end of an update. Their errors go to the player.</summary>
	public void SaveReserved()
	{
		for (int i = 0; i < saveReserve_.Length; i++)
		{
			if (!saveReserve_[i])
				continue;
			saveReserve_[i] = false;
			bool auto = i == 1;
			try
			{
				Save(auto);
			}
			catch (Exception e)
			{
				OnNotSaved(auto, e);
			}
		}
	}

	/// <summary>Saves the game on the main thread, while the caller waits.</summary>
	/// <param name="auto">An automatic save always comes at the end of the update, unless the application ends.</param>
	/// <param name="afterUpdate">Does this one, too?</param>
	protected void RequestSave(bool auto, bool afterUpdate)
	{
		IApplication app = IApplication.GetCurrentApp();
		app.RunOnUiThread(
			() =>
			{
				if (afterUpdate || auto && !app.IsTermination())
					saveReserve_[auto ? 1 : 0] = true;
				else
					Save(auto);
			},
			true);
	}

	/// <summary>Makes ready for a save. An error means that there can't be one.</summary>
	protected abstract void OnSaveGame(bool auto);

	/// <summary>A save begins.</summary>
	protected abstract void BeginSave();

	/// <summary>All that the game consists of.</summary>
	protected abstract byte[] PackGame();

	/// <summary>Writes what was packed. An automatic save calls this and <see cref="EndSave"/> on its own thread.</summary>
	protected abstract void WriteGame(byte[] data);

	/// <summary>Ends each save that began.</summary>
	/// <param name="saved">False when it failed: then nothing was written.</param>
	protected abstract void EndSave(bool saved);

	/// <summary>Tells the player, without waiting for him, that the game was not saved.</summary>
	private static void OnNotSaved(bool auto, Exception e)
	{
		Log.Error("SaveGame", e);
		string message = auto
			? "オートセーブに失敗しました<br>前のセーブデータは残っています<br><0>"
			: "セーブに失敗しました<br>前のセーブデータは残っています<br><0>";
		string reason = Storage.IsRefused(e) ? Storage.GetRefusal() : ZorvaException.GetDisplayMessage(e);
		IApplication.GetCurrentApp().RunOnUiThread(() => Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", Language.LT(message, reason)), false);
	}

	private void Save(bool auto)
	{
		FinishAutoSave();
		OnSaveGame(auto);
		byte[] data;
		try
		{
			BeginSave();
			data = PackGame();
		}
		catch
		{
			EndSave(false);
			throw;
		}
		if (auto && !IApplication.GetCurrentApp().IsTermination())
		{
			asThread_ = new JThread(() => WriteWhilePlaying(data));
			asThread_.Start();
		}
		else
			Write(data);
	}

	private void Write(byte[] data)
	{
		try
		{
			WriteGame(data);
		}
		catch
		{
			EndSave(false);
			throw;
		}
		EndSave(true);
		IApplication.GetCurrentApp().StartAsyncConnectThread();
	}

	private void WriteWhilePlaying(byte[] data)
	{
		try
		{
			Write(data);
		}
		catch (Exception e)
		{
			OnNotSaved(true, e);
		}
		finally
		{
			asThread_ = null;
		}
	}
}
