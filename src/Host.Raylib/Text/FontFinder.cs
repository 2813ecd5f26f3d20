using System;
using System.Collections.Generic;
using System.IO;

namespace Host.Raylib;

/// <summary>The font that comes with the game, and those that are installed on this computer.</summary>
internal static class FontFinder
{
	/// <summary>Fonts with Japanese letters that come with the systems or that players often have, the nicest first.</summary>
	private static readonly string[] JAPANESE =
	[
		"BIZ-UDGothicR.ttc", "meiryo.ttc", "YuGothM.ttc", "YuGothR.ttc", "msgothic.ttc",
		"ヒラギノ丸ゴ ProN W4.ttc", "ヒラギノ角ゴシック W3.ttc", "Osaka.ttf", "Arial Unicode.ttf",
		"NotoSansCJK-Regular.ttc", "NotoSansCJKjp-Regular.otf", "NotoSansJP-Regular.otf", "NotoSansJP-Regular.ttf",
		"ipaexg.ttf", "ipagp.ttf", "ipag.ttf", "TakaoPGothic.ttf", "TakaoGothic.ttf", "VL-PGothic-Regular.ttf",
		"VL-Gothic-Regular.ttf", "DroidSansFallbackFull.ttf",
	];

	/// <summary>Fonts with many signs of other scripts.</summary>
	private static readonly string[] OTHERS =
	[
		"segoeui.ttf", "seguisym.ttf", "malgun.ttf", "msyh.ttc", "LeelawUI.ttf", "Apple Symbols.ttf",
		"AppleSDGothicNeo.ttc", "NotoSans-Regular.ttf", "DejaVuSans.ttf",
	];

	/// <summary>Comes with a packed game.</summary>
	private static readonly string packed_ = Path.Combine(AppContext.BaseDirectory, "fonts", DotFace.FILE);

	/// <summary>
	/// Opens one font after the other, the one that the game is made for first. The system's fonts are looked for only when that one
	/// lacks a character.
	/// </summary>
	/// <param name="only">The one folder to look in; null for the usual places.</param>
	public static IEnumerable<Face> Open(string? only)
	{
		if (only is null && File.Exists(packed_) && Open(DotFace.FILE, packed_) is { } own)
			yield return own;
		var paths = Find(only is null ? Folders() : [only]);
		foreach (var name in (string[])[DotFace.FILE, .. JAPANESE, .. OTHERS])
			if (paths.TryGetValue(name, out var path) && Open(name, path) is { } face)
				yield return face;
	}

	private static Dictionary<string, string> Find(IEnumerable<string> folders)
	{
		var paths = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
		var search = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
		foreach (var folder in folders)
			if (Directory.Exists(folder))
				foreach (var path in Directory.EnumerateFiles(folder, "*.?t?", search))
					paths.TryAdd(Path.GetFileName(path), path);
		return paths;
	}

	/// <summary>A font that can't be read counts as not installed.</summary>
	private static Face? Open(string name, string path)
	{
		try
		{
			return name == DotFace.FILE ? new DotFace(path) : new OutlineFace(new FontFile(path));
		}
		catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
		{
			Console.Error.WriteLine($"{path}: {error.Message}");
			return null;
		}
	}

	private static IEnumerable<string> Folders()
	{
		var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
		var local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
		if (OperatingSystem.IsWindows())
			return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(local, "Microsoft/Windows/Fonts")];
		if (OperatingSystem.IsMacOS())
			return [Path.Combine(home, "Library/Fonts"), "/Library/Fonts", "/System/Library/Fonts"];
		return [Path.Combine(local, "fonts"), Path.Combine(home, ".fonts"), "/usr/local/share/fonts", "/usr/share/fonts"];
	}
}
