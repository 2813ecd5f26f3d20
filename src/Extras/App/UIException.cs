using System;

namespace zorva.vessa.ui;

/// <summary>An error of the screen or the keys.</summary>
public class UIException : Exception
{
	public const int UNDEFINED = 0;
	public const int ILLEGAL_STATE = 1;
	public const int NO_RESOURCES = 2;
	public const int BUSY_RESOURCE = 3;
	public const int UNSUPPORTED_FORMAT = 4;

	public int GetStatus() => -1;
}
