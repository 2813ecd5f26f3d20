/*
 * Draws the map through the base and, during a move, lays black over it that deepens and then
 * lifts.
 */
using ui;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// The picture of the shop. It grows dark while the shop moves.
public partial class ShopForm
{
	protected override bool HasBars => state_ != STATE_CHANGE_MACHI;

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (state_ != STATE_CHANGE_MACHI)
			return;
		// Ten frames up to 255, then ten down: it is darkest at frame 10, when MoveOn removes the
		// customers.
		int dark = frame_ < MOVING_OUT
			? Graph.Easing(0, 255, MOVING_OUT, frame_, 0)
			: Graph.Easing(255, 0, MOVED - MOVING_OUT, frame_ - MOVING_OUT, 0);
		g.PushRenderMode(Graphics.OP_ADD, dark, 255 - dark);
		g.FillRect(0, 0, VIEW_W + 1, VIEW_Y + VIEW_H + 1, GUtil.COLOR_BLACK);
		g.PopRenderMode();
		AppDraw.DrawTopBar(g);
		if (IsTop())
			AppDraw.DrawTopInfo(g, frame_, false);
	}
}
