/*
 * Makes a new, uniquely named folder at construction and deletes it with all its contents on
 * Dispose.
 */
using System;
using System.IO;

namespace Tests;

/// <summary>A folder that goes with the test.</summary>
internal sealed class TemporaryFolder : IDisposable
{
	public string Path { get; } = Directory.CreateTempSubdirectory("camp").FullName;

	public string Put(string name, string text)
	{
		string path = System.IO.Path.Combine(Path, name);
		// The name may contain folders, as in "BAT0/type".
		Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
		File.WriteAllText(path, text);
		return path;
	}

	public void Dispose() => Directory.Delete(Path, recursive: true);
}
