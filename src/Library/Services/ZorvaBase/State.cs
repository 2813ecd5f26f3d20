using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// What is saved of the service: one part with the system's record, and one with each game.
public abstract partial class ZorvaBase
{
	private const byte STATE_VERSION = 1;

	/// <summary>The bits of a game. The others belong to the system.</summary>
	private const int GAME_FLAGS = unchecked((int)0xFFFF0000);

	/// <summary>When the player's purchases were last told to the server, in milliseconds of the trusted clock.</summary>
	private long lastCoinTime_;

	/// <summary>Starts so far.</summary>
	private int startCount_;
	private int flag_;

	/// <summary>Means nothing, but stays as it was loaded.</summary>
	private long carriedLong_;
	private volatile bool isPlaying_;

	/// <summary>How often the service has been set up.</summary>
	public int GetStartCount() => startCount_;

	/// <param name="bit">One bit or several. Those above the lowest 16 are kept with the game.</param>
	public void On(int bit) => flag_ |= bit;

	/// <inheritdoc cref="On"/>
	public void Off(int bit) => flag_ &= ~bit;

	/// <summary>Is any of the bits on?</summary>
	public bool Check(int bit) => (flag_ & bit) != 0;

	/// <summary>What the system's record keeps; empty before <see cref="Init"/>.</summary>
	public byte[] Write()
	{
		if (!init_)
			return [];
		ByteArrayOutputStream os = new();
		StreamUtil.WriteByte(os, STATE_VERSION);
		StreamUtil.WriteString(os, userId_);
		StreamUtil.WriteString(os, friendId_);
		StreamUtil.WriteByte(os, (sbyte)accountType_);
		StreamUtil.WriteInt(os, startCount_);
		StreamUtil.WriteLong(os, carriedLong_);
		StreamUtil.WriteInt(os, flag_ & ~GAME_FLAGS);
		StreamUtil.WriteLong(os, lastCoinTime_);
		lock (stateLock_)
		{
			WriteCounters(os, accessCounter_);
			WriteCounters(os, userCounter_);
			StreamUtil.WriteInt(os, connectTaskList_.Count);
			foreach (ConnectTask task in connectTaskList_)
				task.Serialize(os);
		}
		OnWrite(os);
		return os.ToByteArray();
	}

	/// <summary>What a saved game keeps.</summary>
	public byte[] WriteGame()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, flag_ & GAME_FLAGS);
		OnWriteGame(os);
		return os.ToByteArray();
	}

	/// <param name="take">Does the new game take over something of the last?</param>
	public void NewGame(bool take)
	{
		flag_ &= ~GAME_FLAGS;
		OnNewGame(take);
		GetInstance().SetGameState(true);
	}

	/// <summary>Takes over what a saved game kept. The game can do without it if it is damaged.</summary>
	/// <param name="data">May be null or empty.</param>
	public void LoadGame(byte[] data)
	{
		if (data is { Length: > 0 })
		{
			try
			{
				using ByteArrayInputStream stream = new(data);
				flag_ = StreamUtil.ReadInt(stream) & GAME_FLAGS | flag_ & ~GAME_FLAGS;
				OnLoadGame(stream);
			}
			catch (Exception e)
			{
				Log.Error("ZorvaBase.LoadGame", e);
				NewGame(false);
			}
		}
		GetInstance().SetGameState(true);
	}

	/// <summary>Notes whether a game is being played. While one is, the device shows no messages of it.</summary>
	public void SetGameState(bool playing)
	{
		if (playing == isPlaying_)
			return;
		isPlaying_ = playing;
		if (playing)
			NotifyManager.GetInstance()?.DoCancel();
		else
			NotifyManager.GetInstance()?.DoNotify();
	}

	public bool IsGamePlaying() => isPlaying_;

	/// <summary>
	/// Takes over a saved state. The service can do without what is damaged, since the player's games aren't in it.
	/// </summary>
	/// <param name="data">What <see cref="Write"/> returned; null or empty changes nothing.</param>
	private void Load(byte[] data)
	{
		if (data is null or [])
			return;
		using ByteArrayInputStream stream = new(data);
		bool complete = false;
		try
		{
			ReadState(stream);
			complete = true;
			OnLoad(stream);
		}
		catch (Exception e)
		{
			Log.Error("ZorvaBase.Load", e);
			if (!complete)
				Forget();
			PrepareSteps();
		}
	}

	private void ReadState(InputStream stream)
	{
		int version = StreamUtil.ReadByte(stream);
		userId_ = StreamUtil.ReadString(stream) ?? "";
		friendId_ = StreamUtil.ReadString(stream) ?? "";
		accountType_ = StreamUtil.ReadByte(stream);
		startCount_ = StreamUtil.ReadInt(stream);
		carriedLong_ = StreamUtil.ReadLong(stream);
		flag_ = StreamUtil.ReadInt(stream);
		if (version > 0)
			lastCoinTime_ = StreamUtil.ReadLong(stream);
		lock (stateLock_)
		{
			ReadCounters(stream, accessCounter_);
			ReadCounters(stream, userCounter_);
			connectTaskList_.Clear();
			for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
				connectTaskList_.Add(new ConnectTask(stream));
		}
	}

	/// <summary>Begins like a service that has never been saved.</summary>
	private void Forget()
	{
		(userId_, friendId_, accountType_, startCount_, carriedLong_, flag_, lastCoinTime_) = ("", "", ACCOUNT_UNKNOWN, 0, 0, 0, 0);
		lock (stateLock_)
		{
			accessCounter_.Clear();
			userCounter_.Clear();
			connectTaskList_.Clear();
		}
	}

	private static void WriteCounters(OutputStream os, List<AccessCount> counters)
	{
		StreamUtil.WriteByte(os, (sbyte)counters.Count);
		foreach (AccessCount counter in counters)
		{
			StreamUtil.WriteString(os, counter.name_);
			StreamUtil.WriteLong(os, counter.value_);
		}
	}

	private static void ReadCounters(InputStream stream, List<AccessCount> counters)
	{
		counters.Clear();
		for (int count = StreamUtil.ReadByte(stream); count > 0; count--)
			counters.Add(new AccessCount(StreamUtil.ReadString(stream), StreamUtil.ReadLong(stream)));
	}
}
