using data;
using R;
using ui;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;
using static form.MyFormBase;

namespace form;

// What draws guests to a place for activities. The player has to find out what it takes.
internal sealed partial class InfoPanel
{
	private const string UNKNOWN = "？？？";
	private const int ATTRACTION_HEIGHT = 16;
	private const int ATTRACTIONS_IN_VIEW = 3;

	/// <summary>A bonus that is so many cells more, instead of a parameter.</summary>
	private const int CELLS = CombinationData.CHIP_PARAM_TYPE10;

	/// <summary>How many places the list can be scrolled to.</summary>
	public int AttractionScrolls => System.Math.Max((form.dataList2_?.Length ?? 0) - ATTRACTIONS_IN_VIEW + 1, 1);

	public void DrawAttractions(Graphics g, Rect box)
	{
		box = GUtil.ContractRect(box, 2);
		int count = form.dataList2_.Length;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, box.Right - 4, box.Y, 3, 44, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([count, ATTRACTIONS_IN_VIEW, ZvGameView.VALUE_SELECT]).Margin(240, 10, 0, 0));
		g.PushFont(10);
		Rect row = new(box.X, box.Y, box.Width - 17, ATTRACTION_HEIGHT);
		bool isTermShown = false;
		for (int i = form.scrollValue_; i < form.scrollValue_ + ATTRACTIONS_IN_VIEW; i++, row.Y += row.Height)
		{
			g.FillRect(box.X + 2, row.Bottom - 1, box.Width - 10, 1, Paper.LABEL);
			if (i >= count)
				continue;
			CombinationData attraction = form.dataList2_[i].Get<CombinationData>();
			bool isThere = Building?.ExistCombination(attraction, null, false) != null;
			// Of those that are missing, the first one tells what it takes.
			string text = isThere || Building == null && i == 0 ? attraction.name_
				: Building == null || isTermShown ? UNKNOWN
				: attraction.GetTermText();
			isTermShown |= Building != null && !isThere;
			TextLayout.Draw(
				g, text, row.X + 2, row.Y, row.Width - 50, row.Height, isThere ? GUtil.COLOR_BLACK : GUtil.COLOR_DARK_GRAY, 0,
				LEFT_MIDDLE);
			if (isThere)
				DrawBonus(g, attraction, row.Right + 4, row);
			else if (Building == null)
			{
				g.PushRenderMode(Graphics.OP_ADD, 128, 127);
				DrawBonus(g, attraction, row.Right + 4, row);
				g.PopRenderMode();
			}
		}
		g.PopFont();
	}

	/// <summary>Draws what an attraction brings.</summary>
	internal static void DrawBonus(Graphics g, CombinationData attraction, int right, Rect row)
	{
		if (attraction.bonusType_ == CELLS)
		{
			g.SetColor(Paper.WORD);
			g.DrawString(LT("<0>ﾏｽ", attraction.bonusValue_.ToString()), right, row.Center.Y + 1, RIGHT_MIDDLE);
			return;
		}
		float left = GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, GUtil.NUM_PLUS, attraction.bonusValue_, "", right, row.Center.Y, 0, RIGHT_MIDDLE);
		Com.IconParaKenchiku.Draw(g, left - 17, row.Y, attraction.bonusType_, -1);
	}
}
