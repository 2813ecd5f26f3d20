using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using java.lang;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The first choice of a language, and the list of those that the player may choose.
public static partial class Language
{
	/// <summary>Was there a language for the device, or did the player choose one himself? Else the next start looks again.</summary>
	private const string PREF_LANG_MATCH = "_language_pack_match";

	/// <summary>The device's locale at the last start.</summary>
	private const string PREF_LAST_LOCALE = "_language_pack_locale";

	private const string FORMAT_FILE = "language_pack_format.txt";

	private static LanguageConfig langConfig_;

	// Title, name for SetLanguagePack, and code.
	private static string[][] systemLangPackFiles_;
	private static string[][] disableLangPackFiles_;

	/// <summary>Was <see cref="PACK_ARCHIVE"/> there and whole?</summary>
	public static bool HasPackArchive { get; private set; }

	/// <summary>The languages to choose from, best first: title, name for <see cref="SetLanguagePack"/>, and code.</summary>
	public static string[][] GetSystemLanguagePackFiles() => systemLangPackFiles_;

	/// <summary>What the player may do with the language in use. Comes after <see cref="Init"/>.</summary>
	public static LanguageConfig.Settings GetSettings() => langConfig_.GetLanguageSettings(GetLanguageCode());

	/// <summary>May the player switch to another language?</summary>
	public static bool IsLanguageSwitch() => GetSettings().Check(LanguageConfig.Flag.Switch);

	/// <summary>Chooses the language and loads its texts.</summary>
	public static void Init()
	{
		UseResourceLanguage = true;
		if (Config.MULTIPLE_PACKAGE)
		{
			InitStaticFields();
			SetFontScale(Current);
		}
		if (systemLangPackFiles_ == null)
			ListPacks();
		JLocale locale = JLocale.GetDefault();
		ForgetOldChoice(locale);
		PlayerPrefs.SetString(PREF_LAST_LOCALE, locale.ToString());
		if (!PlayerPrefs.HasKey(PREF_LANG_PACK))
			ChoosePack(locale);
		if (Storage.Read(Storage.MEDIA_RESOURCE, FORMAT_FILE) is { } formats)
		{
			CheckDataArchive();
			langPackFormats_ = ReadFormats(formats);
			if (!SetLanguagePack(PlayerPrefs.GetString(PREF_LANG_PACK, null), null, false))
				SetLanguagePack(null, null, true);
		}
		IApplication.GetCurrentApp().Updated += RemoveExpiredTranslateCache;
		CheckNewLanguage();
		if ((Config.DEBUG || ActionReplay.Mode != ActionReplay.Modes.None) && PlayerPrefs.GetString("DEVCMD_FORCE_TRANSLATION") == "on")
			StartForceTranslation();
	}

	/// <summary>Without it no language can be loaded, and no game either. The player's choice stays for when it is mended.</summary>
	private static void CheckDataArchive()
	{
		try
		{
			new JarInflater(ReadResource(DATA_ARCHIVE), DATA_ARCHIVE).Close();
		}
		catch (Exception e) when (e is IOException or InvalidDataException)
		{
			throw new PackageException(DATA_ARCHIVE, e);
		}
	}

	private static void RemoveExpiredTranslateCache(object sender, EventArgs e)
	{
		current_.RemoveExpiredCache();
		chanakyaCacheTable_.RemoveExpired();
	}

	/// <summary>Lists the built-in languages and the archive's packs, with those apart that are switched off.</summary>
	private static void ListPacks()
	{
		byte[] archive = Storage.Read(Storage.MEDIA_RESOURCE, PACK_ARCHIVE);
		langConfig_ = new LanguageConfig { enable_ = archive != null };
		List<string[]> rows = [["日本語", ZORVA_JAPANESE, CODE_JAPANESE], ["English", ZORVA_ENGLISH, CODE_ENGLISH]];
		if (archive != null)
			ReadPackArchive(archive, rows);
		(string[] Row, LanguageConfig.Settings Settings)[] packs =
		[
			.. rows.Select(row => (row, GetPackSettings(row[2]))).OrderByDescending(pack => pack.Item2.priority_),
		];
		ILookup<bool, string[]> disabled = packs.ToLookup(pack => pack.Settings.Check(LanguageConfig.Flag.Disable), pack => pack.Row);
		systemLangPackFiles_ = [.. disabled[false]];
		disableLangPackFiles_ = [.. disabled[true]];
		foreach (string[] row in systemLangPackFiles_)
		{
			LanguageConfig.Settings settings = langConfig_.GetLanguageSettings(row[2]);
			langConfig_.switchable_ |= settings.Check(LanguageConfig.Flag.Switch);
			langConfig_.creatable_ |= settings.Check(LanguageConfig.Flag.Create);
		}
	}

