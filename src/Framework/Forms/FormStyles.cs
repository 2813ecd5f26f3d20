namespace zorva.framework.form;

public enum FormStyles
{
	Boot = 0,
	Title = 1,
	Game = 2,
	Action = 3,

	/// <summary>A window above another form. It is drawn once it has been updated, and only while no other form covers it.</summary>
	Dialog = 4,

	/// <summary>A dialog that covers the screen.</summary>
	FullDialog = 5,

	/// <summary>It leaves the dialogs below it in view.</summary>
	Popup = 6,
}
