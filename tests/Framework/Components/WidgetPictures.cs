using System.Linq;
using Host;
using java.io;
using R.Framework;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>Stands in for the pictures of widgets, in the sizes that the real ones have.</summary>
internal static class WidgetPictures
{
	public static void Show()
	{
		WindowPictures.Show();
		ResourceManager pictures = Component.resource;
		pictures.seb[Component.MENU] = Make(pictures, 5, 6, 26);
		pictures.seb[Component.POPUP_MSG] = Make(pictures, 11, 15, 40);
		pictures.seb[Component.CONFETTI] = Make(pictures, 8, 2, 3);
	}

	/// <summary>Bars with two ends and a middle between them, of one size each.</summary>
	private static Seb Make(ResourceManager pictures, int frames, int width, int height)
	{
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(frames,
		[
			.. Enumerable.Range(0, 3).Select(layer => Enumerable.Range(0, frames)
				.Select(frame => (int[])[frame, 0, 0, 0, width, height, layer * width, 0, 0, 0, 0, 0]).ToArray()),
		]));
		return new Seb(file.ToByteArray()) { Resource = pictures };
	}

	/// <summary>A picture with borders of one colour each.</summary>
	public static Seb MakeFramed(int width, int height, int borders)
	{
		Picture picture = new(width, height);
		for (int i = 0; i < picture.Pixels.Length; i++)
		{
			int border = new[] { i % width, i / width, width - 1 - i % width, height - 1 - i / width }.Min();
			picture.Pixels[i] = Graphics.GetColorOfRGB(0, 0, border < borders ? border : i % 100 + 100);
		}
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(1, [[[0, 0, 0, 0, width, height, 0, 0, 0, 0, 0, 0]]]));
		return new Seb(file.ToByteArray()) { Resource = new ResourceManager { img = [new Image(picture)] } };
	}
}
