using System.Linq;
using data;
using ui.formula;

namespace Content.Rules;

/// <summary>What people say.</summary>
internal sealed class TalkRules : RuleSet<TalkData>
{
	public TalkRules()
	{
		Each("says nothing", talk => talk.text_.Any(text => text != ""));
		Ends("leads back to what was said before", talk => [TalkData.Find(talk.next_)]);
		Among("is said nowhere", static () => Scripts.FindCalled(CustomFormula.TALK).Concat(Rows.Select(talk => talk.next_)));
	}
}
