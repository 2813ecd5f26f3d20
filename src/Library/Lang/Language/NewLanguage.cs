using R.Library;
using zorva.vessa.io;

namespace zorva.vessa.ui;

// A mark beside the language button while the game has languages that the player hasn't seen in the list yet.
public static partial class Language
{
	public const int LANGUAGENEW_STATE_INIT = 0;
	public const int LANGUAGENEW_STATE_NONE = 1;
	public const int LANGUAGENEW_STATE_DISP = 2;

	/// <summary>How many languages the list had when the player last opened it.</summary>
	private const string PREF_LANG_NEW = "_language_pack_new";

	internal static int newState_ = LANGUAGENEW_STATE_INIT;
	private static int newFrame_;

	/// <summary>Decides once whether the mark is shown.</summary>
	public static void CheckNewLanguage()
	{
		if (newState_ == LANGUAGENEW_STATE_INIT)
			newState_ = PlayerPrefs.GetInt(PREF_LANG_NEW, -1) < systemLangPackFiles_.Length ? LANGUAGENEW_STATE_DISP : LANGUAGENEW_STATE_NONE;
	}

	/// <param name="state">One of <c>LANGUAGENEW_STATE_*</c>.</param>
	public static void SetNewLanguageState(int state) => newState_ = state;

	/// <summary>The player has seen the list.</summary>
	public static void SaveNewLanguage()
	{
		newState_ = LANGUAGENEW_STATE_NONE;
		PlayerPrefs.SetInt(PREF_LANG_NEW, systemLangPackFiles_.Length);
		PlayerPrefs.Save();
	}

	public static void DeleteNewLanguage()
	{
		PlayerPrefs.DeleteKey(PREF_LANG_NEW);
		PlayerPrefs.Save();
	}

	/// <summary>Draws the mark, if there is anything new.</summary>
	/// <param name="yFrame">Frame of its bouncing; -1 to go on by itself.</param>
	/// <param name="sebFrame">Frame of its picture; -1 to go on by itself.</param>
	public static void DrawNewLanguage(Graphics g, int x, int y, int yFrame, int sebFrame)
	{
		const int FRAMES = 16;
		if (newState_ != LANGUAGENEW_STATE_DISP)
			return;
		newFrame_ = (newFrame_ + 1) % FRAMES;
		if (yFrame == -1)
			yFrame = newFrame_;
		if (sebFrame == -1)
			sebFrame = newFrame_;
		Zorvalib.DrawNewText(g, x - 0.5f, y - yFrame / 8 + 16, sebFrame, 0.75f);
	}
}
