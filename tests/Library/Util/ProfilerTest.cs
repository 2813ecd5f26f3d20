/*
 * Checks the frame profiler against a clock that moves only when a test advances it, so times are
 * exact. Samples nest between BeginSample and EndSample, FrameUpdate closes a frame, and
 * SecondUpdate turns the collected frames into averages for Logs and GetSampleTime. Profiler and
 * Machine.Current are static; the constructor sets them up and Dispose puts them back.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public sealed class ProfilerTest : IDisposable
{
	private readonly IMachine usual_ = Machine.Current;
	private readonly HeadlessMachine machine_ = new();

	public ProfilerTest()
	{
		Machine.Current = machine_;
		Profiler.Enabled = true;
	}

	public void Dispose()
	{
		Profiler.Mode = Profiler.Modes.Normal;
		Profiler.Enabled = false;
		Machine.Current = usual_;
	}

	/// <summary>
	/// Normal gives whole times: Update is 3 + 1 + 1 + 2 = 7. Unit gives own times, so Update keeps
	/// 3. Flat adds own times by name: Draw is 1 + 2 + 2 = 5 in three calls.
	/// </summary>
	[Theory]
	[InlineData(Profiler.Modes.Normal, "Update (1)   7.00 ms |　Draw (2)   4.00 ms |　　Text (1)   1.00 ms |Draw (1)   2.00 ms ")]
	[InlineData(Profiler.Modes.Unit, "Update (1)   3.00 ms |　Draw (2)   3.00 ms |　　Text (1)   1.00 ms |Draw (1)   2.00 ms ")]
	[InlineData(Profiler.Modes.Flat, "Update (1)   3.00 ms |Draw (3)   5.00 ms |Text (1)   1.00 ms ")]
	public void TheTableHasTheAveragesOfTheFrames(Profiler.Modes mode, string table)
	{
		Profiler.Mode = mode;
		for (int frame = 0; frame < 20; frame++)
		{
			Profiler.FrameUpdate();
			Sample("Update", 3, () =>
			{
				Sample("Draw", 1, () => Sample("Text", 1));
				Sample("Draw", 2);
			});
			Sample("Draw", 2);
			if (frame == 0)
				Sample("Once", 19);
		}
		Profiler.SecondUpdate();
		Assert.Equal(table, string.Join('|', Profiler.Logs.Select(row => row.Label + " " + row.TimeText)));
		// Both Draw rows are added: 4 + 2 in Normal mode, 3 + 2 in the others.
		Assert.Equal(mode == Profiler.Modes.Normal ? 6 : 5, Profiler.GetSampleTime("Draw"));
	}

	[Fact]
	public void OpenSamplesEndWithTheirFrame()
	{
		Profiler.FrameUpdate();
		Profiler.BeginSample("Open");
		machine_.Clock.Advance(2);
		// Ends the open sample at 2 ms. The later EndSample finds nothing open and the 50 ms count
		// for nobody; 2 ms over two frames average 1.
		Profiler.FrameUpdate();
		machine_.Clock.Advance(50);
		Profiler.EndSample();
		Profiler.SecondUpdate();
		Assert.Equal(1, Profiler.GetSampleTime("Open"));
	}

	[Fact]
	public void AGuardEndsItsSampleOnce()
	{
		Profiler.FrameUpdate();
		Profiler.BeginSample("Outer");
		Profiler.Controller guard = new() { Enabled = Profiler.BeginSample("Inner") };
		guard.Dispose();
		// A second end here would close Outer before the clock moves, and its time would be 0
		// instead of 1.
		guard.Dispose();
		machine_.Clock.Advance(1);
		Profiler.EndSample();
		Profiler.SecondUpdate();
		Assert.Equal(1, Profiler.GetSampleTime("Outer"));
		Profiler.Enabled = false;
		Assert.False(Profiler.BeginSample("Off"));
	}

	[Fact]
	public void TimingGoesOnAfterTheTableWasDrawn()
	{
		Profiler.FrameUpdate();
		Profiler.BeginSample("Repaint");
		machine_.Clock.Advance(1);
		// Drawing inside an open sample must not stop it: 1 ms before and 1 ms after make 2.
		Profiler.Draw(new Graphics(), 0, 0, 240, 240);
		machine_.Clock.Advance(1);
		Profiler.EndSample();
		Profiler.SecondUpdate();
		Profiler.Draw(new Graphics(), 0, 0, 240, 240);
		Assert.True(Profiler.Enabled);
		Assert.Equal(2, Profiler.GetSampleTime("Repaint"));
	}

	[Fact]
	public void ThePatternsFollowOneAnother()
	{
		Profiler.Enabled = false;
		string patterns = "";
		for (int i = 0; i < 7; i++)
		{
			Profiler.ChangePattern();
			patterns += $"{(Profiler.Visible ? Profiler.Mode : "hidden")}{(Profiler.Enabled ? "" : ".")} ";
		}
		// A dot marks timing switched off. Each mode is shown first running and then frozen, and
		// the last step hides the table again.
		Assert.Equal("Normal Normal. Unit Unit. Flat Flat. hidden. ", patterns);
	}

	private void Sample(string name, int millis, Action? within = null)
	{
		Profiler.BeginSample(name);
		// The time passes before the inner samples start, so millis is the sample's own time.
		machine_.Clock.Advance(millis);
		within?.Invoke();
		Profiler.EndSample();
	}
}
