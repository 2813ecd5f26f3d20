using zorva.framework.util;

namespace ui;

// All that the game leaves to chance is drawn here, from a seed that is saved: a loaded game goes on as it would have.
public partial class AppData
{
	/// <summary>From 0 to <paramref name="n"/> - 1; 0 when there is nothing to choose from.</summary>
	public static int Random(int n)
	{
		ZvUtil.SetRandomSeed(S.RandomSeed);
		S.RandomSeed = (S.RandomSeed + 1) % int.MaxValue;
		return n > 0 ? ZvUtil.Random(n) : 0;
	}

	/// <inheritdoc cref="Random(int)"/>
	public static long Random(long n) => throw new System.NotImplementedException();

	/// <summary>From 1 - <paramref name="max"/> to <paramref name="max"/> - 1.</summary>
	public static int Random2(int max) => throw new System.NotImplementedException();
}
