using System;

namespace zorva.framework.component;

/// <summary>A hint that asks the player to touch something.</summary>
/// <param name="Id">What he shall touch.</param>
/// <param name="Args">Tell apart hints of the same id.</param>
/// <param name="Prioritize">Does it go before those that don't, even if one of them is shown already?</param>
/// <param name="Count">Newer ones have higher numbers.</param>
internal sealed record TouchGuideItem(int Id, int[] Args, bool Prioritize, int Count)
{
	/// <summary>Is it the one that is shown?</summary>
	public bool Show { get; set; }

	public bool Has(int arg) => Array.IndexOf(Args, arg) >= 0;

	public bool Has(ReadOnlySpan<int> args) => args.SequenceEqual(Args);
}
