using data;
using form;
using ui;
using ui.formula;
using zorva.framework.script;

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
		group_?.RemoveHuman(this);
		LeaveHome();
		if (map_.syoutai_ != null && map_.syoutaiHuman_ == this)
			EndInvitation();
	}

	/// <summary>The last who leaves a stay takes it off the map.</summary>
	private void LeaveHome()
	{
		if (home_ == null)
			return;
		foreach (Human human in World.GetObjects<Human>())
			if (human != this && human.home_ == home_)
				return;
		map_.RemoveHome(home_);
	}

	/// <summary>The invited guest tells how he liked it. If he has seen nothing, he is disappointed.</summary>
	private void EndInvitation()
	{
		SyoutaiData invitation = map_.syoutai_;
		if (map_.syoutaiChipModel_.Count > 0)
		{
			int id = invitation.id_ == 0 ? EventData.ID_TOUR_FINISH1 : EventData.ID_TOUR_FINISH2;
			apdat_.ExecEvent(id, invitation.Chara.name_, null);
			apdat_.Push(new SubForm(SubForm.TYPE_SYOUTAI_FINISH));
			return;
		}
		bool second = AppData.Random(2) != 0 && invitation.Chara.type_ != Character.TYPE_ANIMAL;
		CustomArgs args = new() { TalkChara = invitation.chara_ };
		ScriptEngine.Execute(second ? invitation.shippaiScript2_ : invitation.shippaiScript1_, args, null, 0, 0);
		map_.syoutaiManth_ = map_.syoutaiManzoku_ = 0;
		map_.syoutai_ = null;
		map_.syoutaiKukaku_ = null;
		map_.syoutaiHuman_ = null;
		map_.syoutaiSentakushi_ = [];
		map_.syoutaiChipModel_ = [];
	}
}
