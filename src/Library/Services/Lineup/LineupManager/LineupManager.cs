using System;
using System.Linq;
using java.io;
using java.lang;
using java.util;
using zorva.vessa.util;

namespace zorva.vessa.system.lineup.ui;

/// <summary>
/// Chooses which of the maker's other games the player is shown, and keeps count of how often. A game that wants it brings the
/// archive "lineup.dat", whose list and pictures count until the server has sent newer ones. The game derives its own from it.
/// </summary>
public partial class LineupManager
{
	/// <summary>By how much the weight of an important game rises that the player hasn't seen yet.</summary>
	private const long PRIORITY = 10_000_000;

	/// <summary>Whoever derives from this class sets it.</summary>
	protected static LineupManager instance_;

	/// <summary>How often each game was shown, by its product number.</summary>
	private int[] showCount_ = [];

	/// <summary>The games that can be shown.</summary>
	private LineupData[] lineupList_ = [];

	/// <summary>The games that were chosen to be shown.</summary>
	private LineupData[] showLineups_ = [];

	/// <summary>Null before there is one.</summary>
	public static LineupManager GetInstance() => instance_;

	/// <summary>Is there something to show?</summary>
	public bool CheckShowableLineup() => showLineups_.Length > 0;

	/// <summary>The games to show, with their pictures.</summary>
	public LineupData[] GetShowableLineups() => showLineups_;

	/// <summary>All that could be shown, by what is on the device.</summary>
	public LineupData[] GetLineups()
	{
		if (lineupList_.Length == 0 && OpenArchive() is { } archive)
		{
			using (archive)
				LoadLineupList(archive);
		}
		return lineupList_;
	}

	/// <summary>Asks the server for news and chooses some games. That takes its time, so it has a thread beside the main one.</summary>
	/// <param name="num">If there are fewer, what was chosen before stays.</param>
	public void Start(int num) => Try("lineup", () =>
	{
		using JarInflater archive = OpenArchive();
		if (archive == null)
			return;
		Try("lineup", () => UpdateList(archive));
		if (!LoadLineupList(archive))
			return;
		if (lineupList_.Length > 0)
			Array.Resize(ref showCount_, Math.Max(showCount_.Length, lineupList_.Max(game => game.GetGameId()) + 1));
		LineupData[] chosen = Choose(num, archive);
		if (chosen.Length < num)
		{
			UnloadImage();
			return;
		}
		showLineups_ = chosen;
		foreach (LineupData game in chosen)
			showCount_[game.GetGameId()]++;
	});

	public void UnloadImage()
	{
		foreach (LineupData game in lineupList_)
			game.UnloadImage();
	}

	/// <summary>Takes over what <see cref="Write"/> returned.</summary>
	public void Load(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		int[] counts = new int[StreamUtil.ReadShort(stream)];
		for (int i = 0; i < counts.Length; i++)
			counts[i] = StreamUtil.ReadUnsignedByte(stream);
		showCount_ = counts;
	}

	/// <summary>What the system's record keeps. A count ends at 255 there.</summary>
	public byte[] Write()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteShort(os, (short)showCount_.Length);
		foreach (int count in showCount_)
			StreamUtil.WriteByte(os, (byte)Math.Min(count, byte.MaxValue));
		return os.ToByteArray();
	}

	/// <summary>Draws lots, each game at most once. One without a picture isn't shown.</summary>
	private LineupData[] Choose(int num, JarInflater archive)
	{
		long[] weights = Array.ConvertAll(lineupList_, GetWeight);
		JRandom random = new(JSystem.CurrentTimeMillis());
		LineupData[] chosen = [];
		while (chosen.Length < num && weights.Sum() is > 0 and long total)
		{
			long lot = random.NextLong() % total;
			int index = Array.FindIndex(weights, weight => (lot -= weight) < 0);
			weights[index] = 0;
			LineupData game = lineupList_[index];
			Try(game.GetFileName(), () => FetchImage(game, archive));
			if (game.GetImage() != null)
				chosen = [.. chosen, game];
		}
		return chosen;
	}

	private long GetWeight(LineupData game) =>
		game.GetRatio() + (game.GetPriority() > 0 && showCount_[game.GetGameId()] == 0 ? PRIORITY : 0);

	/// <summary>No game needs the lineup, so whatever goes wrong is only logged.</summary>
	private static void Try(string what, Action action)
	{
		try
		{
			action();
		}
		catch (Exception e)
		{
			Log.Info(what, e);
		}
	}
}
