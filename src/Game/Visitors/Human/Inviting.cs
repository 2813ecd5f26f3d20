using data;
using form;
using map;
using ui;
using ui.formula;
using zorva.framework.script;

namespace game;

// Whom the camp has invited, and what he tells of it.
public partial class Human
{
	/// <summary>Has the camp invited somebody of its group?</summary>
	internal bool IsInvited => group_?.IsSyoutaiKyaku() ?? false;

	/// <summary>The invited guest will tell of a facility.</summary>
	internal void Remember(ChipModel model)
	{
		if (!map_.syoutaiChipModel_.Contains(model))
			map_.syoutaiChipModel_.Add(model);
	}

	/// <summary>If there is something to tell.</summary>
	internal void RememberVisit(Building building)
	{
		if (IsInvited && building.Model.GetSyoutaiKekkaText().Count > 0)
			Remember(building.Model);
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
