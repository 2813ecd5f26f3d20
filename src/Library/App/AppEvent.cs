namespace zorva.vessa.ui;

public enum AppEventType
{
	Hidden = 0,
	Sleep = 1,
	Browser = 2,
	Exit = 3,
	Resume = 4,
}

/// <summary>What happens to the application as a whole; the forms hear of it.</summary>
public class AppEvent(AppEventType type, object[] args = null)
{
	public AppEventType Type { get; } = type;
	public object[] Args { get; } = args ?? [];
}
