namespace Host.Raylib;

/// <summary>A character's ink, measured from the pen and the top of its line, and the way to the next pen position.</summary>
internal readonly record struct Letter(Ink Ink, int Advance);
