using System;
using System.Runtime.CompilerServices;
using zorva.vessa.system;

namespace zorva.vessa.ui;

public partial class FormManagerBase
{
	/// <summary>For each form that was made the only one: was a game being played when it first was?</summary>
	private readonly ConditionalWeakTable<FormBase, object> formIsGame_ = [];

	/// <summary>The player has agreed to quit: no more forms come.</summary>
	private bool termination_;

	/// <summary>Puts a form on top.</summary>
	public bool Push(FormBase form) => Push(null, form, false);

	/// <inheritdoc cref="Push(FormBase, FormBase, bool)"/>
	public bool Push(FormBase position, FormBase form) => Push(position, form, false);

	/// <summary>Puts a form next to another. One that is on the stack already only moves.</summary>
	/// <param name="position">The other; null, new or about to leave, it stands for the whole stack.</param>
	/// <param name="form">The form.</param>
	/// <param name="before">Put it below and not above?</param>
	public bool Push(FormBase position, FormBase form, bool before)
	{
		if (!termination_)
			IApplication.OnUiThread(() => DoPush(position, form, before));
		return true;
	}

	/// <summary>Lets the top form leave.</summary>
	public bool Pop() => Pop(null);

	/// <summary>Lets a form leave. It gets its last call before the next update.</summary>
	/// <param name="form">Null for the top one.</param>
	public bool Pop(FormBase form)
	{
		if (Count > 0)
			IApplication.OnUiThread(() => DoPop(form));
		return true;
	}

	/// <summary>Lets all other forms leave. The current form itself starts anew.</summary>
	/// <param name="form">What remains.</param>
	/// <param name="async">Show the loading screen while forms leave and this one gets its first call, on a thread of their own?</param>
	public bool ChangeCurrentForm(FormBase form, bool async)
	{
		if (!termination_)
			IApplication.OnUiThread(() => DoChange(form, async));
		return true;
	}

	public void MoveToTop(FormBase form) => Move(form, true);

	/// <summary>Moves a form to the bottom.</summary>
	public void MoveToDown(FormBase form) => Move(form, false);

	/// <summary>Lets all forms leave but the library's dialogs, which still want an answer.</summary>
	public bool RemoveAllForms()
	{
		foreach (FormBase form in formStack_)
		{
			if (form.GetId() != FormBase.FORMID_DIALOG)
				form.SetProcessMode(MODE_FINISH);
		}
		return true;
	}

	/// <summary>Lets all forms leave that lie over the highest main window.</summary>
	public void RemoveAllDialogs()
	{
		FormBase[] forms = formStack_;
		for (int i = forms.Length - 1; i > 0 && !forms[i].CheckMainWindow(); i--)
			forms[i].Pop();
	}

	private void DoPush(FormBase position, FormBase form, bool before)
	{
		if (!Remove(form))
			form.SetProcessMode(MODE_INIT);
		int place = position?.IsAlive() == true ? GetFormIndex(position) : -1;
		Insert(form, (before, place) switch
		{
			(true, _) => Math.Max(place, 0),
			(false, -1) => Count,
			_ => place + 1,
		});
		GetTopForm().ShowSoftLabel();
	}

	private void DoPop(FormBase form)
	{
		form ??= GetTopForm();
		if (form == null)
			return;
		form.SetProcessMode(MODE_FINISH);
		drawall_ = true;
		FormBase next = Array.FindLast(formStack_, CheckUsable);
		if (next == null)
			return;
		next.ShowSoftLabel();
		if (next.GetProcessMode() == MODE_DRAW)
			next.SetProcessMode(MODE_PREUPDATE);
	}

	private void DoChange(FormBase form, bool async)
	{
		if (!form.GetType().Name.Contains("Boot", StringComparison.Ordinal))
			ActionReplay.Start();
		asyncChange_ = async;
		bool stacked = Remove(form);
		bool restart = !stacked || GetCurrentForm() == form;
		foreach (FormBase other in formStack_)
			other.SetProcessMode(MODE_FINISH);
		if (restart)
			form.SetProcessMode(MODE_INIT);
		Insert(form, Count);
		form.ShowSoftLabel();
		RestoreGameState(form);
	}

	/// <summary>The service hears whether a game is played. With a form that comes back, that is as it was then.</summary>
	private void RestoreGameState(FormBase form)
	{
		ZorvaBase service = ZorvaBase.GetInstance();
		if (formIsGame_.TryGetValue(form, out object playing))
			service.SetGameState((bool)playing);
		else
			formIsGame_.Add(form, service.IsGamePlaying());
	}

	private void Move(FormBase form, bool top) => IApplication.OnUiThread(() =>
	{
		if (!Remove(form))
			return;
		Insert(form, top ? Count : 0);
		GetTopForm().ShowSoftLabel();
		softlabel_ = false;
	});

	private bool Remove(FormBase form)
	{
		bool stacked = GetFormIndex(form) >= 0;
		if (stacked)
			formStack_ = Array.FindAll(formStack_, other => other != form);
		return stacked;
	}

	private void Insert(FormBase form, int place)
	{
		FormBase[] forms = formStack_;
		formStack_ = [.. forms.AsSpan(0, place), form, .. forms.AsSpan(place)];
		form.formManager_ = this;
		drawall_ = true;
	}
}
