using R;
using zorva.framework.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

/// <summary>What animals do, and how fast.</summary>
public class BodyAnimalSet : SebSet<BodyAnimalSet>
{
	public BodyAnimalSet()
	{
		AddAction(BodyAnimal.WALK_U, 4);
		AddAction(BodyAnimal.WAIT_U, 10);
		AddAction(BodyAnimal.KYUUKEI_U, 10);
		AddAction(BodyAnimal.SYOKUZI_U, 10);
		AddAction(BodyAnimal.TOBU_U, 2);
		AddAction(BodyAnimal.WALK_SARU_U, 4);
	}

	public override ResourceManager GetResource() => BodyAnimal.Resource;

	/// <param name="up">The first of its four animations.</param>
	/// <param name="speed">Frames of the game for each of its own.</param>
	private static void AddAction(int up, int speed)
	{
		BeginGroup();
		for (int dir = 0; dir < Dir.END; dir++)
			Add(up + dir, speed, dir, 0, 0, 0);
		EndGroup();
	}
}
