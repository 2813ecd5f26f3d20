using zorva.vessa.type;

namespace Content.Maps;

/// <summary>What the game's table says of a model.</summary>
/// <param name="Size">How many cells it covers.</param>
/// <param name="Row">Where it does so.</param>
/// <param name="IsUsed">Do visitors use it?</param>
internal sealed record TableModel(Size Size, SourceLine Row, bool IsUsed);
