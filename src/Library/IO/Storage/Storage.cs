using System;
using System.IO;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>
/// Reads and writes whole files by name, each object on one medium. A name may hold folders but never leads out of its
/// medium; with "/" at its end it means a folder, which is there as long as a file lies in it.
/// </summary>
public abstract class Storage
{
	/// <summary>The game's own files.</summary>
	public const int MEDIA_DATAFOLDER = 1;

	/// <summary>Files in memory, which all applications share until the program ends.</summary>
	public const int MEDIA_HEAP = 2;

	/// <summary>The packaged content, which is only read.</summary>
	public const int MEDIA_RESOURCE = 3;

	/// <summary>The files of the records.</summary>
	public const int MEDIA_RECORDSTORE = 4;

	private const int FILENAME_MAX = 8;
	private const int FILEEXT_MAX = 3;

	/// <param name="media">One of <c>MEDIA_*</c>; null comes back for any other.</param>
	/// <param name="assemblyName">The application whose files are meant; null for the running one.</param>
	public static Storage Open(int media, string assemblyName = null) => media switch
	{
		MEDIA_HEAP => Config.USE_HEAP_STORAGE ? new HeapStorage() : throw new IOException("media not found"),
		MEDIA_RESOURCE => new AssetStorage(),
		MEDIA_DATAFOLDER or MEDIA_RECORDSTORE => new FolderStorage(GetFolder(media), assemblyName),
		_ => null,
	};

	/// <summary>Where a medium begins in the player's folder; null when it lies elsewhere.</summary>
	public static string GetFolder(int media) => media switch
	{
		MEDIA_DATAFOLDER => "files",
		MEDIA_RECORDSTORE => "rs",
		_ => null,
	};

	public static byte[] Read(int media, string filename) => Open(media).Read(filename);

	public static void Write(int media, string filename, byte[] data) => Open(media).Write(filename, data);

	public static bool Exists(int media, string filename) => Open(media).Exists(filename);

	public static void Delete(int media, string filename) => Open(media).Delete(filename);

	/// <summary>Is it the player's disk or folder that refuses, and no fault of the game or of a file?</summary>
	public static bool IsRefused(Exception e) => e is IOException or UnauthorizedAccessException or NotPermitException;

	/// <summary>Tells the player that he can't save, and where.</summary>
	public static string GetRefusal() => Language.LT(
		"ゲームのフォルダに書き込めません。<br>権限とディスクの空き容量をご確認ください。<br><0>",
		Machine.Current.Files.Folder + Language.CONTROL_MARK);

	/// <summary>Does a name fit the old form, eight characters and an ending of three?</summary>
	public static bool _filenameCheck(string filename)
	{
		int dot = filename.LastIndexOf('.');
		int length = dot < 0 ? filename.Length : dot;
		return length is > 0 and <= FILENAME_MAX && (dot < 0 || filename.Length - dot - 1 <= FILEEXT_MAX);
	}

	/// <summary>The whole file, or null when there is none.</summary>
	public byte[] Read(string filename) => OnRead(Config.ConvertExtension(filename));

	/// <summary>Makes or replaces a file, with its folders.</summary>
	/// <param name="filename">For a folder nothing is written.</param>
	/// <param name="data">Null for an empty file.</param>
	public void Write(string filename, byte[] data) => OnWrite(Config.ConvertExtension(filename), data ?? []);

	/// <summary>Deletes a file, or a folder with all that is in it, if it is there.</summary>
	public void Delete(string filename) => OnDelete(Config.ConvertExtension(filename));

	public bool Exists(string filename) => OnExists(Config.ConvertExtension(filename));

	/// <summary>-1 when there is no such file.</summary>
	public int GetSize(string filename) => Read(filename)?.Length ?? -1;

	/// <summary>All files with their folders; null for the packaged content.</summary>
	public abstract string[] GetFiles();

	protected abstract byte[] OnRead(string filename);

	protected abstract void OnWrite(string filename, byte[] data);

	protected abstract void OnDelete(string filename);

	protected abstract bool OnExists(string filename);
}
