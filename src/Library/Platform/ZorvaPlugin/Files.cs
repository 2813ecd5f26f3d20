using System;
using System.Linq;
using Host;
using java.util;
using zorva.vessa.ui;
using zorva.vessa.util;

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

	public static bool ExistsSaveDirectory(string dirName) => Machine.Current.Files.FolderExists(dirName);

	/// <summary>
	/// Makes one folder hold the same files as another, if that is there. What isn't in the way is only deleted when all is copied,
	/// so an error leaves at worst some new files among the old ones.
	/// </summary>
	public static void CopyDirectory(string src, string dst)
	{
		IFiles files = Machine.Current.Files;
		(src, dst) = (FileName.Check(src) + "/", FileName.Check(dst) + "/");
		if (src.StartsWith(dst, StringComparison.Ordinal) || dst.StartsWith(src, StringComparison.Ordinal))
			throw new ArgumentException($"\"{src}\" and \"{dst}\" lie in one another");
		if (!files.FolderExists(src))
			return;
		// A file is in the way of a folder of its name, and a folder in that of a file.
		ILookup<bool, string> inTheWay = files.List(dst)
			.Select(file => FindSurplus(src, file[dst.Length..]))
			.OfType<string>()
			.ToLookup(name => files.Exists(src + name) || files.FolderExists(src + name), name => dst + name);
		foreach (string name in inTheWay[true])
			files.Delete(name);
		foreach (string file in files.List(src))
			files.Write(dst + file[src.Length..], files.Read(file));
		foreach (string name in inTheWay[false])
			files.Delete(name);
	}

	private static string Save(string folder, string file, byte[] data)
	{
		string date = JCalendar.GetInstance().GetString("[YYYY][MM][DD]-[HH][mm][ss]");
		string path = folder + (file.Contains('.') ? file : "{date}." + file).Replace("{date}", date);
		Machine.Current.Files.Write(path, data);
		Log.Info(path);
		return path;
	}

	/// <summary>The outermost folder of a copy's file that the original lacks, or else the file; null if it has both.</summary>
	/// <param name="src">The original, with "/" at its end.</param>
	/// <param name="name">From the top of the copy, as the answer is.</param>
	private static string FindSurplus(string src, string name)
	{
		IFiles files = Machine.Current.Files;
		for (int end = name.IndexOf('/'); end >= 0; end = name.IndexOf('/', end + 1))
		{
			if (!files.FolderExists(src + name[..end]))
				return name[..end];
		}
		return files.Exists(src + name) ? null : name;
	}
}
