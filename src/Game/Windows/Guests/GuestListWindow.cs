/*
 * Lists the known kinds of guests with their class, and tells in the footer where the chosen one
 * lives and how often it came. Init fills guests_ and visits_ in the same order, so one index
 * serves both. Choosing a row opens the guest's details, and a soft key swaps this window for the
 * list of animals.
 */
using System;
using System.Linq;
using data;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The kinds of guests that are known. A soft key leads to the animals.</summary>
internal sealed class GuestListWindow : ListWindow
{
	private Character[] guests_;

	/// <summary>How often each has come.</summary>
	private string[] visits_;

	protected override int Count => guests_.Length;

	public override void Init()
	{
		guests_ = [.. Character.GetFindCustomerList().OrderBy(static guest => guest.sort_)];
		visits_ = Array.ConvertAll(guests_, static guest => LT("来場　<0>回", Comma(guest.RaijyouNum)));
	}

	public override WindowUpdate Update()
	{
		// The list's own input goes first; once it has acted, the soft key is not looked at in
		// this update.
		if (base.Update() == WindowUpdate.Done)
			return WindowUpdate.Done;
		if (!Soft.DOUBUTSU.IsPush())
			return WindowUpdate.GoOn;
		// The list is closed before the other is pushed, so the animals take its place instead of
		// lying on top of it.
		Form.Pop();
		apdat_.Push(new SubForm(SubForm.TYPE_DOUBUTSU_LIST));
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("顧客一覧"), 27);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		DrawHead(g, window, "客層", row.Right - 2, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window);
		if (Form.select_ >= Count)
			return;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(MachiData.Find(guests_[Form.select_].machi_)?.name_ ?? "", window.Box.Left, window.Footer.Y);
		g.SetColor(Paper.WORD);
		g.DrawString(visits_[Form.select_], window.Box.Right, window.Footer.Y, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>
	/// Hands over the whole sorted array, so that the pages there follow the order of this list.
	/// </summary>
	protected override void Choose(int index) => Form.Push(SubForm.MakeGuestInfo(guests_, index));

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		Character guest = guests_[index];
		guest.DrawBustUp(g, row.X + 12, row.Bottom, -1, -1);
		DrawName(g, row, guest.name_, width: 120, icon: 25);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(guest.Kyakusou?.name_ ?? "", row.Right - 2, row.Center.Y, RIGHT_MIDDLE);
	}
}
