using System;
using form;
using java.io;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>The same days on a machine that shows one picture for each update, and on one that shows three.</summary>
public sealed class SmoothPlayTest
{
	private static readonly int DAYS = int.Parse(Environment.GetEnvironmentVariable("DAYS") ?? "2000");

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void PicturesBetweenUpdatesChangeNothing(bool isShop)
	{
		(byte[] World, string Sums) once = Play(isShop, 1);
		(byte[] World, string Sums) often = Play(isShop, 3);
		Assert.Equal(once.Sums, often.Sums);
		Assert.Equal(once.World, often.World);
	}

	/// <summary>Somebody looks around while guests come.</summary>
	private static (byte[] World, string Sums) Play(bool isShop, int pictures)
	{
		RunningGame.Instance.Machine.Window.MostPictures = pictures;
		int shown = 0;
		RunningGame.Instance.Machine.PictureShown = () => shown++;
		try
		{
			using Player player = new(game => isShop ? game.frmShop_ : game.frmGame_);
			MapFormBase screen = player.Screen;
			int drawn = AppData.DrawFrame;
			shown = 0;
			for (int day = 0; day < 10; day++)
			{
				PointF center = screen.world_.Camera.Center;
				player.Click(center, center + new PointF(day % 2 == 0 ? 60 : -60, 30, 0));
				player.Turn(day % 2 == 0 ? -1f : 1f);
				player.Wait(DAYS / 10);
				player.CloseWindows();
			}
			Assert.InRange(shown, pictures * DAYS * 0.9, pictures * DAYS * 1.5);
			using ByteArrayOutputStream stream = new();
			AppData.GetInstance().world_.Serialize(stream);
			AppData.GetInstance().worldShop_.Serialize(stream);
			Console.WriteLine($"### {pictures} pictures: {shown} shown, {S.Year}-{S.Month} money {S.Money} time {S.Gametime} seed {S.RandomSeed} visitors {S.RuikeiRaijyousuu} sales {S.NennkanUriage} bytes {stream.ToByteArray().Length}");
			return (stream.ToByteArray(), $"{S.Money} {S.Gametime} {S.RandomSeed} {AppData.DrawFrame - drawn}");
		}
		finally
		{
			RunningGame.Instance.Machine.Window.MostPictures = 1;
			RunningGame.Instance.Machine.PictureShown = null;
		}
	}
}
