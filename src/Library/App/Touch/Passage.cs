namespace zorva.vessa.surface;

/// <summary>What a touch means that only leads on or back, and costs nothing.</summary>
/// <param name="Way">To be compared: the same is equal.</param>
public sealed record Passage(object Way);
