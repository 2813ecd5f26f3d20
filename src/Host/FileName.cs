using System;
using System.Collections.Generic;

namespace Host;

/// <summary>The rule for names in the trees of <see cref="IFiles"/>, the same on every system.</summary>
public static class FileName
{
	/// <summary>Ending of files that a machine is still writing. No other may have it.</summary>
	public const string UNFINISHED = "~";

	/// <summary>The name with single "/" between its parts; empty for the tree itself. Throws when it could lead out of the tree.</summary>
	public static string Check(string name)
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

	/// <summary>Checks the name of what is to be written or deleted, which can never be the whole tree.</summary>
	public static string CheckChange(string name)
	{
		string path = Check(name);
		return path.Length > 0 && !path.EndsWith(UNFINISHED, StringComparison.Ordinal)
			? path
			: throw new ArgumentException($"\"{name}\" is no name for a file");
	}
}
