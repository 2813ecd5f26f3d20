using System;
using R;
using zorva.vessa.ui;

namespace ui;

// Numbers of painted digits. A sprite of digits has 0 to 9 in its first frames and signs behind them. Headers and footers are texts
// whose characters name frames, from "0" on; a space leaves room.
public partial class GUtil
{
	public const int NUM_FRAME_COMMA = 10;
	public const int NUM_FRAME_PLUS = 12;
	public const int NUM_FRAME_MINUS = 13;
	public const int NUM_FRAME_YEN = 14;
	public const int NUM_FRAME_NIN = 15;
	public const int NUM_FRAME_PERCENT = 16;
	public const int NUM_FRAME_KO = 17;
	public const int NUM_FRAME_SLUSH = 20;
	public const int NUM_FRAME_KAI = 24;
	private const int NUM_FRAME_DOT = 18;

	public const string NUM_PLUS = "<";
	public const string NUM_MINUS = "=";
	public const string NUM_YEN = ">";
	public const string NUM_NIN = "?";
	public const string NUM_PERCENT = "@";
	public const string NUM_KO = "A";
	public const string NUM_DOT = "B";
	public const string NUM_HIKI = "C";
	public const string NUM_MUL = "E";
	public const string NUM_GOLD = "F";
	public const string NUM_KAI = "H";
	public const string NUM_TEN = "I";

	/// <summary>The number of digits.</summary>
	public static int GetFig(long value)
	{
		int figures = 1;
		for (; value >= 10; value /= 10)
			figures++;
		return figures;
	}

	/// <summary>Draws a number with a comma between each three digits.</summary>
	/// <param name="header">One sign, or empty.</param>
	/// <param name="value">Not negative.</param>
	/// <param name="padding">Between two characters.</param>
	/// <returns>Its left edge.</returns>
	public static float DrawNumConnmaImage(
		Graphics g, Seb seb, string header, long value, string footer, float x, float y, int padding, int anchor)
	{
		(int width, int height) = GetDigitSize(seb);
		int comma = seb.GetSprite(NUM_FRAME_COMMA, 0)[Seb.SP_W];
		int figures = GetFig(value);
		(x, y) = Anchor(x, y, GetNumConnmaWidth(seb, header, value, footer, padding), height, anchor);

		float left = x;
		x = DrawSigns(g, seb, header, x, y, width + padding);
		for (long unit = GetUnit(figures); figures > 0; unit /= 10)
		{
			seb.Draw(g, x, y, (int)(value / unit % 10), -1);
			x += width + padding;
			if (--figures % 3 == 0 && figures > 0)
			{
				seb.Draw(g, x, y, NUM_FRAME_COMMA, -1);
				x += comma + padding;
			}
		}
		DrawSigns(g, seb, footer, x, y, width + padding);
		return left;
	}

	/// <inheritdoc cref="DrawNumConnmaImage(Graphics, Seb, string, long, string, float, float, int, int)"/>
	public static int GetNumConnmaWidth(Seb seb, string header, long value, string footer, int padding)
	{
		int figures = GetFig(value);
		int cells = figures + Math.Min(header.Length, 1) + footer.Length;
		return (GetDigitSize(seb).Width + padding) * cells + seb.GetSprite(NUM_FRAME_COMMA, 0)[Seb.SP_W] * ((figures - 1) / 3) - padding;
	}

	/// <inheritdoc cref="DrawNumConnmaImage(Graphics, Seb, string, long, string, float, float, int, int)"/>
	public static float DrawNumConnmaImage(Graphics g, Seb seb, long value, float x, float y, int padding, int anchor) =>
		DrawNumConnmaImage(g, seb, "", value, "", x, y, padding, anchor);

