using System;
using System.Threading;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.system.form;

/// <summary>Stays open while the player chooses a language. A button on the title screen opens it.</summary>
public class LanguageForm : ZvFormBase, ILanguageForm
{
	public const int FORMID_LANGUAGE = 908;

	private readonly LanguageChoice choice_;

	/// <param name="mode">What the list may offer besides languages.</param>
	public LanguageForm(int mode = LanguageChoice.MODE_ALL)
		: base(FORMID_LANGUAGE, FormStyles.Dialog) =>
		choice_ = new LanguageChoice(this, mode);

	/// <summary>Draws the button near an edge of the screen.</summary>
	/// <param name="callback">Runs when there is another language.</param>
	/// <param name="anchor">Which edges, or the middle.</param>
	/// <param name="offsetX">Shifts it.</param>
	/// <param name="offsetY">Shifts it.</param>
	public static void DrawButton(Graphics g, ThreadStart callback, int anchor, int offsetX = 0, int offsetY = 0)
	{
		(int x, int y) = LanguageButton.Place(anchor);
		DrawButton(g, offsetX + x, offsetY + y, callback);
	}

	/// <summary>Draws the button about a point, if there are languages to choose from.</summary>
	/// <inheritdoc cref="DrawButton(Graphics, ThreadStart, int, int, int)"/>
	public static void DrawButton(Graphics g, int x, int y, ThreadStart callback)
	{
		if (!LanguageButton.Draw(g, x, y, callback))
			return;
		float ratio = app_.GetScaleRatio(false) / 100;
		canvas_.SetJoystickButtonDraw((int)ZvGameView.JoystickButtons.ZR, (int)(ratio * (x + 14)), (int)(ratio * (y - 14)), -1, 100);
	}

	/// <summary>Hears of touches before the form that draws the button does.</summary>
	/// <returns>False for those of the button.</returns>
	public static new bool OnTouchEvent(TouchEvent e) => LanguageButton.OnTouchEvent(e, static () => new LanguageForm());

	public override bool Update()
	{
		base.Update();
		return !choice_.Update() || Pop();
	}

	public override string ToString() => nameof(LanguageForm);

	void ILanguageForm.Connect(Action<HttpForm.ResultData> connect, Action<HttpForm.ResultData> result, bool processError) =>
		Push(new HttpForm((_, data) => connect(data), (_, data) => result(data)) { ProcessError = processError });

	void ILanguageForm.Reopen(int mode) => FormManager.GetInstance().Push(new LanguageForm(mode));

	void ILanguageForm.ShowError(string text) => Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", text);
}
