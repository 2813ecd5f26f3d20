using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

// Touches read and set numbers of the present widget, or else of the topmost form: which row is chosen, how far a list is scrolled.
public partial class ZvGameView
{
	/// <inheritdoc cref="TouchValue.Join"/>
	public static int Join(int type, int v) => TouchValue.Join(type, v);

	/// <summary>The topmost form that is neither new nor about to leave, or null.</summary>
	public static TouchValueAccessor GetTouchValueAccessor()
	{
		FormManager forms = FormManager.GetInstance();
		for (int i = forms.Count - 1; i >= 0; i--)
		{
			if (forms.GetForm(i) is { } form && form.IsAlive())
				return form;
		}
		return null;
	}

	/// <summary>The number of a kind.</summary>
	public static int Get(int type) => Get(GetTouchValueAccessor(), type);

	/// <param name="va">Who is asked if the present widget doesn't know; null for nobody.</param>
	/// <inheritdoc cref="Get(int)"/>
	public static int Get(TouchValueAccessor va, int type)
	{
		type = TouchValue.KindOf(type);
		if (UIComponent.Current?.DoGetTouchValue(type, 0) is { Active: true } value)
			return value;
		return va is ZvFormBase form ? form.DoGetTouchValue(type, 0) : va?.GetTouchValue(type, 0) ?? 0;
	}

	/// <summary>Sets what a touch value names to its index.</summary>
	/// <param name="c">What was touched: its option may name more values. Null for none.</param>
	public static void Set(int value, TouchComponent c) => Set(GetTouchValueAccessor(), value, c);

	/// <inheritdoc cref="Set(int, TouchComponent)"/>
	/// <param name="va">Who gets the number if the present widget doesn't take it.</param>
	public static void Set(TouchValueAccessor va, int value, TouchComponent c) => Set(va, TouchValue.KindOf(value), TouchValue.NumberOf(value), c);

	/// <inheritdoc cref="Set(int, TouchComponent)"/>
	public static void Set(int type, int value, TouchComponent c) => Set(GetTouchValueAccessor(), type, value, c);

	/// <inheritdoc cref="Set(TouchValueAccessor, int, TouchComponent)"/>
	public static void Set(TouchValueAccessor va, int type, int value, TouchComponent c)
	{
		if (UIComponent.Current?.DoSetTouchValue(type, value) == true)
			return;
		if (!IsKey(type))
			SetNumber(va, type, value);
		foreach (int more in c?.option?.extendValues ?? [])
			SetNumber(va, more, TouchValue.NumberOf(more));
	}

	/// <summary>The key that a touched thing stands for.</summary>
	public static int GetKey(TouchComponent c, int defaultKey) => c.option?.keys is [int key, ..] ? key : defaultKey;

	private static void SetNumber(TouchValueAccessor va, int type, int value)
	{
		if (va is ZvFormBase form)
			form.DoSetTouchValue(TouchValue.KindOf(type), value);
		else
			va?.SetTouchValue(TouchValue.KindOf(type), value);
	}

	/// <summary>Does a touch value name a key?</summary>
	private static bool IsKey(int value) => TouchValue.KindOf(value) == VALUE_KEY;
}
