using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.util;

namespace system.friend.ui;

/// <summary>What is kept of the player's friends. They belong to him and not to a game, so it is all in the system's record.</summary>
public abstract partial class FriendData
{
	public const int FRISAVEI_FLAG = 0;
	public const int FRISAVEI_MINUTE_MY = 1;

	// Minutes that friends have played: up to this start, towards the next bonus, and in all.
	public const int FRISAVEI_MINUTE_PREVIOUS = 2;
	public const int FRISAVEI_MINUTE_DIFF = 3;
	public const int FRISAVEI_MINUTE_TOTAL = 4;
	public const int FRISAVEI_SAVE_VERSION = 5;
	public const int FRISAVEI_END = 6;

	public const int FRISAVES_FRIEND_NAME = 0;

	public const int FRISAVEB_FRIEND_HISTORY = 0;
	public const int FRISAVEB_NEW_FRIEND = 1;
	public const int FRISAVEB_END = 2;

	/// <summary>Whoever derives from this class sets it.</summary>
	protected static FriendData instance_;

	protected Property friSave_ = MakeSave();
	protected List<FriendPlayTimeData> friendHistory_ = [];

	/// <summary>Each as he was when he became a friend.</summary>
	protected List<Friend> newFriendList_ = [];

	// Has the game that is being played looked for a bonus yet?
	protected bool alreadyCheckPlayTimeBonus_;
	protected bool alreadyCheckNewFriendBonus_;

	/// <summary>Null before there is one.</summary>
	public static FriendData GetInstance() => instance_;

	/// <summary>What friends call the player; empty until he has said.</summary>
	public string GetFriendName() => friSave_.strs[FRISAVES_FRIEND_NAME];

	[Obsolete("Nothing in the game calls this.")]
	public void SetFriendName(string name) => friSave_.strs[FRISAVES_FRIEND_NAME] = name;

	/// <summary>Takes over what <see cref="Write"/> returned: all of it, or nothing if it is damaged.</summary>
	public void Load(byte[] data)
	{
		Property save = MakeSave();
		save.Load(data);
		UnpackFriendBinalyData(save);
		save.ints[FRISAVEI_MINUTE_PREVIOUS] = save.ints[FRISAVEI_MINUTE_TOTAL];
		friSave_ = save;
	}

	/// <summary>What the system's record keeps.</summary>
	public byte[] Write()
	{
		PackFriendBinalyData();
		return friSave_.ToByteArray();
	}

	/// <param name="take">Does the new game take over something of the last?</param>
	public void NewGame(bool take) => InitializeData();

	/// <param name="data">What <see cref="WriteGame"/> returned.</param>
	public void LoadGame(byte[] data) => InitializeData();

	/// <summary>What a saved game keeps.</summary>
	public byte[] WriteGame() => [];

	/// <summary>Another game begins.</summary>
	public void InitializeData() => alreadyCheckPlayTimeBonus_ = alreadyCheckNewFriendBonus_ = false;

	private static Property MakeSave() => new([], new int[FRISAVEI_END], [], [""], new byte[FRISAVEB_END][]);

	private static byte[] Pack<T>(List<T> records)
		where T : ISerializable
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, records.Count);
		foreach (T record in records)
			record.Serialize(os);
		return os.ToByteArray();
	}

	private static List<T> Unpack<T>(byte[] data)
		where T : ISerializable, new()
	{
		List<T> records = [];
		if (data is null or [])
			return records;
		using ByteArrayInputStream stream = new(data);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			T record = new();
			record.Deserialize(stream);
			records.Add(record);
		}
		return records;
	}

	private void PackFriendBinalyData()
	{
		friSave_.bins[FRISAVEB_FRIEND_HISTORY] = Pack(friendHistory_);
		friSave_.bins[FRISAVEB_NEW_FRIEND] = Pack(newFriendList_);
	}

	private void UnpackFriendBinalyData(Property save)
	{
		if (save.bins[FRISAVEB_FRIEND_HISTORY] is { Length: > 0 } history)
			(friendHistory_, newFriendList_) = (Unpack<FriendPlayTimeData>(history), Unpack<Friend>(save.bins[FRISAVEB_NEW_FRIEND]));
	}
}
