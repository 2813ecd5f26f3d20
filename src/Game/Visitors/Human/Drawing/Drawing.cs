using data;
using map;
using R;
using ui;
using zorva.framework.map;
using zorva.vessa.ui;

namespace game;

// A visitor of the camp on the screen.
public partial class Human
{
	/// <summary>How deep somebody stands in water. What is below can't be seen.</summary>
	private const int WATER_DEPTH = 4;

	// The gauge of the invited guest, with his mood at its left end.
	private const int GAUGE_WIDTH = 30;
	private const int GAUGE_HEIGHT = 10;
	private const int FACE_WIDTH = 13;
	private const int CONTENT_FACE = 2;

	/// <summary>Where the gauge of the invited guest is: above his head, and above what he says.</summary>
	public float GetSyoutaiManzokuY() => Foot.Y - PaintHeight - 35 - 2 - (FukidashiObject == null ? 0 : FUKIDASHI_HEIGHT);

	public override void OnDynamicRender(Graphics g)
	{
		if (!Visible())
			return;
		DRAW_COUNTER++;
		if (!IsInView())
			return;
		MapChip cell = Cell;
		Appearance look = GetAppearance();
		int lift = cell == null ? 0 : GetLift(cell, look.Pos);
		bool wades = cell?.Model?.type_ == ChipModel.TYPE_MIZU;
		if (wades)
		{
			lift -= WATER_DEPTH;
			(int width, int height) = (GameMap.SIZE_W, 4 * GameMap.SIZE_H);
			float surface = look.Pos.Y - look.Pos.H - lift - WATER_DEPTH;
			g.PushImageClip(look.Pos.X - width, surface - height, 2 * width, height);
		}
		Render(g, look, lift, cell?.GetSurfaceColor(0) ?? NONE);
		if (wades)
			g.PopImageClip();
		if (map_.syoutaiHuman_ == this)
			DrawGauge(g);
	}

	public override void DrawChara(Graphics g, int x, int y)
	{
		if (type_ == TYPE_NORIMONO)
			Vehicle.seb[lastRenderSeb_].Draw(g, x, y, lastRenderFrame_, -1);
		else
			base.DrawChara(g, x, y);
	}

	protected override void DrawLook(Graphics g, in Appearance look, int lift, int light)
	{
		if (type_ == TYPE_NORIMONO)
		{
			RenderVehicle(g, Vehicle.seb[look.Seb], look.Frame, look.Pos, lift);
			return;
		}
		float depth = map_.GetDepthPosition(Position);
		DrawBalloonBasket(g, look, lift, depth);
		if (type_ == TYPE_ANIMAL)
			DrawAnimal(g, look, lift, depth);
		else if (state_ == STATE_SLEEP && home_?.Building is { } bedroom)
			DrawSleep(g, look, lift, depth, light, bedroom);
		else
			DrawPerson(g, look, lift, depth, light);
	}

	/// <summary>How content the invited guest is, and how much is wanted.</summary>
	private void DrawGauge(Graphics g)
	{
		int y = (int)GetSyoutaiManzokuY();
		int x = Foot.X - GAUGE_WIDTH / 2 - FACE_WIDTH;
		int value = map_.syoutaiManzoku_;
		int goal = map_.syoutai_.GetClearPoint();
		g.SetDepth(map_.GetDepthLocation(map_.Width - 1, map_.Height - 1, ZvMap.DepthLayer.Top));
		Com.Face.Draw(g, x, y - 4, value < goal ? 0 : CONTENT_FACE, -1);
		AppDraw.DrawGaugeJoy(g, x + FACE_WIDTH, y - 3, GAUGE_WIDTH, GAUGE_HEIGHT, value, goal);
	}
}