	/// <summary>Reads the settings, and adds the packs to the rows. What is damaged is left out.</summary>
	private static void ReadPackArchive(byte[] archive, List<string[]> rows)
	{
		const string SETTINGS = "config.inf";
		Try(PACK_ARCHIVE, () =>
		{
			using JarInflater jar = new(archive, PACK_ARCHIVE);
			HasPackArchive = true;
			if (jar.Exist(SETTINGS))
				Try(SETTINGS, () => langConfig_.Load(jar.GetData(SETTINGS)));
			Dictionary<string, string[]> known = [];
			foreach (string file in jar.GetFiles().Where(file => !file.Contains('/') && file.EndsWith(".csv", StringComparison.Ordinal)))
				Try(file, () => AddPack(file, GetLanguagePackInfo(jar.GetData(file)), known, rows));
		});

		static void Try(string name, Action read)
		{
			try
			{
				read();
			}
			catch (Exception e)
			{
				Log.Error(name, e);
				if (Config.PRINT)
					ShowFailure(e);
			}
		}
	}

	/// <summary>A pack may come in two files: one with what was translated for it, and a copy with what other packs had already.</summary>
	private static void AddPack(string file, LanguagePackInfo info, Dictionary<string, string[]> known, List<string[]> rows)
	{
		string key = $"{info.Title}.{info.Code}.{info.Author}";
		if (known.TryGetValue(key, out string[] row))
			row[1] = file.Contains("(cpy)") ? $"{row[1]},{file}" : $"{file},{row[1]}";
		else
			rows.Add(known[key] = [info.Title, file, info.Code]);
	}

	private static LanguageConfig.Settings GetPackSettings(string code)
	{
		LanguageConfig.Settings settings = langConfig_.GetLanguageSettings(code);
		bool enabled = GetLanguage(code) switch
		{
			Languages.Chinese => Config.LANG_CN_ENABLE,
			Languages.TraditionalChinese => Config.LANG_TW_ENABLE,
			Languages.Korean => Config.LANG_KR_ENABLE,
			Languages.Thai => Config.LANG_TH_ENABLE,
			Languages.French => Config.LANG_FR_ENABLE,
			Languages.German => Config.LANG_DE_ENABLE,
			Languages.Italian => Config.LANG_IT_ENABLE,
			Languages.Spanish => Config.LANG_ES_ENABLE,
			Languages.Portuguese => Config.LANG_PT_ENABLE,
			Languages.Russian => Config.LANG_RU_ENABLE,
			Languages.Arabic => Config.LANG_AR_ENABLE,
			Languages.Hindi => Config.LANG_HI_ENABLE,
			Languages.Turkish => Config.LANG_TR_ENABLE,
			_ => true,
		};
		if (!enabled)
			settings.flag_ |= LanguageConfig.Flag.Disable;
		return settings;
	}

	/// <summary>Drops a saved choice that was made for another device or is no longer offered, or for want of a better one.</summary>
	private static void ForgetOldChoice(JLocale locale)
	{
		string saved = PlayerPrefs.GetString(PREF_LANG_PACK);
		bool stopgap = PlayerPrefs.GetInt(PREF_LANG_MATCH) == 0 && (saved == "" || saved.StartsWith('*'));
		if (!langConfig_.switchable_
			|| stopgap
			|| PlayerPrefs.GetString(PREF_LAST_LOCALE) != locale.ToString()
			|| disableLangPackFiles_.Any(row => row[1] == saved))
		{
			PlayerPrefs.DeleteKey(PREF_LANG_PACK);
		}
	}

	/// <summary>Chooses the language of the device, or else the first that is offered.</summary>
	private static void ChoosePack(JLocale locale)
	{
		string language = locale.GetLanguage().ToLowerCase();
		string code = $"{language}-{locale.GetCountry().ToLowerCase()}";
		code = NEIGHBOURS.GetValueOrDefault(code, code);
		string[][] rows = [.. systemLangPackFiles_.Where(row => Config.LANGUAGE != ENGLISH || language != "ja")];
		string[] match = Array.FindLast(rows, row => row[2].EqualsIgnoreCase(code))
			?? Array.FindLast(rows, row => row[2].Split('-')[0].EqualsIgnoreCase(language));
		PlayerPrefs.SetInt(PREF_LANG_MATCH, match != null ? 1 : 0);
		if ((match ?? systemLangPackFiles_.FirstOrDefault()) is { } row)
			PlayerPrefs.SetString(PREF_LANG_PACK, row[1]);
	}

	/// <summary>Reads lines of a file's name and the codes of what parts its lines and its cells.</summary>
	private static Dictionary<string, LangPackFormat> ReadFormats(byte[] file)
	{
		Dictionary<string, LangPackFormat> formats = [];
		foreach (string line in StringUtil.GetString(file).Split('\n'))
		{
			string[] fields = line.Split(',');
			if (fields.Length == 3 && int.TryParse(fields[1], out int lineCode) && int.TryParse(fields[2], out int segCode))
				formats[fields[0].ToLowerCase()] = new LangPackFormat((char)lineCode, (char)segCode);
		}
		return formats;
	}
}
