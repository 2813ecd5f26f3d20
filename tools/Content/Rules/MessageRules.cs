/*
 * Checks event messages: each page has kind 0, and some script calls EVTMSG with the row's id.
 */
using System.Linq;
using data;
using ui.formula;

namespace Content.Rules;

internal sealed class MessageRules : RuleSet<EventMessageData>
{
	public MessageRules()
	{
		Each("has pages of another kind than 0", row => row.type_.All(type => type == 0));
		Among("is shown nowhere", static () => Scripts.FindCalled(CustomFormula.EVTMSG));
	}
}
