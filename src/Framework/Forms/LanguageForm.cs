using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using R.Library;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.system;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.system.form;

/// <summary>Opens the list of languages, and does what the player chose there. A button on the title screen opens it.</summary>
public class LanguageForm() : ZvFormBase(FORMID_LANGUAGE, FormStyles.Dialog)
{
	public const int FORMID_LANGUAGE = 908;

	// What can be touched of the button.
	private const int TOUCH_ID = 102;
	private const int TOUCH_VALUE = 20160614;

	// What the list may offer besides languages.
	private const int MODE_ALL = 0;
	private const int MODE_DOWNLOAD = 1;
	private const int MODE_NO_TEMPLATES = 2;

	// What the player chose there instead of a language.
	private const int DOWNLOAD = -1;
	private const int UPLOAD_TEMPLATE = -2;
	private const int GUIDE = -3;

	/// <summary>Runs when there is another language.</summary>
	private static ThreadStart callback_;

	/// <summary>Where the last pack came from.</summary>
	private static string langDownloadUrl_;

	/// <summary>Were developers told of a setting that this button needs?</summary>
	private static bool warningTextLayout_;

	/// <summary>What <see cref="Language.SetLanguagePack"/> calls the languages, in the order of the list; null before it was opened.</summary>
	private string[] languages_;
	private int mode_ = MODE_ALL;

	/// <summary>Draws the button near an edge of the screen.</summary>
	/// <param name="callback">Runs when there is another language.</param>
	/// <param name="anchor">Which edges, or the middle.</param>
	/// <param name="offsetX">Shifts it.</param>
	/// <param name="offsetY">Shifts it.</param>
	public static void DrawButton(Graphics g, ThreadStart callback, int anchor, int offsetX = 0, int offsetY = 0)
	{
		const int DISTANCE = 20;
		ZvGameView view = ZvGameView.GetInstance();
		DrawButton(
			g,
			offsetX + Place(view.GetGameWidth(), Graphics.ANCHOR_CENTER, Graphics.ANCHOR_RIGHT),
			offsetY + Place(view.GetGameHeight(), Graphics.ANCHOR_MIDDLE, Graphics.ANCHOR_BOTTOM),
			callback);

		int Place(int size, int middle, int end) =>
			(anchor & middle) != 0 ? size / 2 : (anchor & end) != 0 ? size - DISTANCE : DISTANCE;
	}

	/// <summary>Draws the button about a point, if there are languages to choose from.</summary>
	/// <inheritdoc cref="DrawButton(Graphics, ThreadStart, int, int, int)"/>
	public static void DrawButton(Graphics g, int x, int y, ThreadStart callback)
	{
		if (!Language.IsLanguageSwitch())
			return;
		callback_ = callback;
		g.PushOrigin(0, 0, false);
		bool held = ZvGameView.GetInstance().CheckTouch(TOUCH_ID, TOUCH_VALUE);
		float scale = held ? 0.55f : 0.5f;
		if (held)
			g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		Zorvalib.ButtonLanguage.Draw(g, x, y);
		g.PopMatrix();
		if (held)
			g.PopBlendMode();
		float ratio = app_.GetScaleRatio(false) / 100;
		canvas_.SetJoystickButtonDraw((int)ZvGameView.JoystickButtons.ZR, (int)(ratio * (x + 14)), (int)(ratio * (y - 14)), -1, 100);
		Rect size = Zorvalib.ButtonLanguage.GetBRect(0, 0) / 2;
		ZvGameView.AddTouch(g, TOUCH_ID, x + size.X, y + size.Y, size.Width, size.Height, TOUCH_VALUE);
		g.PopOrigin();
		CheckTextLayout();
	}

	/// <summary>Hears of touches before the form that draws the button does.</summary>
	/// <returns>False for those of the button.</returns>
	public static new bool OnTouchEvent(TouchEvent e)
	{
		if (e.component.id != TOUCH_ID || e.component.value != TOUCH_VALUE)
			return true;
		if (e.type == TouchEvent.TYPE_UP)
			FormManager.GetInstance().Push(new LanguageForm());
		return false;
	}

	public override bool Init()
	{
		if (mode_ == MODE_ALL && !Language.IsLanguageCreate())
			mode_ = MODE_NO_TEMPLATES;
		return base.Init();
	}

	public override bool Update()
	{
		base.Update();
		if (languages_ == null)
			OpenList();
		else if (ZorvaPlugin.IsLanguagePanelFinish())
		{
			if (ZorvaPlugin.GetLanguagePanelResult() is [{ } choice, var argument])
				Act(int.Parse(choice), argument);
			Pop();
		}
		return true;
	}

