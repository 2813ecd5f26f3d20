using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.ui;

namespace Proof;

/// <summary>People and animals with all that they wear, as the camp shows them.</summary>
internal static class CampScenes
{
	private const int BAG_BEHIND = 3;
	private const int BODY = 4;
	private const int BAG = 7;
	private const int HAT = 8;

	/// <summary>All that people do, a number of motions a page. Each shows the beginning and the middle.</summary>
	public static IEnumerable<KeyValuePair<string, Action<Graphics, Packs, int, int>>> People =>
		Enumerable.Range(0, 8).Select(page => KeyValuePair.Create<string, Action<Graphics, Packs, int, int>>(
			$"people-{page}", (g, packs, width, height) => DrawPeople(g, packs, width, height, page)));

	private static void DrawPeople(Graphics g, Packs packs, int width, int height, int page)
	{
		const int CELL_WIDTH = 70;
		const int CELL_HEIGHT = 46;
		int columns = width / CELL_WIDTH;
		int rows = height / CELL_HEIGHT;
		Seb[] motions = packs["body"].seb;
		int[] numbers = [.. Enumerable.Range(0, motions.Length).Where(number => motions[number] != null)];
		g.PushFont(8);
		for (int i = 0; i < columns * rows && page * columns * rows + i < numbers.Length; i++)
		{
			int number = numbers[page * columns * rows + i];
			int x = i % columns * CELL_WIDTH + 18;
			int y = i / columns * CELL_HEIGHT + 40;
			g.SetColor(Graphics.BLACK);
			g.DrawString($"{number}", x - 16, y - 38);
			DrawPerson(g, packs, x, y, number, 0, number % 40, number % 60, number % 30);
			DrawPerson(g, packs, x + 33, y, number, motions[number].Length / 2, number % 40, number % 60, number % 30);
		}
	}

	/// <summary>A frame of a motion. Hats and bags are those with these numbers; -1 is none.</summary>
	public static void DrawPerson(Graphics g, Packs packs, int x, int y, int motion, int frame, int body, int hat = -1, int bag = -1)
	{
		Seb seb = packs["body"].seb[motion];
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
		{
			int[] sprite = seb.GetSprite(frame, layer);
			bool worn = seb.GetLayersNum() > BODY && layer is BODY or BAG_BEHIND or BAG or HAT;
			if (!worn)
			{
				seb.Draw(g, x, y, frame, layer);
				continue;
			}
			(string pack, int number) = layer switch
			{
				BODY => ("body", body),
				HAT => ("body_boushi", hat),
				_ => ("body_kaban", bag),
			};
			if (sprite == null || sprite[Seb.SP_TEX_ID] < 0 || number < 0)
				continue;
			g.SetFlipMode(sprite[Seb.SP_REVERS_U] + 2 * sprite[Seb.SP_REVERS_V]);
			g.DrawImage(packs[pack].img[number], x + sprite[Seb.SP_TRANS_X], y + sprite[Seb.SP_TRANS_Y],
				sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], sprite[Seb.SP_H]);
			g.SetFlipMode(0);
		}
	}
}
