using System;

namespace Album;

/// <param name="Open">Opens something above the camp.</param>
/// <param name="Then">What is done there; null for nothing.</param>
/// <param name="IsPicture">Does it look the same in all languages and sizes?</param>
internal sealed record Page(string Name, Action Open, Action? Then = null, bool IsPicture = false);
