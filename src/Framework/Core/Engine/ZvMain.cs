using System;
using System.Linq;
using Host;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.host;
using zorva.framework.native;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework;

/// <summary>The application of a game: starts the framework, runs the forms, and reports what went wrong.</summary>
public class ZvMain : IApplication
{
	private const int FPS_UNLIMITED = 120;

	/// <summary>Errors after the first, which are only logged. A game that fails on and on ends.</summary>
	private const int MAX_FAILURES = 20;

	/// <summary>Notes for the next report; null before the first repaint.</summary>
	private static string errorExtention_;

	private readonly InterfaceBase[] settings_ = [new ZorvaEngineInterface(), new ZorvaGameInterface(), new ZorvaServiceInterface()];
	private int failures_;

	public ZvMain() => Init(this);

	/// <summary>Notes what the game is doing, for the report in case it fails. The next repaint forgets it.</summary>
	public static void AddErrorInfo(string s) => errorExtention_ = string.IsNullOrEmpty(errorExtention_) ? s : $"{errorExtention_}\n{s}";

	public static void ClearErrorInfo() => errorExtention_ = "";

	protected override void OnLoadSettings()
	{
		foreach (InterfaceBase settings in settings_)
			settings.OnCreate();
	}

	protected override void OnCreate()
	{
		AppPlugin.Init(Language.Get(), Config.PRINT);
		ZorvaEngine.GetInstance().Init();
	}

	protected override void OnLoadPackages()
	{
		R.Framework.Component.resource = Load("component");
		R.Framework.System.resource = Load("system");
	}

	protected override void OnStart()
	{
		foreach (InterfaceBase settings in settings_)
			settings.Start();
	}

	protected override void OnUpdate()
	{
		try
		{
			FormManager forms = FormManager.GetInstance();
			forms.SetTargetFps(forms.FrameRate);
			forms.Execute();
			if (Config.FPS_UNLIMITED)
				forms.SetTargetFps(FPS_UNLIMITED);
			Machine.Current.Window.FrameRate = forms.GetTargetFps();
			Machine.Current.Window.PictureRate = forms.GetPictureRate();
		}
		catch (NotPermitException e)
		{
			Dialog.Show(Dialog.DIALOG_INFO, "確認", $"{Language.LT("起動できません。")}<br>{e.DisplayMessage}");
			Terminate();
		}
		catch (Exception e) when (failures_++ == 0)
		{
			Report(e);
		}
		catch (Exception e)
		{
			Log.Info("OnUpdate", e);
			if (failures_ > MAX_FAILURES)
				Terminate();
		}
	}

	protected override void OnDraw()
	{
		try
		{
			FormManager.GetInstance().OnDraw();
			ClearErrorInfo();
		}
		catch (Exception e)
		{
			Log.Info("OnDraw", e);
		}
	}

	protected override void OnSuspend() => analytics.AnalyticsTracker.DispatchPageView();

	protected override void OnDestroy() => AppPlugin.Finish();

	private static ResourceManager Load(string name)
	{
		ResourceManager resource = new();
		resource.Load(name, 0);
		return resource;
	}

	/// <summary>Keeps what is known of an error, offers the player to send it, and ends the game.</summary>
	private void Report(Exception e)
	{
		Log.Info("OnUpdate", e);
		FormManager forms = FormManager.GetInstance();
		string stack = string.Concat(Enumerable.Range(0, forms.Count).Select(i => $"{forms.GetForm(i)}\n"));
		string report = $"{e}\nForm Stack Trace:\n{stack}";
		if (errorExtention_ != null)
			report = $"{errorExtention_}\n{report}";
		errorExtention_ = null;
		PlayerPrefs.SetString(ZorvaEngine.PREF_ERROR, report);
		PlayerPrefs.Save();
		bool send = AskToSend(e, KeepReport(report));
		forms.RemoveAllForms();
		if (send)
			ZvSpFormEngine.Show(e);
		if (forms.Count == 0)
			Terminate();
	}

	/// <summary>Tells the player of an error, and asks whether to send it if there is somebody to send it to.</summary>
	/// <param name="place">Tells where the report lies.</param>
	private static bool AskToSend(Exception e, string place)
	{
		if (Config.SUPPORT_SERVER != "")
		{
			const string QUESTION = "エラーが発生しました。\n問題解決の為にエラー情報を送信して頂けませんか？\n（※個人情報は送信されません）";
			return Dialog.Show(Dialog.DIALOG_YESNO, "ｴﾗｰ", QUESTION) == Dialog.BUTTON_YES;
		}
		string message = ZorvaException.GetDisplayMessage(e);
		Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", e is ZorvaException ? message : $"{Language.LT("エラーが発生しました。")}<br>{message}{place}");
		return false;
	}
}
