namespace Paint;

/// <summary>One of the heaps of leaves that make a crown.</summary>
/// <param name="X">The middle.</param>
/// <param name="Y">The middle.</param>
/// <param name="XRadius">Across.</param>
/// <param name="YRadius">Down.</param>
/// <param name="Seed">Tells clumps of one shape apart.</param>
/// <param name="Leaf">The radius of a leaf at the edge.</param>
/// <param name="IsSunny">Whether the sun reaches it.</param>
internal readonly record struct Clump(double X, double Y, double XRadius, double YRadius, int Seed, double Leaf = 3, bool IsSunny = true);
