/*
 * Draws two doors of a new game's shop, one at a time, and reads from the drawn corners whether
 * each picture is mirrored.
 */
using System.Linq;
using Host;
using Host.Headless;
using map;
using ui;
using Xunit;
using zorva.vessa.ui;

namespace Game.Tests.Map;

public sealed class DoorTest
{
	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;

	/// <summary>One is in a row of the shop's border, the other in a column, so the second is turned round.</summary>
	[Fact]
	public void EachDoorStandsInItsOwnSideOfTheShop()
	{
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["森", 1L]);
		GameMap shop = game.mapShop_;
		// Demands that exactly one of the two is mirrored, whichever it is.
		Assert.True(IsMirrored(19, 24) != IsMirrored(24, 19));

		bool IsMirrored(int xi, int yi)
		{
			MapChip cell = shop.Mapchips[yi][xi];
			game.worldShop_.SetCursor(cell.X, cell.Y);
			drawing_.Forget();
			Graphics g = new();
			g.PushImageExpand(0);
			Building building = (Building)cell.Building;
			shop.OnDynamicRenderMapChip(g, cell, building.Model, building.Frame, 0, 0, building);
			g.EndGLRender(true);
			Vertex[] door = [.. drawing_.Draws.SelectMany(static draw => draw.Corners)];
			// In an unturned picture the texture coordinate grows from left to right. If the
			// leftmost corner has the larger one, the picture is mirrored.
			return door.MinBy(static corner => corner.Position.X).Uv.X > door.MaxBy(static corner => corner.Position.X).Uv.X;
		}
	}
}
