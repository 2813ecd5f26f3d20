using System;
using zorva.framework.data;

namespace data;

/// <summary>A row that rises to level 9 by experience.</summary>
/// <inheritdoc/>
public abstract class GrowingData<T> : FindableData<T>
	where T : GrowingData<T>, new()
{
	private const int LEVEL_MAX = 9;

	[field: PlayState]
	public int Level { get; set; }

	/// <summary>Towards the next level.</summary>
	public int Exp { get; set; }

	/// <summary>The scale of <see cref="SuuchiTableData"/> that says what each level takes.</summary>
	protected abstract int Scale { get; }

	[Obsolete("Nothing in the game calls this. Level has it.")]
	public int GetLevel() => Level;

	public int GetLevelMax() => LEVEL_MAX;

	public bool IsLevelMax() => Level >= LEVEL_MAX;

	public int GetNextExp() => GetNextExp(Level);

	/// <summary>The experience that leads on from a level; 0 from the last.</summary>
	public int GetNextExp(int level) => level < LEVEL_MAX ? SuuchiTableData.GetValue(Scale, level) : 0;

	public int GetExpAto() => GetExpAto(Level);

	/// <summary>How much of that is still missing.</summary>
	public int GetExpAto(int level) => GetNextExp(level) - Exp;

	/// <returns>What it is now.</returns>
	public virtual int AddLv(int add) => Level = Math.Clamp(Level + add, 0, LEVEL_MAX);

	/// <summary>At the last level, further experience is lost.</summary>
	public virtual void AddExp(int exp)
	{
		while (exp > 0 && !IsLevelMax())
		{
			int missing = GetExpAto();
			if (exp < missing)
			{
				Exp += exp;
				return;
			}
			exp -= missing;
			Exp = 0;
			AddLv(1);
		}
	}

	public override void OnNewGame()
	{
		base.OnNewGame();
		Level = 1;
	}
}
