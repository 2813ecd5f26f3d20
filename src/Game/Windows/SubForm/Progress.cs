using System.Collections.Generic;
using System.Globalization;
using data;
using main;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

// All that is going on in the camp, in rows of which each stands above the one before it.
public partial class SubForm
{
	private const int INFO_WIDTH = 140;
	private const int INFO_FONT = 10;
	private const int INFO_STEP = 11;

	/// <summary>Between rows of different kinds.</summary>
	private const int INFO_GAP = 6;

	private const int FEVER_EDGE = unchecked((int)0xFFF09A3F);
	private const int FEVER_FILL = unchecked((int)0xFFFFF0A0);

	/// <summary>What is said of times that are left, by tens of minutes.</summary>
	private readonly Dictionary<long, string> timesLeft_ = [];

	/// <param name="top">The middle of the lowest row, nearly.</param>
	public void DrawInfos(Graphics g, int right, int top)
	{
		Rect row = new(right - INFO_WIDTH, top - 12, INFO_WIDTH, 18);
		DrawEconomy(g, row, apdat_.GetEconomy());
		row.Height = 12;
		row.Y -= INFO_GAP;
		g.PushFont(INFO_FONT);
		DrawItemEffects(g, ref row);
		DrawWork(g, ref row);
		if (apdat_.map_.syoutai_ != null)
			DrawTour(g, row, apdat_.map_);
		g.PopFont();
	}

	/// <summary>How much people long for the woods.</summary>
	private static void DrawEconomy(Graphics g, Rect row, int economy)
	{
		const string TITLE = "キャンプ熱";
		int middle = row.Center.Y;
		GUtil.FillRect2(g, row, FEVER_EDGE, FEVER_FILL);
		GUtil.DrawGradation(g, row.X + 1, row.Y + 1, row.Width - 2, 8, FEVER_EDGE, FEVER_FILL);
		GUtil.DrawGradation(g, row.X + 1, row.Y + 9, row.Width - 2, 8, FEVER_FILL, FEVER_EDGE);
		int width = LanguageAddVersion() ? 60 : g.StringWidth(TITLE);
		DrawLabel(TITLE, row.X + 10, 70, Paper.WORD);
		GUtil.FillRect(g, row.X + width + 20, row.Y + 1, 16, 16, GUtil.COLOR_WHITE);
		g.PushMatrix(Matrix.ScaleTemporary(0.8f, 0.8f, 0, 0));
		Com.IconEconomy.Draw(g, row.X + width + 21, row.Y + 2, economy, -1);
		g.PopMatrix();
		DrawLabel(AppData.ECONOMY_TEXT[economy], row.X + width + 43, 28, GUtil.COLOR_BLACK);

		void DrawLabel(string text, int x, int space, int color)
		{
			if (LanguageAddVersion())
			{
				GUtil.DrawStringBold_colorAndFontSizeAndWidth(
					g, text, x, middle, space, color, GUtil.COLOR_WHITE, 12, LEFT_MIDDLE, -1, float.NaN, false);
				return;
			}
			g.SetColor(color);
			g.DrawStringBold(text, x, middle, GUtil.COLOR_WHITE, LEFT_MIDDLE);
		}
	}

	/// <summary>The items that work for a time, with what is left of it.</summary>
	private void DrawItemEffects(Graphics g, ref Rect row)
	{
		bool any = false;
		foreach (ItemData item in ItemData.data)
		{
			if (item is not { activeTime_: > 0 })
				continue;
			any = true;
			BeginRow(g, ref row, INFO_STEP);
			AppDraw.DrawLineIcon(g, Com.IconZisseki2, 0, row.X + 1, row.Center.Y);
			g.SetColor(GUtil.COLOR_BLACK);
			g.DrawString(ItemData.GetKoukaExplainShort(item.koukaType_), row.X + 12, row.Center.Y, LEFT_MIDDLE);
			DrawRowEnd(g, row, GetTimeLeft(item.activeTime_));
		}
		row.Y -= any ? INFO_GAP : 0;
	}

