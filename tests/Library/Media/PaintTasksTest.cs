/*
 * Checks that an image releases each touch component as often as it was queued. BeginTasks sets
 * the present tasks aside, and EndTasks decides whether they or the new ones stay; the others are
 * released.
 */
using Xunit;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Library.Tests.Media;

public class PaintTasksTest
{
	private readonly Image image_ = new();
	private readonly Surface surface_ = new();

	private sealed class Surface : SurfaceBase
	{
		public override bool IsGameSurface() => false;

		public override void RotateClear()
		{
		}

		protected override void OnTouchEvent(TouchEvent evt)
		{
		}

		protected override void Draw(Graphics g)
		{
		}
	}

	[Fact]
	public void EachQueuedTouchAreaIsReleasedOnce()
	{
		TouchComponent twice = new() { option = TouchOption.Create() };
		TouchComponent once = new();
		Queue(twice);
		Queue(twice);
		Queue(once);
		image_.Dispose();
		// A second Dispose must not release again, or the counts would fall below zero.
		image_.Dispose();
		Assert.Equal((0, 0, 0), (twice.hasCount, twice.option!.hasCount, once.hasCount));
	}

	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void AnUnchangedPictureKeepsWhatLayOnIt(bool changed)
	{
		TouchComponent before = new();
		TouchComponent after = new();
		Queue(before);
		image_.BeginTasks();
		Assert.Null(image_.Tasks);
		Queue(after);
		image_.EndTasks(changed);
		Assert.Equal(changed ? after : before, Assert.Single(image_.Tasks!.Touches).Component);
		Assert.Equal(changed ? (0, 1) : (1, 0), (before.hasCount, after.hasCount));
	}

	private void Queue(TouchComponent component)
	{
		// The image releases one hold for each task, so each must be taken before queuing.
		component.Hold();
		image_.AddTouchTask(new Image.TouchTask(surface_, component));
	}
}
