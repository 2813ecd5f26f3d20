using java.lang;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>A short animation that answers a touch. <see cref="TouchEffectManager"/> uses it again for later ones.</summary>
public class ZvTouchEffect
{
	/// <summary>What was touched swells and fades. Its argument is a <see cref="ButtonPicture"/>.</summary>
	public const int ID_BUTTON = 0;

	/// <summary>Milliseconds that it lasts.</summary>
	private const int DURATION = 400;

	/// <summary>Milliseconds of a step of the animation.</summary>
	private const int STEP = 50;

	/// <summary>What it is shown on. Its own pixels count for the place and the speed.</summary>
	public SurfaceBase surface_;

	/// <summary>Its middle.</summary>
	public float x_;
	public float y_;

	/// <summary>Pixels a second.</summary>
	public float vx_;
	public float vy_;

	/// <summary>Pixels a second, gained in a second. An effect that slows down comes to rest.</summary>
	public float ax_;
	public float ay_;

	/// <summary>When it began, in milliseconds.</summary>
	public long time_;

	/// <summary>Id and value of what was touched, in one number; 0 for nothing.</summary>
	public long key_;

	/// <summary>What kind of effect it is.</summary>
	public int id_;

	/// <summary>What the kind needs.</summary>
	public object arg_;

	private long lastFrameTime_;

	/// <summary>What <see cref="ID_BUTTON"/> shows.</summary>
	public sealed record ButtonPicture(Seb Sprite, int Frame, float ScaleX, float ScaleY);

	/// <summary>Begins it.</summary>
	/// <param name="component">What was touched, or null.</param>
	public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg = null)
	{
		id_ = id;
		surface_ = surface;
		(x_, y_) = (x, y);
		time_ = lastFrameTime_ = JSystem.CurrentTimeMillis();
		key_ = component?.GetKey() ?? 0;
		arg_ = arg;
		vx_ = vy_ = ax_ = ay_ = 0;
	}

	/// <summary>Moves it on.</summary>
	/// <returns>Is it over?</returns>
	public bool Frame()
	{
		long now = JSystem.CurrentTimeMillis();
		if (now - time_ >= DURATION)
			return true;
		float seconds = (now - lastFrameTime_) / 1000f;
		Move(ref x_, ref vx_, ax_, seconds);
		Move(ref y_, ref vy_, ay_, seconds);
		lastFrameTime_ = now;
		return false;
	}

	public virtual void Draw(Graphics g)
	{
		if (id_ != ID_BUTTON)
			return;
		int step = (int)(JSystem.CurrentTimeMillis() - time_) / STEP;
		int alpha = 160 - 18 * step;
		if (alpha < 1)
			return;
		(Seb sprite, int frame, float scaleX, float scaleY) = (ButtonPicture)arg_;
		float ratio = surface_.GetScaleRatio() / 100;
		float swell = ratio * (1 + 0.02f * step);
		g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		g.PushMatrix(Matrix.ScaleTemporary(swell * scaleX, swell * scaleY, 0, 0));
		sprite.DrawAnchor(
			g, surface_.GetX() + ratio * x_, surface_.GetY() + ratio * y_, frame, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		g.PopMatrix();
		g.SetRenderMode();
	}

	private static void Move(ref float place, ref float speed, float gain, float seconds)
	{
		place += seconds * speed;
		float next = speed + seconds * gain;
		speed = (speed < 0) == (next < 0) ? next : 0;
	}
}
