using System;

namespace zorva.vessa.util;

/// <summary>An error with a message for the player beside the technical one.</summary>
public class ZorvaException : Exception
{
	private readonly string displayMessage_;

	public ZorvaException(string displayMessage) => displayMessage_ = displayMessage;

	public ZorvaException(string message, string displayMessage, Exception exception)
		: base(message, exception) =>
		displayMessage_ = displayMessage;

	/// <summary>May be empty or null.</summary>
	public string DisplayMessage => displayMessage_;
}
