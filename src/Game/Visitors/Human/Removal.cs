using System.Linq;

namespace game;

// Coming to the camp, and leaving it for good.
public partial class Human
{
	private bool DoEnter() => entered_ = true;

	protected override void Leave()
	{
		LeaveCamera();
		if (apdat_.frmGame_.catchHuman_ == this)
			apdat_.frmGame_.catchHuman_ = null;
		rideTarget_?.rideTarget_ = null;
		rideTarget_ = null;
		LeavePartner();
		EndAura();
		group_?.RemoveHuman(this);
		LeaveHome();
		if (map_.syoutai_ != null && map_.syoutaiHuman_ == this)
			EndInvitation();
	}

	/// <summary>The last who leaves a stay takes it off the map.</summary>
	private void LeaveHome()
	{
		if (home_ != null && !Companions.Any())
			map_.RemoveHome(home_);
	}
}
