using System;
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

	/// <param name="place">Where in the file something is wrong.</param>
	public IllegalFileException(string place, Exception reason)
		: base($"{place}: {reason.Message}", reason)
	{
	}
}
