using System.Linq;
using Host;
using java.io;
using R.Library;
using zorva.vessa.ui;

/// <summary>Stands in for the library's own pictures: every sprite is one picture.</summary>
internal static class LibraryPictures
{
	/// <param name="x">Where the picture lies from the sprite's origin.</param>
	public static void Show(int width, int height, int x = 0, int y = 0)
	{
		int[] record = new int[Seb.SP_END];
		record[Seb.SP_W] = width;
		record[Seb.SP_H] = height;
		record[Seb.SP_TRANS_X] = x;
		record[Seb.SP_TRANS_Y] = y;
		record[Seb.SP_COLOR] = Graphics.BLACK;
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(1, [[record]]));
		ResourceManager resource = new()
		{
			img = [.. Enumerable.Range(0, Zorvalib.IMG_TOUCH_EFFECT + 1).Select(_ => new Image(new Picture(width, height)))],
		};
		resource.seb =
			[.. Enumerable.Range(0, Zorvalib.SPLASH + 1).Select(_ => new Seb(file.ToByteArray()) { Resource = resource })];
		Zorvalib.resource = resource;
	}
}
