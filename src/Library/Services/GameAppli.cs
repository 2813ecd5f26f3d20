namespace zorva.vessa.system;

/// <summary>One of the maker's games in one language, as the stores have it. A date of -1 is that of a game that isn't out yet.</summary>
/// <param name="Pid">Its product number.</param>
/// <param name="Language">"ja" or "en"; null or empty for all.</param>
public readonly record struct GameAppli(
	int Pid, string Language, string Name,
	string AndPkg, int AndPrice, int AndDate,
	string IOSPkg, string IOSId, int IOSPrice, int IOSDate)
{
	internal const int UNRELEASED = -1;

	public bool IsReleaseAndroid() => AndDate != UNRELEASED;

	public bool IsReleaseIOS() => IOSDate != UNRELEASED;
}
