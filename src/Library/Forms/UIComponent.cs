namespace zorva.vessa.ui;

/// <summary>A widget of a form.</summary>
public abstract class UIComponent
{
	protected UIComponent() => Keypad = new Keypad(this);

	public enum DisplayModes
	{
		Form = 0,

		/// <summary>Drawn above all forms.</summary>
		Float = 1,
		Manual = 2,
	}

	public enum KeyInputModes
	{
		Disable = 0,
		Modeless = 1,

		/// <summary>The keys are the widget's alone.</summary>
		Modal = 2,
	}

	/// <summary>The one that is being drawn, updated or touched, or null.</summary>
	public static UIComponent Current { get; set; }

	public bool Visible { get; set; } = true;

	/// <summary>Does it react to input?</summary>
	public bool Enable { get; set; }

	/// <summary>Higher ones lie above lower ones.</summary>
	public int Layer { get; set; }

	/// <summary>Is it a world, which the wheel zooms?</summary>
	public virtual bool IsWorld => false;

	public DisplayModes DisplayMode { get; set; }

	public KeyInputModes KeyInputMode { get; set; }

	/// <summary>Its own keys, for a modal widget.</summary>
	public Keypad Keypad { get; }
}
