using System;
using System.Collections.Generic;
using System.IO;

namespace Host.Raylib;

/// <summary>The fonts that are installed on this computer.</summary>
internal sealed class FontFinder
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

	private readonly Dictionary<string, string> paths_ = new(StringComparer.OrdinalIgnoreCase);

	public FontFinder()
	{
		var search = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
		foreach (var folder in Folders())
			if (Directory.Exists(folder))
				foreach (var path in Directory.EnumerateFiles(folder, "*.?t?", search))
					paths_.TryAdd(Path.GetFileName(path), path);
	}

	/// <summary>Opens one font after the other, the one that the game is made for first.</summary>
	public IEnumerable<Face> Open()
	{
		if (paths_.TryGetValue(DotFace.FILE, out var dots))
			yield return new DotFace(dots);
		foreach (var name in (string[])[.. JAPANESE, .. OTHERS])
			if (paths_.TryGetValue(name, out var path))
				yield return new OutlineFace(new FontFile(path));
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
