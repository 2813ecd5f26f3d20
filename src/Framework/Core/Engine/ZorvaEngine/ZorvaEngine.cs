using System;
using Framework;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.form;
using zorva.framework.script;
using zorva.framework.system;
using zorva.vessa.ui;

namespace zorva.framework;

/// <summary>Starts a game, and makes the parts of it that the framework needs of the game's own classes.</summary>
public partial class ZorvaEngine
{
	/// <summary>The preference that keeps the report of the last error.</summary>
	public const string PREF_ERROR = "@ZVW_ERROR";

	private static readonly ZorvaEngine instance_ = new();

	private ZvFormBase bootForm_;

	public static IApplication app => IApplication.GetCurrentApp();

	public static SoundPlayer Sound => SoundPlayer.GetInstance();

	public static ZorvaEngine GetInstance() => instance_;

	/// <summary>The registered type of that full name, which may come from a save or a table; null if there is none.</summary>
	public static Type GetType(string name) => Library.Registration.FindOrNull(name);

	/// <summary>Null for a style without a form.</summary>
	public static Type GetFormType(FormStyles style) => Registration.FindForm(style);

	/// <summary>Makes the parts. The game's <see cref="ZvAppData"/> comes last, and calls <see cref="Start"/>.</summary>
	public void Init()
	{
		DataManager.Init();
		Types.SaveManager.Create();
		ZvZorvaService.GetInstance();
		app.SetCommonControl((CommonControl)Types.CommonControl.Create());
		ZvFukidashi.GetInstance();
		Types.AppData.Create();
	}

	/// <summary>Begins the game anew, without ending the application.</summary>
	public void Reboot() => app.GetFormManager().ChangeCurrentForm(bootForm_, false);

	public void NewGame() => ScriptEngine.NewGame();
}
