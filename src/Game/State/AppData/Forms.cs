using System;
using System.Linq;
using form;
using zorva.framework.form;
using zorva.vessa.ui;

namespace ui;

// The stack of forms.
public partial class AppData
{
	public bool IsTopForm(FormBase form) => FormManager.GetInstance().GetTopForm() == form;

	/// <summary>Is the form open, on top or not?</summary>
	public bool ExistForm(FormBase form) => FormManager.GetInstance().GetFormIndex(form) >= 0;

	/// <summary>Opens a form above the one that runs now. When that opens several, the player sees them in their order.</summary>
	public bool Push(FormBase form)
	{
		FormManager forms = FormManager.GetInstance();
		if (S.Current != null)
			S.WindowTime = S.Gametime;
		return forms.Push(forms.GetCurrentForm(), form);
	}

	/// <summary>Closes the main menu with all its parts.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool RemoveAllMenuForms() =>
		RemoveAll(static form => form is SubForm { FormStyle: FormStyles.Dialog } window && window.IsMenu());

	/// <summary>Closes all windows.</summary>
	public bool RemoveAllSubForms() => RemoveAll(static form => form is ZvFormBase { FormStyle: FormStyles.Popup });

	private static bool RemoveAll(Func<FormBase, bool> match)
	{
		FormManager forms = FormManager.GetInstance();
		foreach (FormBase form in Enumerable.Range(0, forms.Count).Select(forms.GetForm).Where(match).Reverse())
			forms.Pop(form);
		return true;
	}
}
