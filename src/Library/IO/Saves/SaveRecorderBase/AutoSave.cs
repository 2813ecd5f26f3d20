using System;
using System.Diagnostics;
using System.Linq;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The thread of an automatic save.
public abstract partial class SaveRecorderBase
{
	/// <summary>Guards the thread's beginning and end.</summary>
	private readonly object autoSaveLock_ = new();
	private volatile JThread asThread_;

	/// <summary>The forms that belonged to the game when the save was asked for. One of them must be on top while it is made.</summary>
	private volatile FormBase[] asForms_ = [];

	/// <summary>Another save was asked for, so the thread starts over.</summary>
	private volatile bool asRedo_;
	private volatile bool asCancel_;

	/// <summary>A save of the player's own follows, so there is nothing to tell him.</summary>
	private volatile bool asReplaced_;

	/// <summary>Is the game still being packed?</summary>
	private volatile bool asCheckSaveForm_;
	private bool asLog_;

	private static FormManagerBase FormManager => IApplication.GetCurrentApp().GetFormManager();

	/// <summary>Is the game being packed while the player plays it?</summary>
	public bool IsAutoSaving() => asThread_ is not null && asCheckSaveForm_ && CheckSaveForm();

	/// <summary>Is what is packed now no longer wanted?</summary>
	public bool IsBreak() => asCancel_ || asRedo_;

	/// <summary>Ends an automatic save and waits for its thread. What was not written yet is dropped.</summary>
	public void CancelAutoSave() => CancelAutoSave(false);

	private void CancelAutoSave(bool replaced)
	{
		asReplaced_ = replaced;
		asCancel_ = true;
		IApplication.GetCurrentApp().Wait(() => asThread_ is null, 1, 0);
		asCancel_ = false;
		asReplaced_ = false;
	}

	/// <summary>Begins an automatic save, or lets the one that runs start over.</summary>
	private void StartAutoSave(bool log)
	{
		FormManagerBase forms = FormManager;
		asForms_ =
		[
			.. Enumerable.Range(0, forms.Count).Select(forms.GetForm).Where(
				form => form.GetProcessMode() is not (FormManagerBase.MODE_INIT or FormManagerBase.MODE_FINISH)),
		];
		lock (autoSaveLock_)
		{
			asRedo_ = asThread_ is not null;
			if (asRedo_)
				return;
			asLog_ = log;
			asThread_ = new JThread(AutoSaveRun);
			asThread_.Start();
		}
	}

	private void AutoSaveRun()
	{
		do
		{
			asRedo_ = false;
			try
			{
				Save(SaveWhilePlaying);
			}
			catch (OperationCanceledException)
			{
				if (!asRedo_ && !asReplaced_)
					OnNotSaved("オートセーブを中止しました<br>前のセーブデータは残っています");
			}
			catch (Exception e)
			{
				Log.Error("AutoSave", e);
				OnNotSaved(Language.LT("オートセーブに失敗しました<br>前のセーブデータは残っています<br><0>", Explain(e)));
			}
		}
		while (!EndAutoSave());
	}

	/// <returns>False when another save was asked for meanwhile.</returns>
	private bool EndAutoSave()
	{
		lock (autoSaveLock_)
		{
			if (asRedo_ && !asCancel_)
				return false;
			asThread_ = null;
			return true;
		}
	}

	private void SaveWhilePlaying()
	{
		long start = Stopwatch.GetTimestamp();
		AutoSaveLogData log = new(SaveProperty.bins.Length);
		asCheckSaveForm_ = true;
		Property data = MakeSaveData(log);
		TimeSpan packed = Stopwatch.GetElapsedTime(start);
		// The player may have left the game while it was packed.
		if (!CheckSaveForm())
			throw new OperationCanceledException();
		asCheckSaveForm_ = false;
		WriteSaveGame(data.ToByteArray());
		if (asLog_)
			ZorvaPlugin.ShowToast(log.ToString(packed, Stopwatch.GetElapsedTime(start)), 0);
	}

	private bool CheckSaveForm() => asForms_.Contains(FormManager.GetTopForm());
}
