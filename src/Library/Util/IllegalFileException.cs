using System.IO;

namespace zorva.vessa.util;

/// <summary>A stored file is damaged or not the game's own.</summary>
public class IllegalFileException : IOException
{
	public IllegalFileException()
	{
	}

	public IllegalFileException(string msg)
		: base(msg)
	{
	}
}
