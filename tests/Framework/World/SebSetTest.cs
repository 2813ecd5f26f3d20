/*
 * Checks how a set of animations finds the one of the same action that faces another side, on a
 * small set that Body fills in its constructor.
 */
using Xunit;
using zorva.framework.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class SebSetTest
{
	[Fact]
	public void AnActionHasAnAnimationForEachSide()
	{
		Assert.Equal(Dir.LEFT, Body.GetDir(2));
		// 1 and 2 share a group, so 1 turned left gives 2. The group has nothing for UP, and 1
		// stays 1.
		Assert.Equal((2, 1, 1), (Body.GetSeb(1, Dir.LEFT), Body.GetSeb(1, Dir.RIGHT), Body.GetSeb(1, Dir.UP)));
		Assert.Equal((4, 9), (Body.GetSeb(4, Dir.LEFT), Body.GetSeb(9, Dir.LEFT)));
		Assert.Equal((true, false, false, true), (
			Body.CheckGroup(1, 2), Body.CheckGroup(1, 3), Body.CheckGroup(4, 9), Body.CheckGroup(9, 9)));
		Assert.Equal((Dir.UP, Dir.LEFT), (Body.GetDir(2, 10000), Body.GetDir(2, 0)));
		Assert.Equal((7, -1, 4, 1), (Body.GetOption(2, 1), Body.GetOption(9, 0), Body.GetSpeed(1), Body.GetSpeed(9)));
	}

	private sealed class Body : SebSet<Body>
	{
		public Body()
		{
			BeginGroup();
			Add(1, 4, Dir.RIGHT);
			Add(2, 4, Dir.LEFT, 6, 7);
			// Beginning a group ends the one before, so 3 doesn't belong with 1 and 2.
			BeginGroup();
			Add(3, 1, Dir.LEFT);
			EndGroup();
			Add(4, 1, Dir.UP);
		}

		public override ResourceManager GetResource() => null!;
	}
}
