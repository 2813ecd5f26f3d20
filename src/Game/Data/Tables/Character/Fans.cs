using System;
using ui;

namespace data;

// How it becomes a fan.
public partial class Character
{
	private const int FAN_LEVEL_MAX = 999;

	/// <summary>It was pleased. Enough of that makes it a greater fan.</summary>
	/// <returns>What it has towards that.</returns>
	public int AddManzoku(int add)
	{
		manzoku_ += add;
		while (manzoku_ >= GetManzokuMax())
		{
			manzoku_ -= GetManzokuMax();
			manzokuNum_ = Math.Min(manzokuNum_ + 1, FAN_LEVEL_MAX);
			EventData.data[EventData.ID_HAZIMETE_FAN_HUETA].CheckAndExecute(null, null);
			if (machi_ != -1)
				CountFan();
		}
		return manzoku_;
	}

	public int GetManzokuMax() => GetManzokuMax(manzokuNum_);

	/// <summary>How much it takes to be a greater fan.</summary>
	public int GetManzokuMax(int manzokuLv) => Math.Min(manzokuLv + 50, 255);

	public void AddTensyon(int add) => tensyon_ += add;

	public bool IsAura() => auraFrame_ > 0;

	/// <summary>How much more popular it makes the camp.</summary>
	public int GetNinkiUpValue() => state_ == STATE_FINDED ? 10 : 0;

	/// <summary>The camp has one more, and shows it.</summary>
	private static void CountFan()
	{
		AppData.oldFun_ = MachiData.GetFunTotal();
		S.FanExp = Math.Min(S.FanExp, int.MaxValue - 1) + 1;
		AppData.funUPEffectFrame_ = 0;
	}
}
