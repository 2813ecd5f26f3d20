/*
 * Routes each call on a form to the matching hooks; a form that is no ZvFormBase goes to the base
 * class. Only Resume hands back the form's own answer, while the other calls return true even if
 * the update or drawing was left out. Update readies state for Draw: it clears untilActiveHide_,
 * without which a dialog stays undrawn.
 */
using R.Library;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

// How the hooks of a framework form are called: its engine comes before and after it, and while a thread of either works, the form
// may have to wait. A hook can give the form another engine.
public sealed partial class FormManager
{
	/// <summary>The side of the square that a dialog is laid out in.</summary>
	private const int DIALOG_SIZE = 240;

	public override bool DoMethod(FormBase form, CallMethodType method, Graphics g)
	{
		if (form is not ZvFormBase own)
			return base.DoMethod(form, method, g);
		switch (method)
		{
			case CallMethodType.Init:
				own.Engine.PreInit();
				own.DoInit();
				own.Engine.PostInit();
				break;
			case CallMethodType.Update:
				Update(own);
				break;
			case CallMethodType.Draw:
				Draw(own, g);
				break;
			case CallMethodType.Resume:
				return own.Resume();
			case CallMethodType.Suspend:
				own.Suspend();
				break;
			case CallMethodType.Finish:
				own.Engine.PreFinish();
				own.DoFinish();
				own.Engine.PostFinish();
				break;
		}
		return true;
	}

	private static void Update(ZvFormBase form)
	{
		if (form.FormStyle == FormStyles.Dialog)
			form.untilActiveHide_ = false;
		// No thread counts as leave to go on. The dialog was unhidden before this, so it can be
		// drawn while its thread holds the update back.
		if (!(form.Thread?.Update() ?? true))
			return;
		FormEngine engine = form.Engine;
		// Counts the last completed update, so Frame is 0 during the first and 1 during the
		// second. A turn that stops below leaves updated_ false and adds nothing.
		if (engine.updated_)
			engine.Frame++;
		engine.updated_ = false;
		if (!(engine.Thread?.Update() ?? true) || !form.Engine.PreUpdate())
			return;
		if (form.IsAlive())
		{
			using (Sample(form, CallMethodType.Update))
				form.DoUpdate();
		}
		form.Engine.PostUpdate();
		form.Engine.updated_ = true;
	}

	private void Draw(ZvFormBase form, Graphics g)
	{
		bool dialog = form.FormStyle == FormStyles.Dialog;
		if (dialog && (form.untilActiveHide_ || IsCovered(form)))
			return;
		if (dialog)
		{
			Point origin = GetOrigin(form);
			g.PushOrigin(origin.X, origin.Y, false);
		}
		// The finally also runs when PreDraw refuses, so the pushed origin can't leak into later
		// drawing. That return skips the waiting animation too.
		try
		{
			if (!form.Engine.PreDraw(g))
				return;
			if (form.IsAlive())
			{
				using (Sample(form, CallMethodType.Draw))
					form.DoDraw(g);
			}
			form.Engine.PostDraw(g);
		}
		finally
		{
			if (dialog)
				g.PopOrigin();
		}
		if (IsSpinning(form.Thread) || IsSpinning(form.Engine.Thread))
		{
			ZvGameView view = ZvGameView.GetInstance();
			Zorvalib.DrawConnectingAnim(g, view.GetGameWidth() / 2, view.GetGameHeight() / 2, false);
		}
	}

	private static bool IsSpinning(ThreadController thread) =>
		thread is { State: ThreadController.States.Running, Setting.Draw: true };

	/// <summary>Does a form lie above a dialog that is no popup?</summary>
	private bool IsCovered(ZvFormBase dialog)
	{
		// Walks down from the top: a popup above the dialog is passed over, anything else covers
		// it.
		for (int i = Count - 1; i >= 0 && GetForm(i) != dialog; i--)
		{
			if (GetForm(i) is not ZvFormBase { FormStyle: FormStyles.Popup })
				return true;
		}
		return false;
	}

	private static Point GetOrigin(ZvFormBase dialog)
	{
		ZvGameView view = ZvGameView.GetInstance();
		// In a view of 400 by 300, a dialog without a position starts at (80, 30), before its
		// offset.
		Point origin = dialog.Position.IsEmpty
			? new Point((view.GetGameWidth() - DIALOG_SIZE) / 2, (view.GetGameHeight() - DIALOG_SIZE) / 2, 0)
			: dialog.Position;
		return origin + dialog.Offset;
	}

	private static Profiler.Controller Sample(ZvFormBase form, CallMethodType method) =>
		new() { Enabled = Profiler.Enabled && Profiler.BeginSample($"{form.GetType().Name}.{method}") };
}
