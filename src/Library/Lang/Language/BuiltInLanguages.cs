using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// What the library knows of languages beside its tables in Japanese and English.
public static partial class Language
{
	/// <summary>Holds a numbered list of texts for each language, "ja.csv" and so on. A number means the same text in all.</summary>
	private const string BUILTIN_PACKS = "langpack.dat";

	private const int CHINESE = 2;
	private const int TRADITIONAL_CHINESE = 3;
	private const int KOREAN = 4;
	private const int THAI = 5;

	/// <summary>What a language calls itself, by columns.</summary>
	private static readonly string[] TITLES = ["日本語", "English", "中文(简体)", "中文(繁體)", "한국어"];

	private static readonly string[] CONSOLE_CODES = ["ja", "en", "zh-cn", "zh", "ko", "th"];

	/// <summary>Japanese, English, simplified and traditional Chinese, Korean, Thai. Where a row ends early, the English serves.</summary>
	internal static readonly string[][] BUILTIN_MULTI_LANG_TABLE =
	[
		["広告まで <0>秒", "Ad in <0> sec.", "广告播放前 <0>秒", "廣告播放前 <0>秒", "광고까지 <0>초"],
		[
			"アプリ情報>権限から権限を許可して頂く必要があります。",
			"Permission is needed by going to App info> Permissions.",
			"需要从应用信息>权限管理中开启权限。",
			"需要從應用程式咨詢>權限管理中開啟權限。",
			"앱 정보>권한 에서 권한을 허가해 주십시오.",
		],
		[
			"スクリーンショットを端末へ保存する為に次の画面でストレージ権限を許可してください。",
			"In order to save the screenshot to your device, please allow storage permission on the next screen.",
		],
		["広告読み込み中", "Loading Advert"],
		["データ受信", "Recieve Data"],
		["ｺｰﾄﾞ入力", "Enter Code"],
		[
			"最終更新[<0>]<br>ゾルバアカウントに紐づいたデータが見つかりました。<br>このデータで復元しますか?",
			"Last updated <0><br> We've found data associated with your Zorva's account. <br> Do you want to restore with this data?",
		],
		["ゾルバハブの<br>フレンドから探す", "Find from<br>ZorvaHub's friend."],
		["ﾊｲｽｺｱ", "High Score", "纪录", "最高得分", "최고 점수", "คะแนนสูงสุด"],
		["ロードに失敗しました<br>１つ前のデータへ戻しますか？", "Load failed. Return to previous data?"],
	];

	/// <summary>The usual name of a language, or null.</summary>
	public static string GetTitle(string code) => TITLES.ElementAtOrDefault(FindColumn(code));

	/// <summary>What texts are in another language, as far as the library's built-in packs know.</summary>
	/// <param name="code">Such as "ko-KR".</param>
	/// <param name="jp">Are the texts given in Japanese, or else in English?</param>
	public static Dictionary<string, string> GetBuiltInLanguagePack(string code, bool jp = true)
	{
		byte[] archive = Storage.Read(Storage.MEDIA_RESOURCE, BUILTIN_PACKS);
		if (archive == null)
			return [];
		using JarInflater jar = new(archive);
		code = code.ToLowerCase();
		string member = (code == "zh" ? "zh-tw" : code) + ".csv";
		SortedDictionary<int, string> translations = ReadNumberedTexts(jar, jar.Exist(member) ? member : code.Split('-')[0] + ".csv");
		Dictionary<string, string> pack = [];
		foreach ((int number, string text) in ReadNumberedTexts(jar, jp ? "ja.csv" : "en.csv"))
		{
			if (translations.TryGetValue(number, out string translation))
				pack[text] = translation;
		}
		return pack;
	}

	internal static Dictionary<string, string> MakeBuiltInMultiLangTable()
	{
		int column = GetColumn();
		if (column == JAPANESE)
			return [];
		Dictionary<string, string> table = BUILTIN_MULTI_LANG_TABLE.ToDictionary(
			row => row[JAPANESE],
			row => row[column < row.Length ? column : ENGLISH]);
		foreach ((string text, string translation) in GetBuiltInLanguagePack(GetLanguageCode()))
			table[text] = translation;
		return table;
	}

	/// <summary>What a console says in other words, which developers can try here: pairs of lines.</summary>
	internal static Dictionary<string, string> MakeConsoleTable()
	{
		bool console = Config.VESSA_EDITOR && Machine.Current.Preferences.GetText("JOYSTICK_EMULATION") == "joystick";
		byte[] file = console ? Storage.Read(Storage.MEDIA_RESOURCE, $"console_{CONSOLE_CODES[GetColumn()]}.txt") : null;
		if (file == null)
			return [];
		string[] lines =
		[
			.. StringUtil.GetString(file).Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
				.Where(line => !line.StartsWith("//", StringComparison.Ordinal))
				.Select(line => line[GetPosition(line).Length..]),
		];
		Dictionary<string, string> table = [];
		for (int i = 0; i + 1 < lines.Length; i += 2)
			table[lines[i]] = lines[i + 1];
		return table;
	}

	/// <summary>The column of the language in use.</summary>
	private static int GetColumn() => FindColumn(GetLanguageCode()) is >= 0 and int column ? column : Japanese() ? JAPANESE : ENGLISH;

	/// <summary>-1 for a language that has none.</summary>
	private static int FindColumn(string code) => code.ToLowerCase() switch
	{
		['j', 'a', ..] => JAPANESE,
		"en" or "en-us" => ENGLISH,
		['z', 'h', '-', 'c', 'n', ..] or ['z', 'h', '-', 's', 'g', ..] => CHINESE,
		['z', 'h', ..] => TRADITIONAL_CHINESE,
		['k', 'o', ..] => KOREAN,
		['t', 'h', ..] => THAI,
		_ => -1,
	};

	/// <summary>Reads lines of a number and a text. Either may stand in quotes.</summary>
	private static SortedDictionary<int, string> ReadNumberedTexts(JarInflater jar, string name)
	{
		SortedDictionary<int, string> texts = [];
		foreach (string line in StringUtil.LoadStringArray(jar, name) ?? [])
		{
			string[] fields = line.Split(',', 2);
			if (fields.Length == 2 && int.TryParse(fields[0].Trim('"'), out int number))
				texts[number] = fields[1].Trim('"');
		}
		return texts;
	}
}