	/// <summary>Research, and the shop's way to another town.</summary>
	private static void DrawWork(Graphics g, ref Rect row)
	{
		List<KenkyuuData> researches = KenkyuuData.GetExecKenkyuuList();
		foreach (KenkyuuData research in researches)
		{
			BeginRow(g, ref row, INFO_STEP);
			AppDraw.DrawLineIcon(g, research, row.X + 1, row.Center.Y);
			DrawWorkName(g, row, Research.GetName(research));
			AppDraw.DrawResearchGauge(g, row.Right - 19, row.Y + 2, research);
		}
		if (S.MachiIten != -1)
		{
			BeginRow(g, ref row, INFO_STEP);
			AppDraw.DrawLineIcon(g, Com.IconTorakku, 0, row.X + 1, row.Center.Y);
			DrawWorkName(g, row, "店舗の移転準備中");
			AppDraw.DrawMoveGauge(g, row.Right - 19, row.Y + 2);
		}
		row.Y -= researches.Count > 0 || S.MachiIten != -1 ? INFO_GAP : 0;
	}

	/// <summary>The guest who tries camping, and how he likes it.</summary>
	private static void DrawTour(Graphics g, Rect row, GameMap map)
	{
		const int HEIGHT = 14;
		const int FACE = 21;
		Character guest = map.syoutai_.Chara;
		row.Height = HEIGHT;
		BeginRow(g, ref row, HEIGHT);
		guest.DrawBustUp(g, row.X + 10, row.Bottom - 1, -1, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(guest.name_, row.X + FACE, row.Center.Y, LEFT_MIDDLE);
		if (map.syoutaiHuman_ == null)
		{
			DrawRowEnd(g, row, "準備中");
			return;
		}
		g.SetColor(Paper.WORD);
		g.DrawStringBold("実施中", row.X + FACE, row.Y + 1, GUtil.COLOR_WHITE, Graphics.ANCHOR_BOTTOM);
		DrawTourGauge(g, row.Right - 45, row.Y + 1, map.syoutaiManzoku_, map.syoutai_.GetClearPoint());
	}

	/// <summary>Draws a face and a gauge that tell how happy the guest of a tour is.</summary>
	/// <param name="goal">What makes the tour a success.</param>
	internal static void DrawTourGauge(Graphics g, float x, float y, int satisfaction, int goal)
	{
		const int NOT_YET = 0;
		const int HAPPY = 2;
		Com.Face.Draw(g, x, y, satisfaction < goal ? NOT_YET : HAPPY, -1);
		AppDraw.DrawGaugeJoy(g, (int)x + 13, (int)y + 1, 30, 10, satisfaction, goal);
	}

	/// <summary>Neighbouring rows share a line.</summary>
	private static void BeginRow(Graphics g, ref Rect row, int step)
	{
		row.Y -= step;
		Paper.DrawCell(g, row);
	}

	private static void DrawWorkName(Graphics g, Rect row, string name) =>
		TextLayout.Draw(g, name, row.X + 12, row.Y, 91, row.Height, GUtil.COLOR_BLACK, 0, LEFT_MIDDLE);

	private static void DrawRowEnd(Graphics g, Rect row, string text)
	{
		g.SetColor(Paper.WORD);
		g.DrawString(text, row.Right - 2, row.Center.Y, RIGHT_MIDDLE);
	}

	private string GetTimeLeft(long time)
	{
		long tens = time / (10 * GameCalender.TIME_MINUTE);
		if (!timesLeft_.TryGetValue(tens, out string text))
			timesLeft_[tens] = text = LT("ｱﾄ <0>:<1>", string.Create(CultureInfo.InvariantCulture, $"{tens / 6}\t{tens % 6}0"));
		return text;
	}
}
