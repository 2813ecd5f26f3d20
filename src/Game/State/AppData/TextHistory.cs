/*
 * Holds one message and draws it as a bar: the portrait of its character at the left, then the
 * text, and at the right an amount of money or points. The content is fixed when the message is
 * made; only its age in frame_ can change. Draw doesn't read that age, so the bar looks the same
 * until the caller moves it or leaves it out.
 */
using System;
using data;
using R;
using zorva.vessa.ui;

namespace ui;

public partial class AppData
{
	/// <summary>A message of the history.</summary>
	/// <inheritdoc cref="AddHistory"/>
	public sealed class TextHistory(string text, Character chara, int money, int zisseki)
	{
		/// <summary>How many there may be before the next ones have to wait.</summary>
		public const int HISTORY_LIMIT = 3;

		/// <summary>When it begins to leave, and when it has left.</summary>
		public const int FRAME_FEEDOUT_START = 100;
		public const int FRAME_END = 104;

		internal const int WIDTH = 170;
		internal const int HEIGHT = 10;

		/// <summary>From one to the next.</summary>
		internal const int STEP = 11;

		private const int VERTICALLY_CENTERED = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE;

		public readonly string text_ = text;
		public readonly Character chara_ = chara;
		public readonly int money_ = money;
		public readonly int zisseki_ = zisseki;

		/// <summary>Its age.</summary>
		public int frame_;

		internal void Draw(Graphics g, int x, int y)
		{
			g.PushRenderMode(Graphics.OP_ADD, 212, 43);
			g.SetColor(GUtil.COLOR_BLACK);
			g.FillRect(x, y, WIDTH, HEIGHT);
			g.PopRenderMode();

			g.PushFont(8);
			chara_?.DrawBustUp(g, x + 10, y + HEIGHT, -1, -1);
			// The text starts at 20 to clear the portrait, or at 2 without a character.
			TextLayout.Draw(
				g, text_, x + (chara_ == null ? 2 : 20), y, WIDTH - 4, HEIGHT, GUtil.COLOR_WHITE, 0, Graphics.ANCHOR_MIDDLE);
			g.PopFont();

			int right = x + WIDTH - 4;
			int middle = y + HEIGHT / 2;
			// Money goes before points: with both, the points aren't shown. The colour tells the
			// sign, and the cast to long lets Math.Abs take even int.MinValue.
			if (money_ != 0)
				GUtil.DrawNumConnmaImage(
					g, money_ > 0 ? Num.NumBlue : Num.NumRed, Math.Abs((long)money_), right, middle, 0, VERTICALLY_CENTERED);
			else if (zisseki_ > 0)
				DrawPoints(g, right, middle);
		}

		private void DrawPoints(Graphics g, int right, int middle)
		{
			// Drawn before the icon, whose place depends on where the number's left edge falls.
			float left = GUtil.DrawNumConnmaImage(
				g, Num.NumBlue2, GUtil.NUM_PLUS, zisseki_, "", right, middle, 0, VERTICALLY_CENTERED);
			g.PushMatrix(Matrix.ScaleTemporary(0.6f, 0.6f, 0, 0));
			Com.IconParaKenchiku.DrawAnchor(g, left - 2, middle, ChipModel.ICON_NINNKI, VERTICALLY_CENTERED);
			g.PopMatrix();
		}
	}
}
