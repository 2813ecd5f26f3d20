using System;

namespace Content;

/// <summary>Something is wrong with a file of the content.</summary>
internal sealed class ContentException : Exception
{
	public ContentException(string file, string reason)
		: base($"{file}: {reason}")
	{
	}

	/// <param name="line">Counted from 1.</param>
	public ContentException(string file, int line, string reason)
		: this($"{file}:{line}", reason)
	{
	}
}
