using System;

namespace Host.Driving;

/// <summary>A line of a script that cannot be read or didn't work. The message names it.</summary>
public sealed class ScriptException(string message, Exception? cause = null) : Exception(message, cause);
