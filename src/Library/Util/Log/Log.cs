using System;
using zorva.common.cfg;

namespace zorva.vessa.util;

/// <summary>Lines for developers, printed while <see cref="Config.PRINT"/> is on.</summary>
public static partial class Log
{
	private static LogListener listener_;

	/// <summary>Prints even while printing is off.</summary>
	public static void DebugLog(object text) => Console.Error.WriteLine(text);

	public static void Print(string text)
	{
		if (Config.PRINT)
			DebugLog(text);
	}

	public static void Println(string text) => Print(text);

	/// <summary>Prints a text and an error, either of which may be null, and returns the text with the error's short name.</summary>
	public static string Info(string text, Exception t = null)
	{
		string line = GetThrowableLog(text, t);
		if (line != null)
			Print(line);
		Info(t);
		return line ?? "";
	}

	public static string Info(Exception t)
	{
		if (t != null && Config.PRINT)
			DebugLog(t);
		return "";
	}

	/// <summary>As <see cref="Info(string, Exception)"/>, and tells the listener.</summary>
	public static string Error(string text, Exception t = null)
	{
		string line = Info(text, t);
		listener_?.OnRecvLog(GetThrowableLog(text, t));
		return line;
	}

	public static string Error(Exception t)
	{
		listener_?.OnRecvLog(t.ToString());
		return Info(t);
	}

	/// <summary>Takes the place of the earlier listener; null for none.</summary>
	public static void SetListener(LogListener listener) => listener_ = listener;

	public static string GetThrowableLog(string text, Exception t)
	{
		if (t == null)
			return text;
		return text == null ? GetThrowableName(t) : GetThrowableName(t) + ":" + text;
	}

	/// <summary>The error's type without "Exception" and "Error" at its end.</summary>
	public static string GetThrowableName(Exception t) =>
		t == null ? "" : WithoutEnd(WithoutEnd(t.GetType().Name, "Exception"), "Error");

	private static string WithoutEnd(string name, string end) =>
		name.EndsWith(end, StringComparison.Ordinal) ? name[..^end.Length] : name;
}
