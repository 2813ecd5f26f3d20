using System;
using System.Collections.Generic;
using System.Linq;
using ui;

namespace data;

// The research that goes on.
public partial class KenkyuuData
{
	/// <summary>The time of what isn't being researched.</summary>
	public const long IDLE = int.MaxValue;

	/// <summary>The shop doesn't open in the morning.</summary>
	private const int NOON = 12;

	/// <summary>After so many months without research, the player is told of it.</summary>
	private const int IDLE_MONTHS = 5;

	/// <summary>All that is being researched, or has just been finished.</summary>
	public static List<KenkyuuData> GetExecKenkyuuList() => [.. data.Where(static row => row != null && row.time_ != IDLE)];

	/// <summary>How many those are. It is shown in every frame, as is the next one.</summary>
	internal static int GetExecKenkyuuNum()
	{
		int count = 0;
		foreach (KenkyuuData row in data)
			count += row != null && row.time_ != IDLE ? 1 : 0;
		return count;
	}

	/// <summary>What will be finished first; null for nothing.</summary>
	public static KenkyuuData GetExecKenkyuuData()
	{
		KenkyuuData next = null;
		foreach (KenkyuuData row in data)
		{
			if (row != null && row.time_ != IDLE && (next == null || row.time_ < next.time_))
				next = row;
		}
		return next;
	}

	/// <summary>Has the player forgotten that there is research?</summary>
	public static bool IsShowKenkyuuHint() =>
		S.Ending != 1 && S.KenkyuuShitenaiMonth > IDLE_MONTHS && GetExecKenkyuuList().Count == 0;

	public void Start() => time_ = frameTimeLimit_;

	public long GetKenkyuuTimeLimit() => frameTimeLimit_;

	/// <summary>Lets it go on. Whoever finds its time at 0 ends it.</summary>
	public void AddFrame(long frame)
	{
		if (time_ == IDLE)
			return;
		time_ = Math.Max(0, time_ - frame);
		if (time_ == 0 && id_ == ID_SHOP && StayTime.IsAsa && AppData.GetGameCalendar().Hour <= NOON)
			time_ = 1;
	}
}
