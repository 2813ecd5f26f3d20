using System;
using System.Threading;
using form;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;
using Frame = zorva.framework.system.form;

namespace system.form;

/// <summary>Stays open while the player chooses a language, and tells in the game's windows what goes wrong.</summary>
public class LanguageForm : MyFormBase, Frame.ILanguageForm
{
	public const int FORMID_LANGUAGE = Frame.LanguageForm.FORMID_LANGUAGE;

	private readonly Frame.LanguageChoice choice_;

	/// <param name="mode">What the list may offer besides languages.</param>
	public LanguageForm(int mode = Frame.LanguageChoice.MODE_ALL)
		: base(FormStyles.Dialog, FORMID_LANGUAGE) =>
		choice_ = new Frame.LanguageChoice(this, mode);

	/// <summary>Draws the button that opens the form near an edge of the screen.</summary>
	/// <param name="callback">Runs when there is another language.</param>
	/// <param name="anchor">Which edges, or the middle.</param>
	public static void DrawButton(Graphics g, ThreadStart callback, int anchor)
	{
		(int x, int y) = Frame.LanguageButton.Place(anchor);
		DrawButton(g, x, y, callback);
	}

	/// <summary>Draws it about a point, if there are languages to choose from, with a mark while some are new to the player.</summary>
	/// <inheritdoc cref="DrawButton(Graphics, ThreadStart, int)"/>
	public static void DrawButton(Graphics g, int x, int y, ThreadStart callback)
	{
		if (!Frame.LanguageButton.Draw(g, x, y, callback))
			return;
		g.PushOrigin(0, 0, false);
		Language.DrawNewLanguage(g, x, y, -1, 8);
		g.PopOrigin();
	}

	/// <summary>The game's screens let it hear of their touches first.</summary>
	/// <returns>False for those of the button.</returns>
	public static new bool OnTouchEvent(TouchEvent e) => Frame.LanguageButton.OnTouchEvent(e, static () => new LanguageForm());

	public override bool Update()
	{
		base.Update();
		return !choice_.Update() || Pop();
	}

	public override string ToString() => nameof(LanguageForm);

	void Frame.ILanguageForm.Connect(Action<Frame.HttpForm.ResultData> connect, Action<Frame.HttpForm.ResultData> result, bool processError) =>
		Push(new HttpForm((_, data) => connect(data), (_, data) => result(data)) { ProcessError = processError });

	void Frame.ILanguageForm.Reopen(int mode) => formMan_.Push(new LanguageForm(mode));

	void Frame.ILanguageForm.ShowError(string text) => formMan_.Push(SubForm.MakeDialog(text));
}
