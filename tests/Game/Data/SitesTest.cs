/*
 * Checks what a building site draws and how it counts its stock. Frames are asked for cell by cell
 * and compared as a small text map. The stock test replaces the site table with two entries that
 * refer to each other. The last test draws into the headless machine and inspects the corners that
 * arrive there.
 */
using System;
using System.Linq;
using data;
using Host;
using Host.Headless;
using map;
using ui;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Data;

public sealed class SitesTest
{
	[Theory]
	[InlineData(3, 3, KukakuData.FLAG_TENT_OK, "6 2 7 / 1 8 3 / 5 0 4", "- - 3 / - - 3 / 0 0 4")]
	[InlineData(3, 3, 0, "5 3 11 / 1 15 7 / 2 0 8", "6 - 7 / - - - / 5 - 4")]
	[InlineData(8, 3, KukakuData.FLAG_TENT_OK, "6 2 2 2 2 2 2 7 / 1 8 8 8 8 8 8 3 / 5 0 0 0 0 0 0 4", "6 2 2 - - 2 2 7 / 1 - - - - - - 3 / 5 0 0 - - 0 0 4")]
	public void GroundAndFenceEndWithTheSite(int width, int height, int flags, string ground, string fence)
	{
		KukakuData site = new() { id_ = 6, flag_ = flags, sizeWidth_ = width, sizeHeight_ = height, wallModel_ = 156 };
		Assert.Equal((ground, fence), (Describe(site.GetGroundFrame), Describe(site.GetWallFrame)));
		// Without a wall model no cell has a fence, not even a corner.
		site.wallModel_ = -1;
		Assert.Equal(-1, site.GetWallFrame(0, 0));

		// Rows are parted by slashes, and -1, a cell without a picture, is shown as a dash.
		string Describe(Func<int, int, int> getFrame) => string.Join(" / ", Enumerable.Range(0, height).Select(
			yi => string.Join(' ', Enumerable.Range(0, width).Select(xi => getFrame(xi, yi))))).Replace("-1", "-");
	}

	[Fact]
	public void ASiteTurnedRoundSharesTheStock()
	{
		KukakuData.data = [new() { id_ = 0, refId_ = 1 }, new() { id_ = 1, refId_ = 0 }];
		(KukakuData site, KukakuData turned) = (KukakuData.data[0], KukakuData.data[1]);
		Assert.Equal(3, turned.AddStockNum(3));
		// With true the withdrawal is only pending: `GetStockNum` still says 3 until
		// `CommitStockNum`, and `RollbackStockNum` drops it. So only the later withdrawal of 1
		// counts and leaves 2, whichever of the two entries is asked.
		Assert.Equal((3, 3), (turned.SubStockNum(2, true), site.GetStockNum()));
		turned.RollbackStockNum();
		turned.SubStockNum(1, true);
		site.CommitStockNum();
		// The count is kept in `site`, so the field of `turned` stays 0. Taking 5 from 2 ends at
		// 0, and adding stops at 99.
		Assert.Equal((2, 0, 0), (site.GetStockNum(), turned.stock_, turned.SubStockNum(5, false)));
		Assert.Equal(99, site.AddStockNum(200));
	}

	/// <summary>They come from around it, and end where facilities please its guests.</summary>
	[Theory]
	[InlineData(2)]
	[InlineData(19)]
	public void MarksDrawTogetherAroundASite(int frame)
	{
		const int NEAR = 150;
		HeadlessDrawing drawing = RunningGame.Instance.Machine.Drawing;
		AppData.GetInstance().NewGame(0, ["森", 1L]);
		GameMap map = AppData.GetInstance().map_;
		Point site = map.GetCellCenter(30, 30);
		AppData.DrawFrame = frame;
		drawing.Forget();
		Graphics g = new();
		// The middle of the picture is the site.
		g.PushOrigin(100 - site.X, 100 - site.Y, false);
		// The origin puts the centre of the site at 100, 100, so a corner's distance from 100 is
		// its distance from the site.
		KukakuData.DrawMapChipRange(g, 30, 30, 0, true, 1, 1, 2);
		g.EndGLRender(true);
		Vertex[] corners = [.. drawing.Draws.SelectMany(static draw => draw.Corners)];
		Assert.NotEmpty(corners);
		Assert.All(corners, static corner => Assert.InRange(corner.Position.Y, 100 - NEAR, 100 + NEAR));
	}
}
