using System;
using data;
using game;
using main;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// A step of the game: the clock moves on, and visitors arrive.
public partial class AppData
{
	/// <summary>How much faster the time passes in which nobody is awake.</summary>
	private const int NIGHT_SPEED = 50;

	/// <summary>From this hour on, no step is longer than a stroke of the clock, so that none misses the end of the month.</summary>
	private const int LAST_HOUR = 23;
	private const int STROKE = 10 * (int)GameCalender.TIME_MINUTE;
	private const int LAST_STROKE = 5;

	private const int FEVER_COOLING = 2;

	/// <param name="frame">The number of the step: it says whether somebody may come.</param>
	public void Update(int frame)
	{
		if (MyConfig.UPDATE_EVENT == 0)
			return;
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("AppData.Update") };
		Frame = (Frame + 1) % int.MaxValue;
		AppDraw.manshitsu_ = AppDraw.manshitsu_ && Array.Exists(world_.GetObjects<Human>(), IsWaitingForSite);
		PassTime();
		Arrive(frame);
	}

	/// <summary>Is a guest at the reception who hasn't got a place yet?</summary>
	private static bool IsWaitingForSite(Human human) =>
		human.group_?.Owner == human
		&& human.Visit?.Model.type_ == ChipModel.TYPE_KANRIGOYA
		&& (human.flag_ & Human.FLAG_KANRIGOYA_FINISH) == 0
		&& human.MyHome is { Model: null }
		&& (human.task_.FirstId == HumanTask.ID_STAY || human.task_.FirstId == HumanTask.ID_SYOKUZI_KAU);

	private void PassTime()
	{
		GameCalender before = GetGameCalendar();
		int time = GetTimeStep();
		if (!IsCustomerAppear)
			time = 0;
		else if (before.Hour >= LAST_HOUR)
			time = Math.Min(time, STROKE);
		ProgressTime(time);
		CoolFever();
		GameCalender now = GetGameCalendar();
		if (now.Hour == LAST_HOUR && now.Minute / 10 == LAST_STROKE && before.Minute / 10 != LAST_STROKE)
			EndMonth(before.Month);
	}

	/// <summary>How much time passes: the more when nobody is awake.</summary>
	private int GetTimeStep()
	{
		long left = GetSleep() ?? (StayTime.IsNight && worldShop_.GetObjects<Human2>().Length == 0 ? long.MaxValue : 0);
		bool leaping = left > 0;
		if (map_.SkipFrameNight != leaping)
			world_.Refresh();
		map_.SkipFrameNight = leaping;
		return leaping ? (int)Math.Min(FRAME_TIME * NIGHT_SPEED, left) : FRAME_TIME;
	}

	/// <summary>For how long all guests still sleep: 0 when somebody is awake, null without any guests.</summary>
	private long? GetSleep()
	{
		long now = S.Gametime;
		long? wakeup = null;
		foreach (Human human in world_.GetObjects<Human>())
		{
			if (human.type_ != Human.TYPE_CUSTOMER || !human.IsCheckIn() || human.IsCheckOut() || human.MyHome == null)
				continue;
			long end = human.GetTimeWakeup();
			if (human.state_ != Human.STATE_SLEEP || human.GetTimeBed() >= now || now >= end)
				return 0;
			wakeup = Math.Min(wakeup ?? end, end);
		}
		return wakeup - now;
	}

	private void CoolFever()
	{
		if (!IsFever())
			return;
		S.FeverValue = S.FeverFrameNokori = Math.Max(0, S.FeverFrameNokori - FEVER_COOLING);
		if (!IsFever())
			Tell(Language.LT("キャンプフィーバーが終了しました。"));
	}

	/// <summary>Has the secretary tell the player something.</summary>
	private void Tell(string text) => popup_.Add(PopupMessage.ID_TEXT, text, Secretary, null, null, null);
}
