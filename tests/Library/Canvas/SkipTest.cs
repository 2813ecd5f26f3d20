/*
 * Checks that the right button, when held, skips through the game, and that a short click before
 * the hold winds TimeUtil.TimeOffset forward instead. That offset is static, so it is remembered
 * at the start and put back at the end.
 */
using System;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.util;

public sealed class SkipTest : CanvasTest, IDisposable
{
	private readonly long offset_ = TimeUtil.TimeOffset;

	public SkipTest()
	{
		Config.VESSA_EDITOR = true;
		machine_.Window.FrameRate = 20;
	}

	/// <summary>
	/// Listing IDisposable again makes a call through the interface land here; Dispose() then runs
	/// the inherited clean-up.
	/// </summary>
	void IDisposable.Dispose()
	{
		TimeUtil.TimeOffset = offset_;
		Dispose();
	}

	/// <summary>
	/// Each frame winds 60_000; after 20 frames, one second at this rate, it winds 300_000. A first
	/// press of 5 frames is too long for a click.
	/// </summary>
	[Theory]
	[InlineData(1, 2, 120_000)]
	[InlineData(5, 2, 0)]
	[InlineData(1, 22, 20 * 60_000 + 2 * 300_000)]
	public void AClickAndAPressWindTheClockForward(int clickFrames, int frames, long skipped)
	{
		machine_.Input.Press(PointerButton.Right);
		machine_.Step(clickFrames);
		Assert.True(canvas_.IsGameSkip());
		machine_.Input.Release(PointerButton.Right);
		machine_.Step();
		machine_.Input.Press(PointerButton.Right);
		machine_.Step(1 + frames);
		Assert.Equal(skipped > 0, canvas_.IsTimeSkip());
		Assert.Equal(skipped == 0, canvas_.IsGameSkip());
		machine_.Input.Release(PointerButton.Right);
		machine_.Step(2);
		Assert.Equal(skipped, TimeUtil.TimeOffset - offset_);
	}

	[Fact]
	public void PlayersCantHurryTheGame()
	{
		Config.VESSA_EDITOR = false;
		machine_.Input.Press(PointerButton.Right);
		machine_.Step();
		Assert.False(canvas_.IsGameSkip());
	}
}
