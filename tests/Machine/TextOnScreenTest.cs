/*
 * Draws text on the real screen through the shared desktop and judges it by the pixels, or by the
 * memory that drawing it allocates. Paper turns the corner of the screen into rows of letters, in
 * which K is black, R is red and a point is the white ground.
 */
using System;
using Xunit;
using zorva.vessa.ui;

namespace Tests;

public class TextOnScreenTest(Desktop desktop)
{
	[Fact]
	public void LettersAreSharpWhereverTheyLieAndCloseToTheirOutline() => desktop.Do(machine =>
	{
		Paper paper = new(machine, g =>
		{
			g.Scale(160);
			g.DrawStringBold("森ト", 3.3f, 2.7f, Graphics.RED);
		});
		string[] rows = paper.Show(Paper.SIDE, Paper.SIDE).Split('\n');
		int ink = 0;
		// The outermost pixels are left out so that the 3 by 3 neighbourhood stays inside the
		// picture.
		for (int y = 1; y < rows.Length - 1; y++)
		{
			for (int x = 1; x < rows[y].Length - 1; x++)
			{
				// A blurred edge would mix colours and show as a question mark.
				Assert.Contains(rows[y][x], ".RK");
				if (rows[y][x] != 'K')
					continue;
				ink++;
				// Ink that touches the white ground, even at a corner, would mean a gap between
				// letter and outline.
				for (int row = y - 1; row <= y + 1; row++)
					Assert.DoesNotContain('.', rows[row][(x - 1)..(x + 2)]);
			}
		}
		Assert.InRange(ink, 50, 400);
	});

	[Fact]
	public void ATagDoesNotMoveADigitNearerToJapanese() => desktop.Do(machine =>
	{
		string plain = Show(g => g.DrawString("は1日", 3, 3));
		// Two empty pictures would be equal too, so there has to be ink.
		Assert.Contains('K', plain);
		Assert.Equal(plain, Show(g => g.DrawString2("は<co=000000>1</co>日", 3, 3)));

		string Show(Action<Graphics> draw) => new Paper(machine, g =>
		{
			g.PushFont(20);
			g.SetColor(Graphics.BLACK);
			draw(g);
			g.PopFont();
		}).Show(Paper.SIDE, Paper.SIDE);
	});

	[Fact]
	public void AWarmFrameAllocatesNothing() => desktop.Do(machine =>
	{
		Graphics g = new();
		Image image = Paper.MakeImage(64, 64, new int[64 * 64]);
		Graphics target = new(image);
		Balloon balloon = new("道がない", Balloon.Colors.Red);
		TextLayout layout = new();
		layout.SetText("<co=FF0000>森の</co>キャンプ<bo=FFFFFF>場</bo>");
		// The first frames may fill caches. Only what a repeated frame allocates is measured.
		for (int i = 0; i < 3; i++)
			Frame();
		Assert.Equal(0, Allocated.By(Frame));

		void Frame()
		{
			image.BeginTasks();
			target.ResetRender();
			target.DrawString("森", 0, 0);
			balloon.Draw(target, 0, 0);
			image.EndTasks(true);
			g.ResetRender();
			g.PushFont(10);
			g.DrawString("森のキャンプ", 0, 0, Graphics.ANCHOR_CENTER);
			g.DrawStringBold("森のキャンプ", 0, 0, Graphics.WHITE);
			g.DrawString2("<co=FF0000>森の</co>キャンプ", 0, 0);
			g.DrawTextBold("森のキャンプ", 0, 0, 30, Graphics.WHITE, 0);
			g.PopFont();
			layout.Frame();
			layout.Draw(g, 0, 0);
			balloon.Draw(g, 50, 50);
			g.BeginGLRender(true);
			g.DrawString("森のキャンプ", 0, 0);
			g.EndGLRender(false);
			g.DrawImage(image, 0, 0);
			g.EndGLRender(true);
		}
	});
}
