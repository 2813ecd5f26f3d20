using System;
using data;
using main;

namespace game;

// What comes next for whoever has nothing to do. The leader decides for his group.
public partial class Human
{
	public override void OnControl()
	{
		if (!IsDeciding())
			return;
		try
		{
			// Some guests are animals.
			if (type_ == TYPE_CUSTOMER || IsCustomer())
				ControlCustomer();
			else
				ControlAnimal();
		}
		catch (Exception e)
		{
			GiveUp(e, NONE);
		}
	}

	public override void ChangeState(int state)
	{
		base.ChangeState(state);
		if (state == STATE_HOME)
			PayLodging();
	}

	private bool IsDeciding() =>
		MyConfig.UPDATE_HUMAN != 0 && task_.Empty && trace_ == null && type_ != TYPE_NORIMONO
		&& !(type_ == TYPE_ANIMAL && rideTarget_ != null) && (group_ == null || IsGroupOwner);

	/// <summary>The group pays for its lodging when it first enters it, and then never again.</summary>
	private void PayLodging()
	{
		if (!IsGroupOwner || home_?.Building == null || home_.Model?.type_ != ChipModel.TYPE_SYUKUHAKU
			|| home_.GetKukaku() is not { } kukaku || FlagCheckOwner(FLAG_PAY_MONEY))
			return;
		PayMoney(kukaku.GetSyukuhakuRyoukin(), 0, 1, 0);
		Remember(home_.Model);
		FlagOnOwner(FLAG_PAY_MONEY);
	}
}
