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

	/// <summary>What will be finished first; null for nothing.</summary>
	public static KenkyuuData GetExecKenkyuuData() => GetExecKenkyuuList().MinBy(static row => row.time_);

	/// <summary>Has the player forgotten that there is research?</summary>
	public static bool IsShowKenkyuuHint() => S.Ending != 1 && S.KenkyuuShitenaiMonth > IDLE_MONTHS;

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
