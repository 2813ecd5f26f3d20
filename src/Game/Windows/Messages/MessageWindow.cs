using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

/// <summary>A message or a question.</summary>
internal sealed class MessageWindow : GameWindow
{
	/// <summary>Whoever builds a row with keys goes on with an arrow, which would lead from "no" to "yes".</summary>
	public override int CostlyKeys => Message.Buttons.Length < 2 ? 0
		: FormManager.GetInstance().GetDownForm() is MapFormBase { IsEditing: true } ? Canvas.KEY_SELECT | SubForm.ARROW_KEYS
		: Canvas.KEY_SELECT;

	private MessageDialogComponent Message => Form.GetComponent<MessageDialogComponent>();

	public override WindowUpdate Update()
	{
		if (Message.DecidedIndex == -1)
			return WindowUpdate.GoOn;
		Form.Pop(Message.DecidedIndex);
		return WindowUpdate.Done;
	}

	/// <summary>The last answer of a question is the one that changes nothing.</summary>
	public override void PressBack() => Message.DecidedIndex = Message.Buttons.Length - 1;
}
