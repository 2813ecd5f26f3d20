/*
 * Shows one town per page and lets the player pay for a move there. Form.page_ picks the town from
 * Form.dataList_, and Refresh brings town_, people_ and their text in line with it before Update
 * acts or Draw paints. A paid move is noted in S.MachiIten, while S.SelectMachi still names the
 * present town. The window then closes with 1, on which TownListWindow closes as well.
 */
using System.Collections.Generic;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>
/// A town with those who live there. The shop moves to it at the end of the day, if the player pays for that. The pages show other towns.
/// The answer is 1 when he does.
/// </summary>
internal sealed class TownConfirmWindow : GameWindow
{
	private const int PEOPLE_IN_ROW = 12;

	/// <summary>The number of the first town's picture.</summary>
	private const int PICTURES = 60;

	private MachiData town_;
	private List<Character> people_;
	private string peopleText_;

	public override int CostlyKeys => Canvas.KEY_SELECT;

	private bool IsHere => town_.id_ == S.SelectMachi;

	/// <summary>
	/// MachiIten holds the town of a pending move, or -1 when there is none.
	/// </summary>
	private bool IsNext => town_.id_ == S.MachiIten;

	public override void Init()
	{
		Form.Buttons = [LT("移転する")];
		Refresh();
	}

	public override WindowUpdate Update()
	{
		// Pages are handled before the key, and Refresh follows at once, so that the player pays
		// for the town whose page is open.
		Form.UpdateCommandSelect(Form.dataList_.Length, null);
		Refresh();
		// The present town and the one being prepared can't be chosen; DrawMove leaves out the
		// price and the button in the same two cases.
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || IsHere || IsNext)
			return WindowUpdate.GoOn;
		// A pending move must be to another town here, as IsNext was ruled out above. It is
		// refused before the money is looked at.
		if (S.MachiIten != -1)
			Form.Push(LT("<0>へ\n移転の準備中です。", MachiData.data[S.MachiIten].name_));
		else if (!apdat_.CheckMoney(town_.cost_))
			Form.Push(LT("お金が足りません。"));
		else
		{
			// Nothing is taken until all checks are passed. Once MachiIten is set, further moves
			// are refused until it is -1 again.
			apdat_.SubMoney(town_.cost_);
			EventData.data[EventData.ID_MAIKAI_HIKKOSHI_MAE].Execute(null, null);
			S.MachiIten = town_.id_;
			Form.Pop(1);
		}
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		Refresh();
		WindowInfo window = DrawWindow(g, LT("お店の移転"), 27, Form.dataList_.Length);
		WindowInfo.BoxInfo box = window.Box;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(town_.name_, window.Header.X, window.Header.Y, Graphics.ANCHOR_CENTER);
		Rect frame = GUtil.FillRect(g, box.Left + 3, box.Top + 3, box.Width - 6, 65, Paper.FRAME);
		DrawPicture(g, GUtil.ContractRect(frame, 1));
		DrawFans(g, frame.Center.X, frame.Bottom);
		g.FillRect(frame.X, box.Bottom - 19, frame.Width, 1, Paper.RULE);
		TextLayout.Draw(g, town_.explain_, frame.X, box.Bottom - 17, frame.Width, 12, Paper.WORD, 0, CENTERED);
		DrawMove(g, window);
	}

	private void Refresh()
	{
		MachiData town = Form.dataList_[Form.page_].Get<MachiData>();
		// As long as the page stays the same this ends here, so calling it in every frame doesn't
		// gather the people anew.
		if (town == town_)
			return;
		town_ = town;
		people_ = town.GetCharacterList();
		// One string carries both numbers, parted by a tab. The first is padded to two places: 3
		// of 14 gives " 3", a tab and "14".
		peopleText_ = LT("住民の発見　<0> / <1>人", $"{town.GetFindCustomerList2().Count,2}\t{people_.Count}");
	}

	private void DrawPicture(Graphics g, Rect inside)
	{
		GUtil.FillRect(g, inside, GUtil.COLOR_WHITE);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		// Even ids sit 16 pixels lower than odd ones: town 4 has picture 64 at -64, town 5 has
		// picture 65 at -80.
		Event.seb[PICTURES + town_.id_].DrawRepeat(
			g, inside.X, inside.Y - 80 + 16 * ((town_.id_ + 1) % 2), inside.Width, -1, 0);
		// Goes from the last to the first, so that the front rows cover those behind them.
		for (int i = people_.Count - 1; i >= 0; i--)
			DrawPerson(g, inside, i);
		Rect strip = inside with { Height = 16 };
		// The strip lies over the people at about half strength, to keep the text on it readable.
		g.PushRenderMode(Graphics.OP_ADD, 128, 127);
		GUtil.FillRect(g, strip, Paper.SKY_LIGHT);
		g.PopRenderMode();
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold(peopleText_, strip.Center.X, strip.Center.Y, GUtil.COLOR_WHITE, CENTERED);
		g.PopClip();
	}

	/// <summary>Whom the player doesn't know yet is only a sign.</summary>
	private void DrawPerson(Graphics g, Rect inside, int index)
	{
		(int row, int place) = System.Math.DivRem(index, PEOPLE_IN_ROW);
		// Fewer than twelve are moved in from the left: 3 people in a width of 160 stand at 40, 57
		// and 74. Otherwise the first stands at 11, and number 12 begins the second row at 18, 12
		// pixels higher.
		int first = people_.Count < PEOPLE_IN_ROW ? inside.Width / (people_.Count + 1) : 11;
		(int x, int y) = (inside.X + first + 17 * place + 7 * (row % 2), inside.Y + 52 - 12 * row);
		if (people_[index].state_ == Character.STATE_FINDED)
			people_[index].Draw(g, x, y, Body.WAIT_D, 0, -1, -1);
		else
			Com.NotfoundIcon.Draw(g, x, y, 0, -1);
	}

	private void DrawFans(Graphics g, int center, int top)
	{
		Com.IconFan.Draw(g, center - 60, top + 2, 0, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("ファン", center - 44, top + 10, LEFT_MIDDLE);
		GraphicsUtil.DrawNumImage(g, Num.NumYellow, "", town_.fan_, GUtil.NUM_NIN, center + 36, top + 10, 0, CENTERED);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("親密度", center - 60, top + 26, LEFT_MIDDLE);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, town_.Level, center + 36, top + 25, 0, CENTERED);
		bool isMax = town_.IsLevelMax();
		// At the highest level the gauge is drawn full, as 1 of 1, without asking for the next
		// level's points.
		AppDraw.DrawGaugeBar3(g, center + 58, top + 21, 30, isMax ? 1 : town_.Exp, isMax ? 1 : town_.GetNextExp(), 0);
		if (isMax && IsBlinkOn)
			AppDraw.DrawMax(g, center + 36, top + 26, CENTERED);
	}

	/// <summary>Draws what it costs to move there, or why the shop doesn't.</summary>
	private void DrawMove(Graphics g, in WindowInfo window)
	{
		int y = window.Bottom - 24;
		g.SetColor(Paper.WORD);
		if (IsHere || IsNext)
		{
			g.DrawString(IsNext ? "この町へ移転の準備をしています" : "現在この町に出店中です", window.Center, y + 1, Graphics.ANCHOR_CENTER);
			return;
		}
		g.DrawString("費用", window.Box.Left, y);
		GUtil.DrawMoneyImage2(g, town_.cost_, window.Box.Left + 70, y + 1, Graphics.ANCHOR_CENTER);
		Form.DrawRightButton(g, window, true, ZvGameView.VALUE_SELECT);
	}
}
