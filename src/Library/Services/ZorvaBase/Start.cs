using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using System.Threading;
using Host;
using zorva.common.cfg;
using zorva.vessa.analytics;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.ui;

namespace zorva.vessa.system;

// What the service does while the game loads. The loader's thread runs the steps, and the main thread shows how far they have come.
public abstract partial class ZorvaBase
{
	private const string STEP_LOGIN = "login";
	private const string STEP_APPLIST = "applist";
	private const string STEP_START = "start";
	private const string STEP_END = "end";

	/// <summary>Milliseconds between two looks for a network.</summary>
	private const int NETWORK_INTERVAL = 500;

	/// <summary>Milliseconds that a player waits for servers that his game can do without.</summary>
	private const int PATIENCE = 5000;

	/// <summary>Milliseconds that each request has after that.</summary>
	private const int IMPATIENCE = 500;

	/// <summary>In their order. The list is complete when the steps run.</summary>
	private List<StartProcess> processList_ = [];

	/// <summary>The step that runs, or that the next start goes on with.</summary>
	private volatile int processNow_;

	/// <summary>Percent of the service's own steps and of those of the derived class, for a class that has added none.</summary>
	private readonly int[] prgStart_ = new int[2];

	/// <summary>Has the derived class added steps? Then they make up the progress.</summary>
	private bool processProgressOn_;
	private volatile bool start_;

	/// <summary>Signs the player in and asks for all that is new. It waits for the servers, so it has a thread of its own.</summary>
	public void Start()
	{
		if (!init_)
			throw new InvalidOperationException("ZorvaServiceが初期化されていません");
		if (start_)
			return;
		Array.Clear(prgStart_);
		if (!OfflineMode && networkLevel_ > NETLEVEL_LOW
			&& !(bool)IApplication.GetCurrentApp().RunOnUiThread(() => WaitForNetwork(), true))
			return;
		if (!OfflineMode)
			WarnOfHost();
		// A server may take the call and say nothing. What isn't done by then waits for a later request.
		using Timer limit = !OfflineMode && CanDoWithoutLogin() ? new Timer(_ => Http.Interrupt(), null, PATIENCE, IMPATIENCE) : null;
		for (; processNow_ < processList_.Count; processNow_++)
			RunStep(processList_[processNow_].Name);
	}

	/// <summary>Have all steps of the start run?</summary>
	public bool IsStart() => start_;

	/// <summary>How far <see cref="Start"/> has come, in percent.</summary>
	public int GetStartProgress()
	{
		if (!processProgressOn_)
			return prgStart_.Sum() / prgStart_.Length;
		int now = processNow_;
		int done = processList_.Take(now).Sum(step => step.Weight);
		if (now < processList_.Count)
			done += processList_[now].TaskIndex * processList_[now].Weight / processList_[now].TaskCount;
		return done * 100 / processList_.Sum(step => step.Weight);
	}

	/// <summary>Says how far the service's own steps have come. It never goes back.</summary>
	/// <param name="progress">Percent.</param>
	public void SetSystemStartProgress(int progress) => prgStart_[0] = Math.Max(prgStart_[0], Math.Min(progress, 100));

	/// <summary>Says how far the steps of the derived class have come. It never goes back.</summary>
	/// <inheritdoc cref="SetSystemStartProgress"/>
	public void SetOnStartProgress(int progress) => prgStart_[1] = Math.Max(prgStart_[1], Math.Min(progress, 100));

	/// <summary>Adds a step for <see cref="OnStart(string)"/>.</summary>
	public void AddStartProcess(string name) => AddStartProcess(name, 1);

	/// <inheritdoc cref="AddStartProcess(string)"/>
	/// <param name="taskCount">What it consists of.</param>
	public void AddStartProcess(string name, int taskCount) => AddStartProcess(name, taskCount, taskCount);

	/// <inheritdoc cref="AddStartProcess(string, int)"/>
	/// <param name="weight">Its share of the progress.</param>
	public void AddStartProcess(string name, int taskCount, int weight) => processList_.Add(new StartProcess(name, taskCount, weight));

	/// <summary>Is there a network?</summary>
	public bool CheckNetwork() => Machine.Current.Surroundings.Online;

	private void PrepareSteps()
	{
		Array.Clear(prgStart_);
		processNow_ = 0;
		processList_ = [];
		AddStartProcess(STEP_LOGIN, 2);
		AddStartProcess(STEP_APPLIST);
		AddStartProcess(STEP_START);
		int own = processList_.Count;
		OnInit();
		processProgressOn_ = processList_.Count != own;
		AddStartProcess(STEP_END);
	}

	private void RunStep(string name)
	{
		switch (name)
		{
			case STEP_LOGIN:
				ConnectLogin(false, networkLevel_ > NETLEVEL_MIDDLE || networkLevel_ == NETLEVEL_MIDDLE && !CheckNetwork());
				SetSystemStartProgress(50);
				break;
			case STEP_APPLIST:
				UpdateAppList();
				SetSystemStartProgress(100);
				break;
			case STEP_START:
				OnStart();
				break;
			case STEP_END:
				SetOnStartProgress(100);
				start_ = true;
				AnalyticsTracker.DispatchPageView();
				break;
			default:
				OnStart(name);
				break;
		}
	}

	/// <summary>Lets the player try again until there is a network.</summary>
	/// <returns>False when he would rather quit.</returns>
	private bool WaitForNetwork()
	{
		for (int tries = 0; !CheckNetwork(); tries++)
		{
			if (tries > 0)
				Machine.Current.Clock.Sleep(TimeSpan.FromMilliseconds(NETWORK_INTERVAL));
			bool japanese = Language.Japanese();
			Dialog dialog = new(Dialog.DIALOG_YESNO, japanese ? "接続確認" : "Connection");
			dialog.SetText(japanese
				? "ネットワークが検出されませんでした。\n電波が無いか、通信が許可されていない可能性があります。"
				: "Network was not detected. \nOr radio waves do not, there is a possibility that the communication is not permitted.");
			dialog.SetButtons(japanese ? ["再接続", "中止"] : ["Retry", "Cancel"]);
			if (dialog.ShowSelection() == Dialog.BUTTON_YES)
				continue;
			Quit();
			return false;
		}
		return true;
	}

	/// <summary>Some countries block servers without a name of their own, which developers should know.</summary>
	private void WarnOfHost()
	{
		bool shared = Config.HOSTING_DOMAIN != "" && publicHost_.Contains("." + Config.HOSTING_DOMAIN, StringComparison.Ordinal);
		if (Config.DEBUG && (shared || NumericAddress().IsMatch(publicHost_)))
			ZorvaPlugin.ShowToast($"『{publicHost_}』は海外でブロックされる可能性があります。\n別の名前でドメインを登録しましょう。", 0);
	}

	[GeneratedRegex(@"[0-9]+\.[0-9.]+")]
	private static partial Regex NumericAddress();

	/// <summary>One thing that is done at the start.</summary>
	/// <param name="Name">By which it is run.</param>
	/// <param name="TaskCount">What it consists of.</param>
	/// <param name="Weight">Its share of the progress.</param>
	public sealed record StartProcess(string Name, int TaskCount, int Weight)
	{
		/// <summary>How much of it is done.</summary>
		public int TaskIndex { get; set; }
	}
}
