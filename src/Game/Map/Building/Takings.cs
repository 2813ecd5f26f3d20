using System;

namespace map;

// What the shop has taken lies at its facilities until the player collects it.
public partial class Building
{
	public const int TIP_AMOUNT_MAX = 3;

	/// <summary>The percentage of the most it can take at which a shelf shows its coins.</summary>
	public const int TIP_RATIO = 50;

	public int tip_;

	/// <summary>How many coins are shown over it, from 0 to <see cref="TIP_AMOUNT_MAX"/>.</summary>
	public int tipAmount_;

	public void AddTip(int money) => throw new NotImplementedException();

	/// <summary>What it takes when all is sold.</summary>
	public int GetTipMax() => throw new NotImplementedException();

	/// <summary>Collects it.</summary>
	/// <returns>Was there anything?</returns>
	public bool PickTip() => throw new NotImplementedException();
}
