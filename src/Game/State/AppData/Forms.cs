using zorva.framework.form;
using zorva.vessa.ui;

namespace ui;

// The stack of forms.
public partial class AppData
{
	public bool IsTopForm(FormBase form) => FormManager.GetInstance().GetTopForm() == form;

	/// <summary>Is the form open, on top or not?</summary>
	public bool ExistForm(FormBase form) => FormManager.GetInstance().GetFormIndex(form) >= 0;

	/// <summary>Opens a form above all others.</summary>
	public bool Push(FormBase form) => FormManager.GetInstance().Push(form);

	/// <summary>Closes the main menu with all its parts.</summary>
	public bool RemoveAllMenuForms() => throw new System.NotImplementedException();

	/// <summary>Closes all windows.</summary>
	public bool RemoveAllSubForms() => throw new System.NotImplementedException();
}
