/*
 * Lists the items in stock, explains the one under the cursor, and uses the one that is chosen.
 * Init has to run first, since Count, Draw and Choose all read the array it makes. ListWindow
 * hears the key and calls Choose, which opens a further list for one type of item and calls Use
 * for another. Use refuses or spends the item, applies what has to happen at once, and then runs
 * the event that belongs to the effect.
 */
using System;
using System.Linq;
using data;
using main;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>What the player has in stock, and can use.</summary>
internal sealed class ItemListWindow : ListWindow
{
	/// <summary>
	/// How far the numbers' middle is from the row's right edge; the heading uses it too, so they
	/// stay in line.
	/// </summary>
	private const int NUMBER = 20;

	/// <summary>From this level on, people can hardly long for the woods more.</summary>
	private const int HIGH_FEVER = 3;
	private const int NOON = 12;

	private ItemData[] items_;

	public override int CostlyKeys => Canvas.KEY_SELECT;

	protected override int Count => items_.Length;

	/// <summary>What the item is good for is told below.</summary>
	protected override int RowsInView => 5;

	/// <summary>
	/// Gaps in the data are null; comparing their missing number with 0 is false, so they drop out
	/// here.
	/// </summary>
	public override void Init() =>
		items_ = [.. ItemData.data.Where(static item => item?.GetStockNum() > 0).OrderBy(static item => item.sort_)];

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("どのアイテムを使いますか？"), 47);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		DrawHead(g, window, "所持数", row.Right - NUMBER, Graphics.ANCHOR_CENTER);
		DrawRows(g, window, TouchOption.FLAG_MARKER | TouchOption.FLAG_CAREFUL);
		Rect text = GUtil.DrawBox2(g, window.Box.Left, window.Box.Bottom + 2, window.Box.Right, window.Bottom - 8, 0);
		// This also keeps the cursor from being used as an index into an empty array.
		if (Count == 0)
			DrawEmpty(g, window, "アイテムがありません");
		else
			InfoPanel.DrawText(g, text, items_[Form.select_].explain_, 4);
	}

	public override void Finish() => SubForm.UpdateItemDataNew();

	protected override void Choose(int index)
	{
		ItemData item = items_[index];
		// The array stays as Init made it, so an item in it may have run out since.
		if (item.GetStockNum() < 1)
			ChooseNothing();
		else if (item.type_ == ItemData.TYPE_SYOUHI)
			Form.Push(SubForm.MakePowerUpList(item));
		else if (item.type_ == ItemData.TYPE_ITTEI_KIKAN)
			Use(item);
	}

	protected override void ChooseNothing() =>
		ToastComponent.Add(Form, LT("アイテムがありません。"), unchecked((int)ToastComponent.Colors.Red));

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		ItemData item = items_[index];
		item.DrawAnchor(g, row.X + 2, row.Center.Y, LEFT_MIDDLE);
		DrawName(g, row, item.name_, width: 140);
		GraphicsUtil.DrawNumImage(
			g, Num.NumYellow, GUtil.NUM_MUL, item.GetStockNum(), "", row.Right - NUMBER, row.Center.Y, 0, CENTERED);
		if (item.new_)
			DrawNew(g, row);
	}

	/// <summary>Uses an item that works for some time.</summary>
	private void Use(ItemData item)
	{
		// Both refusals come before anything is taken, so they cost the player nothing.
		if (item.Check(ItemData.FLAG_SHOPOPEN) && !apdat_.IsOpenShop)
		{
			Form.Push(LT("ショップがオープンするまで利用できません。"));
			return;
		}
		if (item.koukaType_ == ItemData.KOUKATYPE_4 && apdat_.GetEconomy() >= HIGH_FEVER)
		{
			Form.Push(LT("キャンプ熱が高いためアイテムの効果を得られません。"));
			return;
		}
		int told = item.koukaType_ switch
		{
			ItemData.KOUKATYPE_0 => EventData.ID_ITEMKOUKA1,
			ItemData.KOUKATYPE_1 => EventData.ID_ITEMKOUKA2,
			ItemData.KOUKATYPE_2 => EventData.ID_ITEMKOUKA0,
			ItemData.KOUKATYPE_3 => EventData.ID_ITEMKOUKA3,
			ItemData.KOUKATYPE_4 => EventData.ID_ITEMKOUKA4,
			_ => -1,
		};
		// An effect without an event ends here, before the item is spent.
		if (told == -1)
			return;
		item.StartKouka();
		item.TakeOne();
		if (item.koukaType_ == ItemData.KOUKATYPE_2)
			Restock(item.koukaValue_);
		else if (item.koukaType_ == ItemData.KOUKATYPE_4)
			RaiseFever();
		EventData.data[told].Execute(null, null);
	}

	/// <summary>Fills the shop's shelves.</summary>
	private static void Restock(int percent)
	{
		foreach (Building shelf in apdat_.mapShop_.buildings_)
		{
			int most = shelf.GetZaikoMax();
			// A share of what fits, rounded down, but at least one: 50 percent of 7 is 3, and 10
			// percent of 3 is 1. The lower bound is itself limited to what fits, because Clamp
			// throws if it exceeds the upper one; a shelf for 0 thus gets 0.
			if (shelf.Model.category_ == ChipModel.CATEGORY_03)
				shelf.SetZaiko(Math.Clamp(most * percent / 100, Math.Min(1, most), most));
		}
	}

	/// <summary>The next month gets the new level, too, unless it is early in the day and the level as high as it can be.</summary>
	private static void RaiseFever()
	{
		int level = Math.Min(apdat_.GetEconomy() + 1, HIGH_FEVER);
		apdat_.SetEconomy(level);
		GameCalender now = AppData.GetGameCalendar();
		if (level == HIGH_FEVER && now.Hour < NOON)
			return;
		// The remainder wraps round the end of the array: a month equal to its length gives index
		// 0. The reference makes the assignment below change the array itself.
		ref int next = ref apdat_.economies_[now.Month % apdat_.economies_.Length];
		// A higher level that is already set there stays.
		next = Math.Max(next, level);
	}
}
