using zorva.framework.data;
using zorva.vessa.type;

namespace game;

/// <summary>What a kind of body does on the maps, and how fast.</summary>
/// <typeparam name="T">The kind.</typeparam>
public abstract class ActionSet<T> : SebSet<T>
	where T : ActionSet<T>, new()
{
	/// <summary>An action that has a picture from each side.</summary>
	/// <param name="up">The first of its four animations.</param>
	/// <param name="speed">Frames of the game for each of its own.</param>
	protected static void AddAction(int up, int speed)
	{
		BeginGroup();
		for (int dir = 0; dir < Dir.END; dir++)
			Add(up + dir, speed, dir, 0, 0, 0);
		EndGroup();
	}

	/// <summary>An action that is only seen from the right and from the left.</summary>
	protected static void AddSideAction(int right, int left, int speed)
	{
		BeginGroup();
		Add(right, speed, Dir.RIGHT, 0, 0, 0);
		Add(left, speed, Dir.LEFT, 0, 0, 0);
		EndGroup();
	}
}