	/// <summary>Draws tenths with a point before the last digit.</summary>
	/// <param name="footer">One sign, or empty.</param>
	/// <param name="scale">How close the digits are together, in percent of their size.</param>
	/// <inheritdoc cref="DrawNumConnmaImage(Graphics, Seb, string, long, string, float, float, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static float DrawNumDotImage(
		Graphics g, Seb seb, string header, long value, string footer, float x, float y, int padding, int anchor, int scale)
	{
		const int DOT_WIDTH = 3;
		(int width, int height) = GetDigitSize(seb);
		float ratio = scale / 100f;
		float cell = width * ratio + padding;
		int figures = Math.Max(GetFig(value), 2);
		int signs = Math.Min(header.Length, 1) + Math.Min(footer.Length, 1);
		float whole = seb.GetSprite(NUM_FRAME_COMMA, 0)[Seb.SP_W] * ratio + cell * (signs + figures) - padding;
		whole += header.Length > 0 ? ratio : 0;
		(x, y) = Anchor(x, y, whole, height * ratio, anchor);

		float left = x;
		x = DrawSigns(g, seb, header, x, y, cell + 1);
		for (long unit = GetUnit(figures); unit > 0; unit /= 10)
		{
			seb.Draw(g, x, y, (int)(value / unit % 10), -1);
			x += cell;
			if (unit != 10)
				continue;
			seb.Draw(g, x, y, NUM_FRAME_DOT, -1);
			x += DOT_WIDTH;
		}
		DrawSigns(g, seb, footer, x, y, cell);
		return left;
	}

	/// <summary>Draws how many there are, and of how many.</summary>
	/// <returns>Its left edge.</returns>
	public static float DrawSlushNum(Graphics g, Seb seb, float x, float y, int num, int max, int anchor) =>
		DrawSlushNum2(g, seb, x, y, y, num, max, "", anchor);

	/// <param name="footer">Behind the second number: one sign, or empty.</param>
	/// <inheritdoc cref="DrawSlushNum(Graphics, Seb, float, float, int, int, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static float DrawSlushNum(Graphics g, Seb seb, float x, float y, int num, int max, string footer, int anchor) =>
		DrawSlushNum2(g, seb, x, y, y, num, max, footer, anchor);

	/// <inheritdoc cref="DrawSlushNum2(Graphics, Seb, float, float, float, int, int, string, int)"/>
	[Obsolete("Nothing in the game calls this.")]
	public static float DrawSlushNum2(Graphics g, Seb seb, float x, float y, float y2, int num, int max, int anchor) =>
		DrawSlushNum2(g, seb, x, y, y2, num, max, "", anchor);

	/// <summary>Draws how many there are, and of how many, with a height for each.</summary>
	/// <param name="y2">Of the slash and the second number.</param>
	/// <inheritdoc cref="DrawSlushNum(Graphics, Seb, float, float, int, int, string, int)"/>
	public static float DrawSlushNum2(
		Graphics g, Seb seb, float x, float y, float y2, int num, int max, string footer, int anchor)
	{
		(int width, int height) = GetDigitSize(seb);
		int slash = seb.GetBRect(NUM_FRAME_SLUSH).Width;
		int figures = GetFig(num);
		int whole = GetSlushNumWidth(seb, num, max, footer);
		(_, y2) = Anchor(x, y2, whole, height, anchor);
		(x, y) = Anchor(x, y, whole, height, anchor);
		DrawNumImage(g, seb, "", num, "", x, y, 0, Graphics.ANCHOR_LEFT);
		seb.Draw(g, x + width * figures + 1, y2 - 1, NUM_FRAME_SLUSH, -1);
		DrawNumImage(g, seb, "", max, footer, x + width * figures + slash + 2, y2, 0, Graphics.ANCHOR_LEFT);
		return x;
	}

	/// <inheritdoc cref="DrawSlushNum(Graphics, Seb, float, float, int, int, string, int)"/>
	public static int GetSlushNumWidth(Seb seb, int num, int max, string footer) =>
		GetDigitSize(seb).Width * (GetFig(num) + GetFig(max) + Math.Min(footer.Length, 1)) + seb.GetBRect(NUM_FRAME_SLUSH).Width + 2;

	/// <summary>Draws an amount of money behind a coin, without a sign.</summary>
	/// <returns>The left edge of the coin.</returns>
	public static float DrawMoneyImage(Graphics g, Seb seb, long value, float x, float y, int anchor) =>
		DrawMoneyImage(g, seb, "", value, x, y, anchor);

	/// <summary>Draws an amount of money, in red if it is a debt.</summary>
	/// <inheritdoc cref="DrawMoneyImage(Graphics, Seb, long, float, float, int)"/>
	public static float DrawMoneyImage(Graphics g, long value, float x, float y, int anchor) =>
		DrawMoneyImage(g, value < 0 ? Num.NumRed : Num.NumBlue, value, x, y, anchor);

	/// <summary>Draws a price, in red if the player can't pay it.</summary>
	/// <inheritdoc cref="DrawMoneyImage(Graphics, Seb, long, float, float, int)"/>
	public static float DrawMoneyImage2(Graphics g, long value, float x, float y, int anchor) =>
		DrawMoneyImage(g, value > S.Money ? Num.NumRed : Num.NumBlue, value, x, y, anchor);

	/// <param name="header">Between the coin and the digits: one sign, or empty.</param>
	/// <inheritdoc cref="DrawMoneyImage(Graphics, Seb, long, float, float, int)"/>
	public static float DrawMoneyImage(Graphics g, Seb seb, string header, long value, float x, float y, int anchor)
	{
		const int COIN_WIDTH = 14;
		const int COIN_HEIGHT = 12;
		int sign = header.Length > 0 ? 10 : 0;
		if ((anchor & Graphics.ANCHOR_LEFT) != 0)
			x += COIN_WIDTH + sign;
		else if ((anchor & Graphics.ANCHOR_CENTER) != 0)
			x += 8 + sign / 2;
		int height = GetDigitSize(seb).Height;
		float left = DrawNumConnmaImage(g, seb, header, Math.Abs(value), "", x, y, 0, anchor) - COIN_WIDTH;
		(_, y) = Anchor(x, y, 0, height, anchor);
		Com.CoinAnim.Draw(g, left, y - (COIN_HEIGHT - height) / 2 - 1, 0, -1);
		return left;
	}

	/// <summary>Draws points for research behind the icon of their kind. Up to three digits take the same room.</summary>
	/// <returns>The left edge of the icon.</returns>
	public static float DrawKenkyuuPtImage(Graphics g, Seb seb, int type, long value, float x, float y, int anchor) =>
		DrawKenkyuuPtImage(g, seb, [type], value, x, y, anchor);

	/// <summary>Draws one number behind the icons of several kinds: so many points of each.</summary>
	/// <returns>The left edge of the first icon.</returns>
	public static float DrawKenkyuuPtImage(Graphics g, Seb seb, ReadOnlySpan<int> types, long value, float x, float y, int anchor)
	{
		const int ICON_WIDTH = 15;
		const int ICON_HEIGHT = 16;
		if ((anchor & Graphics.ANCHOR_LEFT) != 0)
			x += ICON_WIDTH * types.Length;
		else if ((anchor & Graphics.ANCHOR_CENTER) != 0)
			x += 6;
		int height = GetDigitSize(seb).Height;
		string room = value switch
		{
			< 0 or >= 100 => "",
			< 10 => "  ",
			_ => " ",
		};
		float left = DrawNumConnmaImage(g, seb, "", Math.Abs(value), room, x, y, 0, anchor);
		(_, y) = Anchor(x, y, 0, height, anchor);
		g.PushMatrix(Matrix.ScaleTemporary(0.75f, 0.75f, 0, 0));
		for (int i = types.Length - 1; i >= 0; i--)
		{
			left -= ICON_WIDTH;
			Com.IconWork.Draw(g, left, y - (ICON_HEIGHT - height) / 2 + 2, types[i], -1);
		}
		g.PopMatrix();
		return left;
	}

	/// <summary>Draws a price in points, in red if the player can't pay it.</summary>
	/// <inheritdoc cref="DrawKenkyuuPtImage(Graphics, Seb, int, long, float, float, int)"/>
	public static float DrawKenkyuuPtImage2(Graphics g, int type, long value, float x, float y, int anchor) => DrawKenkyuuPtImage(
		g, value > AppData.GetInstance().GetKenkyuuPt(type) ? Num.NumRed : Num.NumYellow, type, value, x, y, anchor);

	private static (int Width, int Height) GetDigitSize(Seb seb)
	{
		int[] digit = seb.GetSprite(0, 0);
		return (digit[Seb.SP_W], digit[Seb.SP_H]);
	}

	/// <summary>What the first of so many digits counts.</summary>
	private static long GetUnit(int figures)
	{
		long unit = 1;
		while (--figures > 0)
			unit *= 10;
		return unit;
	}

	/// <summary>The left top corner of what is anchored at a point. Halves are whole pixels.</summary>
	private static (float X, float Y) Anchor(float x, float y, int width, int height, int anchor) =>
		(x - ((anchor & Graphics.ANCHOR_CENTER) != 0 ? width / 2 : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? width : 0),
			y - ((anchor & Graphics.ANCHOR_MIDDLE) != 0 ? height / 2 : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? height : 0));

	private static (float X, float Y) Anchor(float x, float y, float width, float height, int anchor) =>
		(x - ((anchor & Graphics.ANCHOR_CENTER) != 0 ? width / 2 : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? width : 0),
			y - ((anchor & Graphics.ANCHOR_MIDDLE) != 0 ? height / 2 : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? height : 0));

	/// <returns>Where the next character goes.</returns>
	private static float DrawSigns(Graphics g, Seb seb, string signs, float x, float y, float step)
	{
		foreach (char sign in signs)
		{
			if (sign != ' ')
				seb.Draw(g, x, y, sign - '0', -1);
			x += step;
		}
		return x;
	}
}
