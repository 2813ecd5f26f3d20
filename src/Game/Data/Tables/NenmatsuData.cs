using System;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>One of the rankings at the end of a year: popularity, environment, fans and sales.</summary>
public class NenmatsuData : BaseData<NenmatsuData>
{
	public const int FLAG_INIT_FIND = 1;

	/// <summary>The places that the values of <see cref="hyouka_"/> earn.</summary>
	public static readonly int[] SCORE = [1000, 750, 500, 300, 150, 50, 1];

	/// <summary>Rising values, each for one of the places.</summary>
	public int[] hyouka_;

	// The prize of the last place and of the first.
	public int moneyMin_;
	public int moneyMax_;

	// Mean nothing: the prize is money.
	public int pointMin_;
	public int pointMax_;

	/// <summary>The best place so far.</summary>
	[PlayState]
	public int saikouJunni_;

	public override DataFormat GetFormat() => new("nenmatsu.txt", DataLoad.FieldOrder, SaveData.SAVEB_NENMATSU, []);

	/// <summary>The place that a value earns.</summary>
	public int GetScore(int value)
	{
		if (hyouka_.Length < 2)
			return 0;
		int reached = 0;
		while (reached + 1 < hyouka_.Length && value >= hyouka_[reached + 1])
			reached++;
		return reached + 1 == hyouka_.Length
			? SCORE[reached]
			: Graph.Easing(SCORE[reached], SCORE[reached + 1], hyouka_[reached + 1] - hyouka_[reached], value - hyouka_[reached], 0);
	}

	/// <summary>The prize for a place.</summary>
	public int GetRewardMoney(int value)
	{
		const int STEP = 5000;
		return Math.Max(1, Graph.Easing(moneyMin_, moneyMax_, SCORE[0], SCORE[0] - value, 0) / STEP) * STEP;
	}

	public override void OnNewGame() => saikouJunni_ = int.MaxValue;

	public override void OnSerialize(OutputStream stream) => StreamUtil.WriteInt(stream, saikouJunni_);

	public override void OnDeserialize(InputStream stream) => saikouJunni_ = StreamUtil.ReadInt(stream);
}
