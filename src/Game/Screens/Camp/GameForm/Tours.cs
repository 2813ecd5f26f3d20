using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map.effect;
using ui;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Where the guest of a tour shall stay. Until the player has chosen a site, the tour can still be called off.
public partial class GameForm
{
	// The invitation, and what was chosen for it.
	public SyoutaiData syoutai_;
	public List<SyoutaiSentakushiData> syoutaiSentakushi_ = [];

	/// <summary>Lets the player choose a site.</summary>
	public bool SyoutaiMode(SyoutaiData data, IEnumerable<SyoutaiSentakushiData> sentakushi)
	{
		(syoutai_, syoutaiSentakushi_) = (data, [.. sentakushi]);
		return BeginEdit(STATE_SELECT_SYOUTAIKYAKU, null, 0, Location.Null);
	}

	private void UpdateTour()
	{
		cursorHideWait_ = CURSOR_HIDE_WAIT;
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			ChooseSite(GetCursorChip()?.GetKukaku());
		else if (ZvSoftLabel.MODORU.IsPush())
		{
			apdat_.RollbackKenkyuuPt();
			EndEdit();
		}
	}

	private void ChooseSite(Kukaku plot)
	{
		if (plot == null)
			return;
		if (plot.IsMichiganai())
		{
			Push(LT("選択できません。"));
			return;
		}
		if (map_.HomeList.Find(home => home.GetKukaku() == plot) is { } home)
			Vacate(home);
		map_.syoutaiManth_ = AppData.GetGameCalendar().Month;
		(map_.syoutai_, map_.syoutaiKukaku_, map_.syoutaiSentakushi_) = (syoutai_, plot, syoutaiSentakushi_);
		map_.syoutaiManzoku_ = syoutaiSentakushi_.Sum(choice => choice.GetKitaichiValue(syoutai_));
		plot.ReserveGroup = null;
		syoutai_.num_++;
		Point label = plot.GetCenterPoint();
		MyEffect.AddComAnime(R.Com.EFFECT00, label.X, label.Y - label.H - 24, 0);
		EndEdit();
		apdat_.CommitKenkyuuPt();
		EventData.data[EventData.ID_MAIKAI_SYOUTAI_TENTSPACE_SENTAKU_ATO].Execute(null, null);
	}

	/// <summary>Whoever stays there leaves at once.</summary>
	private static void Vacate(Home home)
	{
		foreach (Human guest in home.GetHumanList(true))
			guest.ReturnExit(true, false);
		home.Dispose();
	}
}
