using System;
using System.Linq;
using System.Text.RegularExpressions;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace zorva.vessa.system.lineup.ui;

/// <summary>One of the maker's other games, as it is shown to players of this one.</summary>
public partial class LineupData
{
	/// <summary>The counts are saved for so many product numbers.</summary>
	private const int GAMES_MAX = short.MaxValue;

	/// <summary>Means the usual weight.</summary>
	private const int DEFAULT = -1;

	private int gameId_;
	private string explain_;
	private string url_;

	/// <summary>Tells the picture from others of the game; may be empty.</summary>
	private string file_;
	private int priority_;

	/// <summary>First the usual weight, then those for the games that show it, by their product numbers.</summary>
	private (int Game, int Weight)[] ratio_;

	/// <summary>Null until it is shown.</summary>
	private Image image_;

	/// <summary>The game's product number.</summary>
	public int GetGameId() => gameId_;

	public string GetExplain() => explain_;

	/// <summary>Where the player gets it.</summary>
	public string GetURL() => url_;

	/// <summary>From 1 on it comes before others until the player has seen it.</summary>
	public int GetPriority() => priority_;

	public Image GetImage() => image_;

	/// <summary>The name of the picture's file.</summary>
	public string GetFileName() => $"gm{gameId_}{file_}.png";

	/// <summary>Reads what the server tells. It throws for what makes no sense.</summary>
	/// <param name="src">Explanation, link, the end of the picture's name, priority and weights, with "@" between them.</param>
	public void Load(int gameId, string src)
	{
		string[] fields = src.Split('@', StringSplitOptions.TrimEntries);
		if (gameId is < 0 or >= GAMES_MAX || !FileEnd().IsMatch(fields[2]))
			throw new FormatException($"The lineup has a game {gameId} with the picture \"{fields[2]}\"");
		(gameId_, explain_, url_, file_) = (gameId, fields[0], fields[1], fields[2]);
		priority_ = int.Parse(fields[3]);
		ratio_ = Array.ConvertAll(fields[4].Split('&'), pair => (int.Parse(pair.Split(',')[0]), int.Parse(pair.Split(',')[1])));
	}

	/// <summary>How often it is shown, compared with others; not at all if that isn't above 0.</summary>
	public int GetRatio()
	{
		if (explain_ == "" || url_ == "" || gameId_ == Config.PID)
			return 0;
		if (!ZorvaBase.GetInstance().GetAppList(true, true).Any(game => game.Pid == gameId_))
			return 0;
		foreach ((int game, int weight) in ratio_.Skip(1))
		{
			if (game == Config.PID && weight != DEFAULT)
				return weight;
		}
		return Math.Max(ratio_[0].Weight, 0);
	}

	/// <summary>Loads the picture from the device, if it is there.</summary>
	/// <returns>Has the game its picture now?</returns>
	public bool LoadImage() => image_ != null || LineupManager.ReadImage(this) is { } data && LoadImage(data);

	public void UnloadImage()
	{
		image_?.Dispose();
		image_ = null;
	}

	internal bool LoadImage(byte[] data)
	{
		image_ ??= Image.Load(data, Image.Format.Default, Image.Filter.Default);
		return image_ != null;
	}

	/// <summary>The link is a web address, or else the name of a package in the store.</summary>
	/// <param name="store">The address of such a package, with a slot for its name.</param>
	internal void CompleteUrl(string store)
	{
		if (url_ != "" && WebAddress.Check(url_) == null)
			url_ = store.Replace("<0>", url_);
	}

	[GeneratedRegex(@"^[a-zA-Z0-9_-]{0,64}\z")]
	private static partial Regex FileEnd();
}
