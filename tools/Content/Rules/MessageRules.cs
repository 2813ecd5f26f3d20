using System.Linq;
using data;

namespace Content.Rules;

internal sealed class MessageRules : RuleSet<EventMessageData>
{
	public MessageRules() => Each("has pages of another kind than 0", row => row.type_.All(type => type == 0));
}
