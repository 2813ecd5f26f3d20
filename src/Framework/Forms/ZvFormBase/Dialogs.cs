using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.form;

// A form hears when a dialog that it opened has been answered.
public partial class ZvFormBase
{
	/// <summary>In the order in which the dialogs were opened; null before the first.</summary>
	private List<(ZvFormBase Dialog, OnDialogResultDelegate Method)> onDialogResultTable_;

	public delegate void OnDialogResultDelegate(ZvFormBase dialog);

	/// <summary>Opens a dialog above this form.</summary>
	/// <param name="form">The dialog.</param>
	/// <param name="method">
	/// Hears that it has closed. If this form is about to leave, the next one below it hears that instead.
	/// </param>
	public bool Push(ZvFormBase form, OnDialogResultDelegate method)
	{
		FindListener()?.Listen(form, method);
		return Push(form);
	}

	/// <summary>Closes the dialog with an answer.</summary>
	public bool Pop(int result)
	{
		result_ = result;
		return Pop();
	}

	/// <returns>Null if there is none that stays.</returns>
	private ZvFormBase FindListener()
	{
		if (GetProcessMode() != FormManagerBase.MODE_FINISH)
			return this;
		FormManager manager = FormManager.GetInstance();
		for (int i = manager.GetFormIndex(this) - 1; i >= 0; i--)
		{
			if (manager.GetForm(i) is ZvFormBase form && form.GetProcessMode() != FormManagerBase.MODE_FINISH)
				return form;
		}
		return null;
	}

	private void Listen(ZvFormBase dialog, OnDialogResultDelegate method)
	{
		onDialogResultTable_ ??= [];
		int known = onDialogResultTable_.FindIndex(entry => entry.Dialog == dialog);
		if (known < 0)
			onDialogResultTable_.Add((dialog, method));
		else
			onDialogResultTable_[known] = (dialog, method);
	}

	/// <summary>Calls those who wait for dialogs that have closed.</summary>
	/// <returns>False when one of them closed this form, or opened or closed another above it.</returns>
	private bool HearDialogs()
	{
		if (onDialogResultTable_?.Exists(HasClosed) != true)
			return true;
		bool top = IsTop();
		List<(ZvFormBase Dialog, OnDialogResultDelegate Method)> closed = onDialogResultTable_.FindAll(HasClosed);
		onDialogResultTable_.RemoveAll(HasClosed);
		foreach ((ZvFormBase dialog, OnDialogResultDelegate method) in closed)
		{
			method(dialog);
			if (dialog_ == dialog)
				dialog_ = null;
		}
		return IsTop() == top && GetProcessMode() != FormManagerBase.MODE_FINISH;
	}

	private static bool HasClosed((ZvFormBase Dialog, OnDialogResultDelegate Method) entry) =>
		entry.Dialog.GetProcessMode() == FormManagerBase.MODE_FINISH;
}
