using data;
using game;
using R;
using zorva.vessa.type;

namespace Content.Rules;

/// <summary>What guests do.</summary>
internal sealed class ActivityRules : RuleSet<VisitAnimeData>
{
	public ActivityRules()
	{
		Each("names a task that is no pastime", activity => activity.GetHumanTaskId() == activity.humanTaskId_);
		Each("moves people in a way that has no speed in BodySet", activity => BodySet.GetDir(activity.sebChara_) != -1);
		Each("needs the first sprite of an animation, with such a number as sprites/body.txt says at its beginning", activity => IsNumbered(activity.sebChara_));
		Each("is for groups of nobody", activity => activity.max_ != 0);
		Each("leads on to something that isn't there", activity => ModelRules.Exists(activity.nextType_, activity.nextId_));
	}

	/// <summary>The game knows by the number of a sprite from where people are seen. Only who looks at the stars is always seen from behind.</summary>
	private static bool IsNumbered(int animation) =>
		animation == Body.TENTAI_KANSOKU_U || animation % Dir.END == BodySet.GetDir(animation);
}
