/*
 * Checks the static lookups of BodySet and BodyAnimalSet against plain constants, with no game set
 * up.
 */
using game;
using R;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Visitors;

public sealed class BodySetTest
{
	/// <summary>
	/// The result need not carry the letter of the direction: TORIDASU turns to L for down and to R
	/// for up, YOROKOBU_R stays as it is for up, and ZZZ has nothing to turn to.
	/// </summary>
	[Theory]
	[InlineData(Body.WALK_U, Dir.RIGHT, Body.WALK_R)]
	[InlineData(Body.HORU_D, Dir.LEFT, Body.HORU_L)]
	[InlineData(Body.YOROKOBU_R, Dir.LEFT, Body.YOROKOBU_L)]
	[InlineData(Body.YOROKOBU_R, Dir.UP, Body.YOROKOBU_R)]
	[InlineData(Body.TORIDASU_R, Dir.DOWN, Body.TORIDASU_L)]
	[InlineData(Body.TORIDASU_L, Dir.UP, Body.TORIDASU_R)]
	[InlineData(Body.TENTAI_KANSOKU_L, Dir.RIGHT, Body.TENTAI_KANSOKU_U)]
	[InlineData(Body.KAGONI_IRERU_R, Dir.LEFT, Body.KAGONI_IRERU_L)]
	[InlineData(Body.ZZZ, Dir.LEFT, Body.ZZZ)]
	public void PeopleTurn(int seb, int dir, int expected) => Assert.Equal(expected, BodySet.GetSeb(seb, dir));

	[Fact]
	public void EachActionHasItsSpeed()
	{
		Assert.Equal((4, 10, 8), (BodySet.GetSpeed(Body.WALK_L), BodySet.GetSpeed(Body.WAIT_L), BodySet.GetSpeed(Body.HINOTYOUSEI_L)));
		Assert.Equal((2, 0), (BodyAnimalSet.GetSpeed(BodyAnimal.TOBU_D), BodySet.GetOption(Body.WALK_U, 2)));
		// Bodies of one action match whatever their direction; the same direction of another
		// action doesn't.
		Assert.True(BodySet.CheckGroup(Body.SIT_U, Body.SIT_L));
		Assert.False(BodySet.CheckGroup(Body.SIT_U, Body.SIT_EAT_U));
	}
}
