/*
 * Checks that a street lamp gets an additional glow at night, centred on its cell for both
 * directions tested. The same cell is drawn at noon and at 22 o'clock into the headless drawing,
 * and the corners of the two passes are compared.
 */
using System.Linq;
using Album;
using data;
using Host;
using Host.Headless;
using map;
using ui;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Map;

public sealed class LampTest
{
	private const int STREET_LAMP = 63;

	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;

	[Theory]
	[InlineData(Dir.UP)]
	[InlineData(Dir.LEFT)]
	public void ALampGlowsAtNightWhicheverWayItIsTurned(int direction)
	{
		Meadow meadow = new();
		(GameMap map, MapChip cell) = (meadow.Map, meadow.Middle);
		ChipModel lamp = ChipModel.data[STREET_LAMP];
		map.Build(STREET_LAMP, cell.Xi, cell.Yi, lamp.Core.GetRotationFrame(direction), true);
		Vertex[] byDay = Draw(12);
		// The night pass begins with as many corners as the day pass has, so what follows them is
		// the glow.
		Vertex[] glow = Draw(22)[byDay.Length..];
		Assert.NotEmpty(glow);
		Assert.Equal(cell.GetCenter().X, (glow.Min(static corner => corner.Position.X) + glow.Max(static corner => corner.Position.X)) / 2, 1f);

		Vertex[] Draw(int hour)
		{
			S.Gametime = AppData.GetGameTime(1, 4, hour, 0, 0, 0);
			map.UpdateBrightness();
			// The drawing is shared, so earlier draws must go before this pass is recorded.
			drawing_.Forget();
			Graphics g = new();
			g.PushImageExpand(0);
			map.OnStaticRenderMapChip(g, cell, lamp, cell.Building.Frame, 0, 0, (Building)cell.Building);
			g.EndGLRender(true);
			return [.. drawing_.Draws.SelectMany(static draw => draw.Corners)];
		}
	}
}
