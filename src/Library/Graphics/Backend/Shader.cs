using Host;

namespace zorva.vessa.graphics;

/// <summary>How pixels are drawn, under a name.</summary>
/// <param name="Queue">What has a higher one is drawn later.</param>
public sealed record Shader(string Name, DrawState State, int Queue);
