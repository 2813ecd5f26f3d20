using zorva.vessa.surface;

namespace zorva.vessa.ui;

// Touches light items and press keys, so that each screen only has to listen to keys.
public abstract partial class LibraryFormBase
{
	/// <summary>The form that touches are for.</summary>
	public static TouchValueAccessor GetTouchValueAccessor() => FormManagerBase.GetInstance().GetTopForm();

	/// <summary>A touch value of a kind and a number.</summary>
	/// <param name="type">One of <c>VALUE_*</c>.</param>
	public static int Tv(int type, int value) => TouchValue.Join(type, value);

	/// <summary>The number of a kind.</summary>
	public static int Get(int type) => Get(GetTouchValueAccessor(), type);

	/// <inheritdoc cref="Get(int)"/>
	public static int Get(TouchValueAccessor accessor, int type) => accessor.GetTouchValue(TouchValue.KindOf(type), 0);

	/// <summary>Does what a touch value says, and the further values of what was touched.</summary>
	public static void Set(int value, TouchComponent area) => Set(GetTouchValueAccessor(), value, area);

	/// <inheritdoc cref="Set(int, TouchComponent)"/>
	public static void Set(TouchValueAccessor accessor, int value, TouchComponent area)
	{
		if (TouchValue.KindOf(value) != 0)
			accessor.SetTouchValue(TouchValue.KindOf(value), TouchValue.NumberOf(value));
		foreach (int more in area.option?.extendValues ?? [])
			accessor.SetTouchValue(TouchValue.KindOf(more), TouchValue.NumberOf(more));
	}

	/// <summary>The key that a touched thing stands for.</summary>
	public static int GetKey(TouchComponent area, int defaultKey) => area.option?.keys is [int key, ..] ? key : defaultKey;

	public override int GetTouchValue(int type, int index) => TouchValue.KindOf(type) == VALUE_SELECT ? select_ : 0;

	public override void SetTouchValue(int type, int value)
	{
		switch (TouchValue.KindOf(type))
		{
			case VALUE_SELECT:
				select_ = value;
				break;
			case VALUE_KEY:
				canvas_.KeyClick(1 << value);
				break;
		}
	}

	/// <summary>Makes the whole screen a touch area.</summary>
	protected static void AddTouch(int id, TouchOption option = null)
	{
		(int width, int height) = GetScreenSize();
		AddTouch(id, 0, 0, width, height, 0, option);
	}

	/// <summary>Adds a touch area, unless another form lies over this one.</summary>
	protected static void AddTouch(int id, int x, int y, int w, int h, int value = 0, TouchOption option = null)
	{
		FormManagerBase forms = FormManagerBase.GetInstance();
		if (forms.GetCurrentForm() == forms.GetTopForm())
			SurfaceManagerBase.CurrentSurface.AddTouchComponent(id, x, y, w, h, value, option);
	}

	/// <summary>Adds a touch area that is counted from the origin of a context, unless another form lies over this one.</summary>
	protected static void AddTouch(Graphics g, int id, int x, int y, int w, int h, int value = 0, TouchOption option = null) =>
		AddTouch(id, x + g.GetOriginX(), y + g.GetOriginY(), w, h, value, option);

	/// <summary>False takes the event.</summary>
	protected virtual bool OnTouchEvent(TouchEvent e)
	{
		switch (e.component.id)
		{
			case ID_ARROW:
				OnTouchArrow(e);
				return false;
			case ID_DLGCMD:
				OnTouchDlgCmd(e);
				return false;
			default:
				return true;
		}
	}

	/// <summary>Coming onto a button lights it, and letting it go presses its key.</summary>
	protected static void OnTouchDlgCmd(TouchEvent e)
	{
		if (e.type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
			return;
		Set(e.component.value, e.component);
		if (e.endsPress)
			canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
	}

	private static void OnTouchArrow(TouchEvent e)
	{
		if (e.type == TouchEvent.TYPE_CLICK)
			Set(e.component.value, e.component);
	}
}
