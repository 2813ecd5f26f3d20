using data;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What is being placed on the camp, as it would stand there.
public partial class GameForm
{
	protected override bool IsPlacing => IsEditingPlot || base.IsPlacing;

	protected override void DrawGhost(Graphics g, Point place, int height)
	{
		if (IsEditingPlot)
		{
			g.PushDepthOffset(NEAR);
			buildKukaku_.Draw(g, place.X, place.Y - height, buildFrame_, map_, null, null);
			g.PopDepthOffset();
			return;
		}
		base.DrawGhost(g, place, height);
		Seb part = buildModel_.id_ switch
		{
			ChipModel.ID_CAMPFIRE => Chip.Obj210A,
			ChipModel.ID_KIKYUU => Chip.Obj119A,
			_ => null,
		};
		part?.Draw(g, place.X, place.Y - height, 0, -1);
	}
}
