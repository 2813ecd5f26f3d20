using map.effect;
using zorva.vessa.type;

namespace game;

// What visitors spend.
public partial class Human
{
	/// <summary>Frames between two coins.</summary>
	private const int COIN_INTERVAL = 10;

	/// <summary>Books payments of one price each, and shows a coin for each. Near a campfire the money burns.</summary>
	/// <param name="money">The price.</param>
	/// <param name="bonus">How much of it is extra.</param>
	/// <param name="num">How many.</param>
	/// <param name="offH">How much higher the coins show.</param>
	public void AddMoney(int money, int bonus, int num, int offH)
	{
		if (map_.GetCampFire(this) is { } campfire)
		{
			MyEffect.AddCampFire(this, campfire, money * num, 0);
			return;
		}
		apdat_.AddMoney((long)money * num);
		apdat_.AddUriage((long)money * num);
		PointF pos = GetFukidashiPosition();
		int h = (int)pos.H + offH + (FukidashiObject == null ? 0 : FUKIDASHI_HEIGHT);
		for (int i = 0; i < num; i++)
			MyEffect.AddSurplus((int)pos.X, (int)pos.Y, h, money, bonus, i * COIN_INTERVAL);
	}

	/// <summary>Does nothing for free.</summary>
	/// <returns>The price.</returns>
	/// <inheritdoc cref="AddMoney"/>
	public int PayMoney(int money, int bonus, int num, int offH)
	{
		if (money > 0)
			AddMoney(money, bonus, num, offH);
		return money;
	}
}
