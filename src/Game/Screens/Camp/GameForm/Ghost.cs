using data;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What is being placed on the camp, as it would stand there.
public partial class GameForm
{
	protected override void DrawGhost(Graphics g, Point place, int height)
	{
		if (IsEditingPlot)
		{
			g.PushDepthOffset(NEAR);
			Placed.Plot.Draw(g, place.X, place.Y - height, Placed.Frame, map_, null, null);
			g.PopDepthOffset();
			return;
		}
		base.DrawGhost(g, place, height);
		Seb part = Placed.Model.id_ switch
		{
			ChipModel.ID_CAMPFIRE => Chip.Obj210A,
			ChipModel.ID_KIKYUU => Chip.Obj119A,
			_ => null,
		};
		part?.Draw(g, place.X, place.Y - height, 0, -1);
	}
}
