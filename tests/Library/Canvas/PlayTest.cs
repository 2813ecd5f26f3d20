/*
 * Drives a whole click or turn of the wheel through canvas, surface manager and touch component.
 * The constructor hands surfaces_ to the canvas and sets the frame's order: surface events first,
 * then the key state. Tests queue input on machine_, step some frames and read the events that
 * lower_ heard.
 */
using Host;
using R.Library;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>From the player's hand through canvas and surfaces to a rectangle of 100 x 100.</summary>
public sealed class PlayTest : TouchTest
{
	public PlayTest()
	{
		Canvas canvas = Canvas.GetInstance();
		canvas.SetSurfaceManager(surfaces_);
		app_.Updating = () =>
		{
			surfaces_.DoEvents();
			canvas.DecideKeyState();
		};
		app_.Drawing = Draw;
		Start();
		// The first frames belong to nobody: the form has only just come.
		machine_.Step(2);
		Show();
	}

	[Fact]
	public void AShortClickIsHeardAsOne()
	{
		machine_.Input.Click(50, 50);
		machine_.Step(5);
		Assert.Equal("ENTER ON DOWN CLICK UP LEAVE LOST", string.Join(' ', lower_.Heard));
	}

	/// <summary>
	/// One notch arrives as two NONE events, and only the one of type TYPE_PINCH carries a
	/// distance, 20; no DOWN or CLICK is heard.
	/// </summary>
	[Fact]
	public void TheWheelIsHeardAsAPinchOnly()
	{
		Machine.Current.Window.Resize(200, 200);
		lower_.Touched = evt => Assert.Equal(evt.type == TouchEvent.TYPE_PINCH ? 20 : 0, evt.pinch);
		lower_.WheelMode = 2;
		machine_.Input.Move(20, 50);
		machine_.Input.Turn(1);
		machine_.Step(5);
		Assert.Equal("ENTER ON NONE[11] NONE[12] LEAVE", string.Join(' ', lower_.Heard));
	}

	[Fact]
	public void TheLinkAboutThePlayersDataOpensItsPage()
	{
		Config.PORTAL_HOST = "portal.example";
		LibraryPictures.Show(60, 20);
		lower_.Drawing = g => Zorvalib.DrawPrivacyPolicy(g, 150, 100, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP);
		// The link must be drawn once before the click, for its touch area comes from drawing.
		machine_.Step();
		machine_.Input.Click(151, 121);
		machine_.Step(3);
		Assert.StartsWith(Config.URL_PRIVACY + "?pid=", Assert.Single(machine_.Surroundings.Opened));
		Assert.Empty(lower_.Heard);
	}
}
