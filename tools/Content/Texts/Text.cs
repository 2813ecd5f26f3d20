namespace Content.Texts;

/// <summary>A text of the game.</summary>
/// <param name="Japanese">As it stands in the code or in a table; "\n" breaks the line.</param>
/// <param name="English">Null while nobody has translated it.</param>
/// <param name="Line">Counted from 1.</param>
internal sealed record Text(string Japanese, string? English, string File, int Line)
{
	public ContentException Error(string reason) => new($"{File}:{Line}", reason);

	public override string ToString() => $"{File}:{Line}: {Japanese.Replace("\n", "\\n")}";
}
