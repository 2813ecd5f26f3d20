/*
 * Moves the game's clock by one step and starts what that step crosses. ProgressTime compares the
 * calendar before and after, then calls the month, season, year and hour handlers in that order.
 * Research and facility levels come last and advance by one for each call, however long the step
 * was, so a leap through the night doesn't finish them sooner.
 */
using System;
using data;
using form;
using main;
using ui.formula;
using zorva.framework.form;
using zorva.framework.script;
using zorva.vessa.util;

namespace ui;

public partial class AppData
{
	private const int LAMP_MAX = 40;

	private static (bool Morning, bool Day, bool Evening) Light => (StayTime.IsAsa, StayTime.IsDaytime, StayTime.IsYuugata);

	/// <summary>Moves the clock on, with all that happens at the ends of hours, months, seasons and years.</summary>
	/// <param name="add">In milliseconds of the game.</param>
	public void ProgressTime(int add)
	{
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("AppData.ProgressTime") };
		GameCalender before = GetGameCalendar();
		var lightBefore = Light;
		S.Gametime += add;
		// Only what exceeds a normal step is skipped: nothing for FRAME_TIME or less, 49 times
		// FRAME_TIME for a step of 50 times.
		News.Skip(Math.Max(0, add - FRAME_TIME));
		GameCalender now = GetGameCalendar();
		(S.Year, S.Month) = (now.Year, now.Month);
		if (now.Month != before.Month)
			BeginMonth(now);
		if (now.Season != before.Season)
			BeginSeason();
		if (now.Year != before.Year)
			BeginYear();
		// Compared with the season that is loaded, not with the last step, so a mismatch is
		// noticed even when no season began just now.
		if (now.Season != Resource.loadedChipResourceSeason_)
		{
			LoadSeasonResource();
			world_.Refresh();
		}
		if (now.Hour != before.Hour)
			BeginHour(now.Hour);
		S.LampFrame = Math.Clamp(S.LampFrame + (StayTime.IsNight ? 1 : -1), 0, LAMP_MAX);
		if (Light != lightBefore)
			UpdateLight();
		foreach (ItemData item in ItemData.data)
			item?.AddTime(add);
		ProgressResearch();
		CheckEnding(now);
		ProgressLevels();
	}

	/// <summary>Only the map that is shown is lit anew.</summary>
	private void UpdateLight()
	{
		bool isCamp = FormManager.GetInstance().GetDownForm() == frmGame_;
		(isCamp ? world_ : worldShop_).Refresh();
		(isCamp ? map_ : mapShop_).UpdateBrightness();
	}

	private void ProgressResearch()
	{
		bool told = false;
		foreach (KenkyuuData row in KenkyuuData.data)
		{
			if (row == null || row.time_ == KenkyuuData.IDLE)
				continue;
			row.AddFrame(1);
			if (row.time_ != 0)
				continue;
			row.ChangeState(KenkyuuData.STATE_FINISHED);
			row.time_ = KenkyuuData.IDLE;
			if (ScriptData.CheckEmpty(row.execScript_))
				continue;
			// When several finish in one step, the notice names only the first that has a script,
			// but each script runs.
			if (!told)
				ExecEvent(EventData.ID_MAIKAI_KENKYUU_KANRYOU, row.GetName(), null);
			told = true;
			ScriptEngine.Execute(row.execScript_, row.Chara is { } chara ? new CustomArgs { TalkChara = chara.id_ } : null);
		}
	}

	/// <summary>The game ends in its last year, and goes on all the same.</summary>
	private void CheckEnding(GameCalender now)
	{
		// Ending is set below, so this happens once, from April of ENDING_YEAR on.
		if (S.Ending == 1 || now.Year != ENDING_YEAR || now.Month <= 3)
			return;
		S.Ending = S.System.OpenHighspeed = 1;
		Push(new SubForm(SubForm.TYPE_CLEAR_POINT));
	}

	private void ProgressLevels()
	{
		foreach (ChipModel model in ChipModel.data)
		{
			if (model == null || model.time_ == ChipModel.IDLE)
				continue;
			model.AddFrame(1);
			if (model.time_ != 0)
				continue;
			// Left at 0, the model would be advanced again at the next step.
			model.time_ = ChipModel.IDLE;
			model.AddLevel(1);
			Push(SubForm.MakeFacilityLevelUp(model));
		}
	}
}
