namespace zorva.vessa.ui;

/// <summary>Records a developer's input and plays it back.</summary>
public static class ActionReplay
{
	public enum Modes
	{
		None = 0,
		Record = 1,
		Play = 2,
	}

	public static Modes Mode => Modes.None;
}
