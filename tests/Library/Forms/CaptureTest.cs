/*
 * Checks forms_.Capture, which takes a list of "width:height,suffix" entries and saves one picture
 * for each over many frames. While it runs the forms are paused and the canvas takes on the shape
 * of each picture; afterwards shape, pause and full screen are as before. The callback gets the
 * file names.
 */
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class CaptureTest : FormsTest
{
	public CaptureTest()
	{
		Config.PID = 7;
		Show(Make("A"));
	}

	[Fact]
	public void EachPictureHasItsShapeWhileTheGameStandsStill()
	{
		string[] files = [];
		string shapes = "";
		surface_.Drawing = g =>
		{
			string shape = $"{Canvas.GetInstance().GetWidth()}:{Canvas.GetInstance().GetHeight()} ";
			// Only a change of shape is noted, not every frame.
			if (!shapes.EndsWith(shape))
				shapes += shape;
			forms_.Draw(g);
		};
		forms_.Capture(surface_, ["100:50,_a", "20:60", ",_view"], saved => files = saved, false, true);
		Assert.True(forms_.IsCapturing() && machine_.Window.Fullscreen);
		// One at a time.
		forms_.Capture(surface_, ["10:10"], _ => Assert.Fail(), false, false);
		machine_.Step(70);

		// The width stays at 200 and the height follows the ratio: 100:50 gives 100, 20:60 gives
		// 600.
		Assert.Equal("200:200 200:100 200:600 200:200 ", shapes);
		Assert.Equal(["_gm007_a.png", "_gm007.png", "_gm007_view.png"], files.Select(file => file[file.IndexOf('_')..]));
		Assert.Equal([(100, 50), (20, 60), (240, 239)], files.Select(file =>
		{
			Picture picture = machine_.Pictures.Decode(machine_.Files.Read(file))!;
			return (picture.Width, picture.Height);
		}));
		Assert.Equal((false, false, false), (forms_.IsCapturing(), forms_.IsPause(), machine_.Window.Fullscreen));
		Assert.True(notes_.Count(note => note == "uA") < 20);
	}

	[Fact]
	public void AMistakeInTheSizesEndsTheCapture()
	{
		// The pause set beforehand must outlast the failed capture.
		forms_.SetPause(true);
		forms_.Capture(surface_, ["wide:50"], _ => Assert.Fail(), false, false);
		machine_.Step(30);
		Assert.Equal((false, true), (forms_.IsCapturing(), forms_.IsPause()));
	}
}
