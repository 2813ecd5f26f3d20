using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;

namespace Host.Headless;

/// <summary>Both trees in memory.</summary>
public sealed class HeadlessFiles : IFiles
{
	private readonly Lock lock_ = new();
	private readonly SortedDictionary<string, byte[]> files_ = new(StringComparer.Ordinal);

	/// <summary>Each with "/" at its end.</summary>
	private readonly HashSet<string> folders_ = [];

	/// <summary>The packaged content, for tests to fill.</summary>
	public Dictionary<string, byte[]> Content { get; } = new(StringComparer.OrdinalIgnoreCase);

	/// <summary>
	/// Sees the name and the bytes of each write before it happens. It may throw, as a full disk does, or hand on
	/// other bytes, such as a part of them.
	/// </summary>
	public Func<string, byte[], byte[]>? Writing { get; set; }

	/// <summary>Sees the name of each file before it is read. It may throw, as when another program holds the file.</summary>
	public Action<string>? Reading { get; set; }

	/// <summary>Takes over all files of a folder on disk as content.</summary>
	public void AddContent(string folder)
	{
		foreach (string path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
			Content[Path.GetRelativePath(folder, path).Replace('\\', '/')] = File.ReadAllBytes(path);
	}

	public string Folder => "/camp";

	public bool Exists(string name)
	{
		lock (lock_)
			return files_.ContainsKey(FileName.Check(name));
	}

	public bool FolderExists(string name)
	{
		name = FileName.Check(name);
		lock (lock_)
			return name == "" || folders_.Contains(name + "/");
	}

	public byte[]? Read(string name)
	{
		Reading?.Invoke(name);
		lock (lock_)
			return files_.TryGetValue(FileName.Check(name), out byte[]? bytes) ? bytes.AsSpan().ToArray() : null;
	}

	public void Write(string name, ReadOnlySpan<byte> bytes)
	{
		name = FileName.CheckChange(name);
		byte[] written = bytes.ToArray();
		written = Writing?.Invoke(name, written) ?? written;
		lock (lock_)
		{
			files_[name] = written;
			for (int end = name.IndexOf('/'); end >= 0; end = name.IndexOf('/', end + 1))
				folders_.Add(name[..(end + 1)]);
		}
	}

	public void Delete(string name)
	{
		name = FileName.CheckChange(name);
		lock (lock_)
		{
			files_.Remove(name);
			foreach (string file in List(name))
				files_.Remove(file);
			folders_.RemoveWhere(folder => folder.StartsWith(name + "/", StringComparison.Ordinal));
		}
	}

	public IReadOnlyList<string> List(string folder)
	{
		string start = FileName.Check(folder);
		if (start.Length > 0)
			start += "/";
		List<string> names = [];
		lock (lock_)
		{
			foreach (string name in files_.Keys)
			{
				if (name.StartsWith(start, StringComparison.Ordinal))
					names.Add(name);
			}
		}
		return names;
	}

	public bool ContentExists(string name) => Content.ContainsKey(FileName.Check(name));
	public byte[]? ReadContent(string name) => Content.GetValueOrDefault(FileName.Check(name))?.AsSpan().ToArray();
}
