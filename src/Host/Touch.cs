using System.Numerics;

namespace Host;

/// <summary>One finger on the screen.</summary>
/// <param name="Finger">Stays the same while the finger stays on the screen.</param>
/// <param name="Position">In pixels of the window from its top left corner.</param>
/// <param name="Phase">What the finger did since the last update.</param>
public readonly record struct Touch(int Finger, Vector2 Position, TouchPhase Phase);
