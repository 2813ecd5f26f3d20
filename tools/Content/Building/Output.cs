using System.Collections.Generic;
using System.IO;

namespace Content.Building;

/// <summary>Takes what a step makes.</summary>
internal sealed class Output(string folder)
{
	private readonly List<string> files_ = [];

	public string Folder => folder;

	/// <summary>The names of all files so far.</summary>
	public IReadOnlyList<string> Files => files_;

	/// <param name="name">From the folder on, with "/" between its parts.</param>
	public void Write(string name, byte[] content)
	{
		files_.Add(name);
		Replace(Path.Join(folder, name), content);
	}

	/// <summary>Writes a file whole or not at all.</summary>
	public static void Replace(string path, byte[] content)
	{
		Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
		string written = path + ".new";
		File.WriteAllBytes(written, content);
		File.Move(written, path, overwrite: true);
	}
}