	public override string ToString() => nameof(LanguageForm);

	/// <summary>Does what the player chose.</summary>
	/// <param name="choice">The number of a language, or one of the other things.</param>
	/// <param name="argument">The address of a pack, or the language of a template.</param>
	internal void Act(int choice, string argument)
	{
		switch (choice)
		{
			case UPLOAD_TEMPLATE:
				Push(new HttpForm((_, data) => UploadTemplate(argument == "ja", data), (_, data) => ZorvaBase.GetInstance()
					.ConnectLangPackWeb((string)data.Get("orgFile"), (string)data.Get("copyFile"))));
				break;
			case GUIDE:
				Canvas.OpenBrowser($"https://{Config.PORTAL_HOST}/language_pack_en.html");
				break;
			case DOWNLOAD:
				langDownloadUrl_ = argument;
				Push(new HttpForm((_, data) => data.Add("pack", Http.Connect(argument, null, false)), TakePack) { ProcessError = false });
				break;
			case >= 0 when choice < languages_.Length && languages_[choice] != Language.GetLanguagePackFile():
				Switch(languages_[choice], null);
				break;
		}
	}

	private static void CheckTextLayout()
	{
		if (!Config.DEBUG || warningTextLayout_)
			return;
		warningTextLayout_ = true;
		if (!Graphics.IsAutoTextLayout())
		{
			ZorvaPlugin.ShowToast(
				"自動テキストレイアウトが無効になっています。\nGraphics.SetAutoTextLayout() を使って有効にする事を推奨します。", 0);
		}
	}

	private void OpenList()
	{
		List<(string Title, string File)> packs = [.. Language.GetSystemLanguagePackFiles().Select(pack => (pack[0], pack[1]))];
		string location = Language.GetCustomLanguagePackLocation();
		if (location != null && GetCustomTitle() is { } title)
			packs.Add((title, location));
		languages_ = [.. packs.Select(pack => pack.File)];
		langDownloadUrl_ ??= location;
		int current = Math.Max(Array.LastIndexOf(languages_, Language.GetLanguagePackFile()), 0);
		ZorvaPlugin.StartLanguagePanel([.. packs.Select(pack => pack.Title)], current, langDownloadUrl_, mode_);
	}

	/// <summary>What the list calls the player's own pack; null if there is none that can be read.</summary>
	private static string GetCustomTitle()
	{
		if (Storage.Read(Storage.MEDIA_DATAFOLDER, Language.CUSTOM_LANG_FILE) is not { } pack)
			return null;
		try
		{
			Language.LanguagePackInfo info = Language.GetLanguagePackInfo(pack);
			return info.Author == null ? info.Title ?? "" : $"{info.Title}@{info.Author}";
		}
		catch (Exception e)
		{
			Log.Error(Language.CUSTOM_LANG_FILE, e);
			return null;
		}
	}

	/// <summary>Sends all texts of the game to the maker's service for translators, as far as it hasn't got them.</summary>
	private static void UploadTemplate(bool japanese, HttpForm.ResultData data)
	{
		Language.MakeLangPackTemplate(japanese, Config.APPLI_VERSION, out string file, out string orgData, out string copyData);
		if (copyData == null)
		{
			Upload("orgFile", file, orgData);
			return;
		}
		string name = Path.GetFileNameWithoutExtension(file);
		Upload("orgFile", name + "(org).csv", orgData);
		Upload("copyFile", name + "(cpy).csv", copyData);

		void Upload(string key, string file, string text)
		{
			int hash = (int)CRC64.GetValue(Encoding.UTF8.GetBytes(text));
			ZorvaBase service = ZorvaBase.GetInstance();
			if (service.ConnectLangPackCheck(file, Config.APPLI_VERSION, hash))
				service.ConnectLangPackSet(file, Config.APPLI_VERSION, hash, text);
			data.Add(key, file);
		}
	}

	/// <summary>Takes a pack that was downloaded, or offers to try again.</summary>
	private static void TakePack(HttpForm form, HttpForm.ResultData data)
	{
		if (data.Succeed)
		{
			Switch(langDownloadUrl_, (byte[])data.Get("pack"));
			return;
		}
		FormManager.GetInstance().Push(new LanguageForm { mode_ = MODE_DOWNLOAD });
		Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", data.Error);
	}

	/// <summary>Switches to a language. <see cref="Language"/> tells the player if that can't be done.</summary>
	private static void Switch(string file, byte[] data)
	{
		if (Language.SetLanguagePack(file, data, true))
			callback_?.Invoke();
	}
}
