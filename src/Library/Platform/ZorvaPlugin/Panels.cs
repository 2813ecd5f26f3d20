using zorva.vessa.ui;

namespace zorva.vessa.native;

// The player types texts in a box of the machine, and chooses languages on a form. Both answer with two texts, of which the first is
// null if the player went back.
public static partial class ZorvaPlugin
{
	/// <summary>What the box shall show that was asked for last.</summary>
	private static (string Title, string Text, int Mode, string Positive, string Negative, int MaxLength) fep_;

	/// <summary>The form whose answer nobody has fetched yet, or null.</summary>
	private static LanguageSelectForm languageDialog_;

	/// <summary>Lets the player edit a text, and waits.</summary>
	/// <param name="mode">One of <see cref="panel.TextBox"/>'s modes, for phones with several keyboards.</param>
	/// <param name="positive">What the button says that keeps the text.</param>
	/// <param name="negative">What the button says that drops it.</param>
	/// <param name="maxLength">Most letters that fit, as far as all are of one width: others are for the caller to measure.</param>
	/// <returns>The text, twice; or null and the text as it was.</returns>
	public static string[] ShowFepPanel(string title, string text, int mode, string positive, string negative, int maxLength)
	{
		string typed = ShowBox(dialogs => dialogs.EnterText(title, text, positive, negative, Language.Japanese() ? maxLength : 0));
		return [typed, typed ?? text];
	}

	/// <summary>Asks for the same box. It opens when the answer is fetched.</summary>
	/// <inheritdoc cref="ShowFepPanel"/>
	public static void StartFepPanel(string title, string text, int mode, string positive, string negative, int maxLength) =>
		fep_ = (title, text, mode, positive, negative, maxLength);

	/// <summary>Can the answer be fetched?</summary>
	public static bool IsFepPanelFinish() => true;

	/// <inheritdoc cref="ShowFepPanel"/>
	public static string[] GetFepPanelResult() =>
		ShowFepPanel(fep_.Title, fep_.Text, fep_.Mode, fep_.Positive, fep_.Negative, fep_.MaxLength);

	/// <summary>Opens the list of languages.</summary>
	/// <param name="languages">Their names.</param>
	/// <param name="index">The one in use.</param>
	/// <param name="customPackLocation">Where the player's own pack came from.</param>
	/// <param name="mode">What else a phone's list offers.</param>
	public static void StartLanguagePanel(string[] languages, int index, string customPackLocation, int mode)
	{
		IApplication.OnUiThread(() =>
		{
			IApplication.GetCurrentApp().Deactivate();
			languageDialog_ = new LanguageSelectForm(languages, index, customPackLocation);
			FormManagerBase.GetInstance().Push(languageDialog_);
		});
		Language.SaveNewLanguage();
	}

	/// <summary>Can the answer be fetched? Whoever asks is updated again only when the list has closed.</summary>
	public static bool IsLanguagePanelFinish() => true;

	/// <summary>The number of the chosen language, and null.</summary>
	public static string[] GetLanguagePanelResult()
	{
		string[] results = languageDialog_?.GetResults() ?? new string[2];
		languageDialog_ = null;
		return results;
	}
}
