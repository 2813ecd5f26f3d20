using data;

namespace game;

// What comes next for whoever has nothing to do. The leader decides for his group.
public partial class Human
{
	protected override bool IsDeciding =>
		type_ != TYPE_NORIMONO && !(type_ == TYPE_ANIMAL && rideTarget_ != null) && (group_ == null || IsGroupOwner);

	public override void ChangeState(int state)
	{
		base.ChangeState(state);
		if (state == STATE_HOME)
			PayLodging();
	}

	protected override void Decide()
	{
		// Some guests are animals.
		if (type_ == TYPE_CUSTOMER || IsCustomer())
			GuestDay.ControlCustomer(this);
		else
			AnimalDay.ControlAnimal(this);
	}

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
