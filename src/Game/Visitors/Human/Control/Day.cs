using data;
using main;
using ui;

namespace game;

// The day of a visitor, in the time of the game. It is counted from the day on which he came; a month is a day long.
public partial class Human
{
	/// <summary>Guests get up at this hour, or some minutes later.</summary>
	private const int WAKEUP_HOUR = 6;

	/// <summary>How much longer those stay up who have a campfire.</summary>
	private const int TAKIBI_HOURS = 3;

	/// <summary>How long they still sit by it in the morning.</summary>
	private const int TAKIBI_MORNING_MINUTES = 30;

	/// <summary>The most stays that a site counts.</summary>
	private const int TOTAL_SYUKUHAKU_MAX = 999;

	/// <summary>When the present day of its stay began.</summary>
	private long StayDay => GetDay((home_?.syukuhakuDayNum_ ?? 1) - 1);

	/// <summary>Wild animals have a day of their own.</summary>
	private bool IsWild => type_ == TYPE_ANIMAL && !GetCharacter().Check(Character.FLAG_PET);

	public long GetTimeBed()
	{
		if (IsWild)
			return GetTimeBedAnimal();
		int hour = StayTime.NIGHT_HOUR + (IsCustomer() && home_?.GetTakibi() != null ? TAKIBI_HOURS : 0);
		return StayDay + hour * GameCalender.TIME_HOUR + GetLongerEvening();
	}

	public long GetTimeWakeup()
	{
		if (IsWild)
			return GetTimeWakeupAnimal();
		long minute = (group_?.Owner?.Id ?? 0) % 60;
		long time = StayDay + GameCalender.TIME_MONTH + WAKEUP_HOUR * GameCalender.TIME_HOUR + minute * GameCalender.TIME_MINUTE;
		return long.Max(time, GetTimeBed());
	}

	public long GetTimeCheckOut()
	{
		if (home_ is { lodgingDaysMax_: <= 0 })
			return StayDay + StayTime.YUUGATA_HOUR * GameCalender.TIME_HOUR;
		long time = GetTimeWakeup();
		if (home_?.GetTakibi() != null && home_.GetKukaku()?.data_.Check(KukakuData.FLAG_TAKIBI) == true)
			time += TAKIBI_MORNING_MINUTES * GameCalender.TIME_MINUTE;
		return long.Max(time, GetTimeBed());
	}

	public long GetTimeBedAnimal() =>
		GetDay(0) + Character.DOUBUTSU_ASA_HOUR * GameCalender.TIME_HOUR + GetCharacter().katsudouZikan_ * GameCalender.TIME_MINUTE;

	public long GetTimeWakeupAnimal() =>
		GetDay(1) + StayTime.SUNSET_TIMEZONE[AppData.GetGameCalendar(GetDay(0)).Month - 1][0] * GameCalender.TIME_HOUR;

	/// <summary>Is it bedtime now?</summary>
	public bool CheckSleepTime() => CheckSleepTime(S.Gametime);

	public bool CheckSleepTime(long time) => time >= GetTimeBed() && time < GetTimeWakeup();

	/// <summary>The day of an animal begins.</summary>
	public void UopdateDoubutsuTime()
	{
		foreach (Human human in Members)
			human.timeCheckIn_ = S.Gametime;
	}

	/// <summary>The group has slept, and a new day begins.</summary>
	public void ChangeDate()
	{
		foreach (Human human in Members)
		{
			human.flag_ |= FLAG_ASA;
			human.flag_ &= ~(FLAG_HIRU_MESHI | FLAG_MESHI_TUKURU | FLAG_MESHI_TABERU);
		}
		if (home_?.GetKukaku() is { } kukaku)
			kukaku.RecordTotalSyukuhakuNum = int.Min(kukaku.RecordTotalSyukuhakuNum + 1, TOTAL_SYUKUHAKU_MAX);
	}

	/// <summary>When the day began on which it came, or one so many days later. The first day of all if it hasn't come.</summary>
	private long GetDay(int later) => (timeCheckIn_ / GameCalender.TIME_MONTH + later) * GameCalender.TIME_MONTH;

	/// <summary>The better an invitation went, the later the guests go to bed.</summary>
	private long GetLongerEvening()
	{
		if (!IsInvited)
			return 0;
		int minutes = 0;
		foreach (SyoutaiSentakushiData choice in map_.syoutaiSentakushi_)
			minutes += choice.GetKitaichiMinute(map_.syoutai_);
		return minutes * GameCalender.TIME_MINUTE;
	}
}
