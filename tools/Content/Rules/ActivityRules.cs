/*
 * Checks the rows of VisitAnimeData: the condition is what has to hold, the text what is wrong if
 * it doesn't.
 */
using System.Linq;
using data;
using game;

namespace Content.Rules;

/// <summary>What guests do.</summary>
internal sealed class ActivityRules : RuleSet<VisitAnimeData>
{
	public ActivityRules()
	{
		Each("names a task that is no pastime", activity => activity.GetHumanTaskId() == activity.humanTaskId_);
		Each("moves people in a way that has no speed in BodySet", activity => BodySet.GetDir(activity.sebChara_) != -1);
		Each("is for groups of nobody", activity => activity.max_ != 0);
		// An activity without balloons passes, since All holds for an empty list.
		Each("has a balloon that isn't there", activity => activity.fukidashi_.All(ModelRules.IsBalloon));
		Each("leads on to something that isn't there", activity => ModelRules.Exists(activity.nextType_, activity.nextId_));
	}
}
