using System;
using System.IO;
using System.Text.RegularExpressions;
using java.lang;
using java.net;
using zorva.vessa.analytics;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// From one language to another.
public static partial class Language
{
	/// <summary>The built-in languages among the names of packs.</summary>
	public const string ZORVA_JAPANESE = "*Japanese";
	public const string ZORVA_ENGLISH = "*English";

	/// <summary>The player's own pack, in the folder of his files.</summary>
	public const string CUSTOM_LANG_FILE = "_custom_lang_pack.csv";

	/// <summary>The game's packs, and which languages may be chosen.</summary>
	public const string PACK_ARCHIVE = "language.dat";

	private const string PREF_LANG_PACK = "_language_pack";

	/// <summary>Where the custom pack came from, and whether it may be shared.</summary>
	private const string PREF_CUSTOM_LANG_LOCATION = "_language_pack_location";
	private const string PREF_CUSTOM_LANG_SEND = "_language_pack_send";

	/// <summary>The analytics account that counts languages.</summary>
	private const string TRACKING_ID = "language";

	/// <summary>What <see cref="SetLanguagePack"/> was last asked for.</summary>
	public static string GetLanguagePackFile() => Current.langPackFile_;

	/// <summary>Where packaged files for the pack in use lie, best place first; null without a pack.</summary>
	public static string[] GetLanguagePackFolders() => Current.langPackFolders_;

	/// <summary>Where the player's own pack came from; null without one.</summary>
	public static string GetCustomLanguagePackLocation() => PlayerPrefs.GetString(PREF_CUSTOM_LANG_LOCATION, null);

	/// <summary>Switches to another language. What fails leaves the one in use as it is.</summary>
	/// <param name="file">
	/// A built-in language, a pack of the game, two packs of one language with a comma between them, or the place where the
	/// player's own pack came from. Null or "" for the device's language.
	/// </param>
	/// <param name="data">The pack, if it isn't stored yet.</param>
	/// <param name="save">Keep the choice for the next start?</param>
	/// <returns>Is the new language in use?</returns>
	public static bool SetLanguagePack(string file, byte[] data, bool save)
	{
		Log.Info($"SetLanguagePack[{file}]");
		bool builtIn = file is ZORVA_JAPANESE or ZORVA_ENGLISH;
		bool custom = !builtIn && !string.IsNullOrEmpty(file) && !PackName().IsMatch(file);
		Wording wording;
		try
		{
			byte[] partialData = null;
			if (!builtIn && !string.IsNullOrEmpty(file))
				data ??= custom ? ReadCustomPack() : ReadPacks(file, out partialData);
			wording = LoadLanguagePack(GetPriority(file, data), builtIn ? null : data, partialData, custom);
			wording.langPackFile_ = file;
			if (!custom)
			{
				wording.langPackTitle_ = GetTitle(wording.langPackCode_) ?? wording.langPackTitle_;
				wording.langPackAuthor_ = MAKER;
			}
			if (save)
				SaveChoice(file, custom ? data : null);
		}
		catch (Exception e)
		{
			Log.Error($"SetLanguagePack[{file}]", e);
			if (!string.IsNullOrEmpty(file))
				ShowFailure(e);
			return false;
		}
		current_ = wording;
		SetFontScale(wording);
		TextLayout.ClearCache();
		TrackLanguage(wording, custom);
		if (save)
			AnalyticsTracker.DispatchPageView();
		return true;
	}

	/// <summary>Reads the header of a pack.</summary>
	/// <param name="data">Null for an empty header.</param>
	public static LanguagePackInfo GetLanguagePackInfo(byte[] data)
	{
		if (data == null)
			return new LanguagePackInfo(null, null, null, null, null, null);
		LanguagePackInfo info = ReadPackHeader(JString.New(data));
		if (string.IsNullOrEmpty(info.Code))
			throw new InvalidDataException("The language pack doesn't say which language it has.");
		return info with { Title = GetTitle(info.Code) ?? info.Title, Author = MAKER };
	}

	/// <summary>All packs build on English.</summary>
	private static int GetPriority(string file, byte[] data) => file switch
	{
		ZORVA_JAPANESE => JAPANESE,
		ZORVA_ENGLISH => ENGLISH,
		_ => data != null ? ENGLISH : UNDECIDED,
	};

	private static byte[] ReadCustomPack() => Storage.Read(Storage.MEDIA_DATAFOLDER, CUSTOM_LANG_FILE)
		?? throw new FileNotFoundException("The language pack is missing. Please download it again.", CUSTOM_LANG_FILE);

	/// <param name="files">A pack, perhaps with a comma and a second one behind it.</param>
	/// <param name="partialData">Gets the second pack, or null.</param>
	private static byte[] ReadPacks(string files, out byte[] partialData)
	{
		using JarInflater jar = new(ReadResource(PACK_ARCHIVE));
		string[] names = files.Split(',');
		partialData = names.Length > 1 ? ReadPack(jar, names[1]) : null;
		return ReadPack(jar, names[0]);
	}

	private static byte[] ReadPack(JarInflater jar, string name) =>
		jar.GetData(name) ?? throw new FileNotFoundException($"The language pack {name} is missing.", name);

	/// <param name="file">As in <see cref="SetLanguagePack"/>.</param>
	/// <param name="customData">The player's own pack, or null when he chose another.</param>
	private static void SaveChoice(string file, byte[] customData)
	{
		if (customData != null)
		{
			// He is asked once for each place that packs come from.
			if (PlayerPrefs.GetString(PREF_CUSTOM_LANG_LOCATION) != file)
				PlayerPrefs.SetInt(PREF_CUSTOM_LANG_SEND, AskToShare() ? 1 : 0);
			Storage.Write(Storage.MEDIA_DATAFOLDER, CUSTOM_LANG_FILE, customData);
			PlayerPrefs.SetString(PREF_CUSTOM_LANG_LOCATION, file);
		}
		if (string.IsNullOrEmpty(file))
			PlayerPrefs.DeleteKey(PREF_LANG_PACK);
		else
		{
			PlayerPrefs.SetString(PREF_LANG_PACK, file);
			PlayerPrefs.SetInt(PREF_LANG_MATCH, 1);
		}
		PlayerPrefs.Save();
	}

	private static bool AskToShare()
	{
		Dialog dialog = new(Dialog.DIALOG_YESNO, "Message");
		dialog.SetText("Data downloaded.\nUpload language pack and creator's name to Zorvaware for sharing?\nNo personal data will be sent.");
		return dialog.Show() == Dialog.BUTTON_YES;
	}

	private static void ShowFailure(Exception e)
	{
		Dialog dialog = new(Dialog.DIALOG_INFO, "Error");
		dialog.SetText(e.Message.Trim() is { Length: > 0 } message ? message : "An error has occurred.");
		dialog.Show();
	}

	private static void TrackLanguage(Wording wording, bool custom)
	{
		if (custom && PlayerPrefs.GetInt(PREF_CUSTOM_LANG_SEND) == 1)
			Track(wording.langPackCode_, wording.langPackAuthor_, URLEncoder.Encode(wording.langPackFile_));
		else
			Track(wording.langPackFile_ is ZORVA_JAPANESE or ZORVA_ENGLISH ? wording.langPackFile_ : wording.langPackCode_);

		static void Track(params string[] path) => AnalyticsTracker.TrackPageView(true, TRACKING_ID, path);
	}

	/// <summary>One or two files of the archive of packs.</summary>
	[GeneratedRegex(@"^[a-zA-Z0-9_\-()]+\.csv(,[a-zA-Z0-9_\-()]+\.csv)?\z")]
	internal static partial Regex PackName();
}
