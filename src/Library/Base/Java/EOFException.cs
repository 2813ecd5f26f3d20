using System.IO;

namespace java.io;

/// <summary>The data ended before the value that was asked for.</summary>
public class EOFException(string s) : EndOfStreamException(s);
