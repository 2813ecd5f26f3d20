namespace Paint;

/// <summary>The colours of one surface.</summary>
internal sealed record Tones(Colour Dark, Colour Base, Colour Light);
