using System;
using System.Collections.Generic;

namespace Host;

/// <summary>The rule for names in the trees of <see cref="IFiles"/>, the same on every system.</summary>
public static class FileName
{
	/// <summary>The name with single "/" between its parts. Throws when it is empty or could lead out of its tree.</summary>
	public static string Check(string name)
	{
		string path = CheckFolder(name);
		return path.Length > 0 ? path : throw new ArgumentException("A file needs a name");
	}

	/// <summary>The same for a folder, whose name may be empty: the tree itself.</summary>
	public static string CheckFolder(string name)
	{
		List<string> parts = [];
		foreach (string part in name.Split('/'))
		{
			if (part is not ("" or "."))
				parts.Add(part);
		}
		if (name.StartsWith('/') || name.AsSpan().ContainsAny("\\:\0") || parts.Contains(".."))
			throw new ArgumentException($"\"{name}\" leads out of the game's folder");
		return string.Join('/', parts);
	}
}
