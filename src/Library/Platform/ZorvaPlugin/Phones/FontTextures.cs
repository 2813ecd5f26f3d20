using System.IO;
using Host;
using java.io;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.native;

// Not on a desktop: texts as pictures, which some phones paint better than the game does. The machine's own letters need no help.
public static partial class ZorvaPlugin
{
	/// <summary>Null when the device paints none.</summary>
	public static Image MakeFontTexture(string text, int color, int size) => null;

	/// <inheritdoc cref="MakeFontTexture(string, int, int)"/>
	public static Image MakeFontTextureBold(string text, int color, int size, int outlineWidth, int ourlineQuality) => null;

	public static SizeF GetFontTextureSize(string text, int size) => default;

	/// <summary>The picture that a device has painted.</summary>
	/// <param name="data">Its width, its height and its pixels.</param>
	/// <returns>Null for no data.</returns>
	public static Image MakeFontTexture(byte[] data)
	{
		if (data is null or [])
			return null;
		using ByteArrayInputStream stream = new(data);
		(int width, int height) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
		if (width <= 0 || height <= 0 || (long)width * height > stream.Available() / sizeof(int))
			throw new InvalidDataException($"{data.Length} bytes are no picture of {width} x {height}");
		Picture picture = new(width, height);
		for (int i = 0; i < picture.Pixels.Length; i++)
			picture.Pixels[i] = StreamUtil.ReadInt(stream);
		return new Image(picture);
	}
}
