/*
 * Keeps files in one static dictionary, so what one object writes another can read. Each access
 * holds the dictionary's lock, and contents pass through ArrayUtil.Copy in both directions.
 */
using System.Collections.Generic;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>Files in memory, the same for every object.</summary>
internal sealed class HeapStorage : Storage
{
	private static readonly OrderedDictionary<string, byte[]> files_ = [];

	public override string[] GetFiles()
	{
		lock (files_)
			return [.. files_.Keys];
	}

	protected override byte[] OnRead(string filename)
	{
		// For an unknown name the lookup gives null, which goes into Copy as it is.
		lock (files_)
			return ArrayUtil.Copy(files_.GetValueOrDefault(filename));
	}

	protected override void OnWrite(string filename, byte[] data)
	{
		lock (files_)
			files_[filename] = ArrayUtil.Copy(data);
	}

	protected override void OnDelete(string filename)
	{
		lock (files_)
			files_.Remove(filename);
	}

	protected override bool OnExists(string filename)
	{
		lock (files_)
			return files_.ContainsKey(filename);
	}
}
