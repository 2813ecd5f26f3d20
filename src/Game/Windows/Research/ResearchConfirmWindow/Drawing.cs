/*
 * Draws the page of the offer that Form.page_ selects: its picture, name, explanation, button and
 * price, and the stock if it comes in numbers. Draw lays out the boxes and hands them to the
 * helpers, which change nothing in the offer. An offer has no field here for its kind; the helpers
 * ask in a fixed order which of its contents is not null, and the first one found decides. A new
 * kind of content therefore needs a branch in DrawOffer and perhaps in GetExplanation.
 */
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

internal sealed partial class ResearchConfirmWindow
{
	public override void Draw(Graphics g)
	{
		KenkyuuData offer = Offer;
		WindowInfo window = DrawWindow(g, LT("研究しますか？"), 27, Form.dataList_.Length);
		WindowInfo.BoxInfo box = window.Box;
		// Centred in the box, 91 by 70. It ends at 73, just above the text box at 74, so a taller
		// picture needs that one moved as well.
		Rect picture = new(box.Left + (box.Width - 91) / 2, box.Top + 3, 91, 70);
		DrawOffer(g, AppDraw.DrawPanel(g, picture), offer);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(Research.GetName(offer), window.Center, window.Header.Y, Graphics.ANCHOR_CENTER);
		Rect text = GUtil.DrawBox2(g, box.Left + 3, box.Top + 74, box.Right - 3, box.Bottom - 4, 0);
		InfoPanel.DrawText(g, text, GetExplanation(offer), 4);
		Form.DrawRightButton(g, window, true, ZvGameView.VALUE_SELECT);
		DrawPrice(g, box.Left, window.Bottom - 24, offer);
		// An offer that brings a single piece shows no stock.
		if (offer.nyuukaKosuu_ > 1)
			DrawStock(g, picture, text, offer);
	}

	/// <summary>
	/// The offer's own text comes first, even before that of what it brings. After that only null
	/// leads on to the next source, so an empty text from a model is kept. With no source at all
	/// the result is empty, not null.
	/// </summary>
	private static string GetExplanation(KenkyuuData offer) => !string.IsNullOrEmpty(offer.explain_)
		? offer.explain_
		: offer.Model?.GetExplain() ?? offer.Kukaku?.explain_ ?? offer.Item?.explain_ ?? offer.Urimono?.explain_ ?? "";

	private static void DrawOffer(Graphics g, Rect sky, KenkyuuData offer)
	{
		Point center = sky.Center;
		if (offer.Chara is { } guest)
			guest.Draw(g, center.X, sky.Bottom - 2, Body.WAIT_R, 0, -1, -1);
		else if (offer.Animal is { } animal)
			animal.Draw(g, center.X, sky.Bottom - 3, BodyAnimal.WAIT_R, 0, -1, -1);
		else if (offer.Model is { } model)
			SubForm.DrawChipModelPanel(g, GUtil.ExpandRect(sky, 2), model, model.frame_);
		else if (offer.Kukaku is { } site)
			SubForm.DrawKukakuPanel(g, GUtil.ExpandRect(sky, 2), site);
		else if (offer.Urimono is { } goods)
			DrawGoods(g, sky, goods);
		else
		{
			// Icons are small beside figures and panels and are drawn at double size. The matrix
			// has to be popped again, or all that follows would be scaled too.
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			if (offer.Item is { } item)
				item.DrawAnchor(g, center.X, center.Y, CENTERED);
			else
				Uif.IconMenu.DrawAnchor(g, center.X, center.Y, offer.id_ == KenkyuuData.ID_SHOP ? 1 : 0, CENTERED);
			g.PopMatrix();
		}
	}

