namespace Gallery;

/// <summary>Where a visit begins.</summary>
internal sealed class InputPage() : Page(null);
