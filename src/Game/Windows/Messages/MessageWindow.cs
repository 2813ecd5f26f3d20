using zorva.framework.component;

namespace form;

/// <summary>A message or a question.</summary>
internal sealed class MessageWindow : GameWindow
{
	/// <summary>Do the arrow keys choose an answer? Whoever builds may still mean the cursor of the map.</summary>
	private bool isHeard_;

	private MessageDialogComponent Message => Form.GetComponent<MessageDialogComponent>();

	private int LastAnswer => Message.Buttons.Length - 1;

	public override void Init() => isHeard_ =
		Message.SelectionIndex != LastAnswer || apdat_ is not { frmGame_.IsEditing: true } and not { frmShop_.IsEditing: true };

	public override WindowUpdate Update()
	{
		// Whoever clicks on "yes" so soon only went on clicking. The question stays, but not for as long as he clicks.
		bool isTooSoon = !Form.IsKeyMode() && Form.update_ <= (canvas_.IsDoubleClick ? 3 * SubForm.GLANCE : SubForm.GLANCE);
		if (isTooSoon && Message is { DecidedIndex: 0, Buttons.Length: > 1 })
			Message.DecidedIndex = -1;
		// In a row, the arrow that leads to the next place would lead from "no" to "yes".
		isHeard_ |= Form.update_ > SubForm.GLANCE && (canvas_.GetKeyState() & SubForm.ARROW_KEYS) == 0;
		if (!isHeard_ && Form.IsKeyMode())
			(Message.SelectionIndex, Message.DecidedIndex) = (LastAnswer, Message.DecidedIndex == -1 ? -1 : LastAnswer);
		if (Message.DecidedIndex == -1)
			return WindowUpdate.GoOn;
		Form.Pop(Message.DecidedIndex);
		return WindowUpdate.Done;
	}

	/// <summary>The last answer of a question is the one that changes nothing.</summary>
	public override void PressBack() => Message.DecidedIndex = LastAnswer;
}
