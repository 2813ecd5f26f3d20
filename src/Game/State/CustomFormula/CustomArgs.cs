using zorva.framework.formula;

namespace ui.formula;

/// <summary>What a script is told when it runs.</summary>
public class CustomArgs : FormulaArgs
{
	/// <summary>What its texts have in their slots, with tabs between.</summary>
	public string Replace;

	/// <summary>Who speaks; -1 for nobody.</summary>
	public int TalkChara = -1;

	// Told to the script, and read by none.
	public int Character = -1;
	public int Estimation;
	public int VisitMoney = -1;
	public int VisitSatisfaction = -1;

	public CustomArgs()
	{
	}

	public CustomArgs(string replace, int talkChara) => (Replace, TalkChara) = (replace, talkChara);
}
