using System;
using System.IO;
using System.Text;
using Host;
using java.lang;
using java.util;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.analytics;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.ui;

public abstract partial class IApplication
{
	/// <summary>Frames without use after which the library's own pictures give their memory back.</summary>
	private const int EXPIRATION = 40;

	private SplashScreen splash_;
	private bool failed_;

	/// <summary>Sets everything up, with the calling thread as the main thread. The order is what the subclass relies on.</summary>
	internal void Create()
	{
		uiThread_ = JThread.CurrentThread();
		Config.Create(Settings);
		ActionReplay.Init();
		JRandom.fix = ActionReplay.Mode != ActionReplay.Modes.None;
		OnAwake();
		OnLoadSettings();
		ZorvaPlugin.Init(Language.Get(), Config.PRINT);
		ZorvaPlugin.CancelNotifications(true, false);
		ZorvaPlugin.SetNotificationBackground(false);
		AnalyticsTracker.Setup();
		ZorvaPlugin.Fullscreen(false);
		OnCreate();
		OnLoadPackages();
		LoadLibraryPackage();
		Language.TranslateEnable = Config.TRANSLATE && Config.LANG_EN_ENABLE;
		if (Config.APPLI_TYPE == Config.APPLITYPE_STEAM)
			splash_ = SplashScreen.Start();
	}

	/// <summary>The last step before the first update.</summary>
	internal void Start()
	{
		Language.Init();
		ZorvaPlugin.Fullscreen(false);
		OnStart();
		OnApplicationFocus(true);
		if (Config.USE_ADVERTISING_ID)
			ZorvaPlugin.StartAdvertisingId();
	}

	/// <summary>Tells the player of an error that nobody could handle, and ends the application.</summary>
	public void Error(Exception e)
	{
		Log.DebugLog($"{e.Source}: {e}");
		if (failed_ || termination_)
			return;
		failed_ = true;
		try
		{
			// What has a message for the player needs no report.
			string report = e is ZorvaException ? "" : KeepReport(e.ToString());
			Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", ZorvaException.GetDisplayMessage(e) + report);
		}
		finally
		{
			Terminate();
		}
	}

	/// <summary>Leaves a report of a crash in the player's folder.</summary>
	/// <returns>Lines that tell him where; empty if nothing can be written there.</returns>
	protected static string KeepReport(string report)
	{
		const string FILE = "error.txt";
		IFiles files = Machine.Current.Files;
		try
		{
			files.Write(FILE, Encoding.UTF8.GetBytes(report));
		}
		catch (Exception e) when (Storage.IsRefused(e))
		{
			Log.Error(FILE, e);
			return "";
		}
		return Language.LT("<br><br>詳しい内容はこのファイルにあります。<br><0>", Path.Combine(files.Folder, FILE) + Language.CONTROL_MARK);
	}

	private static void LoadLibraryPackage()
	{
		ResourceManager resource = new();
		resource.Load("zorvalib");
		foreach (Image image in resource.img)
			image?.SetExpiration(true, EXPIRATION);
		Zorvalib.resource = resource;
	}
}
