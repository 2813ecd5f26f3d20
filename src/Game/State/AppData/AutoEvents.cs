using System;
using data;
using main;
using ui.formula;
using zorva.framework.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// Much of the story lies in the tables: rows that are found, and goals that are reached, when their conditions hold. These are looked
// at every ten frames.
public partial class AppData
{
	private const int ROUND = 10;

	/// <summary>From so many rewards on that wait, the player is told of them.</summary>
	private const int MANY_REWARDS = 6;

	/// <summary>The key of that notice. The hints have their ids for keys.</summary>
	private const string REWARDS_KEY = "100";

	/// <summary>Achievements whose reward waits to be taken, as far as this round has counted them.</summary>
	public int _zisseki_count;

	private int _event_frame;

	private static Character Secretary => Character.data[Character.ID_HISYOKO];

	/// <summary>Comes once in each frame.</summary>
	public void CheckAutoEvents()
	{
		if (MyConfig.UPDATE_UPDATE4 == 0)
			return;
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("AppData.CheckAutoEvents") };
		_event_frame = (_event_frame + 1) % int.MaxValue;
		if (_event_frame % ROUND == 0)
		{
			CheckHints();
			if (IsOpen)
				CheckDiscoveries();
		}
		if (IsOpen)
			CheckAchievements();
	}

	/// <summary>Do the conditions hold? None always do.</summary>
	private static bool IsMet(ScriptData terms) => ScriptEngine.Execute(terms).ToBoolean();

	/// <summary>Shows what to do next, and takes away what is done.</summary>
	public void CheckHints()
	{
		foreach (YuudouTextData hint in YuudouTextData.data)
		{
			if (hint?.state_ == YuudouTextData.STATE_UNFINDED)
				BeginHint(hint);
			if (hint?.state_ != YuudouTextData.STATE_FINDED)
				continue;
			EndHint(hint);
			// Notices aren't saved, so a loaded game has to show it again.
			string key = hint.id_.ToString();
			if (hint.id_ == YuudouTextData.ID_LEGEND && map_.syoutai_ != null)
				popup_.Remove(key);
			else if (hint.state_ == YuudouTextData.STATE_FINDED && popup_.Get(key) == null)
				popup_.AddFixedMessage(hint.explain_, Secretary, null, null, key);
		}
	}

	private static void BeginHint(YuudouTextData hint)
	{
		if (MyConfig.UPDATE_UPDATE40 == 0)
			return;
		if (IsMet(hint.findTermScript_))
			hint.ChangeState(YuudouTextData.STATE_FINDED);
	}

	private void EndHint(YuudouTextData hint)
	{
		if (MyConfig.UPDATE_UPDATE41 == 0)
			return;
		if (!IsMet(hint.finishTermScript_))
			return;
		popup_.Remove(hint.id_.ToString());
		hint.ChangeState(YuudouTextData.STATE_FINISHED);
	}

	private void CheckDiscoveries()
	{
		CheckCharacters();
		if (IsEnableMenuKenkyuu)
			CheckResearch();
		if (IsOpenSyoutai)
			CheckTours();
	}

	private void CheckResearch()
	{
		if (MyConfig.UPDATE_UPDATE43 == 0)
			return;
		if (Find(KenkyuuData.autoEvents_, static row => row.termsScript_))
			popup_.Add(Language.LT("研究内容が増えました!!"), Secretary, null, null, null);
	}

	private void CheckTours()
	{
		if (MyConfig.UPDATE_UPDATE44 == 0)
			return;
		if (Find(SyoutaiData.autoEvents_, static row => row.termsScript_))
			popup_.Add(Language.LT("体験ツアーのお客さんを発見しました!!"), Secretary, null, null, null);
	}

	private void CheckCharacters()
	{
		if (MyConfig.UPDATE_UPDATE42 == 0)
			return;
		foreach (Character chara in Character.data)
		{
			if (chara == null)
				continue;
			if (chara.state_ == Character.STATE_UNFINDED && News.HasRoom(News.GUESTS) && !StayTime.IsNight
				&& !ScriptData.CheckEmpty(chara.termsScript_) && IsMet(chara.termsScript_))
			{
				chara.ChangeState(Character.STATE_FINDED);
				News.Note();
				ScriptEngine.Execute(chara.execsScript_, new CustomArgs { TalkChara = chara.id_ });
			}
			// Each has frames of its own for this.
			if (chara is { id_: > 0, state_: Character.STATE_FINDED, type_: Character.TYPE_CHARACTER, hosiimonoCheck_: false }
				&& _event_frame % (chara.id_ * 20) == 0 && chara.juyou_.Length > 0)
				chara.RefreshHosiimono();
		}
	}

	/// <returns>Was there any?</returns>
	private static bool Find<T>(T[] rows, Func<T, ScriptData> getTerms)
		where T : FindableData<T>, new()
	{
		bool found = false;
		foreach (T row in rows)
		{
			if (row.state_ != FindableData<T>.STATE_UNFINDED || !IsMet(getTerms(row)))
				continue;
			row.ChangeState(FindableData<T>.STATE_FINDED);
			found = true;
		}
		return found;
	}

	/// <summary>Looks at a tenth of the achievements, and counts the rewards that wait.</summary>
	private void CheckAchievements()
	{
		if (MyConfig.UPDATE_UPDATE45 == 0)
			return;
		int phase = _event_frame % ROUND;
		if (phase == 0)
			_zisseki_count = 0;
		bool achieved = false;
		int waiting = 0;
		for (int i = phase; i < ZissekiData.autoEvents_.Length; i += ROUND)
		{
			ZissekiData row = ZissekiData.autoEvents_[i];
			if (row.state_ == ZissekiData.STATE_UNFINDED && !ScriptData.CheckEmpty(row.findTermsScript_) && IsMet(row.findTermsScript_))
				row.ChangeState(ZissekiData.STATE_FINDED);
			if (row.state_ != ZissekiData.STATE_CLEAR && IsMet(row.clearTermsScript_))
			{
				if (!achieved)
					(oldNinki_, ninkiUPEffectFrame_) = (map_.GetNinnki(), 0);
				achieved = true;
				row.ChangeState(ZissekiData.STATE_CLEAR);
				if (IsEnableMenuZisseki)
					AddHistory(row.GetName4Popup(), row.GetCharacter(), 0, row.ninnki_);
			}
			if (row.HasReward)
				waiting++;
		}
		_zisseki_count += waiting;
		if (phase == ROUND - 1 && IsEnableMenuZisseki && CheckAlreadyEvent(EventData.ID_HAZIMETE_ZISSEKI_UKETORI_ATO))
			TellOfRewards(waiting);
	}

	/// <param name="waiting">The rewards of the last tenth.</param>
	private void TellOfRewards(int waiting)
	{
		bool told = popup_.Get(REWARDS_KEY) != null;
		if (_zisseki_count >= MANY_REWARDS && !told)
			popup_.AddFixedMessage(
				Language.LT("<co=25,85,255>[実績]ﾒﾆｭｰ</co>から報酬が受け取れます。"), Secretary, null, null, REWARDS_KEY);
		else if (_zisseki_count < MANY_REWARDS && waiting == 0 && told)
			ForgetRewards();
	}

	/// <summary>The player has taken all rewards, or there are few again.</summary>
	public void ForgetRewards()
	{
		popup_.Remove(REWARDS_KEY);
		_zisseki_count = 0;
	}
}
