/*
 * Offers the tours that have been found, one on each page, and starts the chosen one. Init fills
 * the form's list and picks the page; Update turns pages and, on the select key, either tells why
 * the tour cannot be held or takes its price and opens the form for the next choices. Draw shows
 * the guest, his text and the price of the same page, which both get through Tour.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Somebody who would like to try camping, and what his tour costs. The pages show others.</summary>
internal sealed class TourConfirmWindow : GameWindow
{
	public override bool ShowsResearchPoints => true;

	/// <summary>
	/// The key on which Update takes the points.
	/// </summary>
	public override int CostlyKeys => Canvas.KEY_SELECT;

	/// <summary>
	/// The tour that text_ was made for. Null at first, so the first Draw makes the text.
	/// </summary>
	private SyoutaiData shown_;
	private string text_;

	/// <summary>
	/// Follows page_, and needs at least one tour in the list.
	/// </summary>
	private SyoutaiData Tour => Form.dataList_[Form.page_].Get<SyoutaiData>();

	public override void Init()
	{
		// The pattern also skips empty rows of the table. Tours with equal sort_ keep the order of
		// the table.
		SyoutaiData[] tours =
			[.. SyoutaiData.data.Where(static tour => tour is { state_: SyoutaiData.STATE_FINDED }).OrderBy(static tour => tour.sort_)];
		Form.Buttons = [LT("次へ")];
		Form.dataList_ = DataList.Of(tours);
		// FindIndex gives -1 for an id that is not listed, which becomes page 0.
		Form.page_ = Math.Max(Array.FindIndex(tours, tour => tour.id_ == Form.value1_), 0);
	}

	public override WindowUpdate Update()
	{
		Form.UpdateCommandSelect(Form.dataList_.Length, Form.Buttons);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// Asked only when the key is pressed, so it counts the points that the player has at that
		// moment.
		if (GetRefusal() is { } refusal)
			Form.Push(refusal);
		else
		{
			// Paid before anything is chosen. TourChoiceWindow calls RollbackKenkyuuPt when the
			// player goes back from there.
			TourPrice.Pay(Tour.GetCostKenkyuuPoint());
			Form.Push(SubForm.MakeTourChoice(Tour));
		}
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		SyoutaiData tour = Tour;
		if (shown_ != tour)
		{
			// The word has to be set before Replace puts it into the text.
			TextLayout.SetReplaceWord("<name>", S.strName);
			(shown_, text_) = (tour, TextLayout.Replace(tour.explain_, null));
		}
		WindowInfo window = DrawWindow(g, LT("体験ツアーを開催しますか？"), 27, Form.dataList_.Length);
		WindowInfo.BoxInfo box = window.Box;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(tour.Chara.name_, window.Center, window.Header.Y, Graphics.ANCHOR_CENTER);
		DrawGuest(g, GUtil.FillRect(g, window.Center - 46, box.Top + 3, 92, 42, Paper.FRAME), tour.Chara);
		Rect text = GUtil.ContractRect(GUtil.DrawBox2(g, box.Left + 3, box.Top + 46, box.Right - 3, box.Bottom - 24, 0), 4);
		TextLayout.Draw(g, text_, text.X, text.Y, text.Width, text.Height, GUtil.COLOR_BLACK, 4, CENTERED);
		g.SetColor(Paper.WORD);
		// The running tour has a note in place of its price; GetRefusal turns down every tour
		// while one is running.
		if (tour == apdat_.map_.syoutai_)
			g.DrawString("現在開催中です", window.Center, box.Bottom - 20, Graphics.ANCHOR_CENTER);
		else
		{
			// Each kind of points takes 12 from the margin on both sides: one leaves 54, four
			// leave 18.
			List<int[]> price = tour.GetCostKenkyuuPoint();
			// Four kinds of points take nearly all the room.
			int margin = 66 - 12 * price.Count;
			g.DrawString("費用", box.Left + margin, box.Bottom - 20);
			TourPrice.Draw(g, price, box.Right - margin, box.Bottom - 19, Graphics.ANCHOR_RIGHT);
		}
		Form.DrawCMDButton(g, window, ZvGameView.VALUE_SELECT, 9, 65);
	}

	/// <returns>Null when the tour can be held.</returns>
	private string GetRefusal() =>
		apdat_.map_.syoutai_ != null ? LT("すでにツアー開催中のため\n実行できません")
		: apdat_.map_.KukakuList.Count == 0 ? LT("テントスペースが必要です")
		: !TourPrice.CanPay(Tour.GetCostKenkyuuPoint()) ? LT("研究ポイントが足りません。")
		: null;

	private static void DrawGuest(Graphics g, Rect frame, Character guest)
	{
		Rect inside = GUtil.ContractRect(frame, 1);
		GUtil.FillRect(g, inside, GUtil.COLOR_WHITE);
		// Keeps the background and the guest inside the frame's border; PopClip below has to match
		// it.
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Kisetsu0.DrawAnchor(g, inside.Center.X, inside.Bottom + 1, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		// People and animals have separate sets of movements, so the type decides which constant
		// fits.
		guest.Draw(
			g, inside.Center.X, inside.Bottom - 2, guest.type_ == Character.TYPE_CHARACTER ? Body.WAIT_R : BodyAnimal.WAIT_R, 0, -1, -1);
		g.PopClip();
	}
}
