/*
 * Lets the player choose presents for the guest of a tour and then shows them one by one. Choose
 * adds to chosen_ or puts back, and Press leaves if nothing was chosen, or else starts the show
 * with whether the guest is happy. During the show, Shown is the present that is falling, and its
 * place in chosen_ tells DrawScene which results may be seen already. The order of choosing is
 * thus the order of the lines.
 */
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>Up to three presents for the guest of a tour.</summary>
internal sealed class TourPresentsWindow : TourChoiceWindow
{
	/// <summary>
	/// It also sets how many lines and icons there are. The message in Choose names the number
	/// itself and has to change along with it.
	/// </summary>
	private const int MOST = 3;

	/// <summary>With more than this, the guest is happy.</summary>
	private const int MODEST = 5;

	/// <summary>What is said of each present before the guest has seen it, and afterwards.</summary>
	private string[][] lines_;

	/// <summary>Six rows have to fit above the presents.</summary>
	protected override int RowHeight => SubForm.DEFAULT_LIST_HEIGHT;

	protected override string Showing => "プレゼント中・・・";

	public override void Init()
	{
		base.Init();
		Form.Buttons = [LT("次へ")];
		lines_ = [.. Enumerable.Range(1, MOST).Select(static number => new[] { LT("<0>個目:-", number), LT("<0>個目:", number) })];
		EventData.data[EventData.ID_TAIKENKYAKU_SENTAKUSHI_HINT].CheckAndExecute(null, null);
	}

	/// <summary>
	/// The pattern fails for a choice without goods too, so the drawing code can use Urimono of
	/// what is chosen without a test.
	/// </summary>
	protected override bool IsOffered(SyoutaiSentakushiData choice) =>
		choice.Chara == null && choice.Urimono is { state_: UrimonoData.STATE_FINDED };

	/// <summary>What was chosen already is put back.</summary>
	protected override void Choose(int index)
	{
		SyoutaiSentakushiData choice = choices_[index];
		// Remove returns true just for a present that was chosen, so points come back only then.
		// As this comes before the limit, one of three can still be put back.
		if (chosen_.Remove(choice))
			TourPrice.GiveBack(choice.GetCostKenkyuuPoint());
		else if (chosen_.Count == MOST)
			Form.Push(LT("プレゼントは3個までしか選択できません。"));
		else
			Take(choice);
	}

	protected override void Press(int button)
	{
		// The hopes for this tour are added up: 2 + 2 + 1 = 5 isn't enough, while 2 + 2 + 2 = 6
		// makes the guest happy.
		if (chosen_.Count == 0)
			Leave();
		else
			Show(chosen_.Sum(choice => choice.kitaichi_[tour_.id_]) > MODEST);
	}

	protected override void DrawChoosing(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("どれをプレゼントしますか？"), 27);
		Rect row = GetFirstRow(window);
		tour_.Chara.DrawBustUp(g, row.X + 7, window.Box.Top - 1, -1, -1);
		DrawHead(g, window, tour_.Chara.name_, row.X + 17);
		DrawHead(g, window, "期待", row.X + 148, Graphics.ANCHOR_CENTER);
		DrawHead(g, window, "費用", row.Right - 2, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window, TouchOption.FLAG_CAREFUL);
		int y = window.Footer.Y;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("ﾌﾟﾚｾﾞﾝﾄ", window.Box.Left, y + 2);
		int x = window.Box.Left + g.StringWidth("ﾌﾟﾚｾﾞﾝﾄ") + 4;
		// Places still free are blended: with one present chosen, the first icon is plain and the
		// other two aren't.
		for (int i = 0; i < MOST; i++, x += 16)
		{
			if (i >= chosen_.Count)
				g.PushBlendMode(Graphics.BLEND_COLOR, Paper.RULE);
			Com.IconZisseki.Draw(g, x, y, 1, -1);
			if (i >= chosen_.Count)
				g.PopBlendMode();
		}
		// The button has the index behind the last row, Count, which is why it is marked as soon
		// as select_ gets there.
		Form.DrawRightButton(
			g, window, Form.select_ >= Count, ZvGameView.VALUE_SELECT | Count, TouchOption.Create().Margin(40, 40, 5, 40));
	}

	protected override void DrawChoice(Graphics g, Rect name, SyoutaiSentakushiData choice)
	{
		Com.IconCheckBox.DrawAnchor(g, name.X + 3, name.Center.Y, chosen_.Contains(choice) ? 1 : 0, Graphics.ANCHOR_MIDDLE);
		TextLayout.Draw(
			g, choice.GetName(), name.X + 20, name.Y, name.Width - 22, name.Height, GUtil.COLOR_BLACK, 0,
			LEFT_MIDDLE);
	}

	protected override void DrawHope(Graphics g, Rect cell, SyoutaiSentakushiData choice, int index)
	{
		// The hope is told once selected_ is set, and its value picks the frame of the picture.
		if (choice.selected_)
			Com.Compati.DrawAnchor(g, cell.Center.X, cell.Center.Y, choice.kitaichi_[tour_.id_], CENTERED);
		else
			g.DrawString("？？？", cell.Center.X, cell.Center.Y, CENTERED);
	}

	protected override void DrawScene(Graphics g, Rect stage)
	{
		Rect inside = GUtil.ContractRect(stage, 2);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Bg11.DrawAnchor(g, inside.Center.X, inside.Bottom + 1, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		tour_.Chara.Draw(g, stage.Center.X, stage.Bottom - 4, Body.WAIT_R, 0, -1, -1);
		g.PopClip();
		// The lines stand on the bottom of the stage, 16 pixels each, so three of them begin 48
		// pixels above it.
		int y = inside.Bottom - 16 * chosen_.Count;
		// What comes before Shown has been seen. For the second present IndexOf gives 1, so the
		// first line tells its result and the others wait. When Shown is null, all of them tell
		// it.
		int seen = Shown == null ? chosen_.Count : chosen_.IndexOf(Shown);
		for (int i = 0; i < chosen_.Count; i++, y += 16)
			DrawPresent(g, inside.X + 2, y, i, i < seen);
		if (Shown != null)
			DrawFalling(g, stage, Shown.Urimono);
	}

	private void DrawPresent(Graphics g, int x, int y, int number, bool isSeen)
	{
		string line = lines_[number][isSeen ? 1 : 0];
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold(line, x, y, GUtil.COLOR_WHITE);
		if (!isSeen)
			return;
		x += g.StringWidth(line);
		Com.Compati.Draw(g, x + 1, y - 1, chosen_[number].kitaichi_[tour_.id_], -1);
		chosen_[number].Urimono.DrawIcon(g, x + 17, y - 1, Graphics.ANCHOR_LEFT);
	}

	private static void DrawFalling(Graphics g, Rect stage, UrimonoData present)
	{
		// The present fades while it falls from above the stage to its middle; once it can't be
		// seen any more, nothing is drawn.
		int alpha = Graph.Easing(255, 0, FALL, ShownFrame, 0);
		if (alpha < 1)
			return;
		// Icon and name are centred as one block: a name 58 wide makes 80, which begins 40 pixels
		// left of the middle.
		int x = stage.Center.X - (g.StringWidth(present.name_) + 22) / 2;
		int y = Graph.Easing(stage.Y - 40, stage.Center.Y, FALL, ShownFrame, 50);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		present.DrawIcon(g, x, y, Graphics.ANCHOR_LEFT);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold(present.name_, x + 16, y + 8, Paper.WORD, Graphics.ANCHOR_MIDDLE);
		g.PopRenderMode();
	}
}
