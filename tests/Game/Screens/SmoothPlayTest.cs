using System.Linq;
using Host.Headless;
using ui;
using Xunit;
using zorva.framework.component;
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

	/// <summary>Somebody looks around while guests come.</summary>
	/// <returns>What has come of it.</returns>
	private static string[] Play(bool isShop, int pictures)
	{
		HeadlessMachine machine = RunningGame.Instance.Machine;
		machine.Window.MostPictures = pictures;
		try
		{
			using Player player = new(game => isShop ? game.frmShop_ : game.frmGame_);
			WorldComponent world = player.Screen.world_;
			int drawn = AppData.DrawFrame;
			int shown = 0;
			machine.PictureShown = () => shown++;
			for (int round = 0; round < ROUNDS; round++)
			{
				int way = round % 2 == 0 ? 1 : -1;
				player.Click(world.Camera.Center, world.Camera.Center + new PointF(60 * way, 30, 0));
				player.Turn((float)way);
				player.Wait(WAIT);
				player.CloseWindows();
			}
			drawn = AppData.DrawFrame - drawn;
			Assert.InRange(shown, pictures * drawn * 0.9, pictures * drawn * 1.1);
			return
			[
				$"{drawn} {S.Money} {S.Gametime} {S.RandomSeed} {S.RuikeiRaijyousuu} {world.Camera.Position} {world.Camera.Zoom}",
				.. Player.Hub.world_.Objects.Concat(Player.Hub.worldShop_.Objects).Select(static thing => $"{thing.GetType().Name} {thing.Position}"),
			];
		}
		finally
		{
			(machine.Window.MostPictures, machine.PictureShown) = (1, null);
		}
	}
}
