using System;

namespace game;

// What visitors spend.
public partial class Human
{
	/// <summary>Books payments of one price each, and shows a coin for each.</summary>
	/// <param name="money">The price.</param>
	/// <param name="bonus">How much of it is extra.</param>
	/// <param name="num">How many.</param>
	/// <param name="offH">How much higher the coins show.</param>
	public void AddMoney(int money, int bonus, int num, int offH) => throw new NotImplementedException();

	/// <returns>The price.</returns>
	/// <inheritdoc cref="AddMoney"/>
	public int PayMoney(int money, int bonus, int num, int offH) => throw new NotImplementedException();
}
