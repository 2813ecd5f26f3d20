using System;
using zorva.framework.form;
using ui;

namespace form;

/// <summary>What all screens, windows and dialogs of the game share.</summary>
/// <param name="id">For the form's own code.</param>
public partial class MyFormBase(FormStyles style, int id = -1) : ZvFormBase(id, style)
{
	protected FormManager formMan_;
	protected GameView view_;
	protected GamePad pad_;

	/// <summary>Until this update nothing is paid or removed: the player hasn't seen yet what that would be.</summary>
	private protected int restEnd_;

	/// <summary>Also for screens that were never opened.</summary>
	protected static AppData apdat_ => AppData.GetInstance();

	/// <summary>The window that this form has opened, if it is one of the game's.</summary>
	[Obsolete("Nothing in the game calls this. dialog_ has it.")]
	protected SubForm sub_
	{
		get => dialog_ as SubForm;
		set => dialog_ = value;
	}

	public override bool Init()
	{
		formMan_ = FormManager.GetInstance();
		view_ = GameView.GetInstance();
		pad_ = GamePad.GetInstance();
		return true;
	}

	/// <summary>Is the player playing with this form?</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool Active() => IsTop() && app_.Focus();

	/// <summary>Opens a message above this form.</summary>
	public bool Push(string text) => Push(SubForm.MakeDialog(text));

	/// <summary>Asks before something is done that can't be undone. "No" is chosen at first.</summary>
	/// <param name="yes">What the player may want.</param>
	public bool Ask(string question, Action yes) => Push(question, LT(SubForm.BUTTONSTR_HAI_IIE), 1, answer =>
	{
		if (answer.result_ == 0)
			yes();
	});

	/// <summary>However the player quits, he meets the same window. While somebody works or loads, the machine has to ask.</summary>
	public override bool AskToQuit()
	{
		const string QUESTION = "quit";
		if (name_ == QUESTION)
			return true;
		if (!IsAlive() || !IsTop() || ThreadState != ThreadController.States.None || Engine.ThreadState != ThreadController.States.None)
			return false;
		Ask(LT("ゲームを終了します"), formMan_.Terminate);
		dialog_.name_ = QUESTION;
		return true;
	}

	/// <summary>Opens a question above this form.</summary>
	/// <param name="cmds">The answers, with tabs between them.</param>
	/// <param name="defaultSelect">The answer that is chosen at first.</param>
	/// <param name="args">For whoever reads the answer.</param>
	[Obsolete("Nothing in the game calls this. Whoever asks gives what hears of the answer.")]
	public bool Push(string text, string cmds, int defaultSelect, object args) => Push(null, text, cmds, defaultSelect, args);

	/// <param name="name">For whoever reads the answer.</param>
	/// <inheritdoc cref="Push(string, string, int, object)"/>
	[Obsolete("Nothing in the game calls this. Whoever asks gives what hears of the answer.")]
	public bool Push(string name, string text, string cmds, int defaultSelect, object args)
	{
		dialog_ = SubForm.MakeDialog(text, cmds, defaultSelect);
		dialog_.name_ = name;
		dialog_.arguments_ = args;
		return Push(dialog_);
	}

	/// <param name="onDialogResult">Hears of the answer.</param>
	/// <inheritdoc cref="Push(string, string, int, object)"/>
	public bool Push(string text, string cmds, int defaultSelect, OnDialogResultDelegate onDialogResult)
	{
		dialog_ = SubForm.MakeDialog(text, cmds, defaultSelect);
		return Push(dialog_, onDialogResult);
	}
}
