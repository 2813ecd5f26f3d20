using System;
using map;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

/// <summary>Removes or moves what stands on the map.</summary>
/// <param name="begin">Lets the player choose it.</param>
/// <param name="draw">Draws a picture around a point.</param>
internal sealed class ToolEntry(string name, Func<MapFormBase, bool> begin, Action<Graphics, Point> draw) : BuildEntry
{
	public override string Name => name;

	public override bool HasDetails => false;

	public static ToolEntry MakeRemoval() => new(
		"撤去", static map => map.DestructMode(), static (g, center) => R.Game.Destruct.Draw(g, center.X - GameMap.STEP_X, center.Y - 1, 0, -1));

	public static ToolEntry MakeMove() => new(
		"配置換え", static map => map.ReplaceMode(null),
		static (g, center) => R.Game.Change.DrawAnchor(g, center.X, center.Y, 0, CENTERED));

	public override void Choose(SubForm form)
	{
		if (begin(form.BuiltMap))
			form.GoToMap();
	}

	public override void Draw(Graphics g, Rect cell) => draw(g, cell.Center);
}
