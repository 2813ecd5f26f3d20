using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.system.form;

/// <summary>Opens the list of languages for a form, and does what the player chose there.</summary>
/// <param name="mode">One of <c>MODE_*</c>.</param>
public sealed class LanguageChoice(ILanguageForm form, int mode)
{
	// What the list may offer besides languages.
	public const int MODE_ALL = 0;
	public const int MODE_DOWNLOAD = 1;
	public const int MODE_NO_TEMPLATES = 2;

	// What the player chose there instead of a language.
	private const int DOWNLOAD = -1;
	private const int UPLOAD_TEMPLATE = -2;
	private const int GUIDE = -3;

	/// <summary>Where the last pack came from.</summary>
	private static string langDownloadUrl_;

	/// <summary>What <see cref="Language.SetLanguagePack"/> calls the languages, in the order of the list; null before it was opened.</summary>
	private string[] languages_;

	/// <summary>Comes with each update of the form.</summary>
	/// <returns>Is the choice made? Then the form leaves.</returns>
	public bool Update()
	{
		if (languages_ == null)
		{
			OpenList();
			return false;
		}
		if (!ZorvaPlugin.IsLanguagePanelFinish())
			return false;
		if (ZorvaPlugin.GetLanguagePanelResult() is [{ } choice, var argument])
			Act(int.Parse(choice), argument);
		return true;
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

	/// <summary>Switches to a language. <see cref="Language"/> tells the player if that can't be done.</summary>
	private static void Switch(string file, byte[] data)
	{
		if (Language.SetLanguagePack(file, data, true))
			LanguageButton.Callback?.Invoke();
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
		int offer = mode == MODE_ALL && !Language.IsLanguageCreate() ? MODE_NO_TEMPLATES : mode;
		ZorvaPlugin.StartLanguagePanel([.. packs.Select(pack => pack.Title)], current, langDownloadUrl_, offer);
	}

	/// <param name="choice">The number of a language, or one of the other things.</param>
	/// <param name="argument">The address of a pack, or the language of a template.</param>
	private void Act(int choice, string argument)
	{
		switch (choice)
		{
			case UPLOAD_TEMPLATE:
				form.Connect(data => UploadTemplate(argument == "ja", data), ShowTemplate, true);
				break;
			case GUIDE:
				Browse(() => ZorvaBase.OpenPage($"https://{Config.PORTAL_HOST}/language_pack_en.html"));
				break;
			case DOWNLOAD:
				langDownloadUrl_ = argument;
				form.Connect(data => data.Add("pack", Http.Connect(argument, null, false)), TakePack, false);
				break;
			case >= 0 when choice < languages_.Length && languages_[choice] != Language.GetLanguagePackFile():
				Switch(languages_[choice], null);
				break;
		}
	}

	private void ShowTemplate(HttpForm.ResultData data) =>
		Browse(() => ZorvaBase.GetInstance().ConnectLangPackWeb((string)data.Get("orgFile"), (string)data.Get("copyFile")));

	/// <summary>Opens a page, or tells the player why there is none.</summary>
	private void Browse(Action open)
	{
		try
		{
			open();
		}
		catch (ZorvaException e)
		{
			form.ShowError(e.DisplayMessage);
		}
	}

	/// <summary>Takes a pack that was downloaded, or offers to try again.</summary>
	private void TakePack(HttpForm.ResultData data)
	{
		if (data.Succeed)
		{
			Switch(langDownloadUrl_, (byte[])data.Get("pack"));
			return;
		}
		form.Reopen(MODE_DOWNLOAD);
		form.ShowError(data.Error);
	}
}
