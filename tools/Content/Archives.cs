/*
 * Turns a folder into an archive and back, with names relative to the folder as the link between
 * the two. List and Unpack get their members from Read, which holds the whole archive in memory.
 * Names pass FileName.CheckChange on the way in and on the way out, and a refused name becomes a
 * ContentException that tells which file is to blame.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Host;
using zorva.vessa.util;

namespace Content;

/// <summary>Packs and unpacks the archives that the game reads.</summary>
internal static class Archives
{
	/// <param name="file">What the archive is called. It may lie in the folder, but doesn't belong to it.</param>
	public static byte[] Pack(string folder, string file)
	{
		JarWriter jar = new();
		// Full paths are compared, so the archive is left out even if one path is relative and the
		// other isn't.
		foreach (string path in SourceLine.FindFiles(folder, depth: SearchOption.AllDirectories).Where(path => Path.GetFullPath(path) != Path.GetFullPath(file)))
		{
			string name = Path.GetRelativePath(folder, path).Replace(Path.DirectorySeparatorChar, '/');
			byte[] content = File.ReadAllBytes(path);
			try
			{
				jar.Add(FileName.CheckChange(name), content);
			}
			catch (ArgumentException error)
			{
				throw new ContentException(path, error.Message);
			}
		}
		return jar.ToFile(file);
	}

	public static void List(string file)
	{
		foreach ((string name, byte[] content) in Read(file))
			Console.WriteLine($"{content.Length,10} {name}");
	}

	/// <summary>Writes nothing when a member is damaged or would leave the folder.</summary>
	public static void Unpack(string file, string folder)
	{
		// The list is complete before the first file is written, so an error in Read or GetPath
		// leaves the folder untouched.
		List<(string Path, byte[] Content)> members =
			[.. Read(file).Select(member => (GetPath(file, folder, member.Name), member.Content))];
		foreach ((string path, byte[] content) in members)
		{
			Directory.CreateDirectory(Path.GetDirectoryName(path)!);
			File.WriteAllBytes(path, content);
		}
	}

	private static string GetPath(string file, string folder, string name)
	{
		try
		{
			return Path.Join(folder, FileName.CheckChange(name));
		}
		catch (ArgumentException error)
		{
			throw new ContentException(file, error.Message);
		}
	}

	public static List<(string Name, byte[] Content)> Read(string file)
	{
		// Stands outside the try, so a file that can't be opened keeps its own error and isn't
		// called damaged.
		byte[] data = File.ReadAllBytes(file);
		try
		{
			using JarInflater jar = new(data);
			// The contents must be taken into the list here, since jar is disposed on return.
			return [.. jar.Members.Select(member => (member.Name, jar.GetContent(member)))];
		}
		catch (Exception error) when (error is EndOfStreamException or InvalidDataException or ArgumentException or NotSupportedException)
		{
			throw new ContentException(file, "no archive, or a damaged one");
		}
	}
}
