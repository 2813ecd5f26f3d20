namespace zorva.vessa.system.notification.ui;

/// <summary>Messages that a phone shows while the game is away.</summary>
public class NotifyManager
{
	/// <summary>Null before the service made one.</summary>
	public static NotifyManager GetInstance() => null;

	/// <summary>Comes with every frame.</summary>
	public void UpdateValues()
	{
	}

	/// <summary>The game goes away: schedules its messages.</summary>
	public void DoNotify()
	{
	}

	/// <summary>The game is back.</summary>
	public void DoCancel()
	{
	}
}
