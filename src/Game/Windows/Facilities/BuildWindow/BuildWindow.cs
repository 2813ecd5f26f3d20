using System;
using data;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

/// <summary>All that can be built, on tabs with two columns. Whoever chooses something places it on the map next.</summary>
internal sealed partial class BuildWindow : GameWindow
{
	private const int COLUMNS = 2;

	/// <summary>How many rows are in view.</summary>
	private const int ROWS = 3;

	private Tab[] tabs_;
	private int frame_;

	private Tab Shown => tabs_[Form.page_];

	/// <summary>What the cursor is on; null for an empty cell.</summary>
	private BuildEntry Chosen => Form.select_ < Shown.Entries.Length ? Shown.Entries[Form.select_] : null;

	public override void Init()
	{
		tabs_ = apdat_.ExistForm(apdat_.frmGame_) ? GetCampTabs() : GetShopTabs();
		if (!apdat_.CheckAlreadyEvent(EventData.ID_HAZIMETE_SETTI_KANRYOU))
			Form.select_ = FIRST_SITE;
		else
			Return();
	}

	public override void Finish() => Form.BuiltMap.lastEntry_ = Chosen?.Name;

	public override WindowUpdate Update()
	{
		if (++frame_ < OPENING_TIME)
			return WindowUpdate.GoOn;
		MoveCursor();
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Chosen?.Choose(Form);
		else if (ZvSoftLabel.SYOUSAI.IsPush())
			ShowDetails();
		else if (IsBackPressed())
			SubForm.ForgetNew();
		return WindowUpdate.GoOn;
	}

	public override void UpdateSoftLabel(ref int left, ref int right)
	{
		if (Chosen?.HasDetails != true)
			left = ZvSoftLabel.NONE;
	}

	public override void TurnTo(int page)
	{
		if (page != Form.page_ && page < tabs_.Length)
			(Form.page_, Form.select_, Form.scrollValue_) = (page, 0, 0);
	}

	/// <summary>Goes to what the cursor was on the last time, if that is still there.</summary>
	private void Return()
	{
		for (int page = 0; page < tabs_.Length; page++)
		{
			int place = Array.FindIndex(tabs_[page].Entries, entry => entry.Name == Form.BuiltMap.lastEntry_);
			if (place < 0)
				continue;
			(Form.page_, Form.select_, Form.scrollValue_) = (page, place, Math.Max(0, place / COLUMNS - ROWS + 1));
			return;
		}
	}

	private void MoveCursor()
	{
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
			MoveUpOrDown(-1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			MoveUpOrDown(1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
			MoveSideways(-1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			MoveSideways(1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_ZL))
			Flip(-1);
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_ZR))
			Flip(1);
	}

	private void MoveUpOrDown(int step)
	{
		int row = SubForm.GetNextRow(Form.select_ / COLUMNS, step, Math.Max(Shown.Rows, ROWS));
		Form.select_ = row * COLUMNS + Form.select_ % COLUMNS;
		Form.scrollValue_ = Math.Clamp(Form.scrollValue_, row - ROWS + 1, row);
	}

	/// <summary>Beside the outer columns lie the other tabs.</summary>
	private void MoveSideways(int step)
	{
		int column = Form.select_ % COLUMNS + step;
		int row = Form.select_ / COLUMNS;
		if (column is < 0 or >= COLUMNS && tabs_.Length > 1)
		{
			TurnTo(GetNeighbor(step));
			row = 0;
		}
		Form.select_ = row * COLUMNS + (column + COLUMNS) % COLUMNS;
	}

	/// <summary>The cursor stays where it is on the screen.</summary>
	private void Flip(int step)
	{
		int place = Form.select_ - Form.scrollValue_ * COLUMNS;
		TurnTo(GetNeighbor(step));
		Form.select_ = Math.Clamp(place, 0, Math.Max(Shown.Entries.Length - 1, 0));
	}

	private int GetNeighbor(int step) => (Form.page_ + step + tabs_.Length) % tabs_.Length;

	/// <summary>Tells more of what the cursor is on, and of its like on the same tab. The player may choose any of them there.</summary>
	private void ShowDetails()
	{
		if (Chosen?.HasDetails != true)
			return;
		BuildEntry[] alike = Array.FindAll(Shown.Entries, entry => entry.GetType() == Chosen.GetType());
		SubForm question = Chosen.MakeDetails(alike);
		Form.Push(question, answer =>
		{
			if (answer.result_ == 0)
				alike[question.page_].Choose(Form);
		});
	}
}
