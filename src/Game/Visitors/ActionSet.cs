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
	protected static void AddAction(int up, int speed) => AddAction([up, up + 1, up + 2, up + 3], speed);

	/// <summary>An action that is only seen from two sides. The directions up and right lead to the right of the screen.</summary>
	protected static void AddSideAction(int right, int left, int speed) => AddAction([right, right, left, left], speed);

	/// <param name="sides">Its animation for each direction.</param>
	private static void AddAction(int[] sides, int speed)
	{
		BeginGroup();
		for (int dir = 0; dir < Dir.END; dir++)
			Add(sides[dir], speed, dir, 0, 0, 0);
		EndGroup();
	}
}
