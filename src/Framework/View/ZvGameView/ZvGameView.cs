using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>
/// The surface that forms draw on. While they do, they register what can be touched; this is where touches become keys, and
/// values of the form or widget that was touched.
/// </summary>
public partial class ZvGameView : ZvSurfaceBase<ZvGameView>
{
	/// <summary>The height of the soft keys that lie over the corners of the view.</summary>
	private const int SIDE_SOFT_HEIGHT = 39;

	private static ZvGameView instance_;

	private readonly Canvas canvas_ = Canvas.GetInstance();
	private readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();

	public ZvGameView()
	{
		instance_ = this;
		SetScaleRatio(IApplication.GetCurrentApp().GetScaleRatio(false));
	}

	/// <summary>Null before there is one.</summary>
	public static ZvGameView GetInstance() => instance_;

	public override bool IsGameSurface() => true;

	/// <summary>The width of a soft key that lies over a corner of the view; 0 when they lie below it.</summary>
	public int GetSideSoftWidth() => ZvGamePad.GetInstance().SideWidth;

	/// <inheritdoc cref="GetSideSoftWidth"/>
	public int GetSideSoftHeight() => GetSideSoftWidth() > 0 ? SIDE_SOFT_HEIGHT : 0;

	/// <summary>
	/// What goes on wherever it is touched is only read, and beside all windows lies the way back. A screen that builds does something
	/// else than one that looks on. Where two quick clicks are one, each means something else.
	/// </summary>
	public override object GetMeaning(TouchComponent c)
	{
		FormBase top = FormManager.GetInstance().GetTopForm();
		return c is { id: ID_DLGCMD, value: VALUE_KEY } ? Reading
			: c.id == ID_BACK ? ID_BACK
			: c.Check(TouchOption.FLAG_CAREFUL) ? new object()
			: (c.GetKey(), top, (top as ZvFormBase)?.state_);
	}

	public override void RotateClear() => ClearMarker();

	/// <summary>Whoever uses keys needs no marker.</summary>
	public override void OnKeyDown(int key) => ClearMarker();
}
