using System;
using System.IO;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests;

/// <summary>The game's screens leave a place for each of these.</summary>
public class GameArtTest(Desktop desktop)
{
	[Theory]
	// What fills a gauge lies inside of it.
	[InlineData("boot", 3, 2, 1, 180, 16)]
	[InlineData("com", 56, 2, 1, 60, 18)]
	[InlineData("com", 93, 6, 1, 36, 8)]
	// The loading screen and the title screen are put together layer by layer.
	[InlineData("boot", 6, 10, 3, 200, 112)]
	[InlineData("title", 4, 1, 4, 1024, 512)]
	// Icons in rows of text: 16 x 16, and one for each kind of what they tell.
	[InlineData("com", 4, 1, 1, 14, 18)]
	[InlineData("com", 17, 21, 1, 20, 20)]
	[InlineData("com", 19, 3, 1, 13, 12)]
	[InlineData("com", 23, 13, 1, 16, 16)]
	[InlineData("com", 60, 4, 1, 14, 14)]
	[InlineData("com", 65, 4, 2, 13, 12)]
	[InlineData("com", 68, 7, 1, 19, 19)]
	[InlineData("com", 73, 6, 1, 16, 16)]
	[InlineData("com", 74, 4, 1, 16, 16)]
	[InlineData("com", 97, 5, 1, 17, 17)]
	[InlineData("com", 98, 1, 1, 16, 16)]
	[InlineData("com", 130, 5, 1, 16, 16)]
	[InlineData("com", 161, 11, 1, 16, 16)]
	[InlineData("com", 234, 4, 1, 17, 17)]
	// Two rows of three cells fill the window for building.
	[InlineData("uif", 0, 2, 1, 112, 60)]
	[InlineData("uif", 3, 2, 3, 24, 19)]
	[InlineData("uif", 20, 7, 1, 12, 24)]
	[InlineData("uif", 41, 2, 1, 48, 19)]
	[InlineData("uif", 75, 1, 1, 48, 22)]
	// Marks lie on one cell of the map.
	[InlineData("game", 1, 4, 1, 48, 24)]
	[InlineData("game", 43, 5, 1, 48, 24)]
	[InlineData("game", 55, 4, 4, 48, 24)]
	[InlineData("game", 73, 9, 1, 48, 24)]
	[InlineData("game", 74, 9, 1, 48, 24)]
	[InlineData("game", 75, 8, 1, 48, 24)]
	// Guests are drawn between layers of the manual's picture.
	[InlineData("event", 102, 2, 15, 222, 120)]
	public void ItFitsItsPlace(string pack, int sprite, int frames, int layers, int width, int height) => desktop.Do(_ =>
	{
		ResourceManager resource = Load(pack);
		Seb seb = resource.seb[sprite];
		Rect size = seb.GetBRect();
		Assert.InRange(seb.Length, frames, int.MaxValue);
		Assert.InRange(seb.GetLayersNum(), layers, int.MaxValue);
		Assert.InRange(size.Width, 1, width);
		Assert.InRange(size.Height, 1, height);
		resource.Dispose();
	});

	/// <summary>Numbers are set with the width of one digit, and signs by their places behind the digits.</summary>
	[Theory]
	[InlineData(6)]
	[InlineData(7)]
	[InlineData(20)]
	[InlineData(21)]
	[InlineData(22)]
	[InlineData(23)]
	[InlineData(26)]
	[InlineData(27)]
	[InlineData(28)]
	public void DigitsAreOfOneSize(int sprite) => desktop.Do(_ =>
	{
		ResourceManager resource = Load("num");
		Seb digits = resource.seb[sprite];
		Assert.Equal(26, digits.Length);
		for (int digit = 1; digit < 10; digit++)
			Assert.Equal(digits.GetBRect(0), digits.GetBRect(digit));
		foreach (int sign in new[] { 10, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 24, 25 })
			Assert.InRange(digits.GetBRect(sign).Width, 1, digits.GetBRect(0).Width);
		resource.Dispose();
	});

	/// <summary>All frames of the loading screen's parts are put in the same place.</summary>
	[Fact]
	public void TheNightDoesNotMove() => desktop.Do(_ =>
	{
		ResourceManager resource = Load("boot");
		for (int frame = 1; frame < resource.seb[6].Length; frame++)
			Assert.Equal(resource.seb[6].GetBRect(0), resource.seb[6].GetBRect(frame));
		resource.Dispose();
	});

	/// <summary>In a tall window, lists draw it 4 pixels from the edge of the screen and 10 from their rows.</summary>
	[Fact]
	public void TheFingerHasRoomBesideAList() => desktop.Do(_ =>
	{
		ResourceManager resource = Load("com");
		Rect finger = resource.seb[1].GetBRect();
		Assert.InRange(finger.X, -4, 10 - finger.Width);
		resource.Dispose();
	});

	private static ResourceManager Load(string pack)
	{
		ResourceManager resource = new();
		resource.Load(File.ReadAllBytes(Path.Join(AppContext.BaseDirectory, "content", pack + ".dat")), 3);
		return resource;
	}
}
