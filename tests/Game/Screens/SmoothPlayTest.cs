/*
 * Checks that gliding the view between updates leaves the course of play alone. One test plays the
 * same ten rounds at one and at three pictures for each update and compares the lines that Play
 * returns. The other drags the map and measures, picture by picture, how the shown camera moves
 * after the button is up. Both watch through the machine's PictureShown callback, and set
 * MostPictures before they make their Player.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Host;
using Host.Headless;
using ui;
using Xunit;
using zorva.framework.component;
using zorva.framework.world;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>The same days on a machine that shows one picture for each update, and on one that shows three.</summary>
public sealed class SmoothPlayTest
{
	private const int ROUNDS = 10;

	/// <summary>Updates until the player looks elsewhere.</summary>
	private const int WAIT = 200;

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void PicturesBetweenUpdatesChangeNothing(bool isShop) => Assert.Equal(Play(isShop, 1), Play(isShop, 3));

	/// <summary>Whoever lets go of the map sees it come to rest, and not leap ahead first.</summary>
	[Fact]
	public void ADraggedMapSlowsDown()
	{
		HeadlessMachine machine = RunningGame.Instance.Machine;
		machine.Window.MostPictures = 3;
		Player player = new(static game => game.frmGame_);
		Camera camera = player.Screen.world_.Camera;
		camera.SetFollowTarget(null, 1, 0, 0);
		player.Wait(4);
		Vector2 mouse = new(500, 400);
		Vector2 last = camera.ShownPosition;
		List<float> steps = [];
		machine.PictureShown = () =>
		{
			// Each entry is the way the shown view went since the picture before. The pointer
			// moves on afterwards, so its 10 pixels count for the next picture.
			steps.Add(Vector2.Distance(last, camera.ShownPosition));
			last = camera.ShownPosition;
			mouse.X += 10;
			machine.Input.Move(mouse.X, mouse.Y);
		};
		player.Wait(1);
		machine.Input.Press(PointerButton.Left);
		player.Wait(8);
		machine.Input.Release(PointerButton.Left);
		float speed = steps[^1];
		Assert.True(speed > 1);
		steps.Clear();
		player.Wait(12);
		// A picture may outrun the last dragged one by a fifth at most, yet together they must go
		// more than three times as far, so a dead stop fails too.
		Assert.All(steps, step => Assert.InRange(step, 0, speed * 1.2f));
		Assert.True(steps.Sum() > 3 * speed);
		Assert.Equal(camera.Position, new PointF(last.X, last.Y, 0));
	}

	/// <summary>Somebody looks around while guests come.</summary>
	/// <returns>What has come of it.</returns>
	private static string[] Play(bool isShop, int pictures)
	{
		HeadlessMachine machine = RunningGame.Instance.Machine;
		machine.Window.MostPictures = pictures;
		Player player = new(game => isShop ? game.frmShop_ : game.frmGame_);
		WorldComponent world = player.Screen.world_;
		int drawn = AppData.DrawFrame;
		int shown = 0;
		machine.PictureShown = () => shown++;
		for (int round = 0; round < ROUNDS; round++)
		{
			int way = round % 2 == 0 ? 1 : -1;
			player.Click(world.Camera.Center, world.Camera.Center + new PointF(60 * way, 30, 0));
			player.Turn(way);
			player.Wait(WAIT);
			player.CloseWindows();
		}
		drawn = AppData.DrawFrame - drawn;
		// Proves that the extra pictures were really shown. With 2000 drawn frames and three
		// pictures each, 5400 to 6600 pass.
		Assert.InRange(shown, pictures * drawn * 0.9, pictures * drawn * 1.1);
		return
		[
			$"{drawn} {S.Money} {S.Gametime} {S.RandomSeed} {S.RuikeiRaijyousuu} {world.Camera.Position} {world.Camera.Zoom}",
			.. Player.Hub.world_.Objects.Concat(Player.Hub.worldShop_.Objects).Select(static thing => $"{thing.GetType().Name} {thing.Position}"),
		];
	}
}
