using data;

namespace game;

// How fast it goes, in dots of the map for each frame.
public partial class Human
{
	/// <summary>Off the road guests are slower: this much, in percent.</summary>
	private const int FIELD_SPEED = 80;

	public override float GetMoveSpeed() => type_ switch
	{
		TYPE_NORIMONO => GetVehicleData().moveSpeed_,
		TYPE_ANIMAL => IsLed ? group_.Owner.GetMoveSpeed() : base.GetMoveSpeed(),
		_ => GetCustomerSpeed(),
	};

	/// <summary>Is it a pet whose owner is there? Nobody brings one.</summary>
	private bool IsLed => GetCharacter().Check(Character.FLAG_PET) && group_?.Owner is { } owner && owner != this;

	/// <summary>Everybody hurries to bed. A fever makes all hurry but invited guests, who have time.</summary>
	private float GetCustomerSpeed()
	{
		bool isBedTime = CheckSleepTime();
		float speed = GetRideSpeed() is { } ride ? ride * (isBedTime ? 2 : 1) : GetWalkSpeed();
		return isBedTime || (flag_ & FLAG_RUN) != 0 || apdat_.IsFever() && !IsInvited ? speed * 2 : speed;
	}

	/// <summary>The speed of what carries it; null on foot.</summary>
	private float? GetRideSpeed() =>
		rideTarget_ == null ? GetVehicleData()?.moveSpeed_ : rideTarget_.GetVehicleData()?.moveSpeed_ ?? base.GetMoveSpeed();

	/// <summary>All keep pace with their leader, so that nobody waits long for the others.</summary>
	private float GetWalkSpeed()
	{
		float speed = (group_?.Owner ?? this).GetCharacter().moveSpeed_ is > 0 and var own ? own : base.GetMoveSpeed();
		return IsOnField() ? speed * FIELD_SPEED / 100 : speed;
	}

	private bool IsOnField()
	{
		if (GetBuilding() is map.Building building)
			return building.Model.category_ == ChipModel.CATEGORY_00;
		return Cell?.Model is { } ground && ground.type_ != ChipModel.TYPE_MICHI;
	}
}
