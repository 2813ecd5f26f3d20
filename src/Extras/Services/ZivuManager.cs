using System;
using java.io;
using java.util;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.system;

/// <summary>Opens the chat and the rankings of the players' club. A game that offers them derives its own from it.</summary>
public abstract class ZivuManager
{
	public const int TYPE_CHAT = 0;
	public const int TYPE_RANKING = 1;

	/// <summary>Whoever derives from this class sets it.</summary>
	protected static ZivuManager instance_;

	private readonly string country_ = JLocale.GetDefault().GetCountry();

	/// <summary>Null before there is one.</summary>
	public static ZivuManager GetInstance() => instance_;

	/// <summary>The player's scores, for each ranking.</summary>
	public abstract long[][] GetScoreList();

	/// <summary>Does the game offer the club outside Japan?</summary>
	public abstract bool IsGlobal();

	public bool IsEnabled() => IsGlobal() || country_ == "JP";

	/// <summary>Saves the game and opens the club, or its page where there is no application for it.</summary>
	/// <param name="type">One of <c>TYPE_*</c>.</param>
	/// <param name="number">Means something only to the club.</param>
	public void Open(int type, int number)
	{
		if (!IsEnabled())
			return;
		ZorvaBase.GetInstance().SaveAll();
		// Without a key there is no application that could read it.
		string data = Config.PACK_KEY == null ? "" : IntentUtil.PackSendData(WriteSendData(type, number));
		try
		{
			ZorvaPlugin.LaunchZivu(data, type, number);
		}
		catch (Exception e)
		{
			Log.Info("ZivuManager: Open Zivu failed.", e);
		}
	}

	/// <summary>What the club is told.</summary>
	/// <inheritdoc cref="Open"/>
	public byte[] WriteSendData(int type, int number)
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, Config.PID);
		StreamUtil.WriteLong(os, number);
		if (type != TYPE_RANKING)
			return os.ToByteArray();
		long[][] rankings = GetScoreList();
		StreamUtil.WriteInt(os, rankings.Length);
		foreach (long[] scores in rankings)
		{
			StreamUtil.WriteInt(os, scores.Length);
			foreach (long score in scores)
				StreamUtil.WriteLong(os, score);
		}
		return os.ToByteArray();
	}
}
