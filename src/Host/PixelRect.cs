namespace Host;

/// <summary>Whole pixels of a target, from its top left corner.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);
