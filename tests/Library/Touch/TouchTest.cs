using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>A screen of 200 x 200 with two surfaces that fill it, and a hand that touches it.</summary>
public abstract class TouchTest : ApplicationTest
{
	private protected readonly Surfaces surfaces_ = new();
	private protected readonly TestSurface lower_ = new();
	private protected readonly TestSurface upper_ = new();
	private protected readonly Graphics g_ = new();

	protected TouchTest()
	{
		foreach (TestSurface surface in (TestSurface[])[lower_, upper_])
		{
			surface.SetSize(200, 200);
			surfaces_.GetSurfaceList().Add(surface);
		}
	}

	private protected static TouchOption? Flag(int flag) => flag == 0 ? null : TouchOption.Create(flag);

	/// <summary>Draws the lower surface anew in every frame with a rectangle of 100 x 100, number 1.</summary>
	private protected void Show(System.Func<TouchOption?>? option = null)
	{
		lower_.Drawing = _ => lower_.AddTouchComponent(1, 0, 0, 100, 100, 0, option?.Invoke());
		Draw();
	}

	private protected void Draw()
	{
		surfaces_.ClearTouchComponent();
		surfaces_.BeginTouchRegist(g_);
		surfaces_.Draw(g_);
		surfaces_.EndTouchRegist(g_);
	}

	private protected void Send(int action, float x, float y) => Send(new MotionEvent(action, [0], [x, y], null, true));

	private protected void Send(MotionEvent evt) =>
		surfaces_.GetSurfaceList().ForEach(surface => surface.OnReceiveTouchEvent(evt));

	/// <summary>Runs an update and a draw.</summary>
	/// <returns>What the lower surface and then the upper one heard.</returns>
	private protected string Frame()
	{
		surfaces_.DoEvents();
		Draw();
		List<string> heard = [.. lower_.Heard, .. upper_.Heard];
		lower_.Heard.Clear();
		upper_.Heard.Clear();
		return string.Join(' ', heard);
	}

	private protected string Down(float x, float y) => Frame(MotionEvent.ACTION_DOWN, x, y);

	private protected string Move(float x, float y) => Frame(MotionEvent.ACTION_MOVE, x, y);

	private protected string Up(float x, float y) => Frame(MotionEvent.ACTION_UP, x, y);

	private string Frame(int action, float x, float y)
	{
		Send(action, x, y);
		return Frame();
	}

	private protected sealed class Surfaces : SurfaceManagerBase
	{
		protected override void AdjustSurfaceLayout()
		{
		}
	}
}
