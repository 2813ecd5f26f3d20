/*
 * Checks that changes to an image's storage do not show on the screen: moving it into an atlas and
 * back, or changing and disposing it after it was drawn. Pictures are compared as Papers.
 */
using Xunit;
using zorva.vessa.ui;

namespace Tests;

public class ImagesOnScreenTest(Desktop desktop)
{
	[Fact]
	public void AnAtlasChangesNothingOnTheScreen() => desktop.Do(machine =>
	{
		Image[] images =
		[
			Paper.MakeImage(2, 2, Graphics.RED, Graphics.GREEN, Graphics.BLUE, Graphics.GRAY),
			Paper.MakeImage(3, 1, Graphics.TEAL, 0, Graphics.RED),
			Paper.MakeImage(1, 2, 0x7F00FF00, Graphics.BLUE),
		];
		Paper alone = new(machine, Paint);
		ImageAtlasManager.GetInstance().ImageToAtlas(0, 64, images, null);
		// Null shows that the images gave up their own textures, so the next Paper really draws
		// from the atlas.
		Assert.All(images, image => Assert.Null(image.GetImage()));
		Assert.Equal(0, alone.Compare(new Paper(machine, Paint)));
		ImageAtlasManager.GetInstance().Dispose();
		Assert.Equal(0, alone.Compare(new Paper(machine, Paint)));

		void Paint(Graphics g)
		{
			for (int i = 0; i < images.Length; i++)
			{
				g.DrawImage(images[i], 1, i * 10);
				g.DrawScaledImage(images[i], 20, i * 20, 18, 18, 0, 0, images[i].Width, images[i].Height);
			}
		}
	});

	[Fact]
	public void WhatWasDrawnKeepsThePixelsThatItHad() => desktop.Do(machine =>
	{
		Image image = Paper.MakeImage(1, 1, Graphics.RED);
		Paper paper = new(machine, g =>
		{
			g.DrawScaledImage(image, 0, 0, 10, 10, 0, 0, 1, 1);
			// The first square must stay red even if drawing is put off until after this change
			// and the disposal.
			image.SetARGBPixel(0, 0, Graphics.BLUE);
			g.DrawScaledImage(image, 20, 0, 10, 10, 0, 0, 1, 1);
			image.Dispose();
		});
		Assert.Equal((0xFF0000, 0x0000FF), (paper[5, 5], paper[25, 5]));
	});
}
