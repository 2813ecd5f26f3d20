using data;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.GameWindow;

namespace form;

/// <summary>The place of the camp among all others, in one regard.</summary>
/// <param name="number">Of its row, and of its place on the screen.</param>
internal sealed class Ranking(int number, long value)
{
	/// <summary>How long a place takes to come into view.</summary>
	private const int RISE = 16;

	/// <summary>Of each ranking: its upper and its lower band.</summary>
	private static readonly (int Upper, int Lower)[] colors_ =
	[
		(unchecked((int)0xFFC15F8A), unchecked((int)0xFFF29CAE)), (unchecked((int)0xFF3C8551), unchecked((int)0xFF83BD54)),
		(unchecked((int)0xFF3D86BB), Paper.SKY), (unchecked((int)0xFFB97646), unchecked((int)0xFFF09A3F)),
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
		(int upper, int lower) = colors_[number];
		Paper.DrawCell(g, panel);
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
			g, panel.Right - 12 + (place_ < 1000 ? 0 : 5), bands[2].Center.Y, 0, RIGHT_MIDDLE);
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
		string unit = GetUnit();
		int digits = GUtil.GetFig(place_) * Num.Num06B.GetBRect().Width;
		int x = band.Center.X - (g.StringWidth(unit) + digits + 4) / 2;
		Rect inside = GUtil.ContractRect(band, 1);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, place_, x, band.Center.Y + drop, 0, Graphics.ANCHOR_MIDDLE);
		g.PushFont(10);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold(unit, x + digits + 2, band.Center.Y + drop + 1, GUtil.COLOR_BLACK, Graphics.ANCHOR_MIDDLE);
		g.PopFont();
		g.PopClip();
	}

	/// <summary>What stands behind the number of a place. In English that depends on its last digit.</summary>
	private string GetUnit() => !Language.English() ? "位" : (place_ / 10 % 10 == 1 ? 0 : place_ % 10) switch
	{
		1 => "st",
		2 => "nd",
		3 => "rd",
		_ => "th",
	};
}
