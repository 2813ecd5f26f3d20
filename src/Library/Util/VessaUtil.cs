using System.Text.RegularExpressions;
using Host;

namespace zorva.vessa.util;

/// <summary>Services of the engine below the library: its version, pictures and memory.</summary>
public static partial class VessaUtil
{
	internal const string VERSION = "9.0.0";

	private static string screenshot_;

	/// <summary>Is the engine at least of this version? Only the numbers that both have are compared.</summary>
	public static bool CheckVessaVersion(string version)
	{
		string[] running = Numbers(VERSION);
		string[] wanted = Numbers(version);
		for (int i = 0; i < running.Length && i < wanted.Length; i++)
		{
			int difference = int.Parse(running[i]) - int.Parse(wanted[i]);
			if (difference != 0)
				return difference > 0;
		}
		return true;
	}

	/// <summary>Asks for a picture of the whole screen as a PNG file, which is there after the next repaint.</summary>
	public static void CaptureScreenshot(string path) => screenshot_ = path;

	/// <summary>Writes the screenshot that was asked for. The application calls it when a repaint is complete.</summary>
	internal static void SaveScreenshot()
	{
		if (screenshot_ == null)
			return;
		IMachine machine = Machine.Current;
		machine.Drawing.Target = null;
		Picture screen = machine.Drawing.Read(new PixelRect(0, 0, machine.Window.Width, machine.Window.Height));
		machine.Files.Write(screenshot_, machine.Pictures.EncodePng(screen));
		screenshot_ = null;
	}

	/// <summary>The texture's picture as a PNG file.</summary>
	public static byte[] EncodeToPNG(ITexture tex) => Machine.Current.Pictures.EncodePng(tex.Read());

	/// <summary>Makes a texture of a PNG, JPEG or GIF file; false when the bytes are none.</summary>
	public static bool LoadImage(out ITexture tex, byte[] data)
	{
		Picture picture = Machine.Current.Pictures.Decode(data);
		tex = picture == null ? null : Machine.Current.Drawing.CreateTexture(picture);
		return tex != null;
	}

	/// <summary>Always 0: the heap's size isn't told.</summary>
	public static long GetHostHeapSize() => 0;

	public static long GetHostUsedSize() => 0;

	private static string[] Numbers(string version) => Leading().Match(version.Trim()).Value.Split('.');

	[GeneratedRegex("^[0-9.]+")]
	private static partial Regex Leading();
}
