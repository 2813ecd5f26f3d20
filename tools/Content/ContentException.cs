using System;

namespace Content;

/// <summary>Something is wrong with a file of the content.</summary>
internal sealed class ContentException(string file, string reason) : Exception($"{file}: {reason}");