	/// <summary>Draws the first of what one gets with goods, and how many kinds there are.</summary>
	private static void DrawGoods(Graphics g, Rect sky, UrimonoData goods)
	{
		// Asked in the order facility, hat, bag, vehicle; goods with none of them show their own
		// icon. Only the first three can have a count of kinds.
		if (goods.GetChipModel(0) is { } model)
		{
			SubForm.DrawChipModelPanel(g, GUtil.ExpandRect(sky, 2), model, model.frame_);
			DrawKinds(g, sky, goods.chipModel_.Length);
		}
		else if (goods.GetBoushiData(0) is { } hat)
		{
			InfoPanel.DrawMannequin(g, sky.Center.X, sky.Bottom - 2, Body.WAIT_R, hat.id_, -1);
			DrawKinds(g, sky, goods.boushi_.Length);
		}
		else if (goods.GetKabanData(0) is { } bag)
		{
			// The hat's place gets -1 here, as the bag's does above, so that the mannequin wears
			// just the one thing.
			InfoPanel.DrawMannequin(g, sky.Center.X, sky.Bottom - 2, Body.WAIT_U, -1, bag.id_);
			DrawKinds(g, sky, goods.kaban_.Length);
		}
		else if (goods.GetVehicleData(0) != null)
			SubForm.DrawChipModelPanel(
				g, GUtil.ExpandRect(sky, 2), ChipModel.data[goods.targetModel_], ChipModel.data[goods.targetModel_].frame_);
		else
		{
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			goods.DrawIcon(g, sky.Center.X, sky.Center.Y, CENTERED);
			g.PopMatrix();
		}
	}

	private static void DrawKinds(Graphics g, Rect sky, int count)
	{
		// One kind needs no count; the strip appears from two on.
		if (count < 2)
			return;
		string kinds = LT("<0>種類", count);
		g.PushFont(10);
		// Measured after the font is set, since the width depends on it. The 4 leaves 2 pixels on
		// either side of the text.
		int width = g.StringWidth(kinds) + 4;
		GUtil.DrawPaleStrip(g, new Rect(sky.Right - width, sky.Y, width, 13));
		g.SetColor(Paper.WORD);
		g.DrawStringBold(kinds, sky.Right - 2, sky.Y + 1, GUtil.COLOR_WHITE, Graphics.ANCHOR_RIGHT);
		g.PopFont();
	}

	private static void DrawPrice(Graphics g, int x, int y, KenkyuuData offer)
	{
		g.SetColor(Paper.WORD);
		// Running is asked before sold out, so an offer that is both still shows its progress.
		if (Research.IsRunning(offer))
		{
			g.DrawString("研究中", x, y);
			AppDraw.DrawResearchGauge(g, x + g.StringWidth("研究中") + 22, y + 3, offer);
		}
		else if (offer.IsUrikire(false))
		{
			g.SetColor(Paper.WARNING);
			g.DrawString("売り切れ", x, y);
		}
		else if (offer.costMoney_ > 0)
		{
			g.DrawString("費用", x, y);
			GUtil.DrawMoneyImage2(g, offer.costMoney_, x + 70, y + 1, Graphics.ANCHOR_CENTER);
		}
		else
		{
			g.DrawString("必要ﾎﾟｲﾝﾄ", x, y);
			// Each cost ends 43 pixels after the one before: at 100, 143 and 186 from x.
			float right = x + 100;
			foreach (int[] cost in offer.GetCostKenkyuuPoint())
			{
				GUtil.DrawKenkyuuPtImage2(g, cost[0], cost[1], right, y + 1, Graphics.ANCHOR_RIGHT);
				right += 43;
			}
		}
	}

	/// <summary>Draws how many the player has, and how many there are left.</summary>
	private static void DrawStock(Graphics g, Rect picture, Rect text, KenkyuuData offer)
	{
		g.SetColor(GUtil.COLOR_BLACK);
		// An item's stock comes before a facility's; an offer with neither counts as 0.
		int stock = offer.Item?.GetStockNum() ?? offer.Model?.GetStockNum() ?? 0;
		g.DrawString(LT("所持数:<0>", stock), text.Right, picture.Bottom, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
		g.DrawString(LT("残り:<0>", offer.Zaiko), text.X, picture.Bottom, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
	}
}
