using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>The surface that forms draw on.</summary>
public class ZvGameView : SurfaceBase
{
	// Buttons that turn the pages of a window.
	public const int ID_PAGE_L = 123;
	public const int ID_PAGE_R = 124;

	/// <summary>A kind of touch value that nobody has.</summary>
	public const int VALUE_DUMMY = 14 << 16;

	private static ZvGameView instance_;

	public ZvGameView() => instance_ = this;

	/// <summary>Null before there is one.</summary>
	public static ZvGameView GetInstance() => instance_;

	/// <summary>The name of a kind of touch value, for developers.</summary>
	public static string GetValueName(int type) => $"{type >> 16}";

	/// <summary>Shows a short animation that answers a touch.</summary>
	/// <param name="id">Its kind.</param>
	/// <param name="x">In the view's own pixels.</param>
	/// <param name="y">In the view's own pixels.</param>
	/// <param name="c">What was touched, or null.</param>
	public ZvTouchEffect AddEffect(int id, int x, int y, Seb seb, int frame, TouchComponent c) =>
		TouchEffectManager.GetInstance().AddEffect(this, id, x, y, c, seb == null ? null : (object[])[seb, frame, 0.75f]);

	public override bool IsGameSurface() => true;

	public override void RotateClear()
	{
	}

	protected override void Draw(Graphics g) => FormManager.GetInstance().Draw(g);

	protected override void OnTouchEvent(TouchEvent evt)
	{
	}
}
