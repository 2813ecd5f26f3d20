using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;

namespace Host.Raylib;

/// <summary>The player's folder and the packaged content on disk.</summary>
internal sealed class DiskFiles : IFiles
{
	/// <summary>The form of the mark between a file's name and its ending while it is being written.</summary>
	private const string UNFINISHED_MARK = "N";

	// A file that another program holds is tried again for half a second.
	private const int ATTEMPTS = 11;
	private const int PAUSE = 50;

	private readonly string data_;
	private readonly Dictionary<string, string> content_ = new(StringComparer.OrdinalIgnoreCase);

	/// <summary>Held while a finished file takes the place of the old one, and by all who look at either.</summary>
	private readonly Lock lock_ = new();

	/// <param name="data">The player's folder.</param>
	/// <param name="content">The packaged content.</param>
	/// <param name="isShared">Does another game use the folder? Then what is unfinished there is its own.</param>
	public DiskFiles(string data, string content, bool isShared = false)
	{
		data_ = Path.GetFullPath(data);
		try
		{
			Directory.CreateDirectory(data_);
			if (!isShared)
				DeleteUnfinished();
		}
		catch (Exception error) when (error is IOException or UnauthorizedAccessException)
		{
			// One can play without being able to save; each save that fails says so.
			Console.Error.WriteLine(error.Message);
		}
		foreach (string path in Find(content, "*"))
			content_[NameOf(content, path)] = path;
	}

	public string Folder => data_;

	/// <summary>Where the system keeps a program's files for the current user.</summary>
	public static string UsualFolder(string application) =>
		Path.Combine(
			Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
			application);

	public bool Exists(string name)
	{
		string path = PathOf(name);
		lock (lock_)
			return File.Exists(path);
	}

	public bool FolderExists(string name) => Directory.Exists(PathOf(name));

	public byte[]? Read(string name)
	{
		string path = PathOf(name);
		return Insist(() =>
		{
			lock (lock_)
				return File.Exists(path) ? File.ReadAllBytes(path) : null;
		});
	}

	public void Write(string name, ReadOnlySpan<byte> bytes)
	{
		string path = PathOf(FileName.CheckChange(name));
		string beside = $"{path}.{Guid.NewGuid().ToString(UNFINISHED_MARK)}{FileName.UNFINISHED}";
		Directory.CreateDirectory(Path.GetDirectoryName(path)!);
		try
		{
			using (FileStream file = new(beside, FileMode.CreateNew, FileAccess.Write, FileShare.None, 0))
			{
				file.Write(bytes);
				Disk.Flush(file.SafeFileHandle);
			}
			Insist(() =>
			{
				lock (lock_)
					File.Move(beside, path, overwrite: true);
				return true;
			});
		}
		catch
		{
			File.Delete(beside);
			throw;
		}
	}

	public void Delete(string name)
	{
		string path = PathOf(FileName.CheckChange(name));
		lock (lock_)
		{
			if (Directory.Exists(path))
				Directory.Delete(path, recursive: true);
			else if (File.Exists(path))
				File.Delete(path);
		}
	}

	public IReadOnlyList<string> List(string folder)
	{
		List<string> names = [];
		lock (lock_)
		{
			foreach (string path in Find(Path.Combine(data_, FileName.Check(folder)), "*"))
			{
				if (!path.EndsWith(FileName.UNFINISHED, StringComparison.Ordinal))
					names.Add(NameOf(data_, path));
			}
		}
		names.Sort(StringComparer.Ordinal);
		return names;
	}

	public bool ContentExists(string name) => content_.ContainsKey(FileName.Check(name));
	public byte[]? ReadContent(string name) => content_.TryGetValue(FileName.Check(name), out string? path) ? Insist(() => File.ReadAllBytes(path)) : null;

	/// <summary>On Windows a virus scanner or a cloud's folder may hold a file for a moment, and then lets go of it.</summary>
	private static T Insist<T>(Func<T> access)
	{
		for (int attempt = 1; ; attempt++)
		{
			try
			{
				return access();
			}
			catch (Exception error) when (attempt < ATTEMPTS && error is IOException or UnauthorizedAccessException)
			{
				Thread.Sleep(PAUSE);
			}
		}
	}

	/// <summary>Deletes what a game that died was writing, but no file or link of the player's that happens to end alike.</summary>
	private void DeleteUnfinished()
	{
		EnumerationOptions own = new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
		foreach (string path in Directory.GetFiles(data_, "*" + FileName.UNFINISHED, own))
		{
			ReadOnlySpan<char> mark = Path.GetExtension(path.AsSpan(0, path.Length - FileName.UNFINISHED.Length));
			if (mark.Length > 0 && Guid.TryParseExact(mark[1..], UNFINISHED_MARK, out _))
				File.Delete(path);
		}
	}

	private static string[] Find(string folder, string pattern) =>
		Directory.Exists(folder) ? Directory.GetFiles(folder, pattern, SearchOption.AllDirectories) : [];

	private static string NameOf(string root, string path) => Path.GetRelativePath(root, path).Replace(Path.DirectorySeparatorChar, '/');
	private string PathOf(string name) => Path.Combine(data_, FileName.Check(name));
}
