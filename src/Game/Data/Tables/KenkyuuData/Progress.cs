using System;
using System.Collections.Generic;

namespace data;

// The research that goes on.
public partial class KenkyuuData
{
	/// <summary>The time of what isn't being researched.</summary>
	public const long IDLE = int.MaxValue;

	/// <summary>All that is being researched, or has just been finished.</summary>
	public static List<KenkyuuData> GetExecKenkyuuList() => throw new NotImplementedException();

	/// <summary>What will be finished first; null for nothing.</summary>
	public static KenkyuuData GetExecKenkyuuData() => throw new NotImplementedException();

	/// <summary>Has the player forgotten that there is research?</summary>
	public static bool IsShowKenkyuuHint() => throw new NotImplementedException();

	public void Start() => time_ = frameTimeLimit_;

	public long GetKenkyuuTimeLimit() => frameTimeLimit_;

	/// <summary>Lets it go on. Whoever finds its time at 0 ends it.</summary>
	public void AddFrame(long frame) => throw new NotImplementedException();
}
