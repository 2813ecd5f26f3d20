/*
 * Checks the headless machine on which other tests run: its sound, dialogs, files, drawing and
 * frame loop. xUnit makes a new instance of the class for each test, so clock, waiting answers and
 * files do not leak from one test into the next. Time is moved by hand through the clock or by
 * Run, so positions and frame times can be compared exactly.
 */
using System;
using System.IO;
using System.Numerics;
using Host;
using Host.Headless;
using Xunit;

namespace Tests;

public class HeadlessMachineTest
{
	private readonly HeadlessMachine machine_ = new();

	[Fact]
	public void AClipEndsByTheClock()
	{
		using IVoice voice = machine_.Sound.CreateVoice();
		voice.Clip = machine_.Sound.Load(Ogg.Silence(2));
		voice.Play();
		// The clock counts milliseconds, so this is 1.5 s into a clip of 2 s. The 9000 that pass
		// during the pause do not count: 499 more make 1999 and the clip still plays, and one more
		// makes 2000 and ends it.
		machine_.Clock.Advance(1500);
		Assert.Equal((true, 1.5f), (voice.IsPlaying, voice.Time));
		voice.Pause();
		machine_.Clock.Advance(9000);
		voice.Play();
		machine_.Clock.Advance(499);
		Assert.True(voice.IsPlaying);
		machine_.Clock.Advance(1);
		Assert.False(voice.IsPlaying);
		voice.Loop = true;
		voice.Play();
		machine_.Clock.Advance(5000);
		// A clip that has ended starts again from 0, and a loop wraps at its length: 5000 ms are
		// two rounds of 2 s and 1 s of the third.
		Assert.Equal((true, 1), (voice.IsPlaying, voice.Time));
		voice.Clip!.Dispose();
		Assert.False(voice.IsPlaying);
	}

	[Fact]
	public void ADialogWithoutAnAnswerIsAnErrorThatNamesItsText()
	{
		// Answers are laid ready before the box opens, and each box uses one up. Ask gives the
		// place of the caption among the buttons, here 1.
		machine_.Dialogs.Answer("はい");
		machine_.Dialogs.Enter("もみじ");
		Assert.Equal(1, machine_.Dialogs.Ask("", "消しますか", ["いいえ", "はい"], 0));
		Assert.Equal("もみじ", machine_.Dialogs.EnterText("名前", "", "OK", "やめる"));
		InvalidOperationException error = Assert.Throws<InvalidOperationException>(() => machine_.Dialogs.Ask("", "もう一度", ["OK"], 0));
		Assert.Contains("もう一度", error.Message, StringComparison.Ordinal);
	}

	[Fact]
	public void AWriteCanFailAndLeavesTheOldBytes()
	{
		machine_.Files.Write("saves/1", [1, 2, 3]);
		// The hook comes before the stored bytes are replaced, so throwing here keeps the old
		// ones. What it returns is what gets stored: one byte of three below.
		machine_.Files.Writing = (name, _) => throw new IOException($"No space for {name}");
		Assert.Throws<IOException>(() => machine_.Files.Write("saves/1", [4, 5, 6]));
		Assert.Equal([1, 2, 3], machine_.Files.Read("saves/1"));
		machine_.Files.Writing = (_, bytes) => bytes[..1];
		machine_.Files.Write("saves/1", [4, 5, 6]);
		Assert.Equal([4], machine_.Files.Read("saves/1"));
	}

	[Fact]
	public void ADrawIsKeptAsItWasAsked()
	{
		IDrawing drawing = machine_.Drawing;
		Glyph glyph = machine_.Glyphs.Get('あ', 16);
		float left = glyph.Area.X / (float)glyph.Page!.Width;
		float right = (glyph.Area.X + glyph.Area.Width) / (float)glyph.Page.Width;
		IMesh mesh = drawing.CreateMesh();
		mesh.Set(
			[
				new Vertex(new Vector3(0, 0, 0), new Vector2(left, 0), -1),
				new Vertex(new Vector3(16, 0, 0), new Vector2(right, 0), -1),
				new Vertex(new Vector3(16, 16, 0), new Vector2(right, 1 / 64f), -1),
				new Vertex(new Vector3(0, 16, 0), new Vector2(left, 1 / 64f), -1),
			],
			[0, 1, 2, 0, 2, 3]);
		// This projection makes one unit of the mesh one pixel, with y going down. The third index
		// is the corner (16, 16), which Place has to give back; rounding takes away the float
		// error.
		drawing.Draw(mesh, 0, -1, glyph.Page, Matrix4x4.CreateOrthographicOffCenter(0, 1280, 720, 0, 1, -1), new DrawState());

		RecordedDraw draw = Assert.Single(machine_.Drawing.Draws);
		Assert.Equal((16, 16), (MathF.Round(draw.Place(2).X, 2), MathF.Round(draw.Place(2).Y, 2)));
		Assert.Equal("あ", machine_.DrawnText);
	}

	[Fact]
	public void FramesGoByTheRateAndEndWhenTheProgramQuits()
	{
		machine_.Window.FrameRate = 20;
		Counter program = new(machine_);
		machine_.Run(program);
		Assert.Equal("start update paint update paint ended", string.Join(' ', program.Calls));
		// At 20 frames a second a frame takes 50 ms, so two frames leave the clock at 100.
		Assert.Equal(100, machine_.Clock.Monotonic);
	}
}
