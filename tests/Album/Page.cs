using System;

namespace Album;

/// <param name="Open">Opens something above the camp.</param>
/// <param name="Then">What is done there; null for nothing.</param>
/// <param name="IsScene">Does it show another camp than the player's? Then there are no words in it, and one picture is enough.</param>
/// <param name="IsWindow">Is it one of the game's windows?</param>
/// <param name="Presses">How often "select" is pressed next, to come to what is worth a picture.</param>
internal sealed record Page(string Name, Action Open, Action? Then = null, bool IsScene = false, bool IsWindow = false, int Presses = 0);
