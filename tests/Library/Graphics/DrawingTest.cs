using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using Host.Headless;
using zorva.vessa.ui;

/// <summary>Looks at what a paint asks of the machine.</summary>
public abstract class DrawingTest : IDisposable
{
	private static readonly List<Image> images_ = [];

	private protected static HeadlessDrawing Drawing => ((HeadlessMachine)Machine.Current).Drawing;

	public void Dispose()
	{
		foreach (Image image in images_)
			image.Dispose();
		images_.Clear();
	}

	/// <summary>The draws of one paint on the screen.</summary>
	private protected static IReadOnlyList<RecordedDraw> Paint(Action<Graphics> paint)
	{
		Drawing.Forget();
		Graphics g = new();
		paint(g);
		g.EndGLRender(true);
		return [.. Drawing.Draws];
	}

	/// <summary>Left, top, right and bottom of what a draw covers.</summary>
	private protected static (float, float, float, float) GetBounds(RecordedDraw draw)
	{
		var places = Enumerable.Range(0, draw.Corners.Count).Select(draw.Place).ToArray();
		return (
			MathF.Round(places.Min(place => place.X), 2), MathF.Round(places.Min(place => place.Y), 2),
			MathF.Round(places.Max(place => place.X), 2), MathF.Round(places.Max(place => place.Y), 2));
	}

	private protected static Image MakeImage(int width, int height, int color = Graphics.RED)
	{
		Image image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Point);
		image.Clear(color);
		images_.Add(image);
		return image;
	}
}
