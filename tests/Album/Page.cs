using System;

namespace Album;

/// <param name="Open">Opens something above the camp.</param>
/// <param name="Then">What is done there; null for nothing.</param>
/// <param name="IsScene">Does it show another camp than the player's? Then there are no words in it, and one picture is enough.</param>
internal sealed record Page(string Name, Action Open, Action? Then = null, bool IsScene = false);
