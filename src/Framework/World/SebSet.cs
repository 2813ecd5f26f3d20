using zorva.vessa.ui;

namespace zorva.framework.data;

/// <summary>
/// What the animations of a kind of body are: each is one action seen from one side, and has the number of its sprite in the
/// package.
/// </summary>
public abstract class SebSet
{
	/// <summary>The package that holds them.</summary>
	public abstract ResourceManager GetResource();

	/// <param name="Speed">Frames of the game for each of the animation.</param>
	/// <param name="Dir">One of <see cref="zorva.vessa.type.Dir"/>; -1 for none.</param>
	/// <param name="Group">Animations of one action share it; -1 for none.</param>
	/// <param name="Option">Whatever the game needs to know of it.</param>
	protected sealed record Record(int Speed, int Dir, int Group, int[] Option);
}
