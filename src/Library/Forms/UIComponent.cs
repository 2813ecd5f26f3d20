namespace zorva.vessa.ui;

/// <summary>A widget of a form.</summary>
public abstract class UIComponent
{
	/// <summary>The one that is being drawn, updated or touched, or null.</summary>
	public static UIComponent Current { get; set; }
}
