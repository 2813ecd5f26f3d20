using data;

namespace Content.Rules;

/// <summary>What tells the player what to do next.</summary>
internal sealed class HintRules : RuleSet<YuudouTextData>
{
	public HintRules() =>
		Each("needs conditions to come and to go", hint => !hint.findTermScript_.IsEmpty && !hint.finishTermScript_.IsEmpty);
}
