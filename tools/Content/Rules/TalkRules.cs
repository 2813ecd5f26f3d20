using System.Collections.Generic;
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
		All(static () =>
		{
			HashSet<int> shown = [.. Scripts.FindCalled(CustomFormula.TALK), .. Rows.Select(talk => talk.next_)];
			return Rows.Where(talk => !shown.Contains(talk.id_)).Select(talk => new Fault(typeof(TalkData), talk, "is said nowhere"));
		});
	}
}
