using Host;
using Xunit;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>From the player's hand through canvas and surfaces to a rectangle of 100 x 100.</summary>
public sealed class PlayTest : TouchTest
{
	private readonly Canvas canvas_ = new();

	public PlayTest()
	{
		canvas_.SetSurfaceManager(surfaces_);
		app_.Updating = () =>
		{
			canvas_.OnInputUpdate();
			surfaces_.DoEvents();
			canvas_.DecideKeyState();
		};
		app_.Drawing = Draw;
		Start();
		Show();
	}

	[Fact]
	public void AShortClickIsHeardAsOne()
	{
		machine_.Input.Click(50, 50);
		machine_.Step(5);
		Assert.Equal("ENTER ON DOWN CLICK UP LEAVE LOST", string.Join(' ', lower_.Heard));
	}

	[Fact]
	public void TheWheelIsHeardAsAPinchOnly()
	{
		Machine.Current.Window.Resize(200, 200);
		lower_.Touched = evt => Assert.Equal(evt.type == TouchEvent.TYPE_PINCH ? 40 : 0, evt.pinch);
		lower_.WheelMode = 2;
		machine_.Input.Move(20, 50);
		machine_.Input.Turn(1);
		machine_.Step(5);
		Assert.Equal("ENTER ON NONE[11] NONE[12] LEAVE", string.Join(' ', lower_.Heard));
	}
}
