/*
 * Lets a developer see how texts fit their boxes: a tour's two results above a list of
 * achievements, and the attractions of a place. DrawTours and DrawAttractions run once per draw
 * and take their choices from rows of engine_. DrawTours passes the height it has reached to
 * DrawHistory, which shows what AddHistory has put into history_. GetAttractions decides both
 * which places can be chosen and which lines they get.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Two pages with texts where the game shows them: those of tours and achievements, and what draws guests to a place for activities.
public partial class DebugForm
{
	private const int MIDDLE_LEFT = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE;

	private static readonly string[] OFF_ON = ["OFF", "ON"];
	private static readonly int LINE_COLOR = Graphics.GetColorOfRGB(208, 234, 235);

	private readonly List<AppData.TextHistory> history_ = [];

	/// <summary>All that guests are drawn to.</summary>
	private readonly List<ChipModel> activityList_ = [.. Rows<ChipModel>().Where(static model => GetAttractions(model).Any())];

	/// <inheritdoc cref="AppData.AddHistory"/>
	public void AddHistory(string text, Character chara, int money, int zisseki) =>
		history_.Add(new AppData.TextHistory(text, chara, money, zisseki));

	/// <summary>
	/// Nothing is stored: whoever reads the result goes through the table again, in its order.
	/// </summary>
	private static IEnumerable<CombinationData> GetAttractions(ChipModel model) =>
		Rows<CombinationData>().Where(row => row.IsAttractionOf(model));

	private void DrawTours(Graphics g)
	{
		const int HEIGHT = 48;
		const int GAP = 10;
		SyoutaiData tour = AddChoice("招待", SyoutaiData.data, static row => $"{row.id_}");
		int y = engine_.SafeArea.Top + GAP;
		// A gap in the table leaves both texts null, but the boxes still take their space, so the
		// history begins 10 + 2 * (48 + 10) = 126 below the top of the safe area.
		foreach (string text in new[] { tour?.seikouText_, tour?.shippaiText_ })
		{
			Rect box = GUtil.FillRect(g, (view_.GetGameWidth() - 210) / 2, y, 210, HEIGHT, GUtil.COLOR_WHITE);
			TextLayout.Draw(
				g, text, box.X, box.Y, box.Width, box.Height, GUtil.COLOR_BLACK, 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
			y += HEIGHT + GAP;
		}
		DrawHistory(g, y);
	}

	private void DrawHistory(Graphics g, int top)
	{
		const int MARGIN = 12;
		int x = view_.GetGameWidth() - AppData.TextHistory.WIDTH - MARGIN;
		foreach (AppData.TextHistory entry in history_)
		{
			g.PushClip(x, top, AppData.TextHistory.WIDTH, AppData.TextHistory.HEIGHT);
			entry.Draw(g, x, top);
			g.PopClip();
			top += AppData.TextHistory.STEP;
		}
	}

	private void DrawAttractions(Graphics g)
	{
		ChipModel model = AddChoice("ｱｸﾃｨﾋﾞﾃｨ", activityList_, static row => row.name_);
		bool isShown = AddChoice("内容表示", OFF_ON, static text => text) == OFF_ON[1];
		bool isEnglish = AddChoice("英語版", OFF_ON, static text => text) == OFF_ON[1];
		Rect box = GUtil.ContractRect(
			GUtil.DrawBox3(g, (view_.GetGameWidth() - 216) / 2, engine_.SafeArea.Top + 10, 216, 200, 0), 2);
		if (model == null)
			return;
		// The 17 left over hold a space of 4 and the bonus, which gets the remaining 13.
		Rect row = new(box.X, box.Y, box.Width - 17, 16);
		g.PushFont(10);
		bool isFirst = true;
		foreach (CombinationData attraction in GetAttractions(model))
		{
			if (En())
				g.FillRect(box.X + 2, row.Bottom - 1, box.Width - 10, 1, LINE_COLOR);
			g.SetColor(isShown ? GUtil.COLOR_BLACK : GUtil.COLOR_DARK_GRAY);
			// Of three hidden attractions, the first still shows its name, and the others show
			// question marks.
			if (isShown || isFirst)
				DrawName(g, attraction.name_, row, isShown && isEnglish);
			else
				g.DrawString(LT("？？？"), row.X + 2, row.Center.Y + 1, MIDDLE_LEFT);
			if (!isShown)
				g.PushRenderMode(Graphics.OP_ADD, 128, 127);
			InfoPanel.DrawBonus(g, attraction, row.Right + 4, row);
			if (!isShown)
				g.PopRenderMode();
			row.Y += row.Height;
			isFirst = false;
		}
		g.PopFont();
	}

	/// <param name="isEnglish">Draw it as an English text that may take two lines?</param>
	private static void DrawName(Graphics g, string name, Rect row, bool isEnglish)
	{
		const int VALUE_WIDTH = 63;
		if (isEnglish || En())
		{
			// The English preview takes 1 off above and below, so 14 of the row's 16 remain for
			// the name. Colour and font are those the caller has set.
			int space = isEnglish ? 1 : 0;
			TextLayout.Draw(
				g, name, row.X + 2, row.Y, row.Width - VALUE_WIDTH, row.Height - 2 * space, g.GetColor(), space, MIDDLE_LEFT);
		}
		else
			g.DrawString(name, row.X + 2, row.Center.Y + 1, MIDDLE_LEFT);
	}
}
