using data;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>The place of the camp among all others, in one regard.</summary>
/// <param name="number">Of its row, and of its place on the screen.</param>
internal sealed class Ranking(int number, long value)
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	private const int LEFT_MIDDLE = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE;

	/// <summary>How long a place takes to come into view.</summary>
	private const int RISE = 16;

	private static readonly int EDGE = Graphics.GetColorOfRGB(255, 252, 230);

	/// <summary>Of each ranking: the panel, and its upper and its lower band.</summary>
	private static readonly (int Fill, int Upper, int Lower)[] colors_ =
	[
		(Graphics.GetColorOfRGB(255, 223, 237), Graphics.GetColorOfRGB(255, 149, 196), Graphics.GetColorOfRGB(244, 189, 213)),
		(Graphics.GetColorOfRGB(230, 255, 198), Graphics.GetColorOfRGB(126, 211, 117), Graphics.GetColorOfRGB(196, 234, 148)),
		(Graphics.GetColorOfRGB(227, 234, 255), Graphics.GetColorOfRGB(168, 175, 238), Graphics.GetColorOfRGB(191, 208, 255)),
		(Graphics.GetColorOfRGB(255, 244, 199), Graphics.GetColorOfRGB(247, 177, 68), Graphics.GetColorOfRGB(255, 217, 134)),
	];

	private static readonly (Seb Icon, int Frame)[] icons_ =
	[
		(Com.IconParaKenchiku, ChipModel.ICON_PARAM0), (Com.IconParaKenchiku, ChipModel.ICON_PARAM1), (Com.IconFan, 0),
		(Com.IconParaKenchiku, ChipModel.ICON_RYOUKIN),
	];

	private readonly NenmatsuData data_ = NenmatsuData.data[number];

	/// <summary>From 1000 down to 1, the best.</summary>
	private readonly int place_ = NenmatsuData.data[number].GetScore((int)System.Math.Min(value, int.MaxValue));

	public int Reward => data_.GetRewardMoney(place_);

	private bool IsRecord => place_ < data_.saikouJunni_;

	public void Keep()
	{
		if (IsRecord)
			data_.saikouJunni_ = place_;
	}

	/// <param name="frame">Since the places began to appear.</param>
	public void Draw(Graphics g, Rect panel, int frame)
	{
		(int fill, int upper, int lower) = colors_[number];
		GUtil.FillRect2(g, panel, EDGE, fill);
		Rect[] bands = GUtil.SplitRectV(GUtil.ContractRect(panel, 1), 0, [15, 28, 15]);
		GUtil.FillRect(g, bands[0], upper);
		GUtil.FillRect(g, bands[2], lower);
		DrawName(g, bands[0]);
		Point middle = bands[1].Center;
		if (number == 3)
			GUtil.DrawMoneyImage(g, value, middle.X, middle.Y, CENTERED);
		else if (number == 2)
			GraphicsUtil.DrawNumImage(g, Num.NumYellow, "", value, GUtil.NUM_NIN, middle.X, middle.Y, 0, CENTERED);
		else
			GraphicsUtil.DrawNumImage(g, Num.Num06A, value, middle.X, middle.Y, 0, CENTERED);
		frame = AppDraw.GetAnimationFrame(frame, 10, number + 2);
		DrawPlace(g, bands[2], Graph.Easing(bands[2].Height, 0, RISE, frame, 0));
		if (frame < RISE || !IsRecord)
			return;
		AppDraw.DrawShinkiroku(g, panel.X - 10, panel.Bottom, Graphics.ANCHOR_BOTTOM);
		AppDraw.DrawUpDown(
			g, panel.Right - 12 + (place_ < 1000 ? 0 : 5), bands[2].Center.Y, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE);
	}

	private void DrawName(Graphics g, Rect band)
	{
		int x = band.Center.X - (g.StringWidth(data_.name_) + 20) / 2;
		icons_[number].Icon.DrawAnchor(g, x, band.Center.Y, icons_[number].Frame, Graphics.ANCHOR_MIDDLE);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold(data_.name_, x + 20, band.Center.Y, GUtil.COLOR_BLACK, LEFT_MIDDLE);
	}

	/// <param name="drop">How much lower than its place it still is.</param>
	private void DrawPlace(Graphics g, Rect band, int drop)
	{
		const string UNIT = "位";
		int digits = GUtil.GetFig(place_) * Num.Num06B.GetBRect().Width;
		int x = band.Center.X - (g.StringWidth(UNIT) + digits + 4) / 2;
		Rect inside = GUtil.ContractRect(band, 1);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, place_, x, band.Center.Y + drop, 0, Graphics.ANCHOR_MIDDLE);
		g.PushFont(10);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold(UNIT, x + digits + 2, band.Center.Y + drop + 1, GUtil.COLOR_BLACK, Graphics.ANCHOR_MIDDLE);
		g.PopFont();
		g.PopClip();
	}
}
