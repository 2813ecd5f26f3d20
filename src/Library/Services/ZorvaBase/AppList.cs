using System;
using System.Linq;
using java.io;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// The list of the maker's games. A game may come with one; each start asks for a newer one, which is kept for the next.
public abstract partial class ZorvaBase
{
	private const string APPLIST_RESOURCE = "applist.txt";
	private const string APPLIST_FILE = "app/list.bin";

	/// <summary>Only ever replaced as a whole, so any thread may read it.</summary>
	private GameAppli[] appList_ = [];

	/// <summary>A later list has a higher one.</summary>
	private int appListDate_;

	/// <summary>The numbers by which the first row of the list names its columns. There may be others.</summary>
	private enum AppColumns
	{
		Pid = 0,
		Language = 1,
		Name = 2,
		AndPkg = 10,
		AndPrice = 11,
		AndDate = 12,
		IOSId = 20,
		IOSPrice = 21,
		IOSDate = 22,
		IOSPkg = 23,
		End = 50,
	}

	/// <summary>Reads a list: its date, then a text of rows with commas between their cells.</summary>
	/// <param name="date">-1 for empty data.</param>
	public static GameAppli[] LoadAppList(byte[] data, out int date)
	{
		date = -1;
		if (data.Length == 0)
			return [];
		using ByteArrayInputStream stream = new(data);
		date = StreamUtil.ReadInt(stream);
		string[][] rows = Array.ConvertAll(StreamUtil.ReadString(stream).Split('\n'), row => row.Split(','));
		int?[] places = new int?[(int)AppColumns.End];
		for (int i = 0; i < rows[0].Length; i++)
			places[int.Parse(rows[0][i])] = i;
		return Array.ConvertAll(rows[1..], row => ReadAppli(row, places));
	}

	/// <summary>Takes the newest of the lists that are on the device and can be read.</summary>
	public void LoadAppList()
	{
		TakeAppList(Storage.MEDIA_RESOURCE, APPLIST_RESOURCE);
		TakeAppList(Storage.MEDIA_DATAFOLDER, APPLIST_FILE);
	}

	/// <param name="languageOnly">Leave out those in the other of the two languages?</param>
	/// <param name="releaseOnly">Leave out those that the player's store doesn't have?</param>
	public GameAppli[] GetAppList(bool languageOnly, bool releaseOnly)
	{
		if (appList_.Length == 0)
			LoadAppList();
		string language = !languageOnly ? null : Language.Japanese() ? "ja" : Language.English() ? "en" : null;
		return
		[
			.. appList_
				.Where(game => language == null || string.IsNullOrEmpty(game.Language) || game.Language == language)
				.Where(game => !releaseOnly || IsInStore(game)),
		];
	}

	/// <summary>Asks for a later list than that of a date.</summary>
	/// <returns>Null if there is none, or if the game doesn't ask.</returns>
	public byte[] ConnectAppList(int localFileDate)
	{
		if (OfflineMode || !IsUpdateAppList)
			return null;
		byte[] list = Connect($"{GetCommonUrl("com/cgi/appli.php")}?mode=update&date={localFileDate}");
		return list.Length > 0 ? list : null;
	}

	private static GameAppli ReadAppli(string[] row, int?[] places)
	{
		return new GameAppli(
			Number(AppColumns.Pid), Text(AppColumns.Language)?.Trim().ToLowerInvariant(), Text(AppColumns.Name),
			Text(AppColumns.AndPkg), Number(AppColumns.AndPrice), Date(AppColumns.AndDate),
			Text(AppColumns.IOSPkg), Text(AppColumns.IOSId), Number(AppColumns.IOSPrice), Date(AppColumns.IOSDate));

		string Text(AppColumns column) => places[(int)column] is { } place ? row[place] : null;

		int Number(AppColumns column) => Text(column) is { } text ? int.Parse(text) : 0;

		int Date(AppColumns column)
		{
			long date = Text(column) is { } text ? long.Parse(text) : GameAppli.UNRELEASED;
			return date < GameAppli.UNRELEASED ? 0 : (int)date;
		}
	}

	private static bool IsInStore(GameAppli game) => Config.APPLI_TYPE switch
	{
		Config.APPLITYPE_ANDROID => game.IsReleaseAndroid(),
		Config.APPLITYPE_IPHONE => game.IsReleaseIOS(),
		Config.APPLITYPE_STEAM => false,
		_ => true,
	};

	private void TakeAppList(int media, string file)
	{
		try
		{
			if (!Storage.Exists(media, file))
				return;
			byte[] data = Storage.Read(media, file);
			if (media == Storage.MEDIA_DATAFOLDER)
				Encrypter.Decode(data);
			GameAppli[] list = LoadAppList(data, out int date);
			if (date > appListDate_)
				(appList_, appListDate_) = (list, date);
		}
		catch (Exception e)
		{
			Log.Info(file, e);
		}
	}

	/// <summary>A game can do with the list that it has, whatever goes wrong.</summary>
	private void UpdateAppList()
	{
		try
		{
			if (ConnectAppList(appListDate_) is not { } data)
				return;
			appList_ = LoadAppList(data, out int date);
			appListDate_ = date;
			Encrypter.Encode(data);
			Storage.Write(Storage.MEDIA_DATAFOLDER, APPLIST_FILE, data);
		}
		catch (Exception e)
		{
			Log.Info("ConnectAppList", e);
		}
	}
}
