using System.Linq;
using data;

namespace Content.Rules;

/// <summary>The rankings at the end of a year.</summary>
internal sealed class RankingRules : RuleSet<NenmatsuData>
{
	public RankingRules() => Each(
		$"needs {NenmatsuData.SCORE.Length} rising values",
		row => row.hyouka_.Length == NenmatsuData.SCORE.Length && row.hyouka_.Distinct().Order().SequenceEqual(row.hyouka_));
}
