using System;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// The stack of forms, and the loop that runs them: in each frame the top form is updated, then all that can be seen are drawn.
/// Any thread may change the stack; the main thread does it, while the caller waits.
/// </summary>
public partial class FormManagerBase
{
	// How far a form is, from its push to its removal.

	/// <summary>It waits for its first call.</summary>
	public const int MODE_INIT = 0;

	/// <summary>Its next update begins a frame.</summary>
	public const int MODE_PREUPDATE = 1;

	/// <summary>It is being updated.</summary>
	public const int MODE_UPDATE = 2;

	/// <summary>It has had its updates and waits to be drawn.</summary>
	public const int MODE_DRAW = 3;

	/// <summary>It waits for its last call.</summary>
	public const int MODE_FINISH = 4;

	private static FormManagerBase instance_;

	/// <summary>From the bottom up. A change makes a new array, so whoever goes through one isn't disturbed.</summary>
	private volatile FormBase[] formStack_ = [];

	/// <summary>The form whose hook is running, or null.</summary>
	private FormBase currentForm_;

	public FormManagerBase() => instance_ = this;

	/// <summary>The hooks of a form.</summary>
	public enum CallMethodType
	{
		Init = 0,
		Update = 1,
		Draw = 2,
		Resume = 3,
		Suspend = 4,
		Finish = 5,
	}

	public int Count => formStack_.Length;

	/// <summary>Null for an empty stack.</summary>
	public FormBase Top => GetTopForm();

	/// <inheritdoc cref="Top"/>
	public FormBase Front => GetTopForm();

	/// <inheritdoc cref="Top"/>
	public FormBase Down => GetDownForm();

	/// <inheritdoc cref="Top"/>
	public FormBase Back => GetDownForm();

	/// <inheritdoc cref="GetCurrentForm"/>
	public FormBase Current => GetCurrentForm();

	/// <param name="index">0 is the bottom of the stack.</param>
	public FormBase this[int index] => GetForm(index);

	/// <summary>Null before there is one.</summary>
	public static FormManagerBase GetInstance() => instance_;

	public int GetFormsNum() => Count;

	/// <param name="index">0 is the bottom of the stack.</param>
	public FormBase GetForm(int index) => formStack_[index];

	/// <summary>-1 if it isn't on the stack.</summary>
	public int GetFormIndex(FormBase form) => Array.IndexOf(formStack_, form);

	/// <inheritdoc cref="Top"/>
	public FormBase GetTopForm() => formStack_ is [.., var top] ? top : null;

	/// <inheritdoc cref="Top"/>
	public FormBase GetDownForm() => formStack_ is [var down, ..] ? down : null;

	/// <summary>The form whose hook is running, else the top one.</summary>
	public FormBase GetCurrentForm() => currentForm_ ?? GetTopForm();

	/// <summary>Isn't the form about to leave?</summary>
	public bool CheckUsable(FormBase form) => form.GetProcessMode() != MODE_FINISH;

	/// <summary>Calls one of a form's hooks.</summary>
	/// <param name="g">For drawing.</param>
	/// <returns>The hook's answer; true where it has none.</returns>
	public virtual bool DoMethod(FormBase form, CallMethodType method, Graphics g)
	{
		using Profiler.Controller sample = new()
		{
			Enabled = Profiler.Enabled && method is CallMethodType.Update or CallMethodType.Draw && Profiler.BeginSample(Name(form, method)),
		};
		switch (method)
		{
			case CallMethodType.Init:
				return form.Init();
			case CallMethodType.Update:
				form.updated_ = true;
				return form.Update();
			case CallMethodType.Draw:
				form.Draw(g);
				return true;
			case CallMethodType.Resume:
				return form.Resume();
			case CallMethodType.Suspend:
				form.Suspend();
				return true;
			case CallMethodType.Finish:
				return form.Finish();
			default:
				return true;
		}
	}

	private static string Name(FormBase form, CallMethodType method) => $"{form.GetType().Name}.{method}";

	/// <summary>Calls a hook of what is the current form meanwhile. An error that it lets go names the form as its source.</summary>
	private bool Call(FormBase form, CallMethodType method, Graphics g = null)
	{
		currentForm_ = form;
		try
		{
			return DoMethod(form, method, g);
		}
		catch (Exception e)
		{
			e.Source = Name(form, method);
			throw;
		}
		finally
		{
			currentForm_ = null;
		}
	}
}
