using System;

namespace data;

// How it becomes a fan.
public partial class Character
{
	/// <summary>It was pleased. Enough of that makes it a greater fan.</summary>
	/// <returns>What it has towards that.</returns>
	public int AddManzoku(int add) => throw new NotImplementedException();

	public int GetManzokuMax() => GetManzokuMax(manzokuNum_);

	/// <summary>How much it takes to be a greater fan.</summary>
	public int GetManzokuMax(int manzokuLv) => Math.Min(manzokuLv + 50, 255);

	public void AddTensyon(int add) => tensyon_ += add;

	public bool IsAura() => auraFrame_ > 0;

	/// <summary>How much more popular it makes the camp.</summary>
	public int GetNinkiUpValue() => state_ == STATE_FINDED ? 10 : 0;
}
