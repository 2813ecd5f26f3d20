/*
 * Composes still pictures of the start and of the title. Each method draws from back to front with
 * the sprites of one pack and places them by the picture's size; Title also has one layout for
 * wide pictures and one for others.
 */
using zorva.vessa.ui;

namespace Proof;

/// <summary>What players see before they are in the camp.</summary>
internal static class FrontScenes
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	public static void Boot(Graphics g, Packs packs, int width, int height)
	{
		Seb[] boot = packs["boot"].seb;
		boot[0].DrawRepeat(g, 0, 0, width, height, 0);
		// These three calls share one point, so the layers, each from its own frame, fit together.
		boot[6].DrawAnchor(g, width / 2, height / 2 - 20, 0, 0, CENTERED);
		boot[6].DrawAnchor(g, width / 2, height / 2 - 20, 3, 1, CENTERED);
		boot[6].DrawAnchor(g, width / 2, height / 2 - 20, 1, 2, CENTERED);
		int x = width / 2 - boot[3].GetBRect(0).Width / 2;
		int y = height / 2 + 42;
		boot[3].Draw(g, x, y, 0, -1);
		boot[3].DrawRect(g, x + 3, y + 2, 70, -1, 1, Seb.WrapModes.Magnify, Seb.WrapModes.Magnify);
		g.SetColor(16, 23, 33);
		g.DrawStringBold("ｱﾌﾟﾘ起動中..", width / 2 - 40, height / 2 + 60, Graphics.WHITE, Graphics.ANCHOR_LEFT);
	}

	public static void Title(Graphics g, Packs packs, int width, int height)
	{
		Seb[] title = packs["title"].seb;
		const int TIME = 25;
		for (int layer = 0; layer < 4; layer++)
		{
			int length = title[4].GetSprite(0, layer)[4];
			// Each layer has moved further than the one before, by 25, 50, 75 and 100, less whole
			// lengths.
			int x = (layer + 1) * TIME % length;
			title[4].DrawRepeatLayer(g, x, height, width, -1, 0, layer);
			// Fills the gap that the move leaves to the left of x.
			title[4].Draw(g, x - length, height, 0, layer);
		}
		title[5].DrawAnchor(g, width - 55, height - 36, 0, Graphics.ANCHOR_CENTER);
		g.PushMatrix(Matrix.ScaleTemporary(.5f, .5f, 0, 0));
		title[3].DrawAnchor(g, width / 2, width > height ? -5 : 25, 0, Graphics.ANCHOR_CENTER);
		g.PopMatrix();
		var button = title[1].GetBRect();
		int left = width > height ? (width - button.Width) / 2 : 4;
		// Room for both buttons and the 8 below each, so the second ends 14 above the lower edge
		// in a wide picture and 18 in others.
		int top = height - (width > height ? 6 : 10) - 2 * (button.Height + 8);
		foreach (string text in new[] { "スタート", "ハイスコア" })
		{
			title[1].Draw(g, left, top, 0, -1);
			g.SetColor(Graphics.BLACK);
			g.DrawStringBold(text, left + button.Width / 2, top + button.Height / 2 - 2, Graphics.WHITE, CENTERED);
			top += button.Height + 8;
		}
	}
}
