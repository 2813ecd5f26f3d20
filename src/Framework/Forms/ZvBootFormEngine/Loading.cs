using System;
using System.Linq;
using System.Threading;
using java.lang;
using zorva.common.cfg;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

// A thread of its own does the work. The main thread reads how far it has come, and goes on when the last picture of the progress
// was on the screen.
public partial class ZvBootFormEngine
{
	/// <summary>The task that runs.</summary>
	private volatile int taskIndex_;
	private volatile States callLoadComplete_;

	/// <summary>Updates since all was seen to be loaded.</summary>
	private int afterLoadCount_;

	private enum States
	{
		Loading,
		Loaded,

		/// <summary>The player has seen that all is loaded.</summary>
		Shown,
		Complete,
	}

	/// <summary>Prepares the online service, which starts after the game has loaded.</summary>
	public override void PreInit()
	{
		ZvSystemData system = ZvSaveManager.GetInstance().system;
		ZvZorvaService.GetInstance().Init(
			Config.APPLI_VERSION, ZvZorvaService.DefaultDevHost, ZvZorvaService.DefaultPubHost,
			system.sysBins[ZvSystemData.SYSBIN_ZORVA_SERVICE], (int)ZvZorvaService.DefaultNetworkLevel);
		system.Version = Math.Max(system.Version, Config.APPLI_VERSION);
		if (ZvZorvaService.AutoConnect && !ContainsLoading(SystemLoadings.ZorvaService))
			AddLoading(SystemLoadings.ZorvaService, 1);
	}

	public override void PostInit()
	{
		// The service takes as long as all the rest, unless there is none.
		int sum = task_.Where(task => task.SystemLoading == null).Sum(task => task.Weight);
		foreach (LoadTask task in task_.Where(task => task.SystemLoading != null))
			task.Weight = ZorvaBase.OfflineMode ? 1 : sum;
		(taskIndex_, afterLoadCount_, callLoadComplete_) = (0, 0, States.Loading);
		new JThread(Loading).Start();
	}

	public override void PostDraw(Graphics g)
	{
		if (callLoadComplete_ == States.Loaded)
			callLoadComplete_ = States.Shown;
	}

	public override bool PreUpdate()
	{
		if (callLoadComplete_ != States.Shown || afterLoadCount_++ < AfterLoadWait)
			return true;
		callLoadComplete_ = States.Complete;
		// When the game begins anew, the form adds its tasks again.
		task_.Clear();
		OnLoadComplete?.Invoke();
		return Form.IsTop();
	}

	private void Loading()
	{
		string name = "";
		try
		{
			for (; taskIndex_ < task_.Count; taskIndex_++)
			{
				name = task_[taskIndex_].Name;
				task_[taskIndex_].Load();
			}
			ZvSaveManager.TryWrite("system record", ZvAppData.GetInstance().SaveSystem);
			callLoadComplete_ = States.Loaded;
		}
		catch (Exception e) when (e is not (OperationCanceledException or ThreadInterruptedException))
		{
			Log.Info("Loading " + name, e);
			string message = (e as ZorvaException)?.DisplayMessage;
			Dialog.Show(Dialog.DIALOG_INFO, "エラー", string.IsNullOrEmpty(message) ? "エラーが発生しました。" : message);
			IApplication app = IApplication.GetCurrentApp();
			app.RunOnUiThread(app.Terminate, true);
		}
	}
}
