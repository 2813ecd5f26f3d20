using System;
using System.Collections.Generic;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Screens as players see them, put together of the packs' parts.</summary>
internal static class Scenes
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	public static readonly Dictionary<string, Action<Graphics, Packs>> All = new()
	{
		["window"] = (g, packs) => Window(g, packs, 94, 20),
		["talk"] = Talk,
		["menu"] = Menu,
		["pad"] = FullPad,
		["dialog"] = Dialog,
	};

	private static void Window(Graphics g, Packs packs, int x, int y)
	{
		Seb window = packs.Component.seb[2];
		Seb box = packs.Component.seb[3];
		DrawWindow(g, packs, x, y, 240, 197, "施設一覧 1/3");
		DrawArrow(g, packs, x + 18, y + 9, 0);
		DrawArrow(g, packs, x + 222, y + 9, 2);
		box.DrawRectLayer(g, x + 8, y + 43, 222, 124, 0, 0);
		g.SetColor(Graphics.BLACK);
		g.DrawString("名前", x + 30, y + 27);
		g.DrawString("価格", x + 180, y + 27);
		string[] names = ["小さなテント", "ドームテント", "丸太小屋", "たき火", "炊事場", "ランタン"];
		for (int row = 0; row < names.Length; row++)
		{
			int top = y + 48 + 18 * row;
			if (row == 2)
				box.DrawHorizontalLayer(g, x + 12, top, 207, 1, 0);
			g.SetColor(Graphics.BLACK);
			g.DrawString(names[row], x + 30, top + 3);
			g.DrawString("$1,800", x + 210, top + 3, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP);
		}
		packs.Component.seb[4].Draw(g, x + 218, y + 48 + 36 + 6, 3, -1);
		DrawScroll(g, packs, x + 221, y + 48, 108, 30, 40, false);
		foreach (var (text, left, active) in new[] { ("建てる", 60, true), ("やめる", 125, false) })
		{
			if (active)
				window.DrawHorizontalLayer(g, x + left, y + 197 - 24 + 6 - 9, 58, 1, 0);
			g.SetColor(active ? Graphics.WHITE : Graphics.BLACK);
			g.DrawText(text, x + left, y + 197 - 24, 58, Graphics.ANCHOR_CENTER);
		}
	}

	private static void Talk(Graphics g, Packs packs)
	{
		Seb talk = packs.Component.seb[6];
		foreach (var (x, y, direction) in new[] { (20, 20, 0), (120, 20, 1), (220, 20, 2), (320, 20, 3) })
		{
			talk.DrawRectLayer(g, x, y, 80, 50, 0, 0);
			Sprite tail = talk[0, 9 + direction];
			Sprite corner = talk[0, 8];
			int left = direction == 1 ? x + 80 - corner.X - corner.W : direction == 3 ? x : x + 20;
			int top = direction == 2 ? y + 50 - corner.Y - corner.H : direction == 0 ? y : y + 10;
			talk.Draw(g, left, top, 0, 9 + direction);
			g.SetColor(Graphics.BLACK);
			g.DrawString("こんにちは！", x + 8, y + 8);
			packs.Component.seb[7].Draw(g, x + 70, y + 42, 0, -1);
		}
		Balloon balloon = new("いい景色！", Balloon.Colors.Blue) { Seb = packs.Library.seb[3] };
		balloon.Draw(g, 60, 110);
		new Balloon("あ", Balloon.Colors.Red) { Seb = packs.Library.seb[3] }.Draw(g, 120, 110);
		packs.Component.seb[18].DrawHorizontalLayer(g, 160, 97, 100, 0, 0);
		g.SetColor(Graphics.BLACK);
		g.DrawText("横のことば", 169, 100, 85, 0);
		for (int i = 0; i < 3; i++)
			DrawNotice(g, packs, 0, 240 - 24 - 22 * i, 427, i == 0 ? "<0>が建ちました" : "丸太小屋がレベルアップ！");
		packs.Component.seb[8].Draw(g, 330, 120, 16, -1);
		packs.System.seb[5].Draw(g, 360, 100, 0, -1);
		DrawMarker(g, packs, 360, 100, 50, 18);
	}

	private static void Menu(Graphics g, Packs packs)
	{
		Seb menu = packs.Component.seb[9];
		int rows = 5;
		g.SetColor(menu.GetPixel(4, 0, 0, 0));
		g.DrawRect2(5, 25, 79, rows * 29 + 3);
		g.SetColor(menu.GetPixel(4, 1, 0, 0));
		g.FillRect(5, 25, 78, rows * 29 + 2);
		g.SetColor(menu.GetPixel(4, 2, 0, 0));
		g.FillRect(5, 25, 78, 1);
		string[] names = ["建築", "研究", "経営", "情報", "ｼｽﾃﾑ"];
		for (int row = 0; row < rows; row++)
		{
			menu.DrawHorizontalLayer(g, 6, 26 + 29 * row, 76, row == 1 ? 1 : 0, 0);
			g.SetColor(row == 1 ? Graphics.WHITE : Graphics.BLACK);
			g.DrawText(names[row], 29, 26 + 29 * row + 8, 51, Graphics.ANCHOR_CENTER);
		}
		packs.Component.seb[4].Draw(g, 86, 26 + 29 + 14, 3, -1);
		for (int row = 0; row < 3; row++)
			menu.DrawHorizontalLayer(g, 120, 26 + 33 * row, 38, 2 + row % 2, 0);

		// The soft keys of a wide window.
		int width = 426;
		DrawPad(g, packs, 7, 0, 0, 240, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
		DrawPad(g, packs, 7, 1, width, 240, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
		DrawSoftKey(g, packs, 24, 206, 1, "メニュー");
		DrawSoftKey(g, packs, width - 24, 206, 2, "戻る");
		int x = 180;
		foreach (int frame in new[] { 0, 1, 2, 3 })
			DrawPad(g, packs, 6, frame, x += 26, 40, CENTERED);
		foreach (int frame in new[] { 0, 1, 2, 3, 4, 5 })
			DrawPad(g, packs, 0, frame, 190 + 20 * frame, 70, CENTERED);
		for (int frame = 0; frame < 6; frame++)
			DrawPad(g, packs, 11, frame, 190 + 24 * frame, 90, 0);
		for (int digit = 0; digit <= 10; digit++)
			DrawPad(g, packs, 12, digit, 190 + 8 * digit, 110, 0);
		g.SetColor(30, 30, 30);
		g.FillRect(191, 140, 98, 4);
		g.FillRect(190, 141, 100, 2);
		DrawPad(g, packs, 8, 0, 240, 142, Graphics.ANCHOR_MIDDLE);
		DrawMarker(g, packs, 310, 90, 60, 18);
	}

	private static void FullPad(Graphics g, Packs packs)
	{
		Seb pad = packs.System.seb[9];
		pad.DrawRect(g, 0, 0, 240, 120, 0, Seb.WrapModes.Scale, Seb.WrapModes.Scale);
		DrawPad(g, packs, 9, 1, 78.039f, .667f, 0);
		DrawPad(g, packs, 9, 4, 58.696f, 18.009f, 0);
		DrawPad(g, packs, 9, 5, 86.71f, 27.347f, 0);
		DrawSoftKey(g, packs, 25, 2, 1, "決定");
		DrawSoftKey(g, packs, 215, 2, 1, "戻る");
		DrawSoftKey(g, packs, 25, 37, 0, "");
		DrawPad(g, packs, 1, 10, 0, 93, 0);
		DrawPad(g, packs, 10, 1, 22, 106, CENTERED);
		DrawPad(g, packs, 1, 7, 188, 53, 0);
		DrawPad(g, packs, 11, 3, 219, 106, 0);
		float x = 218;
		foreach (int digit in new[] { 5, 4, 10, 9 })
		{
			DrawPad(g, packs, 12, digit, x, 106, Graphics.ANCHOR_RIGHT);
			x -= 5;
		}
		packs.System.seb[4].DrawRect(g, 0, 130, 240, 67, 1, Seb.WrapModes.Scale, Seb.WrapModes.Magnify);
		DrawSoftKey(g, packs, 25, 137, 1, "ｻｲﾄ");
		DrawPad(g, packs, 3, 0, 5, 142, 0);
		DrawPad(g, packs, 2, 0, 25, 162, Graphics.ANCHOR_CENTER);
		DrawSoftKey(g, packs, 215, 137, 1, "戻る");
		DrawPad(g, packs, 1, 10, 120, 197 - 27, Graphics.ANCHOR_CENTER);
		DrawPad(g, packs, 10, 0, 120, 197 - 14, CENTERED);
		for (int i = 0; i < 7; i++)
			DrawPad(g, packs, 1, i % 3 + 3, 20 + 33 * i, 210, Graphics.ANCHOR_CENTER);
	}

	private static void Dialog(Graphics g, Packs packs)
	{
		Seb window = packs.Library.seb[14];
		const int X = 20;
		const int Y = 20;
		window.DrawRectLayer(g, X - 8, Y - 8, 216, 126, 0, 0);
		window.DrawHorizontalLayer(g, X, Y, 200, 0, 9);
		g.SetColor(250, 250, 225);
		g.DrawString("確認", X + 100, Y + 5, Graphics.ANCHOR_CENTER);
		g.SetColor(44, 21, 10);
		g.DrawString("ゲームを終了します", X + 8, Y + 31);
		foreach (var (text, left, frame) in new[] { ("はい", 4, 2), ("いいえ", 103, 1) })
		{
			window.DrawHorizontalLayer(g, X + left, Y + 90, 93, frame, 0);
			g.SetColor(frame == 2 ? unchecked((int)0xFF30B5EC) : unchecked((int)0xFF2C150A));
			g.DrawText(text, X + left, Y + 92, 93, Graphics.ANCHOR_CENTER);
		}
		window.DrawHorizontalLayer(g, 254, 24, 122, 3, 0);
		window.DrawHorizontalLayer(g, 256, 26, 118, 2, 0);
		window.DrawHorizontalLayer(g, 254, 54, 122, 3, 0);
		window.DrawHorizontalLayer(g, 256, 84, 118, 1, 0);
		DrawScaled(g, packs.Library.seb[0], 400, 40, 0, .5f);
		DrawScaled(g, packs.Library.seb[21], 399.5f, 56, 8, .75f);
		packs.Library.seb[1].Draw(g, 300, 170, 0, -1);
		g.PushMatrix(Matrix.RotateTemporary(60, 0, 0));
		packs.Library.seb[2].Draw(g, 300, 170, 0, -1);
		g.PopMatrix();
		g.SetColor(0, 0, 0, 128);
		g.FillRect(345, 150, 61, 61);
		g.PushMatrix(Matrix.ScaleTemporary(.5f, .5f, 0, 0));
		packs.Library.seb[2].Draw(g, 375, 187, 0, -1);
		g.PopMatrix();
		packs.Library.seb[17].Draw(g, 375, 150, 0, -1);
		for (int i = 0; i < 31; i++)
			DrawScaled(g, packs.Library.seb[13], 20 + 13 * (i % 16), 165 + 13 * (i / 16), i, .25f);
		for (int i = 0; i < 31; i++)
			DrawScaled(g, packs.Library.seb[19], 20 + 13 * (i % 16), 195 + 13 * (i / 16), i, .25f);
		packs.Library.seb[18].Draw(g, 402, 232, 0, -1);
	}

	private static void DrawWindow(Graphics g, Packs packs, int x, int y, int width, int height, string title)
	{
		Seb window = packs.Component.seb[2];
		window.DrawRectLayer(g, x, y, width, height, 0, 0);
		Sprite corner = window[0, 8];
		Sprite left = window[0, 9];
		Sprite right = window[0, 11];
		int titleWidth = width - (corner.X + corner.W) + right.X + right.W - left.X;
		window.DrawHorizontalLayer(g, x + left.X, y + left.Y, titleWidth, 0, 9);
		g.SetColor(Graphics.WHITE);
		g.DrawText(title, x + left.X, y + left.Y + left.H / 2 - 6, titleWidth, Graphics.ANCHOR_CENTER);
	}

	private static void DrawScroll(Graphics g, Packs packs, int x, int y, int height, int top, int length, bool touch)
	{
		Seb scroll = packs.Component.seb[5];
		scroll.Draw(g, x + 1, y, 0, -1);
		scroll.Draw(g, x + 1, y + height - 2, 1, -1);
		scroll.DrawRepeat(g, x + 1, y + 2, -1, height - 4, 2);
		int head = touch ? 6 : 3;
		scroll.Draw(g, x, y + top, head, -1);
		scroll.Draw(g, x, y + top + length - 2, head + 1, -1);
		scroll.DrawRepeat(g, x, y + top + 2, -1, length - 4, head + 2);
	}

	private static void DrawNotice(Graphics g, Packs packs, int x, int y, int width, string text)
	{
		Seb bar = packs.Component.seb[0];
		const float SCALE = .6f;
		Sprite left = bar[10, 0];
		Sprite middle = bar[10, 1];
		Sprite right = bar[10, 2];
		Image[] img = packs.Component.img;
		g.PushMatrix(Matrix.ScaleTemporary(SCALE, SCALE, 0, 0));
		float px = x;
		float py = y;
		g.BeginLocalCoordination(ref px, ref py);
		int inner = (int)(width / SCALE);
		g.DrawImage(img[left.TexId], 0, 0, left.U, left.V, left.W, left.H);
		g.DrawImage(img[right.TexId], inner - right.W, 0, right.U, right.V, right.W, right.H);
		g.DrawScaledImage(
			img[middle.TexId], left.W, 0, inner - left.W - right.W, middle.H, middle.U, middle.V, middle.W, middle.H);
		g.EndLocalCoordination();
		g.PopMatrix();
		g.SetColor(30, 30, 30);
		g.PushFont(10);
		g.DrawText(text, x + (int)(SCALE * left.W), y + 7, width, 0);
		g.PopFont();
	}

	private static void DrawMarker(Graphics g, Packs packs, int x, int y, int width, int height)
	{
		Seb marker = packs.System.seb[5];
		marker.Draw(g, x, y, 0, -1);
		marker.Draw(g, x + width, y, 1, -1);
		marker.Draw(g, x + width, y + height, 2, -1);
		marker.Draw(g, x, y + height, 3, -1);
		foreach (var (frame, px, py) in new[] { (4, x, y), (5, x + width, y), (6, x, y), (7, x, y + height) })
		{
			Sprite edge = marker[frame, 0];
			bool upright = frame < 6;
			int w = upright ? edge.W : width - 8;
			int h = upright ? height - 8 : edge.H;
			g.DrawScaledImage(
				packs.System.img[edge.TexId], px + edge.X, py + edge.Y, w, h, edge.U, edge.V, Math.Min(w, edge.W), Math.Min(h, edge.H));
		}
	}

	private static void DrawArrow(Graphics g, Packs packs, float x, float y, int frame) => DrawPad(g, packs, 0, frame, x, y, CENTERED);

	private static void DrawSoftKey(Graphics g, Packs packs, float x, float y, int frame, string text)
	{
		DrawPad(g, packs, 1, 1, x, y, Graphics.ANCHOR_CENTER);
		DrawPad(g, packs, 1, frame, x, y, Graphics.ANCHOR_CENTER);
		g.PushFont(11);
		g.SetColor(Graphics.WHITE);
		g.DrawText(text, x - 23, y + 12, 44, CENTERED);
		g.PopFont();
	}

	/// <summary>At the scale that the pad has for all of its art.</summary>
	private static void DrawPad(Graphics g, Packs packs, int sprite, int frame, float x, float y, int anchor)
	{
		g.PushMatrix(Matrix.ScaleTemporary(.667f, .667f, 0, 0));
		packs.System.seb[sprite].DrawAnchor(g, x, y, frame, anchor);
		g.PopMatrix();
	}

	private static void DrawScaled(Graphics g, Seb seb, float x, float y, int frame, float scale)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		seb.Draw(g, x, y, frame, 0);
		g.PopMatrix();
	}
}
