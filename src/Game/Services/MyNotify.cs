using zorva.framework.system;

namespace system;

/// <summary>The messages that a phone shows while the game is away. The game schedules none of its own.</summary>
public class MyNotify : ZvNotify
{
	public static new MyNotify GetInstance() => (MyNotify)instance_ ?? new MyNotify();
}
