/*
 * Checks the camera of a world: zoom, borders, the way to a point, following an object, and
 * touches. A test sets the camera up, feeds it touch events or updates, and compares its position,
 * which is the upper left corner of the view, or its centre. Touches go through one helper
 * straight into the camera, so no window or form is needed. Touches and updates build on what
 * earlier ones left, so their order matters.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.component;
using zorva.framework.world;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace Framework.Tests.World;

/// <summary>The view of a world, on a screen of 1280 x 720.</summary>
public class CameraTest
{
	private readonly WorldComponent world_ = new("") { Size = new SizeF(1280, 720) };

	private Camera Camera => world_.Camera;

	/// <summary>
	/// The view is 1280 * 100 / zoom wide. A zoom of 10 gives the same size as 50, the lower limit.
	/// </summary>
	[Theory]
	[InlineData(100, 1280, 720)]
	[InlineData(200, 640, 360)]
	[InlineData(50, 2560, 1440)]
	[InlineData(10, 2560, 1440)]
	public void ZoomKeepsTheMiddle(int zoom, int width, int height)
	{
		Camera.SetCenter(3000, 2000);
		Camera.Zoom = zoom;
		Assert.Equal((width, height), (Camera.GetGameWidth(), Camera.GetGameHeight()));
		Assert.Equal(new PointF(3000, 2000, 0), Camera.Center);
		Assert.Equal(new Point(3000, 2000, 0), world_.Cursor);
		// The right edge lies half a view from the middle: one unit inside it is a hit, one unit
		// outside isn't.
		Assert.True(Camera.CheckHitPoint(3000 + width / 2 - 1, 2000) && !Camera.CheckHitPoint(3000 + width / 2 + 1, 2000));
	}

	/// <summary>
	/// The view is pushed back to right - width: 3000 - 1280 = 1720. Where it is wider than the
	/// space between the borders, it is centred there: (1000 - 1280) / 2 = -140. With 3000 and a
	/// zoom of 200 it could go up to 2360, so 2000 stays.
	/// </summary>
	[Theory]
	[InlineData(1000, 100, -140)]
	[InlineData(3000, 100, 1720)]
	[InlineData(3000, 200, 2000)]
	[InlineData(2500, 200, 1860)]
	[InlineData(3000, 50, 440)]
	[InlineData(2000, 50, -280)]
	public void TheViewStaysInsideTheBorders(int right, int zoom, int x)
	{
		// The zoom comes first, because it keeps the middle and would move the upper left corner.
		Camera.Zoom = zoom;
		Camera.Position = new PointF(2000, -70, 0);
		// Setting a border moves a view that is already outside. Above and below there is none, so
		// y keeps its -70.
		world_.SetBorder(WorldComponent.Border.Left, 0);
		world_.SetBorder(WorldComponent.Border.Right, right);
		Assert.Equal(new PointF(x, -70, 0), Camera.Position);
	}

	[Fact]
	public void TheCursorStaysInsideTheBorders()
	{
		world_.SetBorder(WorldComponent.Border.Right, 3000);
		world_.SetBorder(WorldComponent.Border.Bottom, 2000);
		world_.SetCursor(5000, 5000);
		// The cursor stops 6 units before the borders, while the view goes right up to them: 3000
		// - 1280 and 2000 - 720.
		Assert.Equal((new Point(2994, 1994, 0), new PointF(1720, 1280, 0)), (world_.Cursor, Camera.Position));
		world_.ResetCursor();
		// The middle of the view: 1720 + 640 and 1280 + 360.
		Assert.Equal(new Point(2360, 1640, 0), world_.Cursor);
	}

	[Fact]
	public void APinchRestsAtFullSize()
	{
		// Around 100 a pinch has 20 units of play on either side: 25 gives only 105, and from
		// there it takes 45 inwards before the next 10 shows as 90. At the limits of 50 and 200
		// the surplus is dropped, so 115 after -99 gives 125.
		Assert.Equal([100, 105, 100, 100, 90, 50, 125, 200, 200], new[] { 0, 25, -25, -20, -10, -99, 115, 99, 1 }.Select(Pinch));
		// The next pinch goes on from where this one ended.
		Assert.Equal(199, Pinch(-1));
		Camera.Zoom = 100;
		// Set from above, the zoom starts at the upper end of the play: 40 are swallowed and the
		// next 1 counts.
		Assert.Equal([100, 99], new[] { -40, -1 }.Select(Pinch));

		int Pinch(int pinch)
		{
			Touch(TouchEvent.TYPE_PINCH, pinch: pinch);
			return Camera.Zoom;
		}
	}

	[Fact]
	public void TheViewGoesToAPoint()
	{
		Camera.SetCenter(0, 0);
		List<int> way = [];
		int arrived = 0;
		Camera.SetTrackPoint(100, 0, 4, 0, () => arrived++);
		Step(2);
		// Another goal on the way changes neither its start nor its time.
		Camera.SetTrackPoint(200, 0, 4, 0, () => arrived += 10);
		Step(4);
		// After two of four updates the new goal takes over: three quarters of 200 are 150. Once
		// there, the view stays.
		Assert.Equal([25, 50, 150, 200, 200, 200], way);
		// Only the callback of the last goal is called, and once, though updates go on after the
		// arrival.
		Assert.Equal((10, false), (arrived, Camera.IsTrackingPoint()));

		void Step(int updates)
		{
			for (int i = 0; i < updates; i++)
			{
				Camera.Update();
				way.Add((int)Camera.Center.X);
			}
		}
	}

	[Fact]
	public void TheViewFollowsUntilThePlayerDragsIt()
	{
		Thing guest = world_.Add(new Thing { Position = new PointF(800, 100, 20) });
		Camera.SetCenter(0, 0);
		Camera.SetFollowTarget(guest, new Point(0, 0, 10), 2, 1, 0);
		Camera.Update();
		Camera.Update();
		// Height counts as up on the screen, so y is 100 - (20 + 10) = 70.
		Assert.Equal((new PointF(800, 70, 0), guest), (Camera.Center, Camera.FollowTarget));
		guest.Position.X += 100;
		Camera.Update();
		// From here an update covers half of what is left: 800, 850, 875 on the way to 900.
		Assert.Equal(850, Camera.Center.X);
		Camera.Update();
		Assert.Equal(875, Camera.Center.X);
		Touch(TouchEvent.TYPE_DOWN);
		Touch(TouchEvent.TYPE_GRID_DRAG, x: 1);
		// Touching and a drag event without a distance don't end the following; the real drag
		// below does, and moves the view by its 9 at once.
		Assert.True(Camera.IsFollowingTarget());
		Touch(TouchEvent.TYPE_GRID_DRAG, x: 9, dx: 9);
		Assert.Null(Camera.FollowTarget);
		Assert.Equal(866, Camera.Center.X);
	}

	/// <summary>Pictures lie on whole units of the world, whatever the steps of somebody are.</summary>
	[Theory]
	[InlineData(1.6f, 0.8f)]
	[InlineData(-1.6f, -0.8f)]
	public void WhoeverIsFollowedDoesntTremble(float x, float y)
	{
		Thing guest = world_.Add(new Thing { Position = new PointF(10, 10, 0) });
		Camera.SetFollowTarget(guest, 1, 0, 0);
		// Holds the distinct distances between the rounded guest and the view. A single frame of
		// trembling would add a second entry.
		HashSet<(float, float)> places = [];
		for (int i = 0; i < 40; i++)
		{
			guest.Position += new PointF(x, y, 0);
			Camera.Update();
			places.Add((float.Round(guest.Position.X) - Camera.Position.X, float.Round(guest.Position.Y) - Camera.Position.Y));
		}
		Assert.Equal([(640, 360)], places);
	}

	[Fact]
	public void ADragGoesOnWhenItIsLetGo()
	{
		Camera.SetPosition(1000, 0);
		Drag();
		// The last drag of 10 carries on in shrinking steps of 10, 5, 3, 2, 1, 1 and 0.
		Assert.Equal([980, 970, 965, 962, 960, 959, 958, 958], Drift());
		Drag();
		// A finger that rests for a frame before it leaves lets the view rest.
		Touch(TouchEvent.TYPE_ON);
		Assert.Equal([938, 938], Drift().Take(2));

		void Drag()
		{
			Touch(TouchEvent.TYPE_DOWN);
			Touch(TouchEvent.TYPE_GRID_DRAG, x: 10, dx: 10);
			Touch(TouchEvent.TYPE_GRID_DRAG, x: 20, dx: 10);
			Touch(TouchEvent.TYPE_ON);
		}

		List<int> Drift()
		{
			Touch(TouchEvent.TYPE_UP);
			List<int> way = [(int)Camera.Position.X];
			for (int i = 0; i < 7; i++)
			{
				Camera.Update();
				way.Add((int)Camera.Position.X);
			}
			return way;
		}
	}

	/// <summary>The game may keep a drag for itself, and gets it in units of the world.</summary>
	[Fact]
	public void TheGameHearsOfTouchesFirst()
	{
		List<(int, int, int, int, int)> heard = [];
		Camera.Zoom = 200;
		Camera.Position = new PointF(500, 300, 0);
		Camera.TouchEventHandler = (type, v, e) =>
		{
			heard.Add((type, e.x, e.y, e.dx, e.dy));
			Camera.SwipeEnable = false;
		};
		Touch(TouchEvent.TYPE_DOWN, x: 40, y: 20);
		Touch(TouchEvent.TYPE_GRID_DRAG, x: 60, y: 20, dx: 20);
		Assert.Equal([(TouchEvent.TYPE_DOWN, 520, 310, 0, 0), (TouchEvent.TYPE_GRID_DRAG, 530, 310, 10, 0)], heard);
		// The handler ran before the camera used the drag and turned swiping off, so the view
		// stays while the cursor still follows the finger.
		Assert.Equal((500, new Point(530, 310, 0)), (Camera.Position.X, world_.Cursor));
		// However slowly, the view keeps up with the finger.
		for (int i = 0; i < 8; i++)
			Camera.TouchDragCamera(-1, 0);
		// At a zoom of 200 a pixel is half a unit. The halves must add up: eight of them make 4.
		Assert.Equal(504, Camera.Position.X);
		for (int i = 0; i < 8; i++)
			Camera.TouchDragCamera(1, 0);
		Assert.Equal(500, Camera.Position.X);
	}

	/// <summary>
	/// Only dx can be given, so drags made here are horizontal.
	/// </summary>
	private void Touch(int type, int x = 0, int y = 0, int dx = 0, int pinch = 0) =>
		Camera.OnTouchCamera(world_, null, 0, type, 0, new TouchEvent { type = type, x = x, y = y, dx = dx, pinch = pinch });
}
