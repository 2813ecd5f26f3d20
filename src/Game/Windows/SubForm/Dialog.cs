using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

// Messages and questions. The answer is the number of the button, and -1 when the player went back.
public partial class SubForm
{
	public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

	public static readonly Id TYPE_DIALOG = Type<SubForm>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	public static SubForm MakeDialog(string text) => MakeDialog(text, "");

	/// <param name="buttons">The labels of the buttons with tabs between them. Without any, there is one that says that the message was read.</param>
	public static SubForm MakeDialog(string text, string buttons, int defaultSelect = 0)
	{
		SubForm dialog = new(TYPE_DIALOG);
		dialog.SetDialog(text, buttons);
		dialog.select_ = defaultSelect;
		return dialog;
	}

	/// <inheritdoc cref="MakeDialog(string, string, int)"/>
	public void SetDialog(string text, string buttons = "")
	{
		string[] labels = string.IsNullOrEmpty(buttons) ? [LT("了解")] : buttons.Split('\t');
		MessageDialogComponent message = GetComponent<MessageDialogComponent>();
		if (message == null)
			AddComponent(message = new MessageDialogComponent("msg"));
		message.SetText(text, labels, 0);
	}

	private bool UpdateDialog()
	{
		int decided = GetComponent<MessageDialogComponent>().DecidedIndex;
		return decided == -1 || Pop(decided);
	}
}
