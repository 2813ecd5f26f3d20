using zorva.framework.component;

namespace form;

/// <summary>A message or a question.</summary>
internal sealed class MessageWindow : GameWindow
{
	/// <summary>Nobody reads a question in so few updates.</summary>
	private const int GLANCE = 10;

	private MessageDialogComponent Message => Form.GetComponent<MessageDialogComponent>();

	public override WindowUpdate Update()
	{
		// Whoever clicks on "yes" so soon only went on clicking. The question stays.
		bool isTooSoon = !Form.IsKeyMode() && (Form.update_ <= GLANCE || canvas_.IsDoubleClick);
		if (isTooSoon && Message is { DecidedIndex: 0, Buttons.Length: > 1 })
			Message.DecidedIndex = -1;
		if (Message.DecidedIndex == -1)
			return WindowUpdate.GoOn;
		Form.Pop(Message.DecidedIndex);
		return WindowUpdate.Done;
	}

	/// <summary>The last answer of a question is the one that changes nothing.</summary>
	public override void PressBack() => Message.DecidedIndex = Message.Buttons.Length - 1;
}
