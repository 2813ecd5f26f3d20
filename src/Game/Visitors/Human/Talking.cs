using ui;

namespace game;

// What it says.
public partial class Human
{
	/// <param name="word">One of <see cref="Fukidashi"/>.</param>
	/// <param name="time">Frames that it shows, after some others.</param>
	internal void SayPerhaps(int word, int time, int delay)
	{
		if (IsTalkative())
			SetFukidashi(word, time, delay, null);
	}
}
