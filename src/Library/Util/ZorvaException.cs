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

	/// <summary>What the player is told of any error.</summary>
	public static string GetDisplayMessage(Exception e) =>
		e is ZorvaException { DisplayMessage: { Length: > 0 } message } ? message : Log.GetThrowableLog(e.Message, e);
}
