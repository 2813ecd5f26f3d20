using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>
/// All that belongs to one language, and how a text finds its translation. A language is made whole before it takes the place
/// of another, so that two never mix.
/// </summary>
internal sealed partial class Wording
{
	/// <summary>The built-in language below a pack; <see cref="Language.UNDECIDED"/> for the device's.</summary>
	public int priorityLanguage_ = Language.UNDECIDED;

	/// <summary>What <see cref="Language.SetLanguagePack"/> was asked for.</summary>
	public string langPackFile_;

	/// <summary>Language and country, such as "fr-FR".</summary>
	public string langPackCode_;
	public string langPackTitle_;
	public string langPackAuthor_;

	/// <summary>Size of the letters in percent; -1 to find it out.</summary>
	public int langPackScale_ = Language.SCALE_AUTO;

	/// <summary>Where packaged files for this language lie, best place first; null without a pack.</summary>
	public string[] langPackFolders_;

	/// <summary>The texts of the pack by their ids, with gaps; null without a pack.</summary>
	public Language.LangPackRecord[] langPackRecords_;

	/// <summary>Where they stand in the packaged files: by file and line, from left to right.</summary>
	public Dictionary<(string File, int Line), List<Language.RecordPosition>> langPackLines_ = [];

	/// <summary>Texts that the pack translates itself.</summary>
	public HashSet<string> langPackDefines_ = [];

	/// <summary>The data archive's translations.</summary>
	public Dictionary<string, string> textTable_;
	public Dictionary<string, string> softlabelTable_;

	private readonly TranslateCache translateCacheTable_ = new();
	private Dictionary<string, string> builtInTextTable_;
	private Dictionary<string, string> builtInSoftlabelTable_;
	private Dictionary<string, string> builtInMultiLangTable_;
	private Dictionary<string, string> consoleTextTable_;

	/// <summary>Sets the library's own texts in the pack's words.</summary>
	public void SetBuiltInTables(string[][] texts, string[][] softlabels)
	{
		builtInTextTable_ = Language.MakeTextTable(texts);
		builtInSoftlabelTable_ = Language.MakeSoftLabelTable(softlabels);
	}

	public void ClearCache() => translateCacheTable_.Clear();

	public void RemoveExpiredCache() => translateCacheTable_.RemoveExpired();
}
