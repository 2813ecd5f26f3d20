/*
 * Flash hands the rectangle of a touched component to the effect manager, and Draw paints it from
 * the time that has passed, larger and fainter with each step.
 */
using java.lang;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>Rectangles flash where they are touched. Buttons don't swell in this game.</summary>
public class TouchEffect : ZvTouchEffect
{
	public const int ID_HUMAN = ID_BUTTON;

	/// <summary>Its argument is the rectangle.</summary>
	public const int ID_RECT = 1;

	private static readonly int EDGE = Graphics.GetColorOfRGB(188, 146, 119);
	private static readonly int FILL = Graphics.GetColorOfRGB(220, 255, 91);

	/// <summary>Lets what was touched flash.</summary>
	public static void Flash(TouchComponent component) => TouchEffectManager.GetInstance().AddEffect(
		GameView.GetInstance(), ID_RECT, component.drawn.X, component.drawn.Y, component, component.drawn);

	public override void Draw(Graphics g)
	{
		const int STEP = 50;
		const int STEPS = 9;
		if (id_ != ID_RECT)
			return;
		// Time sets the step, not frames: 120 ms give step 2, and from 450 ms on nothing is drawn.
		int step = (int)(JSystem.CurrentTimeMillis() - time_) / STEP;
		if (step >= STEPS)
			return;
		Rect area = (Rect)arg_;
		float ratio = surface_.GetScaleRatio() / 100;
		bool filter = g.IsLinearFilter();
		g.LinearFilter(true);
		// The weights add up to 255, from 160 and 95 down to 16 and 239 at step 8; a step 9 would
		// make the first negative.
		g.PushRenderMode(Graphics.OP_ADD, 160 - 18 * step, 95 + 18 * step);
		float swell = ratio * (1 + 0.025f * step);
		g.PushMatrix(Matrix.ScaleTemporary(swell, swell, 0, 0));
		// With the origin at its centre, the rectangle swells evenly to all sides.
		g.BeginLocalCoordination(surface_.GetX() + ratio * area.Center.X, surface_.GetY() + ratio * area.Center.Y);
		GUtil.FillRect3(g, -area.Width / 2, -area.Height / 2, area.Width, area.Height, EDGE, GUtil.COLOR_WHITE, FILL);
		g.EndLocalCoordination();
		g.PopMatrix();
		g.PopRenderMode();
		g.LinearFilter(filter);
	}
}
