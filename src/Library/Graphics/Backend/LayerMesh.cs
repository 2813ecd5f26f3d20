namespace zorva.vessa.graphics;

/// <summary>Triangles of a recording that are drawn at once.</summary>
/// <param name="Section">The part of the recording. Later parts cover earlier ones, whatever their depth.</param>
/// <param name="Layer">The depth layer. Higher ones cover lower ones, whatever their depth.</param>
/// <param name="Queue">Within a section, a higher one is drawn later.</param>
/// <param name="Material">What they are drawn with.</param>
/// <param name="First">First index.</param>
/// <param name="Count">Number of indices.</param>
public readonly record struct LayerMesh(int Section, int Layer, int Queue, Material Material, int First, int Count);
