using System;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace system.friend.ui;

// The longer friends play, the more it is worth to the player.
public abstract partial class FriendData
{
	private const int PLAY_BONUS_INTERVAL_MINUTE = 40;
	private const int PLAY_BONUS_MAX = 20;

	private const int NO_FRIEND_ANY_MORE = -1;

	/// <summary>Did the last answer have somebody new?</summary>
	private bool friendDataUpdated_;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsFriendDataUpdated() => friendDataUpdated_;

	/// <summary>What the player gets for the time that friends have played.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetPlayBonus() => Math.Min(friSave_.ints[FRISAVEI_MINUTE_DIFF] / PLAY_BONUS_INTERVAL_MINUTE, PLAY_BONUS_MAX);

	/// <summary>Gives the player such a bonus.</summary>
	public abstract void PlayBonus(int value);

	/// <summary>Asks who the player's friends are, and counts how long they have played since the last time.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void RefreshFriendList()
	{
		if (!CheckRegistFriend())
			return;
		friendDataUpdated_ = false;
		try
		{
			CgiGetFriendList();
			// The main thread may save meanwhile.
			IApplication.GetCurrentApp().RunOnUiThread(UpdateHistory, true);
			ZorvaBase.GetInstance().Save();
		}
		catch (Exception e)
		{
			Log.Info("RefreshFriendList", e);
			friendDataUpdated_ = false;
			throw;
		}
	}

	private void UpdateHistory()
	{
		long played = 0;
		foreach (Friend friend in friendList_)
			played += Meet(friend);
		foreach (Friend friend in applyList_)
		{
			if (friendHistory_.Find(known => known.friendId_ == friend.friendId_) is { } known)
				known.state_ = friend.state_;
			else
				friendDataUpdated_ = true;
		}
		foreach (int minutes in new[] { FRISAVEI_MINUTE_DIFF, FRISAVEI_MINUTE_TOTAL })
			friSave_.ints[minutes] = (int)Math.Min(friSave_.ints[minutes] + played, int.MaxValue);
		foreach (FriendPlayTimeData known in friendHistory_)
		{
			if (known.state_ == Friend.STATE_FRIEND && !friendList_.Exists(friend => friend.friendId_ == known.friendId_))
				known.state_ = NO_FRIEND_ANY_MORE;
		}
	}

	/// <returns>The minutes that a friend has played since he was last seen.</returns>
	private long Meet(Friend friend)
	{
		FriendPlayTimeData known = friendHistory_.Find(known => known.friendId_ == friend.friendId_);
		if (known == null)
		{
			friendHistory_.Add(known = new FriendPlayTimeData { friendId_ = friend.friendId_ });
			newFriendList_.Add(friend);
			friendDataUpdated_ = true;
		}
		long played = Math.Max((long)friend.minute_ - known.minute_, 0);
		(known.minute_, known.state_) = (friend.minute_, friend.state_);
		return played;
	}
}
