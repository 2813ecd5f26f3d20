using System;
using System.Collections.Generic;
using Host;
using java.util;
using zorva.vessa.ui;

namespace zorva.vessa.native;

// Files outside of the saves. All of them lie in the player's own folder.
public static partial class ZorvaPlugin
{
	private const string PICTURES = "sd/";
	private const string CAPTURES = "tmp/capture/";

	/// <summary>Saves a picture for the player.</summary>
	/// <param name="file">Its name, in which "{date}" stands for the present time; or only an ending, which then follows that.</param>
	/// <param name="save">Where it was saved.</param>
	/// <returns>Was it saved?</returns>
	public static bool SaveToSd(string file, byte[] data, out string save)
	{
		save = Save(Language.Japanese() ? PICTURES : $"{PICTURES}{Language.GetLanguageCode()}/", file, data);
		return true;
	}

	/// <inheritdoc cref="SaveToSd(string, byte[], out string)"/>
	public static bool SaveToSd(string file, byte[] data) => SaveToSd(file, data, out _);

	/// <summary>Saves a picture until <see cref="DeleteTmpCaptureDirectory"/>.</summary>
	/// <inheritdoc cref="SaveToSd(string, byte[], out string)"/>
	public static bool SaveToTmpCaptureDirectory(string file, byte[] data, out string save)
	{
		save = Save(CAPTURES, file, data);
		return true;
	}

	public static void DeleteTmpCaptureDirectory() => Machine.Current.Files.Delete(CAPTURES);

	public static bool FileExists(string path) => Machine.Current.Files.Exists(path);

	/// <summary>Null for a file that isn't there.</summary>
	public static byte[] ReadFile(string path) => Machine.Current.Files.Read(path);

	public static bool ExistsSaveDirectory(string dirName) => Machine.Current.Files.List(dirName).Count > 0;

	/// <summary>
	/// Makes one folder hold the same as another. Nothing is deleted before all is copied, so an error leaves at worst some new
	/// files among the old ones.
	/// </summary>
	public static void CopyDirectory(string src, string dst)
	{
		IFiles files = Machine.Current.Files;
		(src, dst) = (FileName.Check(src) + "/", FileName.Check(dst) + "/");
		if (src.StartsWith(dst, StringComparison.Ordinal) || dst.StartsWith(src, StringComparison.Ordinal))
			throw new ArgumentException($"\"{src}\" and \"{dst}\" lie in one another");
		HashSet<string> copies = [];
		foreach (string file in files.List(src))
		{
			string copy = dst + file[src.Length..];
			files.Write(copy, files.Read(file));
			copies.Add(copy);
		}
		if (copies.Count == 0)
			return;
		foreach (string file in files.List(dst))
		{
			if (!copies.Contains(file))
				files.Delete(file);
		}
	}

	/// <summary>Copies saves to another application.</summary>
	/// <returns>How many, which is none.</returns>
	public static int CopySaveDirectory(string src, string dst) => 0;

	private static string Save(string folder, string file, byte[] data)
	{
		string date = JCalendar.GetInstance().GetString("[YYYY][MM][DD]-[HH][mm][ss]");
		string path = folder + (file.Contains('.') ? file : "{date}." + file).Replace("{date}", date);
		Machine.Current.Files.Write(path, data);
		return path;
	}
}
