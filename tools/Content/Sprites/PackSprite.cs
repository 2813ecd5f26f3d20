using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>A sprite of a pack.</summary>
/// <param name="File">Name of its file without the ending: its own, or that of another sprite.</param>
/// <param name="Options">What its line in the pack's list says behind the file's name.</param>
/// <param name="Data">Null when another sprite brings the file.</param>
internal sealed record PackSprite(string Name, string File, string Options, SebData? Data);
