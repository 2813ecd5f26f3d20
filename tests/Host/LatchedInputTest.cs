/*
 * Checks how input that arrives between two updates is handed out. Strike, Press, Move, Touch and
 * the like report what happened; Next begins an update, and IsPressed, Touches and the others then
 * answer for that update. A button or finger goes down or up at most once in an update, so quick
 * changes are spread over several calls of Next instead of being lost.
 */
using System.Numerics;
using Host;
using Xunit;

namespace Tests;

public class LatchedInputTest
{
	private readonly LatchedInput input_ = new();

	[Fact]
	public void AShortPressIsHeldInOneUpdateAndReleasedInTheNext()
	{
		input_.Strike(Key.Enter);
		input_.Next();
		Assert.True(input_.IsPressed(Key.Enter) && input_.IsHeld(Key.Enter) && !input_.IsReleased(Key.Enter) && input_.AnyHeld);
		input_.Next();
		Assert.True(!input_.IsPressed(Key.Enter) && !input_.IsHeld(Key.Enter) && input_.IsReleased(Key.Enter) && !input_.AnyHeld);
		input_.Next();
		Assert.False(input_.IsReleased(Key.Enter));
	}

	[Fact]
	public void AKeyThatIsReportedAgainWhileHeldIsPressedOnce()
	{
		// If the repeated report counted as a new press, it would show in the second update. There
		// the key has to be held and no longer pressed.
		input_.Press(Key.A);
		input_.Press(Key.A);
		input_.Next();
		input_.Next();
		Assert.True(input_.IsHeld(Key.A) && !input_.IsPressed(Key.A));
	}

	[Fact]
	public void ADoubleClickBetweenTwoUpdatesIsTwoClicksWhereTheyHappened()
	{
		input_.Move(10, 10);
		input_.Press(PointerButton.Left);
		input_.Move(20, 10);
		input_.Release(PointerButton.Left);
		input_.Press(PointerButton.Left);
		input_.Release(PointerButton.Left);
		input_.Move(90, 90);

		(bool Pressed, bool Released, float X)[] seen = new (bool, bool, float)[5];
		for (int i = 0; i < seen.Length; i++)
		{
			input_.Next();
			seen[i] = (input_.IsPressed(PointerButton.Left), input_.IsReleased(PointerButton.Left), input_.Pointer.X);
		}
		// The pointer waits with the button: down at 10, up at 20, then the second click at 20.
		// The move to 90 came last, so it shows in the fifth update, after both clicks are done.
		Assert.Equal([(true, false, 10), (false, true, 20), (true, false, 20), (false, true, 20), (false, false, 90)], seen);
	}

	[Fact]
	public void AShortTouchBeginsAndEnds()
	{
		input_.Touch(3, 5, 5);
		// The move is joined to the lift, so the finger ends at 8. The next touch has the same
		// number 3 and must wait for the third update, or the end of the first touch would be
		// lost.
		input_.Touch(3, 8, 5);
		input_.Lift(3);
		input_.Touch(3, 50, 50);
		input_.Next();
		Assert.Equal([new Touch(3, new Vector2(5, 5), TouchPhase.Began)], input_.Touches.ToArray());
		input_.Next();
		Assert.Equal([new Touch(3, new Vector2(8, 5), TouchPhase.Ended)], input_.Touches.ToArray());
		input_.Next();
		Assert.Equal([new Touch(3, new Vector2(50, 50), TouchPhase.Began)], input_.Touches.ToArray());
		input_.Next();
		Assert.Equal([new Touch(3, new Vector2(50, 50), TouchPhase.Still)], input_.Touches.ToArray());
	}

	[Fact]
	public void WheelAndTypingAddUpUntilTheNextUpdate()
	{
		input_.Turn(1);
		input_.Turn(0.5f);
		input_.Type("キャ");
		input_.Type("ンプ");
		input_.Next();
		Assert.Equal(1.5f, input_.Wheel);
		Assert.Equal("キャンプ", input_.Typed.ToString());
		// An update without new input starts from nothing: the sum of 1 and 0.5 and the joined
		// text belong to one update.
		input_.Next();
		Assert.Equal(0, input_.Wheel);
		Assert.True(input_.Typed.IsEmpty);
	}
}
