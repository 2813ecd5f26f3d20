namespace Content.Maps;

/// <summary>A frame that a text on maps names.</summary>
/// <param name="Model">What shows it.</param>
/// <param name="Sprite">Has it; null for the model's own.</param>
/// <param name="Frame">-1 for none in particular.</param>
internal readonly record struct ShownFrame(SourceLine Line, int Model, int? Sprite, int Frame);
