/*
 * Checks how mouse, wheel and fingers become touch events. Input is queued on machine_, and each
 * Frame() runs one frame and gives its events as text: the type, then finger@x,y for each finger,
 * with "; " between events. In these strings 0 follows a press, 1 a release, 2 a move and 3 a
 * touch that is called off.
 */
using Host;
using Xunit;
using zorva.vessa.ui;

public sealed class PointerTest : CanvasTest
{
	[Fact]
	public void AShortClickIsOnePressAndOneRelease()
	{
		machine_.Input.Click(30, 40);
		machine_.Input.Move(90, 90);
		// Press and release were queued together but come in two frames, both at 30,40; the later
		// move to 90,90 changes neither.
		Assert.Equal("0 0@30,40", Frame());
		Assert.Equal("1 0@30,40", Frame());
		Assert.Equal("", Frame());
	}

	[Fact]
	public void TheButtonDrags()
	{
		machine_.Input.Move(10, 10);
		machine_.Input.Press(PointerButton.Left);
		Assert.Equal("0 0@10,10", Frame());
		Assert.Equal("", Frame());
		machine_.Input.Move(15, 10);
		Assert.Equal("2 0@15,10", Frame());
		machine_.Input.Release(PointerButton.Left);
		Assert.Equal("1 0@15,10", Frame());
	}

	[Fact]
	public void OverAWorldTheWheelPinchesAndPressesNothing()
	{
		form_.Components.Add(new World());
		machine_.Input.Move(100, 50);
		machine_.Input.Turn(1);
		// The wheel plays two fingers: the second starts 320 to the right, at 420, and one notch
		// spreads them by 72, to 492.
		Assert.Equal("261 0@100,50 1@420,50; 2 0@100,50 1@492,50", Frame());
		Assert.Equal(0, canvas_.GetKeyState());
		machine_.Input.Move(1000, 50);
		machine_.Input.Turn(-2);
		// The pinch still open is ended first. Here the second finger lies to the left, at 680,
		// and two notches back bring it 2 x 72 = 144 nearer, to 824.
		Assert.Equal("262 0@1000,50 1@680,50; 261 0@1000,50 1@680,50; 2 0@1000,50 1@824,50", Frame());
		Assert.Equal("262 0@1000,50 1@1000,50", Frame());
		Assert.Equal("", Frame());
	}

	/// <summary>
	/// Mode 2 zooms even under two forms, mode 1 not even over a world, and mode 0 only if the
	/// world's form is alone. Where the wheel doesn't zoom it presses keys, and only there does the
	/// middle button count as Select.
	/// </summary>
	[Theory]
	[InlineData(0, 2, 1, false)]
	[InlineData(0, 1, 1, true)]
	[InlineData(1, 1, 1, false)]
	[InlineData(2, 2, 0, true)]
	public void TheWheelZoomsWhereTheSurfaceOrALoneWorldWantsIt(int mode, int forms, int worlds, bool zooms)
	{
		surface_.WheelMode = mode;
		if (worlds > 0)
			form_.Components.Add(new World());
		if (forms > 1)
			app_.GetFormManager().Push(new TestForm());
		machine_.Input.Turn(1);
		Assert.Equal(zooms, Frame() != "");
		Assert.Equal(zooms, canvas_.GetKeyState() == 0);
		machine_.Input.Press(PointerButton.Middle);
		Frame();
		Assert.Equal(zooms, !canvas_.CheckKeyState(Keys.Select));
	}

	[Fact]
	public void AClickRightAfterTheWheelCounts()
	{
		surface_.WheelMode = 2;
		machine_.Input.Turn(1);
		Frame();
		machine_.Input.Click(30, 40);
		// The frame that ends the pinch holds the click back, so its press comes one frame later.
		Assert.StartsWith("262", Frame());
		Assert.Equal("0 0@30,40", Frame());
		Assert.Equal("1 0@30,40", Frame());
	}

	[Fact]
	public void ATouchOfAScreenThatIsGoneEndsWithoutAClick()
	{
		machine_.Input.Press(PointerButton.Left);
		Frame();
		canvas_.ClearKeyBuffer();
		machine_.Input.Move(50, 50);
		Assert.Equal("", Frame());
		machine_.Input.Release(PointerButton.Left);
		// After ClearKeyBuffer the held touch sends no moves, and its release comes as type 3 at
		// 0,0 instead of 1. The next click starts afresh.
		Assert.Equal("3 0@0,0", Frame());
		machine_.Input.Click(7, 7);
		Assert.Equal("0 0@7,7", Frame());
	}

	[Fact]
	public void TheFirstFingerPressesAndOthersPinch()
	{
		machine_.Step(10);
		machine_.Input.Touch(0, 10, 10);
		Assert.Equal("0 0@10,10", Frame());
		machine_.Input.Touch(0, 12, 10);
		machine_.Input.Touch(1, 50, 10);
		Assert.Equal("517 1@50,10; 2 0@12,10", Frame());
		machine_.Input.Touch(1, 60, 10);
		Assert.Equal("2 0@12,10 1@60,10", Frame());
		machine_.Input.Lift(0);
		machine_.Input.Lift(1);
		// Finger 0 was lifted first, yet the second finger's end is reported before the release.
		Assert.Equal("518 1@60,10; 1 0@12,10", Frame());
	}

	[Fact]
	public void ThreeFingersOfADeveloperLetGoOfEverything()
	{
		machine_.Step(10);
		machine_.Input.Touch(0, 10, 10);
		machine_.Input.Touch(1, 20, 10);
		Frame();
		machine_.Input.Touch(2, 30, 10);
		Assert.Equal("3 0@20,10", Frame());
		machine_.Input.Touch(2, 31, 10);
		Assert.Equal("", Frame());
	}

	private sealed class World() : UIComponent(null)
	{
		public override bool IsWorld => true;
	}
}
