/*
 * Registers the settings for the application's identity, display, texts, soft keys, sound and
 * logging, as a name, a default and a setter. The base constructor calls OnInitFieldAccessor,
 * which only collects them. ZvMain later calls OnCreate, which reads the packaged values before it
 * runs the setters, and then Start for those added with onCreate: false. A setting without a line
 * in the packaged text is still made, with its default.
 */
using System;
using System.Runtime.CompilerServices;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.host;

/// <summary>What application it is, and how it looks and sounds.</summary>
public sealed class ZorvaEngineInterface : InterfaceBase
{
	/// <summary>Sounds have six levels from 0 to 255.</summary>
	private const int VOLUME_STEP = 51;

	private const int MUSIC = 0;
	private const int EFFECTS = 1;

	/// <summary>Adverts as wide as the screen.</summary>
	private const int AD_SIZE_WIDE = 4;

	protected override void OnInitFieldAccessor()
	{
		Add("pid", 1, value => SetConfig(ref Config.PID, value));
		Add("appliName", "", value => SetConfig(ref Config.APPLI_NAME, value));
		Add("appliTitle", "", value => SetConfig(ref Config.APPLI_TITLE, value));
		Add("version", 100, value => SetConfig(ref Config.APPLI_VERSION, value));
		Add("debug", true, value => SetConfig(ref Config.DEBUG, value));
		Add("lowDepthTest", true, value => SetConfig(ref Config.LOWDEPTH_TEST, value));

		// Only the size of the rectangle counts, cut to whole numbers: 240.9 becomes 240.
		Add("viewport", new RectF(0, 0, 240, 240), value => App.SetViewport((int)value.Width, (int)value.Height));
		Add("resolutionScale", 100f, value => App.SetResolutionScaleRatio(value));
		Add("landscapeGame", false, SetLandscape);
		Add("rotation", false, value => Config.SCREEN_ROTATION = value);
		Add("statusBar", true, value => SurfaceManager.StatusBar = value);

		// Of bold texts: 0 to 3, and 0.1 to 1.
		Add("outlineQuality", 0, Graphics.SetOutlineQuality);
		Add("outlineWidth", 0.5f, Graphics.SetOutlineWidth);

		// The back key presses soft keys with these words.
		Add("backLabels", "戻る,", RegistBackLabels, onCreate: false);
		Add("labelColor", new Color(-1), value => ZvSoftLabel.LabelColor = value);
		Add("SebAutoAnimation", true, value => Seb.AutoAnimation = value);

		// The level times the step is the volume: the default 3 gives 153, and 5 gives 255.
		Add("bgmVolume", 3, value => SoundPlayer.GetInstance().SetVolume(MUSIC, value * VOLUME_STEP), onCreate: false);
		Add("bgmMute", false, value => SoundPlayer.GetInstance().SetMute(MUSIC, value), onCreate: false);
		Add("seVolume", 3, value => SoundPlayer.GetInstance().SetVolume(EFFECTS, value * VOLUME_STEP), onCreate: false);
		Add("seMute", false, value => SoundPlayer.GetInstance().SetMute(EFFECTS, value), onCreate: false);

		Add("logCompress", true, value => Config.LOG_COMPRESS = value);
		Add("logNetwork", true, value => Config.TRACE_URL = value);
	}

	private static IApplication App => IApplication.GetCurrentApp();

	/// <summary>Sets what the application hasn't set itself.</summary>
	private static void SetConfig<T>(ref T setting, T value, [CallerArgumentExpression(nameof(setting))] string name = "")
	{
		// The attribute fills name with the argument's text, so Config.PID asks for "PID". Callers
		// must therefore pass the Config field itself, not a local variable.
		if (!Config.IsOverridden(name[(name.LastIndexOf('.') + 1)..]))
			setting = value;
	}

	private static void SetLandscape(bool landscape)
	{
		Config.LANDSCAPE_GAME = landscape;
		// False leaves full screen and the advert size as they are.
		if (!landscape)
			return;
		Config.FULLSCREEN = true;
		if (Config.AD_SIZE == 0)
			Config.AD_SIZE = AD_SIZE_WIDE;
	}

	private static void RegistBackLabels(string labels)
	{
		// Empty entries are dropped, so the default with its trailing comma registers one label.
		// Spaces around an inner comma stay part of the label.
		foreach (string label in labels.Split(',', StringSplitOptions.RemoveEmptyEntries))
			Canvas.GetInstance().RegistBackSoftLabel(label);
	}
}
