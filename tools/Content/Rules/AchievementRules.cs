/*
 * Checks that a row of ZissekiData has a goal, a name and exactly one reward.
 */
using System.Linq;
using data;

namespace Content.Rules;

internal sealed class AchievementRules : RuleSet<ZissekiData>
{
	public AchievementRules()
	{
		Each("needs a goal", row => !row.clearTermsScript_.IsEmpty);
		Each("needs a name of its own, since its goal gives it none", row => row.clearTermsScript_.IsEmpty || row.GetName() != "");
		Each("needs one reward: a script, money or points", row =>
		{
			row.GetKenkyuuPt(out int kind, out _);
			// A kind of -1 means no points. Money together with a script counts 2 and fails, as 0
			// does.
			return new[] { !row.execsScript_.IsEmpty, row.money_ > 0, kind != -1 }.Count(isReward => isReward) == 1;
		});
	}
}
