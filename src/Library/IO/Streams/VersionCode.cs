using System.Collections.Generic;
using zorva.vessa.util;

namespace zorva.common.ver;

/// <summary>
/// The versions of one kind of data. Each block of it begins with its version, which its readers see here until the block's
/// stream is disposed.
/// </summary>
public class VersionCode
{
	private readonly Stack<int> queue_ = new();

	public VersionCode(int version) => Latest = version;

	public VersionCode(VersionCode other)
	{
		Latest = other.Latest;
		queue_ = new Stack<int>(new Stack<int>(other.queue_));
	}

	/// <summary>The newest that this program understands.</summary>
	public int Latest { get; set; }

	/// <summary>That of the innermost block which is being read, else the latest.</summary>
	public int Version => queue_.TryPeek(out int version) ? version : Latest;

	public static implicit operator int(VersionCode code) => code.Version;

	public VersionCode Push(int version)
	{
		queue_.Push(version);
		return this;
	}

	public void Pop() => queue_.TryPop(out _);

	public VersionOutputStream OpenWrite() => new(this);

	public VersionInputStream OpenRead(byte[] data) => new(data, this);

	/// <summary>A member of an archive; null when there is none.</summary>
	public VersionInputStream OpenRead(JarInflater jar, string file) => jar.Exist(file) ? OpenRead(jar.GetData(file)) : null;
}
