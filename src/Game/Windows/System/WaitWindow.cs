namespace form;

/// <summary>Keeps the player waiting for as many frames as the form's first value says. Nothing is seen of it.</summary>
internal sealed class WaitWindow : GameWindow
{
	public override bool IsVisible => false;

	public override WindowUpdate Update()
	{
		if (--Form.value1_ > 0)
			return WindowUpdate.GoOn;
		Form.Pop();
		return WindowUpdate.Done;
	}
}
