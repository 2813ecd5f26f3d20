using System;

namespace game;

// What a customer of the shop does next, and what he spends.
public partial class Human2
{
	public void Action() => throw new NotImplementedException();

	public void ReturnExit(bool clearTask, bool on_destruct) => throw new NotImplementedException();

	public void ReturnHome(int state, bool syuugou) => throw new NotImplementedException();

	public void AddMoney(int money, int num) => throw new NotImplementedException();

	public int PayMoney(int money, int num) => throw new NotImplementedException();
}
