using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Xunit;
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests.World;

/// <summary>A world on a view of 240 x 342, and a machine that shows three pictures for each update.</summary>
public sealed class SmoothViewTest : WidgetTest
{
	private readonly List<Vector2> places_ = [];

	/// <summary>The hand goes by one and a half units for each picture, and so does the view. It doesn't wait for the next update.</summary>
	[Fact]
	public void TheViewFollowsTheHandWithEachPicture()
	{
		WorldComponent world = Show();
		world.Camera.SetPosition(500, 500);
		Hold(100, 100);
		Hold(90, 100);
		int pointer = 180;
		Watch(6, () =>
		{
			places_.Add(world.Camera.ShownPosition);
			machine_.Input.Move(pointer -= 3, 200);
		});
		Assert.Equal(18, places_.Count);
		Assert.All(GetSteps(), static step => Assert.Equal(new Vector2(1.5f, 0), step));
		// The next update will find it there.
		Assert.InRange(places_[^1].X - world.Camera.Position.X, 1, 5);

		// Where the world ends, the view does.
		world.SetBorder(WorldComponent.Border.Right, world.Camera.Position.X + 240);
		pointer -= 60;
		machine_.Input.Move(pointer, 200);
		places_.Clear();
		Watch(2, () => places_.Add(world.Camera.ShownPosition));
		Assert.All(places_, place => Assert.Equal(world.GetBorder(WorldComponent.Border.Right) - 240, place.X));
	}

	/// <summary>What stands on the picture, and what is drawn over it, stays on its point of the world.</summary>
	[Fact]
	public void TheViewGlidesWithAllThatIsOnIt()
	{
		WorldComponent world = Show();
		world.Add(new Walker(0) { Position = new PointF(130, 100, 0) });
		world.Add(new Sign { Position = new PointF(130, 100, 0) });
		machine_.Step(2);
		world.Camera.SetTrackPoint((int)world.Camera.Center.X + 60, (int)world.Camera.Center.Y, 10, 0, null);
		Watch(9, () =>
		{
			places_.Add(world.Camera.ShownPosition);
			Vector2 place = new Vector2(130, 100) - world.Camera.ShownPosition;
			Assert.Equal(place, FindRectangle(Sign.SIDE, Sign.SIDE));
			Assert.Equal(place / 2, FindRectangle(Walker.SIDE / 2, Walker.SIDE / 2));
		});
		Assert.All(GetSteps(), static step => Assert.Equal(new Vector2(2, 0), step));
	}

	[Fact]
	public void WalkersGlideBetweenTheirPlaces()
	{
		WorldComponent world = Show();
		world.Add(new Walker(12));
		machine_.Step(2);
		Watch(4, () => places_.Add(FindRectangle(Walker.SIDE / 2, Walker.SIDE / 2)!.Value));
		Assert.All(GetSteps(), static step => Assert.Equal(new Vector2(2, 0), step));
	}

	/// <summary>The form is neither updated nor drawn for them, and others have none.</summary>
	[Fact]
	public void PicturesBetweenUpdatesAskNobody()
	{
		Show();
		form_.Calls.Clear();
		int pictures = 0;
		Watch(2, () => pictures++);
		Assert.Equal(["update", "draw", "update", "draw"], form_.Calls);
		Assert.Equal(6, pictures);
		form_.GoingOn = null;
		machine_.Step();
		pictures = 0;
		machine_.Step(2);
		Assert.Equal(2, pictures);
	}

	private WorldComponent Show()
	{
		WorldComponent world = Add(() => new WorldComponent("camp"), 2);
		machine_.Window.MostPictures = 3;
		form_.GoingOn = world.GoOn;
		machine_.Step(2);
		return world;
	}

	/// <summary>Runs frames, and looks at each picture alone.</summary>
	private void Watch(int frames, Action look)
	{
		machine_.PictureShown = () =>
		{
			look();
			machine_.Drawing.Forget();
		};
		machine_.Step(frames);
	}

	private IEnumerable<Vector2> GetSteps() => places_.Zip(places_.Skip(1), static (place, next) => Vector2.Round(100 * (next - place)) / 100);

	private sealed class Walker(int speed) : WorldObject(Flags.DynamicRender | Flags.Update)
	{
		public const int SIDE = 60;

		public override void OnUpdate() => Position.X += speed;
		public override void OnDynamicRender(Graphics g) => g.FillRect(Position.X, Position.Y, SIDE, SIDE, Graphics.RED);
	}

	private sealed class Sign() : WorldObject(Flags.Draw)
	{
		public const int SIDE = 44;

		public override void OnDraw(Graphics g) => g.FillRect(Position.X, Position.Y, SIDE, SIDE, Graphics.RED);
	}
}
