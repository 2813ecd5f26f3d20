using ui;

namespace game;

// What it says.
public partial class Human
{
	/// <summary>One of five says something.</summary>
	private static bool IsTalkative() => AppData.Random(100) <= 19;

	/// <param name="word">One of <see cref="Fukidashi"/>.</param>
	/// <param name="time">Frames that it shows, after some others.</param>
	private void SayPerhaps(int word, int time, int delay)
	{
		if (IsTalkative())
			SetFukidashi(word, time, delay, null);
	}
}
