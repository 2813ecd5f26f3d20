/*
 * Gives a step one SHA-256 sum over the version ids of its assemblies and the relative names and
 * contents of its source files, so that a change to code, name or content changes the sum.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace Content.Building;

/// <summary>Checksums of all that steps work with.</summary>
internal sealed class Sums(string content)
{
	/// <summary>
	/// The hash of each file by its path, kept as long as this object lives: files that steps share
	/// are read once, and later changes go unseen.
	/// </summary>
	private readonly Dictionary<string, byte[]> files_ = [];

	public string Get(BuildStep step)
	{
		using IncrementalHash sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
		foreach (Guid code in step.Code.Select(assembly => assembly.ManifestModule.ModuleVersionId))
			sum.AppendData(code.ToByteArray());
		foreach (string file in step.Sources.SelectMany(FindFiles))
		{
			sum.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(content, file) + "\n"));
			sum.AppendData(GetFile(file));
		}
		return Convert.ToHexStringLower(sum.GetHashAndReset());
	}

	private IEnumerable<string> FindFiles(string source)
	{
		string path = Path.Join(content, source);
		if (Directory.Exists(path))
			return SourceLine.FindFiles(path, depth: SearchOption.AllDirectories);
		// A source that doesn't exist adds nothing to the sum instead of failing.
		return File.Exists(path) ? [path] : [];
	}

	private byte[] GetFile(string file)
	{
		if (!files_.TryGetValue(file, out byte[]? sum))
			files_[file] = sum = SHA256.HashData(File.ReadAllBytes(file));
		return sum;
	}
}
