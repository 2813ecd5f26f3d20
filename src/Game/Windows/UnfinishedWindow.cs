using zorva.vessa.util;

namespace form;

/// <summary>Stands where a window is still to be built: it closes at once.</summary>
internal abstract class UnfinishedWindow : GameWindow
{
	public override bool IsVisible => false;

	public override WindowUpdate Update()
	{
		Log.Info($"{Form.type_} isn't built yet");
		Form.Pop();
		return WindowUpdate.Done;
	}
}
