using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using java.io;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>
/// Reads the packaged content. Behind one name may lie variants for a language and for a density of the screen, each in a
/// folder of its own.
/// </summary>
public static class AssetReader
{
	/// <summary>From coarse screens to fine ones.</summary>
	private static readonly string[] DPI_FOLDERS = ["drawable-ldpi", "drawable-mdpi", "drawable-hdpi", "drawable-xhdpi"];

	private static bool encrypt_;

	/// <summary>Are the archives at the content's root mixed with the current key of <see cref="Encrypter"/>?</summary>
	public static void SetSecurity(bool encrypt) => encrypt_ = encrypt;

	/// <summary>The best variant of a file, or null when there is none.</summary>
	public static byte[] GetData(string file)
	{
		byte[] data = GetAccessFilesList(file).Select(Load).FirstOrDefault(data => data != null);
		if (data != null && IsEncrypted(file))
			Encrypter.Decode(data);
		return data;
	}

	/// <summary>Null when the file is missing, or when it only has variants.</summary>
	public static InputStream GetInputStream(string file) => Exist(file) ? new ByteArrayInputStream(GetData(file)) : null;

	/// <summary>Is there a file of this name itself? Variants don't count.</summary>
	public static bool Exist(string file) => Machine.Current.Files.ContentExists(PathOf(file));

	/// <summary>The best variant of a file within a folder, as it is stored; null when there is none.</summary>
	public static byte[] GetCustomResource(string customFolder, string file) =>
		GetAccessFilesList(file)
			.Select(variant => Load($"{customFolder}/{variant}".Replace('\\', '/')))
			.FirstOrDefault(data => data != null);

	/// <summary>
	/// The names of a file's variants, best first: the screen's own density, finer ones, coarser ones, none; and in each of
	/// them the language packs, the language, none.
	/// </summary>
	public static string[] GetAccessFilesList(string file)
	{
		file = Config.ConvertExtension(file);
		int name = file.LastIndexOf('/') + 1;
		int density = GetDensity();
		IEnumerable<string> densities = [.. DPI_FOLDERS[density..], .. Enumerable.Reverse(DPI_FOLDERS[..density])];
		string[] languages = [.. GetLanguageFolders().Select(folder => folder + "/"), ""];
		return
		[
			.. from folder in densities.Select(folder => folder + "/").Append("")
				from language in languages
				select file[..name] + folder + language + file[name..],
		];
	}

	private static int GetDensity() => (int)(DisplayMetrics.Density * 160 + 0.5f) switch
	{
		< 140 => 0,
		< 180 => 1,
		< 250 => 2,
		_ => 3,
	};

	private static IEnumerable<string> GetLanguageFolders() =>
		[.. Language.UseResourceLanguage ? Language.GetLanguagePackFolders() ?? [] : [], Language.GetFolder()];

	private static bool IsEncrypted(string file) =>
		encrypt_
		&& !file.Contains('/')
		&& (file.EndsWith(".dat", StringComparison.Ordinal) || file.EndsWith(".bytes", StringComparison.Ordinal))
		&& !(Config.DEBUG && file == "save.bytes");

	private static byte[] Load(string file) => Machine.Current.Files.ReadContent(PathOf(file));

	private static string PathOf(string file) => Config.ROOT_FOLDER + Config.ConvertExtension(file).Trim();
}
