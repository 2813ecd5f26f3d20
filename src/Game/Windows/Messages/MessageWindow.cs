using zorva.framework.component;

namespace form;

/// <summary>A message or a question.</summary>
internal sealed class MessageWindow : GameWindow
{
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
