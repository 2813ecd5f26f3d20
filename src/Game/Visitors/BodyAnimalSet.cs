/*
 * Registers six animations of animals, each by the number of its upward view, so the other three
 * views must have the next numbers in the order of Dir.
 */
using R;
using zorva.vessa.ui;

namespace game;

/// <summary>What animals do, and how fast.</summary>
public class BodyAnimalSet : ActionSet<BodyAnimalSet>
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
}
