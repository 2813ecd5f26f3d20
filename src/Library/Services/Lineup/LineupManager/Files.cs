using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system.lineup.ui;

// The list of games and their pictures: as the server has sent them, else as the game came with them.
public partial class LineupManager
{
	private const string ARCHIVE = "lineup.dat";
	private const string FOLDER = "lineup/";
	private const string LIST = "list.bin";

	/// <summary>Tells the server which list the device has.</summary>
	private const string TIME = "update.txt";

	/// <summary>The file that the server has sent; null without one.</summary>
	public static byte[] GetPreferences(string key) => Storage.Read(Storage.MEDIA_DATAFOLDER, FOLDER + key);

	public static void PutPreferences(string key, byte[] data) => Storage.Write(Storage.MEDIA_DATAFOLDER, FOLDER + key, data);

	/// <summary>
	/// Takes the games for the player's language from a packed list, or else those for the next language before it that has some.
	/// A list that makes no sense changes nothing.
	/// </summary>
	public void LoadLineupList(byte[] data) => Try(LIST, () => lineupList_ = ReadList(data));

	/// <summary>The picture of a game, if it is on the device.</summary>
	internal static byte[] ReadImage(LineupData game)
	{
		using JarInflater archive = OpenArchive();
		return archive == null ? null : ReadFile(game.GetFileName(), archive);
	}

	/// <summary>Null for a game that shows no others.</summary>
	private static JarInflater OpenArchive() =>
		Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } data ? new JarInflater(data) : null;

	private static byte[] ReadFile(string name, JarInflater archive) =>
		archive.Exist(name) ? archive.GetData(name) : GetPreferences(name);

	/// <summary>Keeps the server's list, if it has a later one that makes sense.</summary>
	private static void UpdateList(JarInflater archive)
	{
		byte[] time = GetPreferences(TIME) is { Length: > 0 } kept ? kept : archive.Exist(TIME) ? archive.GetData(TIME) : [];
		if (ZorvaBase.GetInstance().ConnectLineupList(JString.New(time)) is not [byte[] list, byte[] newTime, ..])
			return;
		ReadList(list);
		PutPreferences(LIST, list);
		PutPreferences(TIME, newTime);
	}

	/// <returns>False without a list.</returns>
	private bool LoadLineupList(JarInflater archive)
	{
		byte[] list = GetPreferences(LIST) ?? (archive.Exist(LIST) ? archive.GetData(LIST) : null);
		if (list != null)
			LoadLineupList(list);
		return list != null;
	}

	/// <summary>A line is about one game. It has an entry for each language.</summary>
	private static LineupData[] ReadList(byte[] data)
	{
		string package = IApplication.GetCurrentApp().GetPackageName();
		string store = "market://details?id=<0>&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3D"
			+ $"{package[(package.LastIndexOf('.') + 1)..]}_title%26utm_campaign%3Dbanner";
		List<LineupData>[] languages = [];
		foreach (string line in Encoding.UTF8.GetString(Compressor.Expand(data)).Trim().Split('\n'))
		{
			string[] cells = line.Split('\t', StringSplitOptions.TrimEntries);
			int id = int.Parse(cells[0]);
			for (int language = 0; language < cells.Length - 1; language++)
			{
				if (language == languages.Length)
					languages = [.. languages, []];
				LineupData game = new();
				game.Load(id, cells[language + 1]);
				game.CompleteUrl(store);
				if (game.GetRatio() > 0)
					languages[language].Add(game);
			}
		}
		return [.. languages.Take(Language.Get() + 1).LastOrDefault(games => games.Count > 0, [])];
	}

	private static void FetchImage(LineupData game, JarInflater archive)
	{
		if (game.GetImage() != null)
			return;
		string name = game.GetFileName();
		byte[] data = ReadFile(name, archive);
		if (data != null)
		{
			game.LoadImage(data);
			return;
		}
		if (ZorvaBase.GetInstance().ConnectLineupImage(name) is not [byte[] sent, ..])
			return;
		game.LoadImage(sent);
		PutPreferences(name, sent);
	}
}
