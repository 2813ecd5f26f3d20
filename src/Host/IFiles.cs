using System;
using System.Collections.Generic;

namespace Host;

/// <summary>
/// Two trees of files: the player's own folder, which the game writes, and the content that came with the program,
/// which it only reads. Names are relative, with "/" between folders; a name that leads out of its tree is an
/// <see cref="ArgumentException"/>. Safe to call from every thread.
/// </summary>
public interface IFiles
{
	/// <summary>Where the player's own folder lies, for him to read.</summary>
	string Folder { get; }

	bool Exists(string name);

	/// <summary>A folder comes with its first file, and stays until it is deleted itself.</summary>
	bool FolderExists(string name);

	/// <summary>The whole file, or null when there is none.</summary>
	byte[]? Read(string name);

	/// <summary>Writes the whole file, with its folders. Whoever reads it, after a crash too, finds the old bytes or the new ones.</summary>
	void Write(string name, ReadOnlySpan<byte> bytes);

	/// <summary>Deletes a file, or a folder with all that is in it. Nothing happens when there is none.</summary>
	void Delete(string name);

	/// <summary>The files of a folder and of all folders below it, by their names from the tree's root, in ordinal order.</summary>
	IReadOnlyList<string> List(string folder);

	/// <summary>Is there packaged content of this name? Letter case does not matter.</summary>
	bool ContentExists(string name);

	/// <summary>Packaged content, or null when there is none. Letter case does not matter.</summary>
	byte[]? ReadContent(string name);
}
